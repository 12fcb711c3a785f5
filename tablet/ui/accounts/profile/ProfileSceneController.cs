/*
 * Turns the arguments of the scene into the model and starts the first state; from there the
 * states drive the screen through View and Model.
 */
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A signed-in player's own page, which puts him among those who wait for a game.</summary>
[UISceneName("Profile")]
[PublicScene]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DecorCorranConnection]
[IdleTimeOut]
public sealed class ProfileSceneController : UICorranCustomerSceneController, IVisitorScreen
{
    public sealed record InputParams(VelkanPlayer VelkanPlayer, bool AccountConfirmed);

    public ProfileSceneView View { get; set; } = null!;
    public ProfileSceneModel Model { get; private set; } = null!;
    /// <summary>
    /// True while the cover for a photo upload is up; waiting for the pool does not count.
    /// </summary>
    public bool IsSubmitting => View.LoadingFader.Active;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // With other arguments no model is made and no state starts.
        if (args is not [InputParams input]) return;
        Model = new ProfileSceneModel(input.VelkanPlayer, input.AccountConfirmed);
        AtRelease(AppModel.Instance.SetChanged);
        StateMachine.ApplyState<ProfileInitializeState>();
    }
}
