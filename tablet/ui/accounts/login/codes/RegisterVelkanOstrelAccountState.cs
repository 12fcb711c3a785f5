/*
 * Registers a partner's card with the cloud and then signs in with the same barcode. It is entered
 * from AuthorizeViaOstrelBarcodeState when the card is unknown, and goes back there once the
 * account exists or may exist. Otherwise it returns to the start view with a warning.
 */
using Trevano.UI;
using Trevano.Utils;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.Cloud;
using Zorvex.Network.Cloud.Velkan;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Makes an account for the partner's card whose barcode is its argument.</summary>
public sealed class RegisterVelkanOstrelAccountState : LoginState
{
    private string _barcode = "";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _barcode = (string)args[0]!;
        UIManager.ShowBlocker(true);
        // Bound to the release of the state, so the blocker goes whichever way the state is left.
        AtRelease(UIManager.HideBlocker);
        var cloud = GlobalServerSecurityController.Instance.VelkanClient;
        When(cloud.RegisterOstrelAccount(new RegisterOstrelVelkanAccountRequest(_barcode)), SignIn, OnFailed);
    }

    /// <summary>A second refusal is shown, and never registers again.</summary>
    private void SignIn() => StateMachine.ApplyState<AuthorizeViaOstrelBarcodeState>(
        new AuthorizeViaOstrelBarcodeState.InputParams(_barcode, IsRequiredRegistration: false));

    private void OnFailed(IWebServiceResult<RegisterOstrelVelkanAccountRequest, int, WebCallEmptyFault> failed)
    {
        // Only a conflict fault carries a code to read; with any other fault the cast gives null.
        var code = EnumUtils.ParseSafe<RegisterOstrelVelkanAccountFaultCode>((failed.Error?.Fault as WebCallConflictFault)?.Code);
        // without an answer the account may exist all the same
        if (code == RegisterOstrelVelkanAccountFaultCode.DuplicateBardcode || !failed.IsRefused())
        {
            // A duplicate barcode means that the card has its account already, so signing in is
            // the right next step and not an error.
            SignIn();
            return;
        }
        // The ready state is applied first, so this state is over before the warning opens.
        StateMachine.ApplyState<LoginReadyState>();
        UIManager.ShowWarningDialog(code == RegisterOstrelVelkanAccountFaultCode.BarcodeNotFound
            ? "Scanned bar code is invalid. Please check if it is correct and try again"
            : "Unable to register Velkan account");
    }
}
