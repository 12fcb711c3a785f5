/*
 * Shows the name of a page on a button and raises the page itself on a click.
 */
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.Facebook.Components;

/// <summary>A page to choose.</summary>
public sealed class PageComponent : TrvComponentWithModel<FBPageInfo>
{
    public Signal<FBPageInfo> Clicked { get; } = new();

    public Button SelectButton { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        // Model is read at the click, so a reused row raises the page it shows now.
        Listen(SelectButton.Clicked, () => Clicked.Raise(Model!));
    }

    protected override void OnModelChanged(FBPageInfo model) => SelectButton.Label!.Value = model.Name;
}
