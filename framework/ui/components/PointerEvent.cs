using System;
using System.Collections.Generic;
using Engine.UI;

namespace Trevano.UI;

/// <summary>Listeners of one kind of pointer event, with its data or without.</summary>
public class PointerEvent
{
    private readonly List<Action<PointerData>> _listenersWithData = [];
    private readonly List<Action> _listeners = [];

    public void AddListener(Action<PointerData> listener) => _listenersWithData.Add(listener);

    public void AddListener(Action listener) => _listeners.Add(listener);

    /// <summary>Removes only the very object that was added, not another one for the same method.</summary>
    public void RemoveListener(Action<PointerData> listener) => Remove(_listenersWithData, listener);

    /// <inheritdoc cref="RemoveListener(Action{PointerData})"/>
    public void RemoveListener(Action listener) => Remove(_listeners, listener);

    public void RemoveAllListeners()
    {
        _listenersWithData.Clear();
        _listeners.Clear();
    }

    public void Invoke(PointerData data)
    {
        foreach (var listener in _listenersWithData.ToArray())
            listener(data);
    }

    public void Invoke()
    {
        foreach (var listener in _listeners.ToArray())
            listener();
    }

    private static void Remove<T>(List<T> listeners, T listener) where T : class
    {
        var index = listeners.FindIndex(added => ReferenceEquals(added, listener));
        if (index >= 0)
            listeners.RemoveAt(index);
    }
}
