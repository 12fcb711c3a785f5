using System;
using Trevano;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Selects all entries of a list, or none. Each of its two toggles can be switched on by hand but not off.</summary>
public sealed class ToggleListSelectionComponent : TrvComponent
{
    public event Action? OnAllToggled;
    public event Action? OnNoneToggled;

    public enum Status
    {
        All, None, Custom,
    }

    public ExtendedToggle AllToggle { get; init; } = null!;
    public ExtendedToggle NoneToggle { get; init; } = null!;

    public void UpdateView(Status status)
    {
        AllToggle.isOn = status == Status.All;
        NoneToggle.isOn = status == Status.None;
    }

    protected override void OnStart()
    {
        base.OnStart();
        AllToggle.onValueChanged += OnAllToggle;
        NoneToggle.onValueChanged += OnNoneToggle;
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        AllToggle.onValueChanged -= OnAllToggle;
        NoneToggle.onValueChanged -= OnNoneToggle;
    }

    private void OnAllToggle(bool isOn)
    {
        if (isOn) OnAllToggled.SafeInvoke();
        else AllToggle.isOn = true;
    }

    private void OnNoneToggle(bool isOn)
    {
        if (isOn) OnNoneToggled.SafeInvoke();
        else NoneToggle.isOn = true;
    }
}
