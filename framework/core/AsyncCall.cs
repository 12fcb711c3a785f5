using System;

namespace Trevano.Core;

/// <summary>The pending result of an operation that answers with a value; fired once, with success or with a fault.</summary>
public sealed class AsyncCall<T> : AAsyncCall
{
    private readonly AsyncListeners<AsyncListener<T>> _listeners = new();

    public void AddListener(AsyncListener<T> listener) => _listeners.Add(listener);

    public void RemoveListener(AsyncListener<T> listener) => _listeners.Remove(listener);

    /// <summary>Fails, before any listener is told, when the result is of another type.</summary>
    public override void FireSuccess(object? result)
    {
        if (result is null && default(T) is not null)
            throw new InvalidCastException($"No result where a {typeof(T)} is expected");

        var typed = (T)result!;
        _listeners.Fire(listener => listener.success(typed));
    }

    public override void FireFault() => _listeners.Fire(listener => listener.fault?.Invoke());
}
