using System;
using System.Collections.Generic;
using System.Linq;

namespace Practice.Arena.State;

public abstract record Weapon(string Id, string Name, string Description, int CategoryId, DateTime CreatedDate);

/// <summary>A gun that is shot, or an ability on one of its buttons.</summary>
public sealed record RegularWeapon(
    string Id, string Name, string Description, int CategoryId, DateTime CreatedDate,
    ShotType ShotType, int ShotRange, int BulletDamage, int HeadsetDamage, int Magazines, int Bullets,
    int RPM, int ReloadDelay, int Accuracy, int CriticalChance, bool IsRanked)
    : Weapon(Id, Name, Description, CategoryId, CreatedDate);

public sealed record MeleeWeapon(
    string Id, string Name, string Description, int CategoryId, DateTime CreatedDate,
    int Damage, int Range, int RPM, MeleeActivation Activation, int Duration, MeleeDirection Direction,
    string DamageType, bool ShotModifier, int CriticalChance)
    : Weapon(Id, Name, Description, CategoryId, CreatedDate);

/// <summary>All weapons of the arena; the categories are those of the tablet's own configuration.</summary>
public static class Weapons
{
    private const int Pistol = 1, Rifle = 2, Shotgun = 3, Sniper = 4, Heavy = 5;
    private const int Healing = 11, Explosive = 12, Gadget = 13;
    private const int Blade = 21, Blunt = 22;

    public static IReadOnlyList<RegularWeapon> Guns { get; } =
    [
        Gun(1, "Sidearm", Pistol, ShotType.Semi, 18, 12, 300, 70),
        Gun(2, "Twin Sidearms", Pistol, ShotType.Semi, 16, 24, 420, 60),
        Gun(3, "Burst Pistol", Pistol, ShotType.Burst, 14, 18, 450, 65, ranked: true),
        Gun(4, "Patrol Rifle", Rifle, ShotType.Auto, 20, 30, 600, 75),
        Gun(5, "Carbine 9", Rifle, ShotType.Auto, 17, 32, 720, 68),
        Gun(6, "Carbine 10", Rifle, ShotType.Auto, 18, 32, 740, 70, ranked: true),
        Gun(7, "Season 3*Burst Rifle", Rifle, ShotType.Burst, 24, 24, 500, 78, ranked: true),
        Gun(8, "Pump Shotgun", Shotgun, ShotType.Semi, 55, 6, 90, 50),
        Gun(9, "Auto Shotgun", Shotgun, ShotType.Auto, 35, 10, 220, 45),
        Gun(10, "Longshot", Sniper, ShotType.Charge, 90, 5, 40, 95, ranked: true),
        Gun(11, "Marksman Rifle", Sniper, ShotType.Semi, 48, 10, 160, 88),
        Gun(12, "Minigun", Heavy, ShotType.Auto, 12, 200, 1200, 40, ranked: true),
        Gun(13, "Beam Cutter", Heavy, ShotType.Laser, 30, 60, 900, 80),
    ];

    public static IReadOnlyList<RegularWeapon> Abilities { get; } =
    [
        Ability(1, "Field Medic", Healing, ShotType.Semi, 0),
        Ability(2, "Revive Beam", Healing, ShotType.Laser, 0),
        Ability(3, "Frag Grenade", Explosive, ShotType.Charge, 80),
        Ability(4, "Sticky Grenade", Explosive, ShotType.Charge, 95),
        Ability(5, "Flashbang", Gadget, ShotType.Semi, 5),
        Ability(6, "Scan Pulse", Gadget, ShotType.Semi, 0),
        Ability(7, "Shield Ally", Gadget, ShotType.Laser, 0),
    ];

    public static IReadOnlyList<MeleeWeapon> Melee { get; } =
    [
        Blow(1, "Knife", Blade, 50, MeleeActivation.Auto, MeleeDirection.Front, "MeleeHit"),
        Blow(2, "Sword", Blade, 75, MeleeActivation.Button, MeleeDirection.All, "Saber"),
        Blow(3, "Rifle Bash", Blunt, 35, MeleeActivation.Hit, MeleeDirection.Front, "MeleeHit"),
        Blow(4, "Stun Baton", Blunt, 20, MeleeActivation.Auto, MeleeDirection.Front, "TaserStun"),
    ];

    public static RegularWeapon? FindGun(string? id) => Guns.FirstOrDefault(gun => gun.Id == id);

    private static RegularWeapon Gun(
        int number, string name, int category, ShotType shot, int damage, int bullets, int rpm, int accuracy, bool ranked = false) =>
        new($"gun-{number}", name, $"{shot} fire, {damage} damage", category, Created(number),
            shot, 60, damage, damage * 2, 5, bullets, rpm, 2, accuracy, 5 + number, ranked);

    private static RegularWeapon Ability(int number, string name, int category, ShotType shot, int damage) =>
        new($"ability-{number}", name, $"Ability: {name}", category, Created(20 + number),
            shot, 20, damage, damage, 1, 2, 60, 10, 90, 0, false);

    private static MeleeWeapon Blow(
        int number, string name, int category, int damage, MeleeActivation activation, MeleeDirection direction, string damageType) =>
        new($"melee-{number}", name, $"{damage} damage at arm's length", category, Created(40 + number),
            damage, 2, 60, activation, 1, direction, damageType, false, 10);

    private static DateTime Created(int day) => new DateTime(2024, 1, 1, 12, 0, 0, DateTimeKind.Utc).AddDays(day);
}
