using System;
using Trevano.Core;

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
public interface IWebCall<out TRequest, out TResponse, out TFault>
    : IWebAsyncCall<IWebServiceResult<TRequest, TResponse, TFault>>, IPendingCall<TResponse, IWebServiceResult<TRequest, TResponse, TFault>>
{
    void Abort();

    void IPendingCall<TResponse, IWebServiceResult<TRequest, TResponse, TFault>>.OnResult(
        Action<IWebServiceResult<TRequest, TResponse, TFault>> onResult) => AddListener(onResult.Invoke);

    void IPendingCall<TResponse, IWebServiceResult<TRequest, TResponse, TFault>>.OnAnswer(
        Action<TResponse> onAnswer, Action<IWebServiceResult<TRequest, TResponse, TFault>> onFault) => AddListener(result =>
    {
        if (result is { IsSuccessful: true, Response: { } response }) onAnswer(response);
        else onFault(result);
    });

    void IPendingCall<TResponse, IWebServiceResult<TRequest, TResponse, TFault>>.OnDone(
        Action onDone, Action<IWebServiceResult<TRequest, TResponse, TFault>> onFault) => AddListener(result =>
    {
        if (result.IsSuccessful) onDone();
        else onFault(result);
    });
}

public interface IWebCall<out TRequest, out TResponse> : IWebCall<TRequest, TResponse, WebCallEmptyFault>;

public interface IWebCall<out TResponse> : IWebCall<WebCallEmptyRequest, TResponse>;

public interface IWebCall : IWebCall<WebCallEmptyResponse>;
