using System;
using System.Net;
using System.Net.Http;

namespace Zorvex.Network.RestClient;

public interface IWebRestClient
{
    event Action<WebCallSucceedEvent> WebCallSucceed;
    event Action<WebCallFaultedEvent> WebCallFaulted;
}

/// <summary>A client that reports every call it has finished.</summary>
public abstract class AbstractRestClient(string baseUrl, HttpMessageInvoker http) : HttpRestClient(baseUrl, http), IWebRestClient
{
    public virtual event Action<WebCallSucceedEvent>? WebCallSucceed;
    public virtual event Action<WebCallFaultedEvent>? WebCallFaulted;

    public void InvokeWebCallSucceed(RestRequest restRequest, object? request, RestResponse restResponse, object? response) =>
        WebCallSucceed?.Invoke(new WebCallSucceedEvent(restRequest, request, restResponse, response));

    public void InvokeWebCallFaulted(RestRequest restRequest, object? request, RestResponse restResponse, IWebCallError error) =>
        WebCallFaulted?.Invoke(new WebCallFaultedEvent(restRequest, request, restResponse, error));

    /// <summary>People take turns on one tablet, so nothing is kept between calls: no cookies.</summary>
    protected static HttpMessageInvoker NewHttp(bool followsRedirects) => new(new SocketsHttpHandler
    {
        UseCookies = false,
        AllowAutoRedirect = followsRedirects,
        AutomaticDecompression = DecompressionMethods.All,
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
        // a server closes a connection that rests, and a request that meets it doing so is lost
        PooledConnectionIdleTimeout = TimeSpan.FromSeconds(1),
    });
}
