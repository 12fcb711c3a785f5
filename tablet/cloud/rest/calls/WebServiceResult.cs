using System.Net;

namespace Zorvex.Network.RestClient;

/// <summary>The outcome of a call as its listeners get it.</summary>
public interface IWebServiceResult<out TRequest, out TResponse, out TFault>
{
    TRequest Request { get; }

    /// <summary>Empty when the call failed, and when it succeeded without a body.</summary>
    TResponse? Response { get; }

    IWebCallError<IWebCallErrorFault>? Error { get; }
    HttpStatusCode HttpStatus { get; }
    bool IsSuccessful { get; }
    bool IsCache { get; set; }
    RestResponse RestResponse { get; }
}

public sealed class WebServiceResult<TRequest, TResponse, TFault>(
    TRequest request, TResponse? response, IWebCallError<IWebCallErrorFault>? error, RestResponse restResponse)
    : IWebServiceResult<TRequest, TResponse, TFault>
{
    public TRequest Request { get; } = request;
    public TResponse? Response { get; } = response;
    public IWebCallError<IWebCallErrorFault>? Error { get; } = error;
    public HttpStatusCode HttpStatus => RestResponse.StatusCode;
    public bool IsSuccessful => Error is null;
    public bool IsCache { get; set; }
    public RestResponse RestResponse { get; } = restResponse;
}

/// <summary>The request of calls that take no record.</summary>
public sealed class WebCallEmptyRequest;

/// <summary>The answer of calls that bring nothing back.</summary>
public sealed class WebCallEmptyResponse;
