using System.Collections.Generic;
using System.Linq;

namespace Practice.Arena.State;

public enum BoxMode
{
    Ammo, Medic, Respawn, RespawnWithWeapon, Weapon, Death, KingOfHill, Flag, FlagBase, Domination,
    Armor, ProximityMine, Bomb, Target, Cover, Shield, StreakBox, BombBase,
}

public enum BoxActivation { Button, Damage, ButtonAndDamage, Ping }

public enum BoxEvent
{
    Changed, UsageActivationStarted, UsageActivationStopped, Used, FlagDelivered, BombArmed, BombDefusing, BombDefuseAborted,
    BombDefused, BombExploded, MineArming, MineArmed, MineDetonating, MineDetonated,
}

public enum BoxUse { Success, GameNotFound, AccessoryNotFound, InvalidState, LimitReached, Timeout, Fault }

/// <summary>What a box does in a game, with its times in seconds. No limit of uses is 0.</summary>
public sealed record BoxRole(BoxMode Mode, string Name, BoxActivation Activation, int HoldTime = 2, int UsageLimit = 0, int UsageDelay = 5, int PingTime = 0);

/// <summary>A utility box on the field, with the state of the role it plays in the active game.</summary>
public sealed class Box(int id, Colour colour, BoxRole role)
{
    public const int FullHealth = 100;

    public int Id { get; } = id;
    public Colour Colour { get; } = colour;
    public BoxRole Role { get; } = role;
    public DeviceState State { get; set; } = DeviceState.Connected;

    /// <summary>Names the role within one game; absent without a game.</summary>
    public string? AccessoryId { get; set; }

    public Colour Holder { get; set; }
    public int? UsesLeft { get; set; }

    /// <summary>Moments of playing time, absent while they have not come.</summary>
    public double? UsedAt { get; set; }
    public double? PressedAt { get; set; }
    public double? ArmingAt { get; set; }
    public double? ArmedAt { get; set; }
    public double? DisarmingAt { get; set; }

    public void Reset(string? accessoryId)
    {
        AccessoryId = accessoryId;
        Holder = Role.Mode == BoxMode.Domination ? Colour.All : Colour;
        UsesLeft = Role.UsageLimit == 0 ? null : Role.UsageLimit;
        UsedAt = PressedAt = null;
        Disarm();
    }

    public void Disarm() => ArmingAt = ArmedAt = DisarmingAt = null;
}

/// <summary>One box for every role.</summary>
public static class BoxField
{
    private static readonly BoxRole[] s_roles =
    [
        new(BoxMode.Ammo, "Ammo", BoxActivation.Button, UsageLimit: 10),
        new(BoxMode.Medic, "Medic", BoxActivation.Button),
        new(BoxMode.Respawn, "Respawn", BoxActivation.Button),
        new(BoxMode.RespawnWithWeapon, "Respawn with weapon", BoxActivation.Button),
        new(BoxMode.Weapon, "Weapon", BoxActivation.Button, UsageLimit: 3),
        new(BoxMode.Death, "Death", BoxActivation.Button),
        new(BoxMode.KingOfHill, "Hill", BoxActivation.Ping, PingTime: 10),
        new(BoxMode.Flag, "Flag", BoxActivation.Button),
        new(BoxMode.FlagBase, "Flag base", BoxActivation.Button),
        new(BoxMode.Domination, "Domination", BoxActivation.ButtonAndDamage),
        new(BoxMode.Armor, "Armor", BoxActivation.Button),
        new(BoxMode.ProximityMine, "Mine", BoxActivation.Button, UsageDelay: 0),
        new(BoxMode.Bomb, "Bomb", BoxActivation.Button),
        new(BoxMode.Target, "Target", BoxActivation.Damage),
        new(BoxMode.Cover, "Cover", BoxActivation.Button, UsageDelay: 30),
        new(BoxMode.Shield, "Shield", BoxActivation.Button),
        new(BoxMode.StreakBox, "Streak", BoxActivation.Button, UsageLimit: 1),
        new(BoxMode.BombBase, "Bomb base", BoxActivation.Button, UsageDelay: 0),
    ];

    private static readonly Colour[] s_colours = [Colour.Red, Colour.Blue, Colour.Yellow];

    public static IReadOnlyList<Box> Create() =>
        [.. s_roles.Select((role, index) => new Box(201 + index, s_colours[index % s_colours.Length], role))];
}
