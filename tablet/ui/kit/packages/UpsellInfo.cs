using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UpsellPackages;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>One extra of a package. A part that the arena left empty is marked.</summary>
public sealed class UpsellInfo : TrvComponent
{
    public Text NameText { get; init; } = null!;
    public Text ContentText { get; init; } = null!;
    public SceneObject NameWarningView { get; init; } = null!;
    public SceneObject ContentWarningView { get; init; } = null!;

    public void SetView(Upsell upsell)
    {
        NameWarningView.Active = string.IsNullOrEmpty(upsell.Name);
        ContentWarningView.Active = string.IsNullOrEmpty(upsell.Content);
        NameText.Value = upsell.Name;
        ContentText.Value = upsell.Content;
        Host.Active = true;
    }
}
