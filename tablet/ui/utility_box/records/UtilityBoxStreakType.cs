/*
 * Lists the streak rewards and converts the arena's reward to one of them by number, refusing a
 * number that has no member here.
 */
using System;
using System.ComponentModel;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Specifications;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The rewards that a streak box gives, in the arena's order; the description is the name that players see.</summary>
public enum UtilityBoxStreakType
{
    /// <summary>
    /// Members count from 0, and one put in at another place than the arena's would shift the
    /// rewards after it.
    /// </summary>
    [Description("UAV")] UAV,
    [Description("Counter UAV")] CounterUAV,
    [Description("System Hack")] SystemHack,
    [Description("Power Weapon")] PowerWeapon,
    [Description("Body Armor")] BodyArmor,
    [Description("Second Life")] SecondLife,
    [Description("Care Package")] CarePackage,
    [Description("Weapons Crate")] WeaponsCrate,
    [Description("Support Package")] SupportPackage,
    [Description("Mystery Box")] MysteryBox,
    [Description("MEDEVAC")] MEDEVAC,
    [Description("Mortar Strike")] MortarStrike,
    [Description("Air Strike")] AirStrike,
    [Description("Chopper")] Chopper,
    /// <summary>
    /// The description differs from the member's name, so one cannot be derived from the other.
    /// </summary>
    [Description("Air Raid")] BombingRun,
    [Description("Nuke")] Nuke,
}

/// <summary>Reads the arena's streak rewards.</summary>
public static class UtilityBoxStreakTypeExtensions
{
    /// <summary>
    /// The cast alone would accept any number, hence the check: 15 is Nuke, 16 has no member and
    /// throws.
    /// </summary>
    public static UtilityBoxStreakType ParseFromDto(StreakRewardTypeDto type) =>
        Enum.IsDefined((UtilityBoxStreakType)type) ? (UtilityBoxStreakType)type : throw UtilityBoxModeExtensions.Unsupported(type);
}
