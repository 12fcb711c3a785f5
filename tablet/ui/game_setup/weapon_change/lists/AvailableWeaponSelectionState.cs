using System.Collections.Generic;
using System.Linq;
using static Zorvex.CorranCustomer.UI.Components.ToggleListSelectionComponent;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The operator ticks the guns that the player may take up; nothing changes before Proceed.</summary>
public sealed class AvailableWeaponSelectionState : WeaponListState
{
    // in the game's order, and with those that the search hides
    private List<AvailableWeaponItemModel> _weapons = [];

    private AvailableWeaponSelectionSubView View => MainView.AvailableWeaponSelectionView;

    protected override void OnStart(object?[] args)
    {
        _weapons = [.. Model.GameWeapons.RegularWeaponTypes.Values
            .Select(weapon => new AvailableWeaponItemModel(weapon, Model.SelectedAvailableWeapons.Contains(weapon.Id)))];
        ShowList(View, _weapons);
        UpdateToggleListSelection();
        Listen(View.ItemsScrollAdapter.ItemToggled, OnItemToggled);
        Listen(View.ToggleListSelectionComponent.OnAllToggled, () => SelectAllItems(true));
        Listen(View.ToggleListSelectionComponent.OnNoneToggled, () => SelectAllItems(false));
        Listen(View.ProceedButton.Clicked, OnProceed);
    }

    private void OnItemToggled(AvailableWeaponItemModel weapon, bool isOn)
    {
        weapon.IsOn = isOn;
        UpdateToggleListSelection();
    }

    private void SelectAllItems(bool select)
    {
        foreach (var weapon in _weapons) weapon.IsOn = select;
        UpdateToggleListSelection();
    }

    private void UpdateToggleListSelection() => View.ToggleListSelectionComponent.UpdateView(GetToggleListSelectionStatus());

    private Status GetToggleListSelectionStatus() =>
        _weapons.TrueForAll(static weapon => weapon.IsOn) ? Status.All
        : _weapons.Exists(static weapon => weapon.IsOn) ? Status.Custom
        : Status.None;

    private void OnProceed()
    {
        Model.SelectAvailableWeapons(_weapons.Where(static weapon => weapon.IsOn).Select(static weapon => weapon.Id));
        ReturnToSlots();
    }
}
