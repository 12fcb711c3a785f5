using System;
using Engine;

namespace Trevano.Core;

/// <summary>The base of everything on a scene object that holds resources: it gives them back once.</summary>
public abstract class TrvBehaviour : Component
{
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
    protected virtual void OnReleaseResources() { }
}
