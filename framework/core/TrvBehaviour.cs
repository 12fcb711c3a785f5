using System;
using System.Collections.Generic;
using Engine;

namespace Trevano.Core;

/// <summary>The base of everything on a scene object that holds resources: it gives them back once.</summary>
public abstract class TrvBehaviour : Component
{
    private List<Action>? _releases;
    private bool _released;

    public RectTransform CachedTransform => Rect;

    protected override void HandleApplicationQuit()
    {
        if (!Attribute.IsDefined(GetType(), typeof(ReleaseOnApplicationQuitTriggerAttribute), inherit: true))
            return;

        OnReleaseResources();
        _released = true;
    }

    protected override void HandleDestroy()
    {
        if (_released)
            return;

        OnReleaseResources();
        _released = true;
    }

    /// <summary>Gives back what the object holds; overrides call the base.</summary>
    protected virtual void OnReleaseResources()
    {
        foreach (var release in _releases ?? [])
            release();
    }

    /// <summary>Listens until the object gives back what it holds.</summary>
    protected void Listen(Signal signal, Action listener)
    {
        signal.Add(listener);
        AtRelease(() => signal.Remove(listener));
    }

    /// <inheritdoc cref="Listen(Signal, Action)"/>
    protected void Listen<T>(Signal<T> signal, Action<T> listener)
    {
        signal.Add(listener);
        AtRelease(() => signal.Remove(listener));
    }

    /// <inheritdoc cref="Listen(Signal, Action)"/>
    protected void Listen(Observable model, IObserver listener)
    {
        model.AddObserver(listener);
        AtRelease(() => model.RemoveObserver(listener));
    }

    /// <summary>Does this when the object gives back what it holds.</summary>
    protected void AtRelease(Action release) => (_releases ??= []).Add(release);
}
