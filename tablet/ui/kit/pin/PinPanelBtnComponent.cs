using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>A key of the PIN panel. It enters what its label says.</summary>
public sealed class PinPanelBtnComponent : TrvComponent
{
    public Text Value { get; set; } = null!;
    public Button Button { get; set; } = null!;

    public Signal<string> DigitBtnClicked { get; } = new();

    public bool Interactable { set => Button.Interactable = value; }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Button.Clicked, OnClick);
    }

    private void OnClick() => DigitBtnClicked.Raise(Value.Value);
}
