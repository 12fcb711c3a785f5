/*
 * Reads a melee weapon's figures once, on construction, and passes RPM on unchanged, whereas
 * RegularWeaponItemModel turns it into a percentage.
 */
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>A melee weapon as the pop-up shows it.</summary>
public sealed class MeleeWeaponItemModel(MeleeWeaponTypeDto weapon) : BaseWeaponItemModel(weapon)
{
    public override int Damage { get; } = weapon.Damage;
    public override int RPM { get; } = weapon.RPM;
    public string Activation { get; } = weapon.Activation.ToString();
}
