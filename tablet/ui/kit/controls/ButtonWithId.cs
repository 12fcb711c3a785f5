/*
 * Passes on the click of the button it wraps together with a fixed number, so that one handler can
 * serve several buttons.
 */
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>A button that tells which of several it is.</summary>
public sealed class ButtonWithId : TrvComponent
{
    public int Id { get; init; }
    public Button Button { get; set; } = null!;

    public Signal<int> Clicked { get; } = new();

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Button.Clicked, OnClick);
    }

    private void OnClick() => Clicked.Raise(Id);
}
