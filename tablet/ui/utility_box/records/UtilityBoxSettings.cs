using Engine;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>What a box shows; modes that have nothing of their own use it as it is. All times are seconds.</summary>
public record BaseUtilityBoxSettings
{
    /// <summary>The box shows its weapon's details.</summary>
    public bool ShowDetailedInfo { get; set; }

    public BaseUtilityBoxContext? Context { get; set; }
}

/// <summary>A box that shows one number.</summary>
public record UtilityBoxValueSettings(int? CurrentValue, string Title) : BaseUtilityBoxSettings;

/// <summary>A box that hands out a weapon; its number is the damage.</summary>
public sealed record UtilityBoxWeaponSettings(
    int? CurrentValue, string Title, string CategoryName, string WeaponName, string Description,
    int Accuracy, int Critical, int Ammo, int Rate, int MaxAmmo, int MaxRate) : UtilityBoxValueSettings(CurrentValue, Title);

/// <summary>A box that brings a player back with a weapon.</summary>
public sealed record UtilityBoxRespawnWithWeaponSettings(
    string WeaponName, int Accuracy, int Critical, int Ammo, int Rate, int MaxAmmo, int MaxRate) : BaseUtilityBoxSettings;

/// <summary>A team's flag.</summary>
public sealed record UtilityBoxFlagSettings(Color Color, bool IsSingleCarrier) : BaseUtilityBoxSettings;

/// <summary>Where a team brings flags.</summary>
public sealed record UtilityBoxFlagBaseSettings(Color Color) : BaseUtilityBoxSettings;

/// <summary>A place to be held; without a deactivation time its respawn station never goes off.</summary>
public sealed record UtilityBoxDominationSettings(bool BoxLock, bool RespawnStation, int? DeactivationTime) : BaseUtilityBoxSettings;

/// <summary>A mine, with the times it takes to arm and to detonate.</summary>
public sealed record UtilityBoxProximityMineSettings(int? CountdownTime, int DetonationTime) : BaseUtilityBoxSettings;

/// <summary>A target, which may shoot back.</summary>
public sealed record UtilityBoxTargetSettings(bool Attack) : BaseUtilityBoxSettings;

/// <summary>A box that hides a player for a time, or in a battle royale keeps the drain from him.</summary>
public sealed record UtilityBoxCoverSettings(bool BattleRoyaleMode, int EffectTime) : BaseUtilityBoxSettings;

/// <summary>A box that gives a streak reward.</summary>
public sealed record UtilityBoxStreakSettings(UtilityBoxStreakType Type) : BaseUtilityBoxSettings;

/// <summary>Where a bomb is planted, with the times it takes to explode and to be defused.</summary>
public sealed record UtilityBoxBombBaseSettings(int CountdownTime, int DefusalTime) : BaseUtilityBoxSettings;
