namespace Engine.UI;

/// <summary>A control that can be pressed, focused and disabled.</summary>
public abstract class Selectable : Component
{
    private bool _interactable = true;

    /// <summary>The control's own switch. A <see cref="CanvasGroup"/> above can still disable it, see <see cref="IsInteractable"/>.</summary>
    public bool Interactable
    {
        get => _interactable;
        set { if (_interactable != value) { _interactable = value; StateChanged(); } }
    }

    public bool IsPressed { get; protected set; }
    public bool IsFocused { get; protected set; }

    /// <summary>The graphic that shows the control's state.</summary>
    public Graphic? TargetGraphic { get; set; }

    public bool IsInteractable
    {
        get
        {
            if (!_interactable) return false;
            for (var item = Host; item is not null; item = item.Parent)
                if (item.Get<CanvasGroup>() is { Interactable: false }) return false;
            return true;
        }
    }

    protected virtual void StateChanged() => Host?.Stage?.Invalidate();
}
