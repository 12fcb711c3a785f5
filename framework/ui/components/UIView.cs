using Trevano.Core;

namespace Trevano.UI;

/// <summary>A part of a screen that can be shown and hidden.</summary>
public abstract class UIView : TrvBehaviour
{
    /// <summary>The view's own switch, whatever those above it say.</summary>
    public bool IsVisible
    {
        get => Host.Active;
        set => Host.Active = value;
    }

    protected virtual void OnStart() { }

    protected override void HandleStart()
    {
        base.HandleStart();
        OnStart();
    }
}
