/*
 * Keeps a set of responders and calls them with one object whenever the owner fires. It does not
 * remember having fired: a responder added later waits for the next call, and those still in the
 * set are called again.
 */
using System;
using System.Collections.Generic;
using System.Threading;

namespace Trevano.Core;

/// <summary>The owner's side of <see cref="IAsyncToken{TAsyncObject}"/>. May be used from any thread.</summary>
public sealed class AsyncTokenImpl<TAsyncObject>(TAsyncObject asyncObject) : IAsyncToken<TAsyncObject>
{
    private readonly HashSet<AsyncResponder<TAsyncObject>> _responders = [];
    private readonly TAsyncObject _asyncObject = asyncObject;
    private readonly Lock _lockResponders = new();

    public bool AddResponder(AsyncResponder<TAsyncObject> responder)
    {
        // False if this same responder is already in. Two responders with the same callback are
        // different ones, and both are called.
        lock (_lockResponders)
            return _responders.Add(responder);
    }

    public bool RemoveResponder(AsyncResponder<TAsyncObject> responder)
    {
        lock (_lockResponders)
            return _responders.Remove(responder);
    }

    public bool HasResponder() => _responders.Count > 0;

    /// <summary>Calls every responder on this thread; they must not change the list meanwhile.</summary>
    public void FireCallback()
    {
        // The lock holds back other threads, but lets this one in again. A responder that adds
        // another therefore breaks the enumeration, and that exception is thrown outside the try
        // and reaches the caller.
        lock (_lockResponders)
        {
            foreach (var responder in _responders)
            {
                try
                {
                    responder.Callback(_asyncObject);
                }
                catch (Exception exception)
                {
                    Logger.LogException(exception);
                }
            }
        }
    }
}
