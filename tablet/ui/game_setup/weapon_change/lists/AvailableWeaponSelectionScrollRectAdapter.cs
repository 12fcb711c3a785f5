using Engine;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The guns of the game, each with its checkbox.</summary>
public sealed class AvailableWeaponSelectionScrollRectAdapter : WeaponListAdapter
{
    public Signal<AvailableWeaponItemModel, bool> ItemToggled { get; } = new();

    protected override void OnItemCreated(BaseWeaponItemView row) => Listen(((AvailableWeaponItemView)row).onToggled, ItemToggled.Raise);
}
