/*
 * Holds the fixed roles that boxes can play and chooses among them by the type of the game. Of
 * keeps the order and length of Usual, which Boxes relies on: it makes one box for each usual role
 * and pairs boxes with roles by position.
 */
using System.Collections.Generic;
using System.Linq;

namespace Practice.Arena.State;

/// <summary>The roles that the boxes can play.</summary>
public static class BoxRoles
{
    /// <summary>One for every mode, in the order of the boxes.</summary>
    public static IReadOnlyList<BoxRole> Usual { get; } =
    [
        new(BoxMode.Ammo, "Ammo") { UsageLimit = 10, Quantity = 60 },
        new(BoxMode.Medic, "Medic") { Quantity = 50 },
        new(BoxMode.Respawn, "Respawn") { HoldTime = 0 },
        new(BoxMode.RespawnWithWeapon, "Respawn with weapon") { WeaponId = "gun-12" },
        new(BoxMode.Weapon, "Weapon") { UsageLimit = 3, WeaponId = "gun-12" },
        new(BoxMode.Death, "Death") { Quantity = 100, TakesTouch = false },
        new(BoxMode.KingOfHill, "Hill", BoxActivation.Ping) { PingTime = 10 },
        new(BoxMode.Flag, "Flag") { SingleCarrier = true },
        new(BoxMode.FlagBase, "Flag base"),
        new(BoxMode.Domination, "Domination", BoxActivation.ButtonAndDamage),
        new(BoxMode.Armor, "Armor") { Quantity = 50 },
        new(BoxMode.ProximityMine, "Mine") { UsageDelay = 0 },
        new(BoxMode.Bomb, "Bomb"),
        new(BoxMode.Target, "Target", BoxActivation.Damage) { ShootsBack = true },
        new(BoxMode.Cover, "Cover") { UsageDelay = 30 },
        new(BoxMode.Shield, "Shield") { Quantity = 25 },
        new(BoxMode.StreakBox, "Streak") { UsageLimit = 1 },
        new(BoxMode.BombBase, "Bomb base") { UsageDelay = 0 },
    ];

    /// <summary>What a mission has in place of the usual role of the same mode.</summary>
    public static IReadOnlyList<BoxRole> OfMissions { get; } =
    [
        new(BoxMode.Ammo, "Full ammo"),
        new(BoxMode.Weapon, "Random weapon"),
        new(BoxMode.Flag, "Shared flag"),
        new(BoxMode.Domination, "Locking domination", BoxActivation.ButtonAndDamage) { Locks = true },
        new(BoxMode.Armor, "Plain armor") { HoldTime = 0, TakesTouch = false },
        new(BoxMode.Target, "Harmless target", BoxActivation.Damage) { UsageLimit = 5 },
        new(BoxMode.Shield, "Shield off"),
    ];

    /// <summary>
    /// A mode with a mission version occurs twice, so the mode alone does not identify a role; ammo
    /// and full-ammo are both BoxMode.Ammo.
    /// </summary>
    public static IEnumerable<BoxRole> All => Usual.Concat(OfMissions);

    /// <summary>
    /// A mission role replaces the usual one whole, with nothing carried over: Full ammo has
    /// neither the limit of 10 nor the quantity of 60. Medic has no mission version and stays as it
    /// is.
    /// </summary>
    public static IEnumerable<BoxRole> Of(GameType type) =>
        type.IsMission ? Usual.Select(usual => OfMissions.FirstOrDefault(other => other.Mode == usual.Mode) ?? usual) : Usual;
}
