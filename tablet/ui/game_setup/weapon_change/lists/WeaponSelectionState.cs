/*
 * Lets a weapon be picked for the slot named in InitParams. OnStart sets the titles, and the sheet
 * is shown once WeaponListLoadingCommand has filled it; a tap on a row stores the weapon's id and
 * returns to the slots.
 */
using System.Collections.Generic;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The operator picks the weapon for one slot.</summary>
public sealed class WeaponSelectionState : WeaponListState<WeaponSelectionScrollRectAdapter>
{
    private WeaponSlotType _slotType;

    protected override WeaponSelectionSubView Sheet => WeaponSelectionView;

    public sealed record InitParams(WeaponSlotType WeaponSlot, List<BaseWeaponTypeDto> Weapons);

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var parameters = (InitParams)args[0]!;
        _slotType = parameters.WeaponSlot;
        Sheet.ShowFor(_slotType);
        Listen(Sheet.ItemsScrollAdapter.ItemSelected, OnItemSelected);
        ShowAfter<WeaponListLoadingCommand>(Sheet, parameters);
    }

    private void OnItemSelected(BaseWeaponItemModel weapon)
    {
        Model.SelectedWeapons[_slotType] = weapon.Id;
        // Updates the mark alone; the weapon in the slot is refreshed when WeaponChangeReadyState
        // starts.
        SlotFillingView.Slots[_slotType].IsEdited = Model.IsWeaponSlotEdited(_slotType);
        ReturnToSlots();
    }
}
