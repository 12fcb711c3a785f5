/*
 * Shows the PIN view upright and hands the PIN, with the login kept in the model, to
 * LoginAuthenticationVelkanState. A refused PIN leads back here.
 */
using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Waits for a player's PIN.</summary>
public sealed class LoginAsVelkanState : LoginWithSubViewState<VelkanLoginView>
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // The controller noted the start view's orientation before it applied its first state, so
        // this turn does not change what it remembers.
        Host.Stage!.Screen.Orientation = ScreenOrientation.Portrait;
        View.LoadingFader.Active = false;
        // Digits of an earlier try must not run into the next one.
        SubView.PinPanel.ClearPinView();
        View.Back.Host.Active = true;
        Listen(SubView.PinPanel.ProceedClicked, OnLoginClicked);
        Listen(SubView.ForgotPin.Clicked, OnForgotPinClick);
    }

    protected override void Authenticate()
    {
        // Only a missing internet connection gets its text here; if the arena check fails, the
        // cover is just lifted for another try.
        if (!NetworkService.ForceCheckInternetReachability(false)) OnFault("No internet connection");
        else if (!ViewModeService.VerifyCorranAccessibility(true)) View.LoadingFader.Active = false;
        else StateMachine.ApplyState<LoginAuthenticationVelkanState>(Controller.Model.UserLogin, SubView.PinPanel.Pin);
    }

    protected override void OnFault(string message)
    {
        base.OnFault(message);
        SubView.TxtLoginFaultState.Value = message;
    }

    private void OnForgotPinClick() =>
        PassVersionGate(() => Controller.LoadScene<PasswordResetSceneController>([Controller.Model.UserLogin]));
}
