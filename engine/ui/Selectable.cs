using System;

namespace Engine.UI;

/// <summary>A control that can be pressed, focused and disabled.</summary>
public abstract class Selectable
    : Component, IPointerDownHandler, IPointerUpHandler, IPointerEnterHandler, IPointerExitHandler, ISelectHandler, IDeselectHandler
{
    private const double ShortestAbsence = 0.1;

    private bool _interactable = true, _isHeld, _isUnderPointer;
    private double _goneSince = double.MinValue;

    /// <summary>The control looks different now: pressed, focused, disabled, or with another value.</summary>
    public event Action? LookChanged;

    /// <summary>
    /// The control's own switch. A <see cref="CanvasGroup"/> above can still disable it, see <see cref="IsInteractable"/>.
    /// </summary>
    public bool Interactable
    {
        get => _interactable;
        set { if (_interactable != value) { _interactable = value; StateChanged(); } }
    }

    /// <summary>Held down, with the pointer still on it.</summary>
    public bool IsPressed => _isHeld && _isUnderPointer && IsInteractable;
    public bool IsFocused { get; private set; }

    /// <summary>Focused by keys, so the focus has to be seen.</summary>
    public bool ShowsFocus => IsFocused && EventSystem.Current is { ShowsFocus: true };

    /// <summary>The focus does not come here: nobody would see it on the glass around a pop-up.</summary>
    public bool IsPassedByKeys { get; init; }

    /// <summary>The graphic that shows the control's state.</summary>
    public Graphic? TargetGraphic { get; set; }

    public bool IsInteractable
    {
        get
        {
            if (!_interactable) return false;
            for (var item = Host; item is not null; item = item.Parent)
                if (item.Get<CanvasGroup>() is { Enabled: true, Interactable: false }) return false;
            return true;
        }
    }

    protected internal override void HandleEnable()
    {
        // a screen that begins anew may hide its controls for a frame
        if (Clock.RealTime - _goneSince > ShortestAbsence) Host.Stage!.Input.Surprises.Come(Host);
        StateChanged();
    }

    protected internal override void HandleDisable()
    {
        _isHeld = _isUnderPointer = false;
        _goneSince = Clock.RealTime;
        if (IsFocused && EventSystem.Of(Host) is { } system && system.Selected == Host) system.Select(null);
        // a disabled control gets no more pointer events
        IsFocused = false;
        StateChanged();
    }

    public virtual void OnPointerDown(PointerData pointer) => Hold(true, _isUnderPointer);
    public virtual void OnPointerUp(PointerData pointer) => Hold(false, _isUnderPointer);
    public virtual void OnPointerEnter(PointerData pointer) => Hold(_isHeld, true);
    public virtual void OnPointerExit(PointerData pointer) => Hold(_isHeld, false);

    private void Hold(bool isHeld, bool isUnderPointer)
    {
        var before = IsPressed;
        (_isHeld, _isUnderPointer) = (isHeld, isUnderPointer);
        if (IsPressed != before) StateChanged();
    }

    public virtual void OnSelect() => SetFocused(true);
    public virtual void OnDeselect() => SetFocused(false);

    private void SetFocused(bool value)
    {
        IsFocused = value;
        StateChanged();
    }

    /// <summary>Brings the look up to date with the state.</summary>
    protected internal virtual void StateChanged()
    {
        Host?.Stage?.Invalidate();
        LookChanged?.Invoke();
    }
}
