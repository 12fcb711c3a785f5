using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>A place for a gun or an ability.</summary>
public sealed class RegularWeaponSlot : WeaponChangeSlot
{
    protected override BaseWeaponItemModel MakeItem(BaseWeaponTypeDto weapon) => new RegularWeaponItemModel((RegularWeaponTypeDto)weapon);
}
