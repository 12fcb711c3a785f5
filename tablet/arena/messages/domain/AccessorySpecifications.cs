namespace Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Specifications;

/// <summary>Rewards for a streak of hits.</summary>
public enum StreakRewardTypeDto
{
    UAV, CounterUAV, SystemHack, PowerWeapon, BodyArmor, SecondLife, CarePackage, WeaponsCrate, SupportPackage,
    MysteryBox, MEDEVAC, MortarStrike, AirStrike, Chopper, BombingRun, Nuke,
}

/// <summary>Which weapon slot a weapon box fills.</summary>
public enum BoxWeaponSlotModeDto
{
    Off, Secondary, Primary, RandomSecondary, RandomPrimary, RandomAnySlot,
}

/// <summary>What an accessory's mode needs to know; a mode without settings has only its name.</summary>
public class AccessorySpecificationDto
{
    public AccessorySpecificationDto() { }

    protected AccessorySpecificationDto(AccessoryModeDto mode) => Mode = mode;

    public AccessoryModeDto Mode { get; init; }
}

/// <summary>Gives ammunition.</summary>
public sealed class AmmoBoxSpecificationDto() : AccessorySpecificationDto(AccessoryModeDto.Ammo)
{
    public int? Quantity { get; init; }
}

/// <summary>Heals.</summary>
public sealed class MedicBoxSpecificationDto() : AccessorySpecificationDto(AccessoryModeDto.Medic)
{
    public int Health { get; init; }
}

/// <summary>Hurts whoever comes near.</summary>
public sealed class DeathBoxSpecificationDto() : AccessorySpecificationDto(AccessoryModeDto.Death)
{
    public int Damage { get; set; }
    public int DamageDuration { get; set; }
}

/// <summary>Holds a flag.</summary>
public sealed class FlagBoxSpecificationDto() : AccessorySpecificationDto(AccessoryModeDto.Flag)
{
    public bool SingleCarrier { get; init; }
}

/// <summary>A place to be taken and held.</summary>
public sealed class DominationBoxSpecificationDto() : AccessorySpecificationDto(AccessoryModeDto.Domination)
{
    public bool CaptureLock { get; init; }
    public bool RespawnStation { get; init; }
    public bool RespawnDeactivation { get; init; }
    public int DeactivationTime { get; init; }
    public int Armor { get; init; }
}

/// <summary>Gives armor.</summary>
public sealed class ArmorBoxSpecificationDto() : AccessorySpecificationDto(AccessoryModeDto.Armor)
{
    public int? Armor { get; init; }
}

/// <summary>A mine.</summary>
public sealed class ProximityMineBoxSpecificationDto() : AccessorySpecificationDto(AccessoryModeDto.ProximityMine)
{
    public int DetonationTime { get; init; }
    public int? CountdownTime { get; init; }
}

/// <summary>A target to shoot at.</summary>
public sealed class TargetBoxSpecificationDto() : AccessorySpecificationDto(AccessoryModeDto.Target)
{
    public bool IsAttackEnabled { get; init; }
}

/// <summary>Hides its players for a while.</summary>
public sealed class CoverBoxSpecificationDto() : AccessorySpecificationDto(AccessoryModeDto.Cover)
{
    public int CoverTime { get; init; }
}

/// <summary>Shields its players.</summary>
public sealed class ShieldBoxSpecificationDto() : AccessorySpecificationDto(AccessoryModeDto.Shield)
{
    public int? Shield { get; init; }
}

/// <summary>Gives a streak reward.</summary>
public sealed class StreakRewardBoxSpecificationDto() : AccessorySpecificationDto(AccessoryModeDto.StreakBox)
{
    public StreakRewardTypeDto StreakReward { get; init; }
}

/// <summary>Gives a weapon.</summary>
public sealed class WeaponBoxSpecificationDto : AccessorySpecificationDto
{
    public BoxWeaponSlotModeDto SlotMode { get; init; }
    public string WeaponTypeId { get; init; } = "";
    public int MaxAmmo { get; init; }
    public int MaxRate { get; init; }
}
