/*
 * Refreshes the slots from the model. The fixed slots are filled by type; for the available guns,
 * slots are added until there are enough, surplus ones are cleared, and the rest are filled by
 * position. Fill replaces a slot's model just when the weapon id differs, so a repeated run leaves
 * unchanged slots alone.
 */
using System;
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>Brings the slots in line with the model.</summary>
public sealed class UpdateWeaponViewCommand : WeaponChangePopUpState
{
    public sealed record InitParameters(Action<string> OnDeleteAvailableWeapon, Action OnSelectAvailableWeapon);

    protected override void OnStart(object?[] args)
    {
        foreach (var (type, slot) in SlotFillingView.Slots) Fill(slot, Model.GetWeapon(type));
        ShowAvailableWeapons((InitParameters)args[0]!);
        FinishCommand(true);
    }

    private static void Fill(WeaponChangeSlot slot, BaseWeaponTypeDto? weapon)
    {
        // in a running game the arena reports the player with every hit
        if (slot.WeaponId != weapon?.Id) slot.Model = new WeaponChangeSlotModel(weapon);
    }

    private void ShowAvailableWeapons(InitParameters handlers)
    {
        var view = SlotFillingView;
        // An id without a gun in the game gives null, which OfType drops: three ids with one
        // unknown need two slots.
        var weapons = Model.SelectedAvailableWeapons.Select(Model.GetRegularWeaponById).OfType<RegularWeaponTypeDto>().ToList();
        while (view.AvailableWeaponSlots.Count < weapons.Count) view.AvailableWeaponSlots.Add(MakeAvailableSlot(handlers));
        view.ClearAvailableSlots(kept: weapons.Count);
        foreach (var (slot, weapon) in view.AvailableWeaponSlots.Zip(weapons)) Fill(slot, weapon);
        view.DefaultAvailableWeaponSlot.IsVisible = weapons.Count == 0;
        view.AvailableWeaponSlotsHighlighter.Active = Model.IsAvailableWeaponsEdited;
    }

    private RegularWeaponSlot MakeAvailableSlot(InitParameters handlers)
    {
        var slot = SlotFillingView.AvailableWeaponSlotTemplate();
        slot.Host.SetParent(SlotFillingView.AvailableWeaponSlotsContainer);
        // for as long as the slot lives, not this command
        slot.OnSelected.Add(handlers.OnSelectAvailableWeapon);
        // Reads the id at the moment of deletion, as Fill may have put another gun in the slot
        // since it was made.
        slot.OnDeleted.Add(() => handlers.OnDeleteAvailableWeapon(slot.WeaponId!));
        return slot;
    }
}
