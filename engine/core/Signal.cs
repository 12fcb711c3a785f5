using System;

namespace Engine;

/// <summary>
/// An event that can be handed around, so that a subscription can be ended for its owner. A round goes to those that were
/// subscribed when it began; a listener that throws is logged and the others still run.
/// </summary>
public abstract class SignalBase<TListener> where TListener : Delegate
{
    private TListener? _listeners;

    public bool HasListeners => _listeners is not null;

    /// <summary>Equal for as long as the same listeners are subscribed.</summary>
    internal object? Listeners => _listeners;

    public void Add(TListener listener) => _listeners = (TListener)Delegate.Combine(_listeners, listener);

    public void Remove(TListener listener) => _listeners = (TListener?)Delegate.Remove(_listeners, listener);

    public void RemoveAll() => _listeners = null;

    private protected void Raise<TValues>(TValues values, Action<TListener, TValues> call)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(_listeners))
        {
            try { call(listener, values); }
            catch (Exception exception) { Log.Exception(exception, $"Error in event handler: {exception.Message}"); }
        }
    }
}

/// <inheritdoc/>
public sealed class Signal : SignalBase<Action>
{
    public void Raise() => Raise(0, static (listener, _) => listener());
}

/// <inheritdoc/>
public sealed class Signal<T> : SignalBase<Action<T>>
{
    public void Raise(T value) => Raise(value, static (listener, value) => listener(value));
}

/// <inheritdoc/>
public sealed class Signal<T1, T2> : SignalBase<Action<T1, T2>>
{
    public void Raise(T1 first, T2 second) => Raise((first, second), static (listener, values) => listener(values.first, values.second));
}
