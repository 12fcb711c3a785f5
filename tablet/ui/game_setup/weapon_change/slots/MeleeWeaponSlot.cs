/*
 * Makes the item for the melee slot; the cast throws if the weapon is of another type.
 */
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The place of the melee weapon.</summary>
public sealed class MeleeWeaponSlot : WeaponChangeSlot
{
    protected override BaseWeaponItemModel MakeItem(BaseWeaponTypeDto weapon) => new MeleeWeaponItemModel((MeleeWeaponTypeDto)weapon);
}
