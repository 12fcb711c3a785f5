/*
 * Signs in with the old password and goes on to NewPinState if the account is a player's. Continue
 * checks the input, OnGranted asks for the account's type, and OnAccountKnown keeps the
 * credential. Each failure ends in Refuse, which signs out and readies the field for another try.
 */
using Engine.UI;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.Cloud;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Lets the player prove the account with its old password.</summary>
public sealed class CurrentPasswordState : PasswordUpdateState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(View.Continue.Clicked, Continue);
        Listen(View.PasswordInput.Submitted, Continue);
        // The reset screen expects the bare login as its first argument.
        Listen(View.ForgotPassword.Clicked, () => Controller.LoadScene<PasswordResetSceneController>([Model.Login]));
        Listen(View.Back.Clicked, ReturnToSignIn);
        View.PasswordInput.Activate();
    }

    private void Continue()
    {
        // the cover stops fingers, but not the keyboard
        if (View.LoadingFader.Active) return;
        var password = View.PasswordInput.Value;
        View.PasswordInput.MarkWrong(false);
        View.WebErrorMessage.Value = "";
        if (password.Length == 0) Refuse("Password can't be empty");
        else if (!ViewModeService.VerifyCorranAccessibility(false)) Refuse(ViewModeService.NotConnected);
        else
        {
            // Also marks the request as running, which stops a second Enter at the top of this
            // method.
            View.LoadingFader.Active = true;
            Run<GlobalServerAuthenticateCommand>(OnGranted, grant => Refuse(grant.FaultMessage), Model.Login, password);
        }
    }

    /// <summary>
    /// A granted sign-in does not yet tell the kind of account, so a second request asks for it.
    /// </summary>
    private void OnGranted(GlobalServerAuthenticateCommand grant) =>
        When(GlobalServerSecurityController.Instance.Client.GetAccountAccessInfo(),
            account => OnAccountKnown(account, grant.Credential!), _ => Refuse(LoginFault.GetAccountAccessFaultMessage));

    private void OnAccountKnown(AccountAccessInfo account, PlayerCredential.Password credential)
    {
        if (account.Type != AccountType.Velkan)
        {
            Refuse(LoginFault.NotVelkanAccountMessage);
            return;
        }
        // Stored before the next state starts. The old password leaves the field, since the view
        // lives on, and the cover stays up until AskForPin lowers it.
        Model.Credential = credential;
        View.PasswordInput.Value = "";
        StateMachine.ApplyState<NewPinState>();
    }

    private void Refuse(string message)
    {
        // the cloud may have let in an account that is of no use here
        OperatorGate.SignOut();
        // Continue does nothing while the cover is up, so without this no further try would be
        // possible.
        View.LoadingFader.Active = false;
        View.WebErrorMessage.Value = message;
        View.PasswordInput.Value = "";
        View.PasswordInput.MarkWrong(true);
        View.PasswordInput.Activate();
    }
}
