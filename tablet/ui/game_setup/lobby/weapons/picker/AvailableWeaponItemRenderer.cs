/*
 * Keeps a row's checkbox and its model's ActiveState in step, and reports each change by weapon
 * ID.
 */
using Engine;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A gun in the picker with a checkbox; a tap anywhere on the row turns that.</summary>
public sealed class AvailableWeaponItemRenderer : LobbyWeaponView<WeaponItemModel>
{
    public Signal<string> OnSelectedWeaponAddToList { get; } = new();
    public Signal<string> OnSelectedWeaponRemoveFromList { get; } = new();

    public ExtendedToggle ApplyWeaponToggle => Row.Toggle!;

    protected override void OnInitialize()
    {
        Listen(ApplyWeaponToggle.onValueChanged, OnToggled);
        // The tap only flips the toggle; storing and reporting are left to OnToggled.
        Listen(Row.SelectButton.Clicked, () => ApplyWeaponToggle.IsOn = !ApplyWeaponToggle.IsOn);
    }

    protected override void OnModelChanged()
    {
        base.OnModelChanged();
        ApplyWeaponToggle.isOn = Model!.ActiveState;
    }

    private void OnToggled(bool isOn)
    {
        // Stored before the signal goes out, so listeners find the new state and a later binding
        // of this model restores the tick.
        Model!.ActiveState = isOn;
        (isOn ? OnSelectedWeaponAddToList : OnSelectedWeaponRemoveFromList).Raise(Model.ID);
    }
}
