/*
 * Lets the base class check login and PIN with the cloud, then goes on to the profile if the
 * account is a player's. Faults lead back to the PIN view.
 */
using Zorvex.Network.Cloud;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The cloud checks a player's PIN.</summary>
public sealed class LoginAuthenticationVelkanState : LoginAuthenticationState<VelkanLoginView>
{
    protected override void OnLoginFault(GlobalServerAuthenticateCommand command) =>
        OnFault(command.IsServerNotUnaccessible ? LoginFault.ServerUnreachable : command.FaultMessage);

    protected override void OnGetAccountAccessInfoSuccess(AccountAccessInfo info)
    {
        // Credential is set by now, since the base class stores it before it asks for the account.
        if (info.Type == AccountType.Velkan) StateMachine.ApplyState<LoginLoadProfileState>(Credential);
        else Refuse(LoginFault.NotVelkanAccountMessage);
    }

    protected override void OnFault(string message)
    {
        base.OnFault(message);
        SubView.TxtLoginFaultState.Value = message;
        StateMachine.ApplyState<LoginAsVelkanState>();
    }
}
