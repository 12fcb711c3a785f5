using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Net;

namespace Zorvex.Network.RestClient;

/// <summary>Carries one call from its request to the listeners of its result.</summary>
internal sealed class WebExchange<TRequest, TResponse, TFault>(AbstractRestClient client, IClientService service)
{
    private long _startedAt;

    public required RestRequest RestRequest { get; init; }
    public required TRequest Request { get; init; }
    public required WebCall<TRequest, TResponse, TFault> WebCall { get; init; }
    public required Func<RestResponse, TResponse?> ReadAnswer { get; init; }

    /// <summary>Makes the log record of the exchange.</summary>
    public required Func<RestResponse, Uri?, TimeSpan, string> Describe { get; init; }

    public IReadOnlyCollection<HttpStatusCode> SuccessStatusCodes { get; init; } = [HttpStatusCode.OK];

    /// <summary>Sees the result before the listeners do.</summary>
    public Action<IWebServiceResult<TRequest, TResponse, TFault>> BeforeFiring { get; init; } = _ => { };

    public void Start()
    {
        _startedAt = Stopwatch.GetTimestamp();
        WebCall.RestRequestAsyncHandle = client.ExecuteAsync(
            RestRequest, (response, handle) => service.RunOnMainThread(() => Finish(response, handle)));
    }

    private void Finish(RestResponse response, RestRequestAsyncHandle handle)
    {
        var result = BuildResult(response, handle);
        BeforeFiring(result);
        WebCall.FireResult(result);
        if (result.Error is null)
            client.InvokeWebCallSucceed(RestRequest, result.Request, response, result.Response);
        else
            client.InvokeWebCallFaulted(RestRequest, result.Request, response, result.Error);
    }

    private WebServiceResult<TRequest, TResponse, TFault> BuildResult(RestResponse response, RestRequestAsyncHandle handle)
    {
        try
        {
            service.Logger.Log(Describe(response, handle.RequestUri, Stopwatch.GetElapsedTime(_startedAt)));
            var error = response.BuildError<IWebCallErrorFault>(SuccessStatusCodes);
            return new(Request, error is null ? ReadAnswer(response) : default, error, response);
        }
        catch (Exception exception)
        {
            service.Logger.LogException(exception);
            var error = new WebCallError<IWebCallErrorFault>(WebServerErrorStatus.Error, null, exception, null);
            return new(Request, default, error, response);
        }
    }
}
