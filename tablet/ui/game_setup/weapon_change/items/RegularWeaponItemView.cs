/*
 * Fills the row of a gun or an ability after the base has written damage and rate;
 * AvailableWeaponItemView builds on it.
 */
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The row of a gun or an ability.</summary>
public class RegularWeaponItemView : BaseWeaponItemView
{
    protected override void UpdateView()
    {
        base.UpdateView();
        // Holds for RegularWeaponItemModel and what derives from it, such as
        // AvailableWeaponItemModel; a melee item would throw.
        var weapon = (RegularWeaponItemModel)Model!;
        Row.Show(weapon.Title, weapon.Category, weapon.Type, weapon.IsRanked);
        Row.Show(WeaponFigure.Bullets, weapon.Bullets);
        Row.Show(WeaponFigure.Mags, weapon.Magazines);
        Row.ShowReload(weapon.ReloadDelay);
        Row.Show(WeaponFigure.Crit, $"{weapon.CriticalChance}%");
        Row.Show(WeaponFigure.ACC, weapon.Accuracy);
    }
}
