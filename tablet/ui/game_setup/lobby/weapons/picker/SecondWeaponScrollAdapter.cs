using System.Collections.Generic;
using Engine;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The lobby's picker: weapons to choose one from, or guns to tick as available.</summary>
public sealed class SecondWeaponScrollAdapter : LobbyWeaponList
{
    public Signal<WeaponModel> OnSelectWeaponInList { get; } = new();
    public Signal<string> AddAvailableWeaponToList { get; } = new();
    public Signal<string> RemobeAvailableWeaponFromList { get; } = new();

    public void Show(IEnumerable<WeaponModel> weapons)
    {
        AddItems([.. weapons]);
        List.ScrollTo(0);
    }

    protected override ItemBaseViewHolder CreateViewsHolder(int itemIndex)
    {
        var row = LobbyWeaponsLayout.PickerRow(Params.Data![itemIndex].Type);
        WeaponModel weapon = null!;
        Listen(row.SelectButton.Clicked, () => OnRowClicked(row, weapon));
        if (row.Toggle is { } toggle) Listen(toggle.onValueChanged, isOn => OnToggled((WeaponItemModel)weapon, isOn));
        return new ItemBaseViewHolder(row, model =>
        {
            weapon = (WeaponModel)model;
            weapon.ShowIn(row);
            row.Toggle?.isOn = weapon is WeaponItemModel { ActiveState: true };
        });
    }

    private void OnRowClicked(WeaponRow row, WeaponModel weapon)
    {
        if (row.Toggle is { } toggle) toggle.IsOn = !toggle.IsOn;
        else OnSelectWeaponInList.Raise(weapon);
    }

    private void OnToggled(WeaponItemModel weapon, bool isOn)
    {
        weapon.ActiveState = isOn;
        (isOn ? AddAvailableWeaponToList : RemobeAvailableWeaponFromList).Raise(weapon.ID);
    }
}
