/*
 * Sends a login to the cloud and turns the status in the answer into a result that the sign-in
 * screen can act on. OnStart makes the call, and OnAnswer sets either Result or Fault before it
 * finishes the command.
 */
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.Cloud.Velkan;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer.UI;

/// <summary>How a login is protected.</summary>
public enum VelkanLoginVerificationResult { LoginNotFound, DigitPinPassword, AlphabetPassword }

public enum ValidateUserPasswordFormatFault { ServerUnreachable, UnknownError }

/// <summary>Asks the cloud whether a login goes with a PIN or with a password of letters.</summary>
public sealed class ValidateUserPasswordFormatCommand : LoginSceneCommand
{
    /// <summary>
    /// Both are null until the answer is there; after it exactly one of them is set.
    /// </summary>
    public VelkanLoginVerificationResult? Result { get; private set; }
    public ValidateUserPasswordFormatFault? Fault { get; private set; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var cloud = GlobalServerSecurityController.Instance.VelkanClient;
        When(cloud.GetPasswordFormat(new GetPasswordFormatRequest((string)args[0]!)), OnAnswer);
    }

    private void OnAnswer(IWebServiceResult<GetPasswordFormatRequest, VelkanPasswordFormatByLoginStatus, WebCallEmptyFault> answer)
    {
        if (answer.IsSuccessful) Result = StatusToResult(answer.Response);
        // This also catches a successful answer whose status StatusToResult does not know: it has
        // no unreachable server to report, so it ends as UnknownError.
        if (Result is null)
            Fault = answer.Error?.Status.IsServerFullUnreachable() == true
                ? ValidateUserPasswordFormatFault.ServerUnreachable
                : ValidateUserPasswordFormatFault.UnknownError;
        // Finishing comes last, so that whoever is told of the end finds Result or Fault already
        // set.
        FinishCommand(Result is not null);
    }

    /// <summary>
    /// Null stands for a status without a counterpart here, and OnAnswer makes a fault of it.
    /// </summary>
    private static VelkanLoginVerificationResult? StatusToResult(VelkanPasswordFormatByLoginStatus status) => status switch
    {
        VelkanPasswordFormatByLoginStatus.NotFound => VelkanLoginVerificationResult.LoginNotFound,
        VelkanPasswordFormatByLoginStatus.Pin => VelkanLoginVerificationResult.DigitPinPassword,
        VelkanPasswordFormatByLoginStatus.Alphabet => VelkanLoginVerificationResult.AlphabetPassword,
        _ => null,
    };
}
