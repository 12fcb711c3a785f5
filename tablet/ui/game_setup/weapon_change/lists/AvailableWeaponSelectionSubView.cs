using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The sheet on which a player's available weapons are ticked.</summary>
public sealed class AvailableWeaponSelectionSubView : WeaponListSubView<AvailableWeaponSelectionScrollRectAdapter>
{
    public ToggleListSelectionComponent ToggleListSelectionComponent { get; set; } = null!;
    public Button ProceedButton { get; set; } = null!;
}
