/*
 * Lists the guns, abilities and melee weapons of a sample arena and bundles them for a game. Guns
 * and abilities are the same kind of object, made by Gun, and differ by category; melee weapons
 * come from Blow. The lists are properties that build new objects at each read, so a change to one
 * weapon is not seen by the next reader. OfGame keys the three lists by Id.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.ShotTypeDto;

namespace Vorbelkantis.UI.Gallery;

/// <summary>The weapons of a made-up arena; each has its name as its id.</summary>
public static class SampleWeapons
{
    /// <summary>
    /// Numbers shared by the three lists below: guns use 1 to 5, abilities 11 to 13 and melee
    /// weapons 21 and 22, so no category occurs in two lists.
    /// </summary>
    private const int Pistol = 1, Rifle = 2, Shotgun = 3, Sniper = 4, Heavy = 5, Healing = 11, Explosive = 12, Gadget = 13;
    private const int Blade = 21, Blunt = 22;

    /// <summary>
    /// SampleRankings names five of these as current weapons, so a renamed gun has to be renamed
    /// there too. The last entry has the longest name and the highest figure of this list in every
    /// column, to try the width of a layout; its unnamed figures are reload, crit, rpm, damage and
    /// accuracy, in that order.
    /// </summary>
    public static List<RegularWeaponTypeDto> Guns =>
    [
        Gun("Sparrow", Pistol, Semi, (12, 6), reload: 7, crit: 10, rpm: 360, damage: 15, accuracy: 82),
        Gun("Burst Rifle", Rifle, Burst, (30, 4), reload: 12, crit: 10, rpm: 600, damage: 18, accuracy: 80),
        Gun("Hailstorm", Heavy, Auto, (120, 2), reload: 28, crit: 5, rpm: 900, damage: 11, accuracy: 55, isRanked: true),
        Gun("Longview", Sniper, Semi, (5, 4), reload: 18, crit: 35, rpm: 54, damage: 80, accuracy: 98, isRanked: true),
        Gun("Wide Bore", Shotgun, Semi, (8, 5), reload: 16, crit: 10, rpm: 72, damage: 55, accuracy: 50),
        Gun("Dune Carbine", Rifle, Auto, (32, 6), reload: 11, crit: 8, rpm: 720, damage: 14, accuracy: 74),
        Gun("Cinder", Heavy, Charge, (4, 3), reload: 20, crit: 25, rpm: 45, damage: 90, accuracy: 70, isRanked: true),
        Gun("Needle", Pistol, Laser, (20, 4), reload: 8, crit: 12, rpm: 450, damage: 9, accuracy: 92),
        Gun("Quickdraw", Pistol, Semi, (6, 8), reload: 9, crit: 20, rpm: 180, damage: 32, accuracy: 85),
        Gun("Ridgeback", Rifle, Semi, (15, 6), reload: 10, crit: 15, rpm: 270, damage: 28, accuracy: 90),
        Gun("Twin Thunder", Shotgun, Semi, (2, 12), reload: 14, crit: 15, rpm: 120, damage: 70, accuracy: 45, isRanked: true),
        Gun("Zephyr", Rifle, Auto, (40, 4), reload: 13, crit: 6, rpm: 810, damage: 12, accuracy: 68),
        Gun("Winter Season*Mammoth Hammer of the Northern Wastes", Shotgun, Charge, (255, 100), 254, 100, 1200, 200, 100, isRanked: true),
    ];

    /// <summary>
    /// None is ranked, as isRanked is left at its default. Scan Pulse does no damage, so a zero has
    /// to be shown as well.
    /// </summary>
    public static List<RegularWeaponTypeDto> Abilities =>
    [
        Gun("Patch Kit", Healing, Charge, (1, 3), reload: 30, crit: 0, rpm: 27, damage: 25, accuracy: 100),
        Gun("Flash Puck", Gadget, Semi, (1, 2), reload: 20, crit: 0, rpm: 36, damage: 5, accuracy: 100),
        Gun("Frag Grenade", Explosive, Charge, (2, 2), reload: 25, crit: 5, rpm: 30, damage: 80, accuracy: 90),
        Gun("Scan Pulse", Gadget, Burst, (8, 5), reload: 15, crit: 0, rpm: 15, damage: 0, accuracy: 100),
    ];

    /// <summary>
    /// Covers the activations Hit, Auto and Button, and a different damage type for each weapon.
    /// Hand Cuffs is the one with a damage of 0.
    /// </summary>
    public static List<MeleeWeaponTypeDto> Melee =>
    [
        Blow("Sword", Blade, MeleeAttackActivationTypeDto.Hit, GunDamageTypeDto.Saber, rpm: 60, damage: 45),
        Blow("Knife", Blade, MeleeAttackActivationTypeDto.Auto, GunDamageTypeDto.MeleeHit, rpm: 120, damage: 30),
        Blow("Hand Cuffs", Blunt, MeleeAttackActivationTypeDto.Button, GunDamageTypeDto.Capture, rpm: 20, damage: 0),
        Blow("Stun Baton", Blunt, MeleeAttackActivationTypeDto.Auto, GunDamageTypeDto.TaserStun, rpm: 90, damage: 20),
    ];

    /// <summary>
    /// The name serves as the key, so two weapons of one name within a list would make ToDictionary
    /// throw.
    /// </summary>
    public static GameWeaponsDto OfGame => new()
    {
        RegularWeaponTypes = Guns.ToDictionary(static weapon => weapon.Id),
        MeleeWeaponTypes = Melee.ToDictionary(static weapon => weapon.Id),
        AbilityWeaponTypes = Abilities.ToDictionary(static weapon => weapon.Id),
    };

    /// <summary>
    /// Two values are borrowed from others. ShotRange repeats accuracy, and CreatedDate lies as
    /// many days after the epoch as the reload takes: 7 for Sparrow, 28 for Hailstorm. The reloads
    /// in Guns all differ, so sorting them by date has no ties.
    /// </summary>
    private static RegularWeaponTypeDto Gun(
        string name, int category, ShotTypeDto shotType, (int Bullets, int Magazines) ammo,
        int reload, int crit, int rpm, int damage, int accuracy, bool isRanked = false) => new()
        {
            Id = name,
            Name = name,
            CategoryId = category,
            CreatedDate = DateTime.UnixEpoch.AddDays(reload),
            ShotType = shotType,
            ShotRange = accuracy,
            Bullets = ammo.Bullets,
            Magazines = ammo.Magazines,
            ReloadDelay = reload,
            CriticalChance = crit,
            RPM = rpm,
            BulletDamage = damage,
            Accuracy = accuracy,
            IsRanked = isRanked,
        };

    /// <summary>
    /// Duration and critical chance are the same for all melee weapons; only what the lists pass in
    /// varies.
    /// </summary>
    private static MeleeWeaponTypeDto Blow(
        string name, int category, MeleeAttackActivationTypeDto activation, GunDamageTypeDto damageType, int rpm, int damage) => new()
        {
            Id = name,
            Name = name,
            CategoryId = category,
            Activation = activation,
            DamageType = damageType,
            RPM = rpm,
            Damage = damage,
            Duration = 3,
            CriticalChance = 15,
        };
}
