using System.Globalization;
using Trevano.Core;
using Vorbelkantis;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Without the cloud the arena server checks the operator's password itself.</summary>
public sealed class LoginAuthenticationAdminOfflineState : LoginAuthenticationAdminState
{
    protected override void DoLogin(string login, string password)
    {
        var code = CryptUtility.Encrypt(login.ToLower(CultureInfo.CurrentCulture) + password, DeploymentSettings.Current.OfflinePassPhrase);
        CorranGateway.Instance.Arena.AuthorizeAsAdministrator(code).AddListener(new EmptyAsyncListener(OnSuccess, OnRefused));
    }

    private void OnSuccess()
    {
        if (IsRunning) OnLoginAsCorranAdmin();
    }

    private void OnRefused()
    {
        if (IsRunning) OnFault(LoginFault.LoginFaultOfflineMessage);
    }
}
