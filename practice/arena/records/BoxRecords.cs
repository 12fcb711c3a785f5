/*
 * Turns a box and the accessory it plays into nested records. DisplayData starts from the box and
 * goes through Instance, which joins the fixed configuration of the role with the changing values
 * from Dynamics; Dynamics can also be asked for alone. Specification and Context choose their
 * shape by the role's mode, wrapping the special shapes through Subclass under a type name. Times
 * kept in playing seconds pass through Moment on their way out.
 */
using System;
using System.Linq;
using Practice.Arena.State;

namespace Practice.Arena.Records;

/// <summary>Utility boxes as the tablets that display them read them.</summary>
public static class BoxRecords
{
    /// <summary>A box that plays no role has nothing to show.</summary>
    public static object DisplayData(Box box) => new
    {
        Accessory = box.Accessory is { } accessory ? Instance(accessory) : null,
        WeaponType = Weapons.FindGun(box.Accessory?.Role.WeaponId),
    };

    /// <summary>
    /// IsActivated is derived from the connection state and not from a press or a use. Armor is a
    /// constant 0, even for a box whose role hands out armor.
    /// </summary>
    public static object Dynamics(Accessory accessory) => new
    {
        DeviceState = accessory.Box.State,
        accessory.Health,
        Armor = 0,
        RemainingUses = accessory.UsesLeft,
        Team = accessory.Holder,
        IsActivated = accessory.Box.State == DeviceState.Connected,
        UsageActivationStartedAt = Moment(accessory, accessory.PressedAt),
        LastUsedAt = Moment(accessory, accessory.UsedAt),
        Context = Context(accessory),
    };

    /// <summary>
    /// TeamIds lists the teams of the accessory's game, whoever holds the box at the moment; the
    /// holder is told in Dynamics.
    /// </summary>
    private static object Instance(Accessory accessory) => new
    {
        accessory.Id,
        Configuration = new
        {
            Type = Type(accessory.Role),
            TeamIds = accessory.Game.Teams.Select(team => team.Id),
            IsActivableByTouchScreen = accessory.Role.TakesTouch,
            ShowDetailedInfo = true,
        },
        Dynamics = Dynamics(accessory),
    };

    /// <summary>
    /// Health here is the full health shared by all accessories, while the health that is left is
    /// in Dynamics.
    /// </summary>
    private static object Type(BoxRole role) => new
    {
        role.Name,
        ActivationMethod = role.Activation,
        HoldButton = role.HoldTime,
        role.UsageLimit,
        role.UsageDelay,
        Health = Accessory.FullHealth,
        PingSpeed = role.PingTime,
        Specification = Specification(role),
    };

    /// <summary>
    /// One Quantity of the role is told under a name that fits the mode: Health for Medic, Damage
    /// for Death, Shield for Shield. For Domination, Locks drives two opposite flags, so a locking
    /// role reports CaptureLock true and RespawnDeactivation false. A weapon box without a WeaponId
    /// says "RandomPrimary". Modes without an arm, BombBase among them, give only their Mode, so a
    /// new mode with settings needs its own arm.
    /// </summary>
    private static object Specification(BoxRole role) => role.Mode switch
    {
        BoxMode.Ammo => Subclass.Specification("AmmoBoxSpecificationDto", new { role.Quantity, role.Mode }),
        BoxMode.Medic => Subclass.Specification("MedicBoxSpecificationDto", new { Health = role.Quantity, role.Mode }),
        BoxMode.Death => Subclass.Specification("DeathBoxSpecificationDto", new { Damage = role.Quantity, DamageDuration = 5, role.Mode }),
        BoxMode.Flag => Subclass.Specification("FlagBoxSpecificationDto", new { role.SingleCarrier, role.Mode }),
        BoxMode.Domination => Subclass.Specification("DominationBoxSpecificationDto", new
        {
            CaptureLock = role.Locks,
            RespawnStation = true,
            RespawnDeactivation = !role.Locks,
            DeactivationTime = Accessory.StationOffTime,
            Armor = 0,
            role.Mode,
        }),
        BoxMode.Armor => Subclass.Specification("ArmorBoxSpecificationDto", new { Armor = role.Quantity, role.Mode }),
        BoxMode.ProximityMine => Subclass.Specification("ProximityMineBoxSpecificationDto",
            new { DetonationTime = Accessory.MineDetonationTime, CountdownTime = Accessory.MineArmingTime, role.Mode }),
        BoxMode.Target => Subclass.Specification("TargetBoxSpecificationDto", new { IsAttackEnabled = role.ShootsBack, role.Mode }),
        BoxMode.Cover => Subclass.Specification("CoverBoxSpecificationDto", new { CoverTime = 15, role.Mode }),
        BoxMode.Shield => Subclass.Specification("ShieldBoxSpecificationDto", new { Shield = role.Quantity, role.Mode }),
        BoxMode.StreakBox => Subclass.Specification("StreakRewardBoxSpecificationDto", new { StreakReward = "AirStrike", role.Mode }),
        BoxMode.Weapon or BoxMode.RespawnWithWeapon => Subclass.Specification("WeaponBoxSpecificationDto", new
        {
            SlotMode = role.WeaponId is null ? "RandomPrimary" : "Primary",
            WeaponTypeId = role.WeaponId,
            MaxAmmo = Weapons.Guns.Max(gun => gun.Magazines),
            MaxRate = 1500,
            role.Mode,
        }),
        _ => new { role.Mode },
    };

    /// <summary>
    /// Only modes with timed steps have a context; the others give null. DisarmingAt serves two
    /// modes under different names: the start of defusing for a bomb base, and the start of
    /// detonation for a proximity mine. Domination counts its station as active as long as
    /// StationOffAt is null.
    /// </summary>
    private static object? Context(Accessory accessory) => accessory.Role.Mode switch
    {
        BoxMode.BombBase => Subclass.Context("AccessoryBomBaseContextDto", new
        {
            ArmedAt = Moment(accessory, accessory.ArmedAt),
            DefusingStartedAt = Moment(accessory, accessory.DisarmingAt),
            accessory.Role.Mode,
        }),
        BoxMode.Domination => Subclass.Context("AccessoryDominationContextDto", new
        {
            IsRespawnStationActive = accessory.StationOffAt is null,
            RespawnStationDeactivatedAt = Moment(accessory, accessory.StationOffAt),
            accessory.Role.Mode,
        }),
        BoxMode.ProximityMine => Subclass.Context("AccessoryProximityMineContextDto", new
        {
            ArmingStartedAt = Moment(accessory, accessory.ArmingAt),
            ArmedAt = Moment(accessory, accessory.ArmedAt),
            DetonatingStartedAt = Moment(accessory, accessory.DisarmingAt),
            accessory.Role.Mode,
        }),
        _ => null,
    };

    /// <summary>
    /// Converts a playing time in seconds to wall-clock time by its distance from the game's
    /// present playing time. With the clock at 100, a press at 90 gives a SystemTime ten seconds
    /// before now, and a time of 105 gives one five seconds ahead. The result is worked out anew on
    /// each call, so if playing time stands still, SystemTime moves along with the wall clock. A
    /// null time stays null, which tells the reader that the event has not been recorded.
    /// </summary>
    private static object? Moment(Accessory accessory, double? playingTime) => playingTime is { } time
        ? new { SystemTime = DateTime.UtcNow.AddSeconds(time - accessory.Game.PlayTime.Now), ElapsedPlayingTime = time }
        : null;
}
