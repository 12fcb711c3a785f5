/*
 * Holds the fixed weapon tables, built once when the class is first used. Each entry goes through
 * a small factory, Gun, Ability or Blow, which turns a number into a prefixed id and a date and
 * fills in the values its kind has in common. Entries that differ from those defaults are adjusted
 * by a with expression on the finished record.
 */
using System;
using System.Collections.Generic;
using System.Linq;

namespace Practice.Arena.State;

/// <summary>
/// Carries what the tables share, so that shot and melee weapons can be listed together. As
/// records, two weapons are equal only if they have the same runtime type and all their values
/// match.
/// </summary>
public abstract record Weapon(string Id, string Name, string Description, int CategoryId, DateTime CreatedDate);

/// <summary>A gun that is shot, or an ability on one of its buttons.</summary>
public sealed record RegularWeapon(
    string Id, string Name, string Description, int CategoryId, DateTime CreatedDate,
    ShotType ShotType, int ShotRange, int BulletDamage, int HeadsetDamage, int Magazines, int Bullets,
    int RPM, int ReloadDelay, int Accuracy, int CriticalChance, bool IsRanked)
    : Weapon(Id, Name, Description, CategoryId, CreatedDate);

/// <summary>
/// Has its own Damage, Range and RPM instead of the shot values, since it has neither magazines nor
/// a reload.
/// </summary>
public sealed record MeleeWeapon(
    string Id, string Name, string Description, int CategoryId, DateTime CreatedDate,
    int Damage, int Range, int RPM, MeleeActivation Activation, int Duration, MeleeDirection Direction,
    string DamageType, bool ShotModifier, int CriticalChance)
    : Weapon(Id, Name, Description, CategoryId, CreatedDate);

/// <summary>All weapons of the arena; the categories are those of the tablet's own configuration.</summary>
public static class Weapons
{
    /// <summary>
    /// The three groups use separate numbers, 1 to 5, 11 to 13 and 21 to 22, so a CategoryId alone
    /// tells guns, abilities and melee weapons apart.
    /// </summary>
    private const int Pistol = 1, Rifle = 2, Shotgun = 3, Sniper = 4, Heavy = 5;
    private const int Healing = 11, Explosive = 12, Gadget = 13;
    private const int Blade = 21, Blunt = 22;

    /// <summary>
    /// The ammo pair is magazines first, then bullets: (6, 12) sets Magazines to 6 and Bullets to
    /// 12. The factory leaves IsRanked false, so a ranked gun needs the with expression.
    /// </summary>
    public static IReadOnlyList<RegularWeapon> Guns { get; } =
    [
        Gun(1, "Sidearm", Pistol, ShotType.Semi, damage: 18, range: 35, ammo: (6, 12), rpm: 300, reload: 1, accuracy: 70),
        Gun(2, "Twin Sidearms", Pistol, ShotType.Semi, damage: 16, range: 30, ammo: (4, 24), rpm: 420, reload: 3, accuracy: 60),
        Gun(3, "Burst Pistol", Pistol, ShotType.Burst, damage: 14, range: 40, ammo: (7, 18), rpm: 450, reload: 2, accuracy: 65)
            with { IsRanked = true },
        Gun(4, "Patrol Rifle", Rifle, ShotType.Auto, damage: 20, range: 60, ammo: (5, 30), rpm: 600, reload: 2, accuracy: 75),
        Gun(5, "Carbine 9", Rifle, ShotType.Auto, damage: 17, range: 50, ammo: (8, 32), rpm: 720, reload: 3, accuracy: 68),
        Gun(6, "Carbine 10", Rifle, ShotType.Auto, damage: 18, range: 55, ammo: (6, 32), rpm: 740, reload: 2, accuracy: 70)
            with { IsRanked = true },
        Gun(7, "Season 3*Burst Rifle", Rifle, ShotType.Burst, damage: 24, range: 70, ammo: (9, 24), rpm: 500, reload: 4, accuracy: 78)
            with { IsRanked = true },
        Gun(8, "Pump Shotgun", Shotgun, ShotType.Semi, damage: 55, range: 15, ammo: (12, 6), rpm: 90, reload: 5, accuracy: 50),
        Gun(9, "Auto Shotgun", Shotgun, ShotType.Auto, damage: 35, range: 20, ammo: (10, 10), rpm: 220, reload: 4, accuracy: 45),
        Gun(10, "Longshot", Sniper, ShotType.Charge, damage: 90, range: 100, ammo: (3, 5), rpm: 40, reload: 6, accuracy: 95)
            with { IsRanked = true },
        Gun(11, "Heavy Marksman Rifle", Sniper, ShotType.Semi, damage: 48, range: 85, ammo: (4, 10), rpm: 160, reload: 3, accuracy: 88),
        Gun(12, "Minigun", Heavy, ShotType.Auto, damage: 12, range: 45, ammo: (2, 200), rpm: 1200, reload: 9, accuracy: 40)
            with { IsRanked = true },
        Gun(13, "Beam Cutter", Heavy, ShotType.Laser, damage: 30, range: 25, ammo: (1, 60), rpm: 900, reload: 7, accuracy: 80),
    ];

