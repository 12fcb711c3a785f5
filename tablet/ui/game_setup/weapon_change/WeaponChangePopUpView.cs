/*
 * Holds the pop-up's sheets in one view stack, with the factories for the picker's rows; states
 * bring a sheet to the front through Show.
 */
using System;
using Engine;
using Trevano.UI;
using Trevano.UI.Controls.Containers;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The pop-up's three sheets, of which one is on show.</summary>
public sealed class WeaponChangePopUpView : TrvComponent
{
    public TrvViewStack ViewStack { get; set; } = null!;
    public WeaponSlotsSubView SlotFillingView { get; set; } = null!;
    public WeaponSelectionSubView WeaponSelectionView { get; set; } = null!;
    public AvailableWeaponSelectionSubView AvailableWeaponSelectionView { get; set; } = null!;

    /// <summary>These make the picker's rows.</summary>
    public required Func<RegularWeaponItemView> RegularWeaponView { get; init; }
    /// <summary>
    /// WeaponListLoadingCommand takes this factory for the Melee slot and the other for the
    /// remaining slots.
    /// </summary>
    public required Func<MeleeWeaponItemView> MeleeWeaponView { get; init; }

    public void Show(Component sheet)
    {
        // Switched on here too, so a host that starts inactive needs no separate call.
        ViewStack.Host.Active = true;
        ViewStack.SelectedView = sheet;
    }
}
