using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>A button that is on or off and shows some objects only while it is on.</summary>
public sealed class ToggleButton : TrvComponent
{
    private bool _isOn;

    /// <summary>Changed by hand.</summary>
    public Signal<bool> OnValueChanged { get; } = new();

    /// <inheritdoc cref="OnValueChanged"/>
    public Signal<ToggleButton, bool> OnValueChangedExtended { get; } = new();

    public SceneObject[] OnStateObjects { get; set; } = [];
    public Button Button { get; set; } = null!;

    public bool IsOn
    {
        get => _isOn;
        set
        {
            _isOn = value;
            foreach (var item in OnStateObjects) item.Active = value;
        }
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Button.Clicked, OnClick);
    }

    private void OnClick()
    {
        IsOn = !IsOn;
        OnValueChanged.Raise(IsOn);
        OnValueChangedExtended.Raise(this, IsOn);
    }
}
