/*
 * Asks the cloud for an access token in exchange for a scanned sign-in code. The base class
 * handles the answer and calls back for the credential or the refusal.
 */
using Zorvex.CorranCustomer.GlobalServer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Signs a player in with the sign-in code that is its argument.</summary>
public sealed class AuthorizeVelkanViaQrCodeState : AuthorizeViaCodeState
{
    public const string Refused = "Unable to authorize Velkan via QR code";

    private string _code = "";

    protected override string UserNotFoundDescription => "User not found by specified signin code";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _code = (string)args[0]!;
        Authorize(GlobalServerSecurityController.Instance.VelkanClient.AuthorizeViaSigninCode(_code));
    }

    /// <summary>
    /// The code is kept beside the token, so that ProcessBarcodesCommand can recognise the same
    /// code in a later scan and use the token again.
    /// </summary>
    protected override PlayerCredential MakeCredential(string accessToken) => new PlayerCredential.QrCode(_code, accessToken);

    protected override void OnRefused(bool isUserNotFound) => ReturnToStart(isUserNotFound ? "User with such QR code not found" : Refused);
}
