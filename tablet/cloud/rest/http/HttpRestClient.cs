/*
 * ExecuteAsync builds the message on the calling thread, then hands it to Exchange on a worker
 * thread and returns a handle at once. Exchange sends it, reads the whole body and turns success,
 * time-out, abort or exception into a RestResponse, so the callback learns of failures from the
 * response's status and not from a thrown exception. The handle's token links the caller's Abort
 * to the running exchange.
 */
using System;
using System.Collections.Generic;
using System.Net;
using System.Net.Http;
using System.Threading;
using System.Threading.Tasks;
using Engine;

namespace Zorvex.Network.RestClient;

/// <summary>Sends requests to one server, each with the client's default headers.</summary>
public class HttpRestClient(string baseUrl, HttpMessageInvoker http)
{
    /// <summary>
    /// Read while a message is built, so a change affects later requests and not those already
    /// under way.
    /// </summary>
    private readonly Dictionary<string, string> _defaultHeaders = [];

    /// <summary>Stands before the resource of every request; may be changed at any time.</summary>
    public string BaseUrl { get; set; } = baseUrl;

    /// <summary>Milliseconds; 0 waits for ever.</summary>
    public int Timeout { get; set; } = 100_000;

    public IReadOnlyDictionary<string, string> DefaultHeaders => _defaultHeaders;

    public void SetDefaultHeader(string name, string value) => _defaultHeaders[name] = value;

    public void RemoveDefaultHeader(string name) => _defaultHeaders.Remove(name);

    /// <summary>The whole address that a request would go to.</summary>
    public string BuildUri(RestRequest request) => HttpRequestBuilder.BuildUri(BaseUrl, request);

    /// <summary>Sends the request as it is now. The callback comes once, on a worker thread.</summary>
    public RestRequestAsyncHandle ExecuteAsync(RestRequest request, Action<RestResponse, RestRequestAsyncHandle> callback)
    {
        // The request's own time-out wins when positive. With 0 in both places Exchange starts no
        // timer.
        var timeout = request.Timeout > 0 ? request.Timeout : Timeout;
        HttpRequestMessage message;
        try
        {
            message = HttpRequestBuilder.Build(BaseUrl, request, _defaultHeaders);
        }
        catch (UriFormatException exception)
        {
            // A bad address is reported like other failures, through the callback on a worker
            // thread, so callers need one path only. This handle has no address, and aborting it
            // changes nothing.
            var failed = new RestRequestAsyncHandle(null);
            Task.Run(() => callback(Failure(request, ResponseStatus.Error, exception), failed));
            return failed;
        }

        var handle = new RestRequestAsyncHandle(message.RequestUri);
        Task.Run(async () => callback(await Exchange(request, message, timeout, handle.Aborted), handle));
        return handle;
    }

    private async Task<RestResponse> Exchange(RestRequest request, HttpRequestMessage message, int timeout, CancellationToken aborted)
    {
        // Disposes the message, and its content with it, once the exchange ends; a message is not
        // sent twice.
        using var _ = message;
        // One token ends the exchange for either reason, abort or time-out. The catch below looks
        // at the abort token itself to tell them apart.
        using var patience = CancellationTokenSource.CreateLinkedTokenSource(aborted);
        if (timeout > 0)
            patience.CancelAfter(timeout);
        // Declared outside the try so that a failure after the headers came, such as a body larger
        // than allowed, still reports the status the server gave.
        var status = default(HttpStatusCode);
        try
        {
            // Runs inside the try, so an exception from it becomes an Error response. The timer is
            // already running, so slow work here uses up the request's time.
            request.BeforeSending?.Invoke(message);
            using var response = await http.SendAsync(message, patience.Token);
            status = response.StatusCode;
            // Buffers the body under a size limit and throws beyond it; the read further down then
            // takes the bytes from that buffer.
            await response.Content.LoadIntoBufferAsync(WebFetch.MostBytes, patience.Token);
            return new RestResponse(request)
            {
                ResponseStatus = ResponseStatus.Completed,
                SentToken = message.Headers.Authorization?.Parameter,
                StatusCode = status,
                StatusDescription = response.ReasonPhrase ?? "",
                ResponseUri = response.RequestMessage?.RequestUri,
                RawBytes = await response.Content.ReadAsByteArrayAsync(patience.Token),
                CharSet = response.Content.Headers.ContentType?.CharSet,
            };
        }
        catch (OperationCanceledException exception)
        {
            // Abort takes precedence if the time also ran out. The status code stays 0 here, even
            // when headers had arrived.
            return Failure(request, aborted.IsCancellationRequested ? ResponseStatus.Aborted : ResponseStatus.TimedOut, exception);
        }
        catch (Exception exception)
        {
            return Failure(request, ResponseStatus.Error, exception, status);
        }
    }

    private static RestResponse Failure(RestRequest request, ResponseStatus status, Exception exception, HttpStatusCode code = default) =>
        new(request)
        {
            ResponseStatus = status,
            StatusCode = code,
            ErrorMessage = WebFailure.Explain(exception),
            ErrorException = exception,
        };
}
