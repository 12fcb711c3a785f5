using System;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>A toggle that tells changes made by hand apart from those made through <see cref="isOn"/>.</summary>
public sealed class ExtendedToggle : Toggle
{
    private bool _receiveCallbacks = true;

    /// <summary>Changed by hand.</summary>
    public event Action<bool>? onValueChanged;

    /// <summary>Setting it raises nothing.</summary>
    public bool isOn
    {
        get => IsOn;
        set
        {
            _receiveCallbacks = false;
            IsOn = value;
            _receiveCallbacks = true;
        }
    }

    protected override void HandleWake()
    {
        base.HandleWake();
        ValueChanged.Add(ChangeValue);
    }

    protected override void HandleDestroy()
    {
        base.HandleDestroy();
        ValueChanged.Remove(ChangeValue);
    }

    private void ChangeValue(bool value)
    {
        if (_receiveCallbacks) onValueChanged?.Invoke(value);
    }
}
