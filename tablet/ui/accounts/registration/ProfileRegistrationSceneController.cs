/*
 * Holds what the sign-up's states share: the view, the model and the state machine they move
 * through. The states read Model through this controller on each access, so a replaced model
 * reaches them at once.
 */
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Makes a new player account.</summary>
[UISceneName("ProfileRegistration")]
[PublicScene]
[WaitForAppReadyTrigger]
[ScreenPortraitOrientation]
[DetectInternetReachabilityTrigger]
[DecorCorranConnection]
[IdleTimeOut]
public sealed class ProfileRegistrationSceneController : UICorranCustomerSceneController, IVisitorScreen
{
    public ProfileRegistrationView View { get; set; } = null!;
    public ProfileRegistrationModel Model { get; set; } = new();
    /// <summary>
    /// Follows the fader that RegisterProfileState raises and takes down again when it returns to
    /// the form.
    /// </summary>
    public bool IsSubmitting => View.LoadingFader.Active;

    /// <summary>Whichever step the picture is chosen on, both show it.</summary>
    public void OnPlayerIconClick(Image profileImage) => Lifetime.Own(StateMachine.Execute<ChooseProfileIconCommand>(profileImage), _ =>
        Model.Picture = View.RegisterLoginSubView.PlayerIcon.OverrideSprite =
            View.RegisterPinSubView.PlayerIcon.OverrideSprite = profileImage.OverrideSprite);

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // The initialize state gives the scene a fresh model and moves on to the nickname step.
        StateMachine.ApplyState<ProfileRegistartionInitializeState>();
    }
}
