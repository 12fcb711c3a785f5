using System;

namespace Engine;

/// <summary>An event whose listeners can also be removed all at once. A round goes to those that listened when it began.</summary>
public sealed class Signal
{
    private Action? _listeners;
    public bool HasListeners => _listeners is not null;
    public void Add(Action listener) => _listeners += listener;
    public void Remove(Action listener) => _listeners -= listener;
    public void RemoveAll() => _listeners = null;
    public void Raise() => _listeners?.Invoke();
}

/// <inheritdoc cref="Signal"/>
public sealed class Signal<T>
{
    private Action<T>? _listeners;
    public bool HasListeners => _listeners is not null;
    public void Add(Action<T> listener) => _listeners += listener;
    public void Remove(Action<T> listener) => _listeners -= listener;
    public void RemoveAll() => _listeners = null;
    public void Raise(T value) => _listeners?.Invoke(value);
}
