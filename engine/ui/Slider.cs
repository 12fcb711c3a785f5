using System;
using System.Numerics;

namespace Engine.UI;

/// <summary>A value between two limits, moved by finger, mouse or keys. Tells every real change.</summary>
public class Slider : Selectable, IPointerClickHandler, IDragHandler, IDragFilter, IFocusInput
{
    private float _value, _min, _max = 1;
    private RectTransform? _fill, _handle;

    public Signal<float> ValueChanged { get; set; } = new();
    public float Min { get => _min; set { _min = value; Value = _value; } }
    public float Max { get => _max; set { _max = value; Value = _value; } }

    /// <summary>Reaches from the left edge of its parent to the value.</summary>
    public RectTransform? Fill { get => _fill; set { _fill = value; StateChanged(); } }
    /// <summary>Stands in its parent where the value is.</summary>
    public RectTransform? Handle { get => _handle; set { _handle = value; StateChanged(); } }

    public float Value
    {
        get => _value;
        set
        {
            value = Math.Clamp(value, _min, Math.Max(_min, _max));
            if (_value == value) return;
            _value = value;
            StateChanged();
            ValueChanged.Raise(value);
        }
    }

    /// <summary>The value as a share of the way between the limits.</summary>
    public float Share => _max > _min ? (_value - _min) / (_max - _min) : 0;

    public bool CanDrag => IsInteractable;
    public bool WantsDrag(Vector2 direction) => Math.Abs(direction.X) >= Math.Abs(direction.Y);

    // not on the press: that may begin a drag of the list around it
    public void OnPointerClick(PointerData pointer) => Follow(pointer);
    public void OnDrag(PointerData pointer) => Follow(pointer);

    private void Follow(PointerData pointer)
    {
        if (!IsInteractable) return;
        var track = _handle?.Parent ?? _fill?.Parent ?? Rect;
        var share = (track.ToLocal(pointer.Position).X - track.Local.X) / Math.Max(1, track.Width);
        Value = _min + Math.Clamp(share, 0, 1) * (_max - _min);
    }

    public bool OnInput(InputEvent input)
    {
        if (!IsInteractable || input is not KeyPress { Key: Key.Left or Key.Right } press) return false;
        Value += (press.Key == Key.Left ? -0.1f : 0.1f) * (_max - _min);
        return true;
    }

    protected internal override void StateChanged()
    {
        if (_fill is not null) _fill.AnchorMax = _fill.AnchorMax with { X = Share };
        if (_handle is not null)
        {
            _handle.AnchorMin = _handle.AnchorMin with { X = Share };
            _handle.AnchorMax = _handle.AnchorMax with { X = Share };
        }
        base.StateChanged();
    }
}
