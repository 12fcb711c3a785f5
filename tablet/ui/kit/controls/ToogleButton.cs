using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>A switch that does not turn by itself: a press asks for the other value, and the owner sets it if it agrees.</summary>
public sealed class ToogleButton : TrvComponent
{
    private bool _isOn, _isInteractable = true;

    /// <summary>The value that the user asks for.</summary>
    public Signal<bool> onValueChanged { get; } = new();

    public Switch Switch { get; set; } = null!;

    /// <summary>The name of the setting beside the switch; it greys with it.</summary>
    public Text? SecondLabel { get; set; }

    /// <summary>How the switch looks while it is off; <see cref="UpdateView"/> shows a change.</summary>
    public SwitchState OffState { get; set; } = SwitchState.Off;

    public Button Button => Switch.Button;

    public bool isOn
    {
        get => _isOn;
        set
        {
            _isOn = value;
            UpdateView();
        }
    }

    public bool Interactable
    {
        get => _isInteractable;
        set
        {
            Button.Interactable = _isInteractable = value;
            UpdateView();
        }
    }

    public void UpdateView()
    {
        Switch.Show(!_isInteractable ? SwitchState.Locked : _isOn ? SwitchState.On : OffState, _isOn);
        SecondLabel?.Color = Switch.Label.Color;
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Button.Clicked, OnClick);
    }

    private void OnClick() => onValueChanged.Raise(!_isOn);
}
