using System;
using Practice.Arena.State;

namespace Practice.Arena.Records;

/// <summary>Utility boxes as the tablets that display them read them.</summary>
public static class BoxRecords
{
    private const string BoxWeapon = "gun-12";

    /// <summary>Without a game the box plays no role and there is nothing to show.</summary>
    public static object DisplayData(Game? game, Box box) => new
    {
        Accessory = game is null || box.AccessoryId is null ? null : Accessory(game, box),
        WeaponType = box.Role.Mode is BoxMode.Weapon or BoxMode.RespawnWithWeapon ? Weapons.FindGun(BoxWeapon) : null,
    };

    public static object Dynamics(Game game, Box box) => new
    {
        DeviceState = box.State,
        Health = Box.FullHealth,
        Armor = 0,
        RemainingUses = box.UsesLeft,
        Team = box.Holder,
        IsActivated = box.State == DeviceState.Connected,
        UsageActivationStartedAt = Moment(game, box.PressedAt),
        LastUsedAt = Moment(game, box.UsedAt),
        Context = Context(game, box),
    };

    private static object Accessory(Game game, Box box) => new
    {
        Id = box.AccessoryId,
        Configuration = new
        {
            Type = new
            {
                box.Role.Name,
                ActivationMethod = box.Role.Activation,
                HoldButton = box.Role.HoldTime,
                box.Role.UsageLimit,
                box.Role.UsageDelay,
                Health = Box.FullHealth,
                PingSpeed = box.Role.PingTime,
                Specification = Specification(box.Role.Mode),
            },
            TeamIds = Array.ConvertAll([.. game.Teams], (Team team) => team.Id),
            IsActivableByTouchScreen = true,
            ShowDetailedInfo = true,
        },
        Dynamics = Dynamics(game, box),
    };

    private static object Specification(BoxMode mode) => mode switch
    {
        BoxMode.Ammo => Subclass.Specification("AmmoBoxSpecificationDto", new { Quantity = 60, Mode = mode }),
        BoxMode.Medic => Subclass.Specification("MedicBoxSpecificationDto", new { Health = 50, Mode = mode }),
        BoxMode.Death => Subclass.Specification("DeathBoxSpecificationDto", new { Damage = 100, DamageDuration = 5, Mode = mode }),
        BoxMode.Flag => Subclass.Specification("FlagBoxSpecificationDto", new { SingleCarrier = true, Mode = mode }),
        BoxMode.Domination => Subclass.Specification("DominationBoxSpecificationDto",
            new { CaptureLock = false, RespawnStation = true, RespawnDeactivation = true, DeactivationTime = 30, Armor = 0, Mode = mode }),
        BoxMode.Armor => Subclass.Specification("ArmorBoxSpecificationDto", new { Armor = 50, Mode = mode }),
        BoxMode.ProximityMine => Subclass.Specification("ProximityMineBoxSpecificationDto",
            new { DetonationTime = Boxes.MineDetonationTime, CountdownTime = Boxes.MineArmingTime, Mode = mode }),
        BoxMode.Target => Subclass.Specification("TargetBoxSpecificationDto", new { IsAttackEnabled = true, Mode = mode }),
        BoxMode.Cover => Subclass.Specification("CoverBoxSpecificationDto", new { CoverTime = 15, Mode = mode }),
        BoxMode.Shield => Subclass.Specification("ShieldBoxSpecificationDto", new { Shield = 25, Mode = mode }),
        BoxMode.StreakBox => Subclass.Specification("StreakRewardBoxSpecificationDto", new { StreakReward = "AirStrike", Mode = mode }),
        BoxMode.Weapon or BoxMode.RespawnWithWeapon => Subclass.Specification("WeaponBoxSpecificationDto",
            new { SlotMode = "Primary", WeaponTypeId = BoxWeapon, MaxAmmo = 250, MaxRate = 1500, Mode = mode }),
        _ => new { Mode = mode },
    };

    private static object? Context(Game game, Box box) => box.Role.Mode switch
    {
        BoxMode.BombBase => Subclass.Context("AccessoryBomBaseContextDto",
            new { ArmedAt = Moment(game, box.ArmedAt), DefusingStartedAt = Moment(game, box.DisarmingAt), Mode = box.Role.Mode }),
        BoxMode.Domination => Subclass.Context("AccessoryDominationContextDto",
            new { IsRespawnStationActive = true, RespawnStationDeactivatedAt = (object?)null, Mode = box.Role.Mode }),
        BoxMode.ProximityMine => Subclass.Context("AccessoryProximityMineContextDto", new
        {
            ArmingStartedAt = Moment(game, box.ArmingAt),
            ArmedAt = Moment(game, box.ArmedAt),
            DetonatingStartedAt = Moment(game, box.DisarmingAt),
            Mode = box.Role.Mode,
        }),
        _ => null,
    };

    private static object? Moment(Game game, double? playingTime) => playingTime is { } time
        ? new { SystemTime = DateTime.UtcNow.AddSeconds(time - game.PlayTime.Now), ElapsedPlayingTime = time }
        : null;
}
