using System;
using System.Net.Http;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

/// <summary>
/// Asks for a token. The request still shows the last one, which may have run out; a cloud that refuses it for that is asked once more
/// without.
/// </summary>
internal sealed class TokenCall : WebCall<GetAccessTokenResponse>
{
    private IWebCall<GetAccessTokenResponse> _attempt;

    public TokenCall(IRestClientLogger logger, Func<Action<HttpRequestMessage>?, IWebCall<GetAccessTokenResponse>> send) : base(logger)
    {
        _attempt = send(null);
        _attempt.AddListener(answer =>
        {
            if (!IsOldTokenRefused(answer))
            {
                FireResult(answer);
                return;
            }
            _attempt = send(static message => message.Headers.Authorization = null);
            _attempt.AddListener(FireResult);
        });
    }

    public override void Abort() => _attempt.Abort();

    /// <summary>A wrong password must not count twice.</summary>
    private static bool IsOldTokenRefused(IWebServiceResult<WebCallEmptyRequest, GetAccessTokenResponse, WebCallEmptyFault> answer) =>
        answer.Error?.Status == WebServerErrorStatus.Unauthorized && answer.RestResponse.SentToken is not null
        && answer.TryGetErrorWithDescription() is not { Error: "invalid_grant" or "invalid_client" };
}
