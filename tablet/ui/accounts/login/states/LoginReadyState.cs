/*
 * Starts the sign-in screen afresh and sends each visitor on by what is typed or clicked. Enter or
 * the button leads through OnVelkanLoginClick to the inherited OnLoginClicked, which raises the
 * cover, passes the version gate and calls Authenticate. The format command's answer then picks
 * the next scene or state, or ends in OnFault, which lowers the cover and writes the message.
 */
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Waits for a player's login, or for an operator. Its argument may be the <see cref="PlayerCredential"/> of a scan that led nowhere;
/// it ends with the state.
/// </summary>
public sealed class LoginReadyState : LoginWithSubViewState<LoginInitView>
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Host.Stage!.Screen.Orientation = Controller.Orientation;
        View.LoadingFader.Active = false;
        View.Back.Host.Active = false;
        // the next visitor must find nothing of whoever was here, or gave up half-way
        OperatorGate.SignOut();
        // Stays null until OnFormatKnown stores the login that was looked up.
        Controller.Model.UserLogin = null;
        View.VelkanLoginView.PinPanel.Forget();
        View.AdminLoginView.Forget();

        // Only the mark is reset, not the fault text: ReturnToStart writes its message there just
        // before it applies this state.
        SubView.InptLogin.MarkWrong(false);
        Listen(SubView.InptLogin.ValueChanged, OnLoginChanged);
        Listen(SubView.InptLogin.Submitted, OnSubmit);
        Listen(SubView.BtnVelkanLogin.Clicked, OnVelkanLoginClick);
        Listen(SubView.BtnAdminLogin.Clicked, OnAdminLoginClick);
        Listen(SubView.BtnAdminLogin2.Clicked, OnAdminLoginClick);
        Listen(SubView.BtnJointTheRanks.Clicked, OnJoinTheRanksClick);
        // Hands on the arguments, so that a scan given to ReturnToStart reaches the command.
        Run<ProcessBarcodesCommand>(args: args);
    }

    protected override void Authenticate()
    {
        // Read once, so that the login looked up is also the one stored, whatever happens to the
        // field meanwhile.
        var login = SubView.InptLogin.Value;
        Run<ValidateUserPasswordFormatCommand>(format => OnFormatKnown(login, format.Result), OnFormatUnknown, login);
    }

    /// <summary>
    /// OnLoginClicked calls this with an empty message too, which clears the last fault before it
    /// raises the cover.
    /// </summary>
    protected override void OnFault(string message)
    {
        base.OnFault(message);
        SubView.TxtLoginFaultState.Value = message;
    }

    private void OnLoginChanged(string login) => SubView.InptLogin.MarkWrong(false);

    private void OnSubmit(string login)
    {
        // another Enter tries again
        EventSystem.Current?.Select(SubView.BtnVelkanLogin.Host);
        OnVelkanLoginClick();
    }

    private void OnVelkanLoginClick()
    {
        if (SubView.InptLogin.Value.Length > 0)
        {
            OnLoginClicked();
            return;
        }
        SubView.InptLogin.MarkWrong(true);
        OnFault("Login should not be empty");
    }

    private void OnFormatKnown(string login, VelkanLoginVerificationResult? result)
    {
        // Set before the switch, so that the next state finds it in the model.
        Controller.Model.UserLogin = login;
        switch (result)
        {
            case VelkanLoginVerificationResult.AlphabetPassword:
                Controller.LoadScene<PasswordUpdateController>([new PasswordUpdateController.Parameters(login)]);
                break;
            // An unknown login takes the same way as one with a digit PIN, so this view does not
            // tell them apart.
            case VelkanLoginVerificationResult.DigitPinPassword or VelkanLoginVerificationResult.LoginNotFound:
                View.ClearFaults();
                StateMachine.ApplyState<LoginAsVelkanState>();
                break;
            // A missing result ends here as well.
            default:
                OnFault(LoginFault.Unable);
                break;
        }
    }

    private void OnFormatUnknown(ValidateUserPasswordFormatCommand format) =>
        OnFault(format.Fault == ValidateUserPasswordFormatFault.ServerUnreachable ? LoginFault.ServerUnreachable : LoginFault.Unable);

    private void OnJoinTheRanksClick()
    {
        if (NetworkService.ForceCheckInternetReachability(true) && ViewModeService.VerifyCorranAccessibility(true))
            Controller.LoadScene<ProfileRegistrationSceneController>();
    }

    private void OnAdminLoginClick()
    {
        // The texts belong to the views and outlast the states, so an old fault would still stand
        // there on return.
        View.ClearFaults();
        StateMachine.ApplyState<LoginAsAdminState>();
    }
}
