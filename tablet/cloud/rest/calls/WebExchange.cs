using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Net;
using Engine;

namespace Zorvex.Network.RestClient;

/// <summary>Carries one call from its request to the listeners of its result.</summary>
internal sealed class WebExchange<TRequest, TResponse, TFault>(AbstractRestClient client, IClientService service)
{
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
        var startedAt = Stopwatch.GetTimestamp();
        WebCall.RestRequestAsyncHandle = client.ExecuteAsync(RestRequest, (response, handle) =>
        {
            // a long answer takes a while to read, which the main thread has no time for
            var record = Describe(response, handle.RequestUri, Stopwatch.GetElapsedTime(startedAt));
            var result = BuildResult(response, out var failure);
            service.RunOnMainThread(() => Finish(handle.Aborted.IsCancellationRequested ? Aborted(response) : result, record, failure));
        });
    }

    private void Finish(WebServiceResult<TRequest, TResponse, TFault> result, string record, Exception? failure)
    {
        service.Logger.Log(record);
        if (failure is not null)
            service.Logger.LogException(failure);

        BeforeFiring(result);
        WebCall.FireResult(result);
        if (result.Error is null)
            client.InvokeWebCallSucceed(RestRequest, result.Request, result.RestResponse, result.Response);
        else
            client.InvokeWebCallFaulted(RestRequest, result.Request, result.RestResponse, result.Error);
    }

    /// <summary>Also for an answer that was waiting for the main thread already when the call was given up.</summary>
    private WebServiceResult<TRequest, TResponse, TFault> Aborted(RestResponse response) => new(Request, default,
        new WebCallError<IWebCallErrorFault>(WebServerErrorStatus.Aborted, response.ErrorMessage, response.ErrorException, null), response);

    private WebServiceResult<TRequest, TResponse, TFault> BuildResult(RestResponse response, out Exception? failure)
    {
        // unlike an outage, a certificate that is not trusted waits for somebody to read of it
        failure = WebFailure.IsInsecure(response.ErrorException) ? response.ErrorException : null;
        try
        {
            var error = response.BuildError<IWebCallErrorFault>(SuccessStatusCodes);
            return new(Request, error is null ? ReadAnswer(response) : default, error, response);
        }
        catch (Exception exception)
        {
            failure = exception;
            return new(Request, default, new WebCallError<IWebCallErrorFault>(WebServerErrorStatus.Error, null, exception, null), response);
        }
    }
}
