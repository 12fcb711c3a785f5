/*
 * Holds the fixed texts for failed sign-ins as constants, so the choice between them lies with the
 * calling screens.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>What the sign-in screens say when nobody could be signed in.</summary>
public static class LoginFault
{
    /// <summary>
    /// This text and the next one send the user to the other sign-in button by its caption, so a
    /// change to either caption must be made here too.
    /// </summary>
    public const string NotVelkanAccountMessage =
        "Not a Velkan account authorized. Please use Login as Admin button on previous screen to authorize CORRAN administrator ";
    public const string AdministrationAccessDeniedFaultMessage =
        "Not CORRAN administrator account authorized. Please use Log In button on previous screen to authorize Velkan";
    public const string GetAccountAccessFaultMessage = "Unable to validate account type";
    public const string LoginFaultMessage = "Unable to login, wrong login or password";
    public const string LoginFaultOfflineMessage = "Unable to login offline, wrong login or password";
    public const string ServerUnreachable = "Server Unreachable";
    public const string PinsDiffer = "You must enter the same pin twice in order to confirm it";
    public const string Unable = "Unable to login";
}
