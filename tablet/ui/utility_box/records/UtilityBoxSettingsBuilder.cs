/*
 * Turns an accessory specification and the game's settings into the record that a box displays.
 * Build chooses by the specification's mode and casts it to the kind that this mode needs; a box
 * that respawns with a weapon reuses the result of the weapon box. The arms are tried from the
 * top, so Cover in a battle royale with drain must stand before plain Cover. King of the hill and
 * bomb base boxes whose game settings are null, and modes without an arm, get a plain
 * BaseUtilityBoxSettings and no exception.
 */
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Specifications;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Takes what a box shows from the arena's records.</summary>
public static class UtilityBoxSettingsBuilder
{
    private const string DamageTitle = "Damage";

    /// <summary>
    /// Used when no weapon type fits the box. Ammo and rate are 1 with limits of 2, so both stand
    /// at half and neither limit is zero.
    /// </summary>
    private static readonly UtilityBoxWeaponSettings UnknownWeapon = new(null, DamageTitle, "", "", "", 1, 1, 1, 1, 2, 2);

    /// <exception cref="System.InvalidCastException">The specification is not of the kind that its mode needs.</exception>
    public static BaseUtilityBoxSettings Build(
        AccessorySpecificationDto specification, RegularWeaponTypeDto? weaponTypeDto, KingOfHillGameSettings? kingOfHill,
        BombDefusalGameSettings? bombDefusal, BattleRoyaleGameSettings battleRoyale, ColorTypeDto color) =>
        specification.Mode switch
        {
            AccessoryModeDto.Ammo => new UtilityBoxValueSettings(((AmmoBoxSpecificationDto)specification).Quantity, "Ammo"),
            AccessoryModeDto.Medic => new UtilityBoxValueSettings(((MedicBoxSpecificationDto)specification).Health, "Health"),
            AccessoryModeDto.Death => new UtilityBoxValueSettings(((DeathBoxSpecificationDto)specification).Damage, DamageTitle),
            AccessoryModeDto.Armor => new UtilityBoxValueSettings(((ArmorBoxSpecificationDto)specification).Armor, "Armor"),
            AccessoryModeDto.Shield => new UtilityBoxValueSettings(((ShieldBoxSpecificationDto)specification).Shield, "Shield"),
            AccessoryModeDto.KingOfHill when kingOfHill is { } hill => new UtilityBoxValueSettings(hill.PointsPerPing, "Points"),
            AccessoryModeDto.Weapon => Weapon(specification, weaponTypeDto),
            AccessoryModeDto.RespawnWithWeapon => RespawnWith(Weapon(specification, weaponTypeDto)),
            AccessoryModeDto.Flag =>
                new UtilityBoxFlagSettings(TeamColors.KnownOrWhite(color), ((FlagBoxSpecificationDto)specification).SingleCarrier),
            AccessoryModeDto.FlagBase => new UtilityBoxFlagBaseSettings(TeamColors.KnownOrWhite(color)),
            AccessoryModeDto.Domination => Domination((DominationBoxSpecificationDto)specification),
            AccessoryModeDto.ProximityMine => Mine((ProximityMineBoxSpecificationDto)specification),
            AccessoryModeDto.Target => new UtilityBoxTargetSettings(((TargetBoxSpecificationDto)specification).IsAttackEnabled),
            AccessoryModeDto.Cover when battleRoyale is { Enabled: true, DrainEnabled: true } =>
                new UtilityBoxCoverSettings(true, battleRoyale.DrainBuffer),
            AccessoryModeDto.Cover => new UtilityBoxCoverSettings(false, ((CoverBoxSpecificationDto)specification).CoverTime),
            AccessoryModeDto.StreakBox => new UtilityBoxStreakSettings(
                UtilityBoxStreakTypeExtensions.ParseFromDto(((StreakRewardBoxSpecificationDto)specification).StreakReward)),
            AccessoryModeDto.BombBase when bombDefusal is { } bomb =>
                new UtilityBoxBombBaseSettings(bomb.CountdownTime, bomb.DefusalTime),
            _ => new BaseUtilityBoxSettings(),
        };

    private static UtilityBoxWeaponSettings Weapon(AccessorySpecificationDto specification, RegularWeaponTypeDto? weapon)
    {
        // The empty "with" makes a copy, because Context and ShowDetailedInfo can be set and a
        // change for one box would reach others through the shared record. Without a weapon type
        // the cast below is not reached, so a wrong kind of specification goes unnoticed here.
        if (weapon is null) return UnknownWeapon with { };
        var box = (WeaponBoxSpecificationDto)specification;
        // A weapon type with another id than the box names counts as unknown, so its numbers are
        // not shown for the wrong weapon.
        if (weapon.Id != box.WeaponTypeId) return UnknownWeapon with { };

        // Categories that are not loaded, or an id not among them, give null here and an empty
        // category name below.
        var category = AppConfig.WeaponCategories?.Gun.Categories.Find(known => known.Id == weapon.CategoryId);
        // The damage is a sum: 20 and 5 give 25. The two limits come from the box, the other
        // numbers from the weapon type.
        return new UtilityBoxWeaponSettings(
            weapon.BulletDamage + weapon.HeadsetDamage, DamageTitle, category?.Name ?? "", weapon.Name, weapon.Description,
            weapon.Accuracy, weapon.CriticalChance, weapon.Magazines, weapon.RPM, box.MaxAmmo, box.MaxRate);
    }

    /// <summary>
    /// Context and ShowDetailedInfo are not carried over; the new record has their defaults.
    /// </summary>
    private static UtilityBoxRespawnWithWeaponSettings RespawnWith(UtilityBoxWeaponSettings weapon) =>
        new(weapon.WeaponName, weapon.Accuracy, weapon.Critical, weapon.Ammo, weapon.Rate, weapon.MaxAmmo, weapon.MaxRate);

    /// <summary>
    /// With RespawnDeactivation off, a DeactivationTime of 30 still becomes null.
    /// </summary>
    private static UtilityBoxDominationSettings Domination(DominationBoxSpecificationDto box) =>
        new(box.CaptureLock, box.RespawnStation, box.RespawnDeactivation ? box.DeactivationTime : null);

    private static UtilityBoxProximityMineSettings Mine(ProximityMineBoxSpecificationDto box) => new(box.CountdownTime, box.DetonationTime);
}
