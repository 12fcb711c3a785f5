using System;
using System.Linq;
using System.Net;

namespace Zorvex.Network.RestClient;

/// <summary>Starts calls of the REST interface; each returns at once with the call that is on its way.</summary>
public static class RestClientExtensions
{
    private static readonly HttpStatusCode[] Ok = [HttpStatusCode.OK];
    private static readonly HttpStatusCode[] AnySuccess = [.. Enumerable.Range(200, 100).Select(code => (HttpStatusCode)code)];

    public static IWebCall ExecuteWebCall(this WebRestClient client, RestRequest restRequest, string callerName) =>
        client.ExecuteWebCall(restRequest, Ok, callerName);

    public static IWebCall ExecuteWebCall(
        this WebRestClient client, RestRequest restRequest, HttpStatusCode[] successStatusCodes, string callerName)
    {
        var webCall = new WebCall(client.RestClientService.Logger);
        client.AsyncCallRequest(restRequest, new(), successStatusCodes, webCall, callerName);
        return webCall;
    }

    public static IWebCall<TResponse> ExecuteWebCall<TResponse>(this WebRestClient client, RestRequest restRequest, string callerName) =>
        client.ExecuteWebCall<TResponse>(restRequest, Ok, callerName);

    public static IWebCall<TResponse> ExecuteWebCall<TResponse>(
        this WebRestClient client, RestRequest restRequest, HttpStatusCode[] successStatusCodes, string callerName)
    {
        var webCall = new WebCall<TResponse>(client.RestClientService.Logger);
        client.AsyncCallRequest(restRequest, new(), successStatusCodes, webCall, callerName);
        return webCall;
    }

    /// <summary>For answers that need more than to be well-formed: the call fails when <paramref name="readAnswer"/> throws.</summary>
    public static IWebCall<TResponse> ExecuteWebCall<TResponse>(
        this WebRestClient client, RestRequest restRequest, Func<RestResponse, TResponse> readAnswer, string callerName)
    {
        var webCall = new WebCall<TResponse>(client.RestClientService.Logger);
        client.AsyncCallRequest(restRequest, new(), Ok, webCall, callerName, readAnswer);
        return webCall;
    }

    public static IWebCall<TRequest, TResponse> ExecuteWebCall<TRequest, TResponse>(
        this WebRestClient client, RestRequest restRequest, TRequest request, string callerName) =>
        client.ExecuteWebCall<TRequest, TResponse>(restRequest, request, Ok, callerName);

    public static IWebCall<TRequest, TResponse> ExecuteWebCall<TRequest, TResponse>(
        this WebRestClient client, RestRequest restRequest, TRequest request, HttpStatusCode[] successStatusCodes, string callerName)
    {
        var webCall = new WebCall<TRequest, TResponse>(client.RestClientService.Logger);
        client.AsyncCallRequest(restRequest, request, successStatusCodes, webCall, callerName);
        return webCall;
    }

    public static IWebCall<TRequest, TResponse, TFault> ExecuteWebCall<TRequest, TResponse, TFault>(
        this WebRestClient client, RestRequest restRequest, TRequest request, string callerName) =>
        client.ExecuteWebCall<TRequest, TResponse, TFault>(restRequest, request, Ok, callerName);

    public static IWebCall<TRequest, TResponse, TFault> ExecuteWebCall<TRequest, TResponse, TFault>(
        this WebRestClient client, RestRequest restRequest, TRequest request, HttpStatusCode[] successStatusCodes, string callerName)
    {
        var webCall = new WebCall<TRequest, TResponse, TFault>(client.RestClientService.Logger);
        client.AsyncCallRequest(restRequest, request, successStatusCodes, webCall, callerName);
        return webCall;
    }

    /// <summary>For calls whose answer nobody reads: any 2xx means that it was done, whatever the body says.</summary>
    public static IWebCall<TRequest, WebCallEmptyResponse> ExecuteWebCallWithoutAnswer<TRequest>(
        this WebRestClient client, RestRequest restRequest, TRequest request, string callerName)
    {
        var webCall = new WebCall<TRequest, WebCallEmptyResponse>(client.RestClientService.Logger);
        client.AsyncCallRequest(restRequest, request, AnySuccess, webCall, callerName, _ => null);
        return webCall;
    }

    /// <summary>Brings the raw body back; such calls are never cached.</summary>
    public static IWebCall<TRequest, byte[]> ExecuteWebCallWithByteArrayResponse<TRequest>(
        this WebRestClient client, RestRequest restRequest, TRequest request, string callerName)
    {
        SetTimeout(client, restRequest, callerName);
        var webCall = new WebCall<TRequest, byte[]>(client.RestClientService.Logger);
        new WebExchange<TRequest, byte[], WebCallEmptyFault>(client, client.RestClientService)
        {
            RestRequest = restRequest,
            Request = request,
            WebCall = webCall,
            ReadAnswer = response => response.RawBytes,
            Describe = CallLog.LogTransferedFile,
        }.Start();
        return webCall;
    }

    private static void AsyncCallRequest<TRequest, TResponse, TFault>(
        this WebRestClient client, RestRequest restRequest, TRequest request, HttpStatusCode[] successStatusCodes,
        WebCall<TRequest, TResponse, TFault> webCall, string callerName, Func<RestResponse, TResponse?>? readAnswer = null)
    {
        SetDefaults(restRequest);
        var cache = CachedCall<TRequest, TResponse, TFault>.Find(client, restRequest, callerName);
        if (cache?.TryAnswer(webCall) == true)
            return;

        SetTimeout(client, restRequest, callerName);
        new WebExchange<TRequest, TResponse, TFault>(client, client.RestClientService)
        {
            RestRequest = restRequest,
            Request = request,
            WebCall = webCall,
            SuccessStatusCodes = successStatusCodes,
            ReadAnswer = readAnswer ?? RestResponseExtensions.DeserializeContent<TResponse>,
            Describe = CallLog.Log,
            BeforeFiring = result => cache?.Keep(result),
        }.Start();
    }

    /// <summary>The cloud expects this header, though no body is ever compressed.</summary>
    private static void SetDefaults(RestRequest restRequest) => restRequest.AddHeader("Content-Encoding", "gzip");

    private static void SetTimeout(WebRestClient client, RestRequest restRequest, string callerName)
    {
        if (client.RestClientService.TimeoutRegister.TryGetTimeout(callerName, out var seconds))
            restRequest.Timeout = (int)(seconds * 1000);
    }
}
