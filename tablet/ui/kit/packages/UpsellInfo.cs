/*
 * Shows one Upsell on a line that the package cards and the preview make through MakeInfo and fill
 * with SetView.
 */
using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UpsellPackages;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>One extra of a package. A part that the arena left empty is marked.</summary>
public sealed class UpsellInfo : TrvComponent
{
    public Text NameText { get; set; } = null!;
    public Text ContentText { get; set; } = null!;
    public SceneObject NameWarningView { get; set; } = null!;
    public SceneObject ContentWarningView { get; set; } = null!;

    public void SetView(Upsell upsell)
    {
        // Null and empty count as missing; a name of blanks only does not, and shows no sign.
        NameWarningView.Active = string.IsNullOrEmpty(upsell.Name);
        ContentWarningView.Active = string.IsNullOrEmpty(upsell.Content);
        NameText.Value = upsell.Name;
        ContentText.Value = upsell.Content;
        Host.Active = true;
    }
}
