/*
 * Fits the picker's title and column headings to the slot being filled.
 */
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The sheet on which a weapon is picked for a slot.</summary>
public sealed class WeaponSelectionSubView : WeaponListSubView<WeaponSelectionScrollRectAdapter>
{
    public Text Title { get; set; } = null!;
    public SceneObject RegularTitles { get; set; } = null!;
    public SceneObject MeleeTitles { get; set; } = null!;

    public void ShowFor(WeaponSlotType slot)
    {
        // Relies on the gun slots and Melee standing before the abilities in the enum: Primary
        // gives "Primary weapon", Left gives "Left ability".
        Title.Value = slot <= WeaponSlotType.Melee ? $"{slot} weapon" : $"{slot} ability";
        MeleeTitles.Active = slot == WeaponSlotType.Melee;
        RegularTitles.Active = slot != WeaponSlotType.Melee;
    }
}
