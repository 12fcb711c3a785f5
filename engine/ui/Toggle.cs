/*
 * Clicks and submits end in the IsOn setter, which asks the group whether the change is allowed,
 * stores it through SetWithoutNotify and raises ValueChanged last. In a group, the toggles that go
 * off therefore raise theirs before the one that goes on.
 */
namespace Engine.UI;

/// <summary>On or off. Tells every real change, also one made by code.</summary>
public class Toggle : Selectable, IPointerClickHandler, ISubmitHandler
{
    private bool _isOn;
    private Graphic? _checkMark;
    private ToggleGroup? _group;

    public Signal<bool> ValueChanged { get; set; } = new();

    /// <summary>Shown while the toggle is on.</summary>
    public Graphic? CheckMark
    {
        get => _checkMark;
        set
        {
            _checkMark = value;
            StateChanged();
        }
    }

    public ToggleGroup? Group
    {
        get => _group;
        set
        {
            if (_group == value) return;
            _group?.Leave(this);
            _group = value;
            _group?.Join(this);
        }
    }

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value || (!value && Group?.Keeps(this) == true)) return;
            SetWithoutNotify(value);
            ValueChanged.Raise(value);
        }
    }

    public void SetWithoutNotify(bool value)
    {
        // Stored before the others go off: a group without AllowNone lets a toggle go off only
        // while another one is on. The others still raise ValueChanged, as they go through IsOn.
        _isOn = value;
        if (value) Group?.SwitchOthersOff(this);
        StateChanged();
    }

    public virtual void OnPointerClick(PointerData pointer) => Flip();
    public virtual void OnSubmit() => Flip();

    private void Flip()
    {
        if (IsActiveAndEnabled && IsInteractable) IsOn = !IsOn;
    }

    /// <summary>
    /// Leaves the group, which would otherwise keep this toggle in its list.
    /// </summary>
    protected internal override void HandleDestroy() => Group = null;

    protected internal override void StateChanged()
    {
        if (_checkMark is not null) _checkMark.Enabled = _isOn;
        base.StateChanged();
    }
}
