/*
 * Takes an operator through three checks: the cloud accepts the password, the account is a
 * business owner's, and the arena names it as its administrator. The base class runs the first and
 * fetches the account; a failure of the cloud itself passes the same credentials to the offline
 * state.
 */
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.Cloud;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The cloud checks the operator's password, the arena whether it is this one's operator.</summary>
public sealed class LoginAuthenticationAdminOnlineState : LoginAuthenticationAdminState
{
    protected override void OnLoginFault(GlobalServerAuthenticateCommand command)
    {
        // Either flag sends the operator on to the arena's own check; any other fault, such as a
        // wrong password, is shown.
        if (command.IsServerNotUnaccessible || command.IsServerFault)
            StateMachine.ApplyState<LoginAuthenticationAdminOfflineState>(Login, Password);
        else OnFault(command.FaultMessage);
    }

    protected override void OnGetAccountAccessInfoSuccess(AccountAccessInfo info)
    {
        // From here on the cloud has signed the account in, so a failure goes through Refuse,
        // which signs it out again, and not through OnFault alone.
        if (info.Type == AccountType.BusinessOwner) CheckAdministrationAccess(info.Id);
        else Refuse(LoginFault.AdministrationAccessDeniedFaultMessage);
    }

    private void CheckAdministrationAccess(int accountId)
    {
        // the link may have gone since the button was pressed
        if (AppModel.Instance.Arena is null) Refuse(ViewModeService.NotConnected);
        else When(CorranGateway.Instance.Arena.IsAdministrator(accountId), OnAnswer, OnUnanswered);
    }

    private void OnAnswer(bool isAdministrator)
    {
        if (!isAdministrator)
        {
            Refuse("Unable to login. Another CORRAN administrator account authorised.");
            return;
        }
        OnLoginAsCorranAdmin();
    }
}
