using System;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

/// <summary>
/// A call for somebody who has no token yet. A cloud that wants one all the same is asked once more, with a token of the terminal that
/// serves this call alone.
/// </summary>
internal sealed class VisitorCall<TRequest, TResponse> : WebCall<TRequest, TResponse>
{
    private readonly CorranTerminalClient _terminal;
    private readonly RestRequest _restRequest;
    private readonly Func<IWebCall<TRequest, TResponse>> _send;
    private Action _abort = null!;

    public VisitorCall(CorranTerminalClient terminal, RestRequest restRequest, Func<IWebCall<TRequest, TResponse>> send)
        : base(terminal.RestClient.RestClientService.Logger)
    {
        (_terminal, _restRequest, _send) = (terminal, restRequest, send);
        Follow(send(), answer =>
        {
            if (answer.Error?.Status == WebServerErrorStatus.Unauthorized && answer.RestResponse.SentToken is null) AskAgain(answer);
            else FireResult(answer);
        });
    }

    public override void Abort() => _abort();

    private void AskAgain(object refusal) => Follow(_terminal.RequestToken(), grant =>
    {
        if (grant.Response is not { } token)
        {
            FireResult(refusal);
            return;
        }
        _restRequest.AddHeader(
            ClientWithAuthorization.KAuthorizationDefaultHeader, ClientWithAuthorization.FormatToken(token.AccessToken));
        Follow(_send(), FireResult);
    });

    private void Follow<T, TAnswer>(IWebCall<T, TAnswer> step, WebAsyncListener<IWebServiceResult<T, TAnswer, WebCallEmptyFault>> onEnd)
    {
        _abort = step.Abort;
        step.AddListener(onEnd);
    }
}
