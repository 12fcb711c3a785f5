using System.Globalization;
using Vorbelkantis;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Without the cloud the arena server checks the operator's password itself.</summary>
public sealed class LoginAuthenticationAdminOfflineState : LoginAuthenticationAdminState
{
    protected override void DoLogin(string login, string password)
    {
        var code = CryptUtility.Encrypt(login.ToLower(CultureInfo.CurrentCulture) + password, DeploymentSettings.Current.OfflinePassPhrase);
        When(CorranGateway.Instance.Arena.AuthorizeAsAdministrator(code), OnAnswer, OnUnanswered);
    }

    private void OnAnswer(bool isAdministrator)
    {
        if (isAdministrator) OnLoginAsCorranAdmin();
        else OnFault(LoginFault.LoginFaultOfflineMessage);
    }
}
