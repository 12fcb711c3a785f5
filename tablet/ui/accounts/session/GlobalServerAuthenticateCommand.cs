using System.Collections;
using System.Net;
using Trevano;
using Trevano.Core;
using Trevano.UI;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.Cloud;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Signs somebody in to the cloud with a login and a password, if the cloud can be reached.</summary>
public sealed class GlobalServerAuthenticateCommand : StateCommand
{
    private const int PingSeconds = 3;

    /// <summary>The cloud was out of reach. The name reads as the opposite.</summary>
    public bool IsServerNotUnaccessible { get; private set; }

    /// <summary>The cloud, or a gateway in front of it, has answered that it is out of order.</summary>
    public bool IsServerFault { get; private set; }
    public IWebCallError<IWebCallErrorFault>? WebCallError { get; private set; }

    /// <summary>What to say of a failure: only a refusal of the login blames it.</summary>
    public string FaultMessage { get; private set; } = ErrorMessageBuilder.kServerUnreachable;

    /// <summary>There once the command has succeeded.</summary>
    public PlayerCredential.Password? Credential { get; private set; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        StartRoutine(SignIn((string)args[0]!, (string)args[1]!));
    }

    private IEnumerator SignIn(string login, string password)
    {
        var isReachable = false;
        yield return new NetReachability(GlobalServerConfig.Instance.ServicesEndpoint, PingSeconds).Detect(answer => isReachable = answer);
        if (!isReachable)
        {
            IsServerNotUnaccessible = true;
            FinishCommand(false);
            yield break;
        }
        UIManager.ShowBlocker(true);
        AtRelease(UIManager.HideBlocker);
        When(GlobalServerSecurityController.Instance.Authenticate(login, password), answer => OnAnswer(login, password, answer));
    }

    private void OnAnswer(
        string login, string password, IWebServiceResult<WebCallEmptyRequest, GetAccessTokenResponse, WebCallEmptyFault> answer)
    {
        if (answer.IsSuccessful) Credential = new PlayerCredential.Password(login, password, answer.Response!.AccessToken!);
        else Explain(answer);
        FinishCommand(answer.IsSuccessful);
    }

    private void Explain(IWebServiceResult<WebCallEmptyRequest, GetAccessTokenResponse, WebCallEmptyFault> failed)
    {
        WebCallError = failed.Error;
        IsServerNotUnaccessible = failed.Error?.Status.IsServerFullUnreachable() == true;
        IsServerFault = failed.HttpStatus >= HttpStatusCode.InternalServerError;
        var said = failed.TryGetErrorWithDescription();
        // a proxy's page may have the same status, and a wrong client secret is not the visitor's mistake
        if (failed.HttpStatus is HttpStatusCode.BadRequest or HttpStatusCode.Unauthorized && said is { Error: not "invalid_client" })
            FaultMessage = LoginFault.LoginFaultMessage;
        else
            Logger.LogWarning(
                AppLogChannel.General, $"No sign-in at the cloud: {failed.Error?.Status}, HTTP {(int)failed.HttpStatus} {said?.Error}");
    }
}
