using System;
using System.Collections.Generic;
using System.Threading;

namespace Zorvex.Network.RestClient;

/// <summary>Keeps the listeners of a call.</summary>
public abstract class WebAAsyncCall<TResult> : IWebAsyncCall<TResult>
{
    protected Lock Gate { get; } = new();
    protected List<WebAsyncListener<TResult>> Listeners { get; } = [];

    public virtual void AddListener(WebAsyncListener<TResult> listener)
    {
        lock (Gate)
            Listeners.Add(listener);
    }

    public virtual void RemoveListener(WebAsyncListener<TResult> listener)
    {
        lock (Gate)
            Listeners.Remove(listener);
    }
}

/// <summary>Tells the listeners of a call how it ended.</summary>
public class WebAsyncCall<TResult>(IRestClientLogger logger) : WebAAsyncCall<TResult>, IWebAsyncCallTrigger
{
    public IRestClientLogger Logger { get; } = logger;

    public virtual void FireResult(object result)
    {
        var typed = (TResult)result;
        lock (Gate)
            foreach (var listener in Listeners)
                Call(listener, typed);
    }

    private void Call(WebAsyncListener<TResult> listener, TResult result)
    {
        try
        {
            listener(result);
        }
        catch (Exception exception)
        {
            Logger.LogException(exception); // the others still want their result
        }
    }
}

/// <summary>A call to the cloud that is on its way.</summary>
public class WebCall<TRequest, TResponse, TFault>(IRestClientLogger logger)
    : WebAsyncCall<IWebServiceResult<TRequest, TResponse, TFault>>(logger), IWebCall<TRequest, TResponse, TFault>
{
    /// <summary>Empty for an answer that came out of the cache.</summary>
    public RestRequestAsyncHandle? RestRequestAsyncHandle { get; internal set; }

    public virtual void Abort() => RestRequestAsyncHandle?.Abort();
}

public class WebCall<TRequest, TResponse>(IRestClientLogger logger)
    : WebCall<TRequest, TResponse, WebCallEmptyFault>(logger), IWebCall<TRequest, TResponse>;

public class WebCall<TResponse>(IRestClientLogger logger) : WebCall<WebCallEmptyRequest, TResponse>(logger), IWebCall<TResponse>;

public class WebCall(IRestClientLogger logger) : WebCall<WebCallEmptyResponse>(logger), IWebCall;
