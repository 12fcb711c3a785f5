/*
 * Runs the sheet of checkboxes on a working copy. OnStart wraps each gun in an item model, and the
 * ticks live there until OnProceed writes the ids to the model; Cancel goes back without writing.
 * The same item objects stand in _weapons and in the model's list, so ticks survive a search, and
 * All and None reach hidden rows too. Each change of a tick ends in UpdateToggleListSelection,
 * which keeps the overall status in step.
 */
using System.Collections.Generic;
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Zorvex.CorranCustomer.UI.Components.ToggleListSelectionComponent;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The operator ticks the guns that the player may take up; nothing changes before Proceed.</summary>
public sealed class AvailableWeaponSelectionState : WeaponListState<AvailableWeaponSelectionScrollRectAdapter>
{
    // in the game's order, and with those that the search hides
    private List<AvailableWeaponItemModel> _weapons = [];

    protected override AvailableWeaponSelectionSubView Sheet => AvailableWeaponSelectionView;

    public sealed record InitParams(List<(RegularWeaponTypeDto Gun, bool IsOn)> Weapons);

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _weapons = ((InitParams)args[0]!).Weapons.ConvertAll(static entry => new AvailableWeaponItemModel(entry.Gun, entry.IsOn));
        UpdateToggleListSelection();
        Listen(Sheet.ItemsScrollAdapter.ItemToggled, OnItemToggled);
        Listen(Sheet.ToggleListSelectionComponent.OnAllToggled, OnAllItems);
        Listen(Sheet.ToggleListSelectionComponent.OnNoneToggled, OffAllItems);
        Listen(Sheet.ProceedButton.Clicked, OnProceed);
        ShowAfter<AvailableWeaponListLoadingCommand>(Sheet, new AvailableWeaponListLoadingCommand.InitParams(_weapons));
    }

    private void OnItemToggled(AvailableWeaponItemModel weapon, bool isOn)
    {
        weapon.IsOn = isOn;
        UpdateToggleListSelection();
    }

    private void OnAllItems() => SelectAllItems(true);

    private void OffAllItems() => SelectAllItems(false);

    private void SelectAllItems(bool select)
    {
        foreach (var weapon in _weapons) weapon.IsOn = select;
        UpdateToggleListSelection();
    }

    private void UpdateToggleListSelection() => Sheet.ToggleListSelectionComponent.UpdateView(GetToggleListSelectionStatus());

    /// <summary>
    /// The order of the tests matters, as TrueForAll also holds for an empty list, which therefore
    /// gives All. Of three guns, three ticked give All, one or two give Custom, and zero gives
    /// None.
    /// </summary>
    private Status GetToggleListSelectionStatus() =>
        _weapons.TrueForAll(static weapon => weapon.IsOn) ? Status.All
        : _weapons.Exists(static weapon => weapon.IsOn) ? Status.Custom
        : Status.None;

    private void OnProceed()
    {
        // Ids without a gun in the game have no row to tick, so they are carried over from the old
        // list. The query runs while the new list is built, before the old one is replaced.
        var unknown = Model.SelectedAvailableWeapons.Where(id => Model.GetRegularWeaponById(id) is null);
        Model.SelectedAvailableWeapons = [.. _weapons.Where(static weapon => weapon.IsOn).Select(static weapon => weapon.Id), .. unknown];
        // Comes after the assignment, because it compares the new ids with the arena's.
        Model.CheckAvailableWeaponsEditing();
        ReturnToSlots();
    }
}
