using System;
using System.Collections.Generic;

namespace Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

/// <summary>How a weapon fires.</summary>
public enum ShotTypeDto
{
    Semi, Burst, Auto, Charge, Laser,
}

/// <summary>What sets off a melee attack.</summary>
public enum MeleeAttackActivationTypeDto
{
    Auto, Hit, Button,
}

/// <summary>Where a melee attack reaches.</summary>
public enum MeleeAttackDirectionTypeDto
{
    Front, Back, Left, Right, All,
}

/// <summary>The kinds of hits a gun can deal or take.</summary>
public enum GunDamageTypeDto
{
    BulletShot, HealAlly, ShieldAlly, BoostAlly, PoisonHit, FrostHit, ArmorPierce, Flame, OfflineScoringKill,
    ExplosiveSticky, ExplosiveFrag, ShotgunHit, Saber, MeleeHit, Admin, UBox, FlashBang, FlashBangSplash, TearGas,
    TearGasSplash, ShockStun, ShockStunSplash, TaserStun, PepperSprayStun, Capture, MeleeKnockout, Revive,
    LocalDamageMessage, Ammo, Search, HealShot, UAVShot, UAVShotSplash,
}

/// <summary>What every weapon type has.</summary>
public abstract class BaseWeaponTypeDto
{
    public string Id { get; init; } = "";
    public string Name { get; init; } = "";
    public string Description { get; init; } = "";
    public int CategoryId { get; init; }
    public DateTime CreatedDate { get; init; }
}

/// <summary>A gun or an ability.</summary>
public sealed class RegularWeaponTypeDto : BaseWeaponTypeDto
{
    public ShotTypeDto ShotType { get; init; }
    public int ShotRange { get; init; }
    public int BulletDamage { get; init; }
    public int HeadsetDamage { get; init; }
    public int Magazines { get; init; }
    public int Bullets { get; init; }
    public int RPM { get; init; }
    public int ReloadDelay { get; init; }
    public int Accuracy { get; init; }
    public int CriticalChance { get; init; }
    public bool IsRanked { get; init; }
}

/// <summary>A weapon for close combat.</summary>
public sealed class MeleeWeaponTypeDto : BaseWeaponTypeDto
{
    public int Damage { get; init; }
    public int Range { get; init; }
    public int RPM { get; init; }
    public MeleeAttackActivationTypeDto Activation { get; init; }
    public int Duration { get; init; }
    public MeleeAttackDirectionTypeDto Direction { get; init; }
    public GunDamageTypeDto DamageType { get; init; }
    public bool ShotModifier { get; init; }
    public int CriticalChance { get; init; }
}

/// <summary>The weapons usable in one game, by weapon type id.</summary>
public sealed class GameWeaponsDto
{
    public Dictionary<string, RegularWeaponTypeDto> RegularWeaponTypes { get; init; } = [];
    public Dictionary<string, MeleeWeaponTypeDto> MeleeWeaponTypes { get; init; } = [];
    public Dictionary<string, RegularWeaponTypeDto> AbilityWeaponTypes { get; init; } = [];
}

/// <summary>The weapon a player holds.</summary>
public sealed class PlayerWeaponEntityDto
{
    public string WeaponTypeId { get; init; } = "";
    public string Name { get; init; } = "";
    public int Bullets { get; init; }
    public int Magazines { get; init; }
}

/// <summary>A player's weapon loadout by weapon type ids; an empty slot has none.</summary>
public sealed class PlayerWeaponSettingsDto
{
    public string? PrimaryWeaponTypeId { get; init; }
    public string? SecondaryWeaponTypeId { get; init; }
    public string? MeleeWeaponTypeId { get; init; }
    public List<string> AvailabledWeaponTypeIds { get; init; } = [];
    public string? LeftAttachmentWeaponTypeId { get; init; }
    public string? ModeAttachmentWeaponTypeId { get; init; }
    public string? RightAttachmentWeaponTypeId { get; init; }
}
