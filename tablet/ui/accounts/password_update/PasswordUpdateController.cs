/*
 * Replaces a player's letters password with a PIN, in two states: CurrentPasswordState proves the
 * account, and NewPinState follows. They share the model, which carries the login and the
 * progress.
 */
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Changes a letters password into a PIN.</summary>
[UISceneName("PasswordUpdate")]
[PublicScene]
[ScreenPortraitOrientation]
[DetectInternetReachabilityTrigger]
[DecorCorranConnection]
[IdleTimeOut]
public sealed class PasswordUpdateController : UICorranCustomerSceneController, IVisitorScreen
{
    public sealed record Parameters(string Login);

    public PasswordUpdateView View { get; set; } = null!;
    public PasswordUpdateModel Model { get; private set; } = null!;
    public bool IsSubmitting => View.LoadingFader.Active;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // Needs Parameters as the first argument, and must precede the first state, which reads
        // the login from the model.
        Model = new PasswordUpdateModel(((Parameters)args[0]!).Login);
        View.Owner.Value = $"for {Model.Login}";
        StateMachine.ApplyState<CurrentPasswordState>();
    }
}
