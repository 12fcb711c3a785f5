/*
 * Signs an operator in by asking the arena server alone, with login and password enciphered into
 * one code. It is reached directly without internet, or from the online state when the cloud
 * fails.
 */
using System.Globalization;
using Trevano;
using Vorbelkantis;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Without the cloud the arena server checks the operator's password itself.</summary>
public sealed class LoginAuthenticationAdminOfflineState : LoginAuthenticationAdminState
{
    protected override void DoLogin(string login, string password)
    {
        var arena = AppModel.Instance.CorranConnection;
        // Checked before anything is enciphered or sent, so an arena that fails it receives no
        // credentials.
        if (!arena.IsTrusted)
        {
            Logger.LogWarning(AppLogChannel.General, $"No sign-in without the cloud at {arena.CorranIp}: the settings name another arena, "
                + "and the last operator was elsewhere");
            OnFault("Unable to login at this arena without the internet");
            return;
        }

        // Only the login is put in lower case: "Operator" and "Pass1" become "operatorPass1"
        // before enciphering.
        var code = CryptUtility.Encrypt(login.ToLower(CultureInfo.CurrentCulture) + password, DeploymentSettings.Current.OfflinePassPhrase);
        When(CorranGateway.Instance.Arena.AuthorizeAsAdministrator(code), OnAnswer, OnUnanswered);
    }

    private void OnAnswer(bool isAdministrator)
    {
        if (isAdministrator) OnLoginAsCorranAdmin();
        else OnFault(LoginFault.LoginFaultOfflineMessage);
    }
}
