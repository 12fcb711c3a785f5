namespace Zorvex.Network.RestClient;

/// <summary>Tells a client that one of its calls has ended.</summary>
public abstract class WebCallEvent(RestRequest restRequest, object? request, RestResponse restResponse)
{
    public RestRequest RestRequest { get; } = restRequest;
    public object? Request { get; } = request;
    public RestResponse RestResponse { get; } = restResponse;
}

public sealed class WebCallSucceedEvent(RestRequest restRequest, object? request, RestResponse restResponse, object? response)
    : WebCallEvent(restRequest, request, restResponse)
{
    public object? Response { get; } = response;
}

public sealed class WebCallFaultedEvent(RestRequest restRequest, object? request, RestResponse restResponse, IWebCallError error)
    : WebCallEvent(restRequest, request, restResponse)
{
    public IWebCallError Error { get; } = error;
}