    /// <summary>
    /// Numbers start at 1 again here; the prefix keeps ability-1 distinct from gun-1.
    /// </summary>
    public static IReadOnlyList<RegularWeapon> Abilities { get; } =
    [
        Ability(1, "Field Medic", Healing, ShotType.Semi, damage: 0, range: 10, ammo: (3, 4), rpm: 60, reload: 8),
        Ability(2, "Revive Beam", Healing, ShotType.Laser, damage: 0, range: 5, ammo: (1, 1), rpm: 10, reload: 20),
        Ability(3, "Frag Grenade", Explosive, ShotType.Charge, damage: 80, range: 25, ammo: (2, 2), rpm: 30, reload: 10),
        Ability(4, "Sticky Grenade", Explosive, ShotType.Charge, damage: 95, range: 18, ammo: (1, 3), rpm: 20, reload: 12)
            with { IsRanked = true },
        Ability(5, "Flashbang", Gadget, ShotType.Semi, damage: 5, range: 20, ammo: (4, 5), rpm: 45, reload: 6),
        Ability(6, "Scan Pulse", Gadget, ShotType.Burst, damage: 0, range: 80, ammo: (5, 8), rpm: 15, reload: 15),
        Ability(7, "Shield Ally", Gadget, ShotType.Laser, damage: 0, range: 12, ammo: (2, 6), rpm: 90, reload: 9),
    ];

    /// <summary>
    /// The last argument becomes DamageType as it stands; no enum checks its spelling.
    /// </summary>
    public static IReadOnlyList<MeleeWeapon> Melee { get; } =
    [
        Blow(1, "Knife", Blade, damage: 50, range: 1, rpm: 120, MeleeActivation.Auto, MeleeDirection.Front, "MeleeHit"),
        Blow(2, "Sword", Blade, damage: 75, range: 4, rpm: 45, MeleeActivation.Button, MeleeDirection.All, "Saber"),
        Blow(3, "Rifle Bash", Blunt, damage: 35, range: 2, rpm: 60, MeleeActivation.Hit, MeleeDirection.Front, "MeleeKnockout"),
        Blow(4, "Stun Baton", Blunt, damage: 20, range: 3, rpm: 90, MeleeActivation.Auto, MeleeDirection.Front, "TaserStun"),
    ];

    /// <summary>
    /// Searches the guns alone, with an exact, case-sensitive match: "gun-4" finds the Patrol
    /// Rifle, while null, an unknown id or "ability-4" gives null.
    /// </summary>
    public static RegularWeapon? FindGun(string? id) => Guns.FirstOrDefault(gun => gun.Id == id);

    /// <summary>
    /// Headset damage is twice the bullet damage and the critical chance grows with the number:
    /// gun-10 with 90 damage gets 180 and 15. Both damage values and the description are worked out
    /// here, so changing BulletDamage later in a with expression would leave the other two as they
    /// were.
    /// </summary>
    private static RegularWeapon Gun(int number, string name, int category, ShotType shot,
        int damage, int range, (int Magazines, int Bullets) ammo, int rpm, int reload, int accuracy) =>
        new($"gun-{number}", name, $"{shot} fire, {damage} damage", category, Created(number),
            shot, range, damage, damage * 2, ammo.Magazines, ammo.Bullets, rpm, reload, accuracy, 5 + number, false);

    /// <summary>
    /// Unlike a gun, an ability does the same damage to the headset, and its accuracy of 90 and
    /// critical chance of 0 are fixed. Adding 20 keeps its date apart from those of the guns:
    /// ability 1 counts as 21, and 21 * 149 % 365 puts it 209 days into the year. A gun numbered 21
    /// would share that date.
    /// </summary>
    private static RegularWeapon Ability(int number, string name, int category, ShotType shot,
        int damage, int range, (int Magazines, int Bullets) ammo, int rpm, int reload) =>
        new($"ability-{number}", name, $"Ability: {name}", category, Created(20 + number),
            shot, range, damage, damage, ammo.Magazines, ammo.Bullets, rpm, reload, 90, 0, false);

    /// <summary>
    /// Every melee weapon gets a duration of 1, no shot modifier and a critical chance of 10. Its
    /// dates start from number 41, clear of the abilities as long as there are no more than 20 of
    /// them.
    /// </summary>
    private static MeleeWeapon Blow(int number, string name, int category,
        int damage, int range, int rpm, MeleeActivation activation, MeleeDirection direction, string damageType) =>
        new($"melee-{number}", name, $"{damage} damage at arm's length", category, Created(40 + number),
            damage, range, rpm, activation, 1, direction, damageType, false, 10);

    /// <summary>Scatters the dates over a year, so that the order by date is not the order by id.</summary>
    private static DateTime Created(int number) => new DateTime(2024, 1, 1, 12, 0, 0, DateTimeKind.Utc).AddDays(number * 149 % 365);
}
