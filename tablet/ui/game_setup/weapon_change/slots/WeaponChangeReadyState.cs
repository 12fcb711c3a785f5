/*
 * Runs the sheet of slots, from which the two list states are reached and to which they return.
 * OnStart connects the slots and buttons, then has UpdateWeaponViewCommand bring the slots in line
 * with the model before the sheet is shown. A tap on a slot gathers candidates and applies
 * WeaponSelectionState, while a deletion empties the slot without leaving this state. Proceed sets
 * the result and closes; Cancel just closes.
 */
using System.Collections.Generic;
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The operator sees the loadout, chooses what to change or empties a slot, and ends the pop-up.</summary>
public sealed class WeaponChangeReadyState : WeaponChangePopUpState
{
    private static readonly WeaponSlotType[] Attachments = [WeaponSlotType.Left, WeaponSlotType.Mode, WeaponSlotType.Right];

    protected override void OnStart(object?[] args)
    {
        var (view, slots) = (SlotFillingView, SlotFillingView.Slots);
        Listen(slots[WeaponSlotType.Primary].OnSelected, OnPrimaryWeaponSelect);
        Listen(slots[WeaponSlotType.Secondary].OnSelected, OnSecondaryWeaponSelect);
        Listen(slots[WeaponSlotType.Melee].OnSelected, OnMeleeWeaponSelect);
        // The candidates are gathered inside the handler, so they reflect what the slots hold at
        // the tap.
        foreach (var type in Attachments) Listen(slots[type].OnSelected, () => OnSelectWeapon(type, GetUnusedAttachments()));
        foreach (var (type, slot) in slots) Listen(slot.OnDeleted, () => OnWeaponDeleted(type));
        Listen(view.DefaultAvailableWeaponSlot.OnSelected, Controller.StartAvailableWeaponSelection);
        Listen(view.EditAvailableButton.Clicked, Controller.StartAvailableWeaponSelection);
        Listen(view.CancelButton.Clicked, Controller.Close);
        Listen(view.ProceedButton.Clicked, OnProceed);
        // The handlers go along for the available weapons' slots, which the command creates as
        // needed.
        ShowAfter<UpdateWeaponViewCommand>(view, Controller.AvailableSlotHandlers);
    }

    private void OnPrimaryWeaponSelect() => OfferOthers(WeaponSlotType.Primary, Model.GameWeapons.RegularWeaponTypes);

    private void OnSecondaryWeaponSelect() => OfferOthers(WeaponSlotType.Secondary, Model.GameWeapons.RegularWeaponTypes);

    private void OnMeleeWeaponSelect() => OfferOthers(WeaponSlotType.Melee, Model.GameWeapons.MeleeWeaponTypes);

    /// <summary>Leaves out only the slot's own weapon: one gun may stand in both gun slots.</summary>
    private void OfferOthers<T>(WeaponSlotType slot, Dictionary<string, T> weapons) where T : BaseWeaponTypeDto =>
        OnSelectWeapon(slot, weapons.Where(weapon => weapon.Key != Model.GetWeaponId(slot)).Select(static weapon => weapon.Value));

    /// <summary>
    /// Unlike a gun, an ability already in one of the three attachment slots is not offered again,
    /// not even for its own slot. With X in Left and Y in Right, a tap on Mode offers the abilities
    /// other than X and Y.
    /// </summary>
    private IEnumerable<BaseWeaponTypeDto> GetUnusedAttachments() =>
        Model.GameWeapons.AbilityWeaponTypes
            .Where(weapon => !ContainsInPlayerAttachments(weapon.Key)).Select(static weapon => weapon.Value);

    private bool ContainsInPlayerAttachments(string id) => Attachments.Any(slot => Model.GetWeaponId(slot) == id);

    private void OnSelectWeapon(WeaponSlotType slot, IEnumerable<BaseWeaponTypeDto> weapons) =>
        StateMachine.ApplyState<WeaponSelectionState>(new WeaponSelectionState.InitParams(slot, [.. weapons]));

    private void OnWeaponDeleted(WeaponSlotType type)
    {
        var slot = SlotFillingView.Slots[type];
        // Emptied before the mark is computed, since IsWeaponSlotEdited reads the model: if the
        // arena's slot is empty too, the mark goes off.
        Model.SelectedWeapons[type] = null;
        slot.Model = new WeaponChangeSlotModel(WeaponType: null);
        slot.IsEdited = Model.IsWeaponSlotEdited(type);
    }

    private void OnProceed()
    {
        // The result is set before closing, so that it is in place when the pop-up ends.
        Controller.SetResult(Model.GetWeaponSelectionResult());
        Controller.Close();
    }
}
