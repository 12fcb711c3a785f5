namespace Zorvex.Network.RestClient;

public delegate void WebAsyncListener<in TResult>(TResult result);

/// <summary>Something that ends later and then tells its listeners, in the order in which they came.</summary>
public interface IWebAsyncCall<out TResult>
{
    void AddListener(WebAsyncListener<TResult> listener);
    void RemoveListener(WebAsyncListener<TResult> listener);
}

public interface IWebAsyncCallTrigger
{
    void FireResult(object result);
}

/// <summary>A call to the cloud that is on its way.</summary>
public interface IWebCall<out TRequest, out TResponse, out TFault> : IWebAsyncCall<IWebServiceResult<TRequest, TResponse, TFault>>
{
    void Abort();
}

public interface IWebCall<out TRequest, out TResponse> : IWebCall<TRequest, TResponse, WebCallEmptyFault>;

public interface IWebCall<out TResponse> : IWebCall<WebCallEmptyRequest, TResponse>;

public interface IWebCall : IWebCall<WebCallEmptyResponse>;
