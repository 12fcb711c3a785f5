/*
 * Names the kinds of box and turns the arena's accessory mode into one of them. ParseFromDto casts
 * the modes from Ammo to Shield by number, maps two others by name and throws for the rest. The
 * parsers of device states and streak rewards build their exceptions with Unsupported as well.
 */
using System;
using System.ComponentModel;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>What a box does; the description is its title.</summary>
public enum UtilityBoxMode
{
    /// <summary>
    /// The numbers up to Shield must match the arena's, since the parser casts them; a member put
    /// in before Medic would shift all that follow.
    /// </summary>
    [Description("Ammo Box")] Ammo,
    [Description("Medic Box")] Medic,
    [Description("Respawn Box")] Respawn,
    [Description("Respawn Box")] RespawnWithWeapon,
    Weapon,
    [Description("Death Box")] Death,
    [Description("King Of Hill Box")] KingOfHill,
    [Description("Flag Box")] Flag,
    [Description("Flag Base Box")] FlagBase,
    [Description("Domination Box")] Domination,
    [Description("Armor Box")] Armor,
    [Description("Proximity Box")] ProximityMine,
    [Description("Bomb Box")] Bomb,
    [Description("Target Box")] Target,
    [Description("Cover Box")] Cover,
    [Description("Shield Box")] Shield,
    [Description("Kill Streaks Box")] KillStreak,
    [Description("Streaks Box")] SingleEvent,
    [Description("Bomb Base Box")] BombBase,
}

/// <summary>Reads the arena's modes.</summary>
public static class UtilityBoxModeExtensions
{
    public static UtilityBoxMode ParseFromDto(AccessoryModeDto mode) => mode switch
    {
        >= AccessoryModeDto.Ammo and <= AccessoryModeDto.Shield => (UtilityBoxMode)mode,
        AccessoryModeDto.StreakBox => UtilityBoxMode.SingleEvent,
        AccessoryModeDto.BombBase => UtilityBoxMode.BombBase,
        _ => throw Unsupported(mode),
    };

    /// <summary>
    /// Returns the exception instead of throwing it, so that a switch arm can use it in a throw
    /// expression.
    /// </summary>
    internal static NotImplementedException Unsupported(Enum value) => new($"Unsupported accessory mode '{value}'.");
}
