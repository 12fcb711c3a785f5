using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>A toggle that tells changes made by hand apart from those made through <see cref="isOn"/>.</summary>
public sealed class ExtendedToggle : Toggle
{
    public ExtendedToggle() => ValueChanged.Add(ChangeValue);

    /// <summary>Changed by hand.</summary>
    public Signal<bool> onValueChanged { get; } = new();

    /// <summary>Setting it raises nothing.</summary>
    public bool isOn { get => IsOn; set => SetWithoutNotify(value); }

    private void ChangeValue(bool value) => onValueChanged.Raise(value);
}
