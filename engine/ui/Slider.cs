using System;

namespace Engine.UI;

/// <summary>A value between two limits, moved by finger, mouse or keys. Tells every real change.</summary>
public class Slider : Selectable
{
    private float _value;
    public Signal<float> ValueChanged { get; set; } = new();
    public float Min { get; set; }
    public float Max { get; set; } = 1;

    public float Value
    {
        get => _value;
        set
        {
            value = Math.Clamp(value, Min, Max);
            if (_value == value) return;
            _value = value;
            StateChanged();
            ValueChanged.Raise(value);
        }
    }
}
