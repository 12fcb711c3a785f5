using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Selects all entries of a list, or none. Each of its two toggles can be switched on by hand but not off.</summary>
public sealed class ToggleListSelectionComponent : TrvComponent
{
    public Signal OnAllToggled { get; } = new();
    public Signal OnNoneToggled { get; } = new();

    public enum Status
    {
        All, None, Custom,
    }

    public ExtendedToggle AllToggle { get; set; } = null!;
    public ExtendedToggle NoneToggle { get; set; } = null!;

    public void UpdateView(Status status)
    {
        AllToggle.isOn = status == Status.All;
        NoneToggle.isOn = status == Status.None;
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(AllToggle.onValueChanged, OnAllToggle);
        Listen(NoneToggle.onValueChanged, OnNoneToggle);
    }

    private void OnAllToggle(bool isOn)
    {
        if (isOn) OnAllToggled.Raise();
        else AllToggle.isOn = true;
    }

    private void OnNoneToggle(bool isOn)
    {
        if (isOn) OnNoneToggled.Raise();
        else NoneToggle.isOn = true;
    }
}
