/*
 * Fills a melee weapon's row: the base writes damage and RPM, and the rest is added here, with an
 * empty shot type and no rank.
 */
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The row of a melee weapon.</summary>
public sealed class MeleeWeaponItemView : BaseWeaponItemView
{
    protected override void UpdateView()
    {
        base.UpdateView();
        var weapon = (MeleeWeaponItemModel)Model!;
        Row.Show(weapon.Title, weapon.Category, shotType: "", isRanked: false);
        Row.Show(WeaponFigure.Activation, weapon.Activation);
    }
}
