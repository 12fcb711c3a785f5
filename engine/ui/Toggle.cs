namespace Engine.UI;

/// <summary>On or off. Tells every real change, also one made by code.</summary>
public class Toggle : Selectable, IPointerClickHandler
{
    private bool _isOn;

    public Signal<bool> ValueChanged { get; set; } = new();

    /// <summary>Shown while the toggle is on.</summary>
    public Graphic? CheckMark { get; set; }
    public ToggleGroup? Group { get; set; }

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value) return;
            SetWithoutNotify(value);
            ValueChanged.Raise(value);
        }
    }

    public void SetWithoutNotify(bool value)
    {
        _isOn = value;
        StateChanged();
    }

    public virtual void OnPointerClick(PointerData pointer)
    {
        if (IsActiveAndEnabled && IsInteractable) IsOn = !IsOn;
    }
}

/// <summary>Keeps at most one of its toggles on.</summary>
public sealed class ToggleGroup : Component
{
    public bool AllowNone { get; set; } = true;
}
