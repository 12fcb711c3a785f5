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
}
