/*
 * Stores the tickable items as the model's start list, fills the adapter with what search and
 * order make of them, and then finishes, upon which the sheet is shown.
 */
using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>Fills the list in which the available weapons are ticked.</summary>
public sealed class AvailableWeaponListLoadingCommand : WeaponChangePopUpState
{
    public sealed record InitParams(List<AvailableWeaponItemModel> Weapons);

    protected override void OnStart(object?[] args)
    {
        Model.SetStartWeaponList(((InitParams)args[0]!).Weapons);
        AvailableWeaponSelectionView.ItemsScrollAdapter.UpdateList(Model.WeaponList);
        FinishCommand(true);
    }
}
