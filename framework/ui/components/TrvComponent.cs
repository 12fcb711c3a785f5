using Trevano.Core;

namespace Trevano.UI;

/// <summary>The base of visual elements.</summary>
public abstract class TrvComponent : TrvBehaviour
{
    /// <summary>Not shown yet, or given back with <see cref="Release"/>.</summary>
    public bool IsReleased { get; private set; } = true;

    /// <summary>Whether the element is on show; setting it switches the component and its object together.</summary>
    public bool enabled
    {
        get => Host.ActiveInHierarchy;
        set
        {
            Enabled = value;
            Host.Active = value;
            IsReleased = false;
        }
    }

    public void Release()
    {
        enabled = false;
        IsReleased = true;
    }

    protected virtual void OnStart() { }

    protected override void HandleEnable() { }

    protected override void HandleDisable() { }

    /// <summary>Once a frame.</summary>
    protected virtual void OnUpdate() { }

    protected override void HandleStart()
    {
        base.HandleStart();
        OnStart();
    }

    protected override void HandleFrame() => OnUpdate();
}
