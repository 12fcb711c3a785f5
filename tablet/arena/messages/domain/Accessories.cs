using System.Collections.Generic;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Dynamics.Context;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Specifications;

namespace Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;

/// <summary>The role of a utility box in a game.</summary>
public enum AccessoryModeDto
{
    Ammo, Medic, Respawn, RespawnWithWeapon, Weapon, Death, KingOfHill, Flag, FlagBase, Domination, Armor,
    ProximityMine, Bomb, Target, Cover, Shield, StreakBox, BombBase,
}

/// <summary>How an accessory is activated.</summary>
public enum ActivationModeDto
{
    Button, Damage, ButtonAndDamage, Ping,
}

/// <summary>The outcome of using an accessory.</summary>
public enum UseAccessoryResultCode
{
    Success, GameNotFound, AccessoryNotFound, InvalidState, LimitReached, Timeout, Fault,
}

/// <summary>What a utility box shows.</summary>
public sealed class UBoxDisplayData
{
    public required AccessoryInstanceDto Accessory { get; init; }
    public RegularWeaponTypeDto? WeaponType { get; init; }
}

/// <summary>An accessory of a game: the role that a utility box plays in it.</summary>
public sealed class AccessoryInstanceDto
{
    public string Id { get; set; } = "";
    public required AccessoryConfigurationDto Configuration { get; set; }
    public required AccessoryDynamicsDto Dynamics { get; set; }
}

/// <summary>Whom an accessory serves and what its display may do.</summary>
public sealed class AccessoryConfigurationDto
{
    public required AccessoryTypeDto Type { get; set; }
    public List<string> TeamIds { get; set; } = [];
    public bool IsActivableByTouchScreen { get; set; }
    public bool ShowDetailedInfo { get; set; }
}

/// <summary>How an accessory works.</summary>
public sealed class AccessoryTypeDto
{
    public string Name { get; set; } = "";
    public ActivationModeDto ActivationMethod { get; set; }
    public int HoldButton { get; set; }
    public int UsageLimit { get; set; }
    public int UsageDelay { get; set; }
    public int Health { get; set; }
    public int PingSpeed { get; set; }
    public required AccessorySpecificationDto Specification { get; set; }
}

/// <summary>The live state of an accessory.</summary>
public sealed class AccessoryDynamicsDto
{
    public DeviceStateDto DeviceState { get; set; }
    public int Health { get; set; }
    public int Armor { get; set; }
    public int? RemainingUses { get; set; }
    public ColorTypeDto Team { get; set; }
    public bool IsActivated { get; set; }
    public GameTimeMomentDto? UsageActivationStartedAt { get; set; }
    public GameTimeMomentDto? LastUsedAt { get; set; }
    public AccessoryContextDto? Context { get; set; }
}

/// <summary>An event of an accessory in a game.</summary>
public sealed class AccessoryEventContainerDto
{
    public string AccessoryId { get; init; } = "";
    public string GameId { get; init; } = "";
    public required AccessoryEventDto Event { get; init; }
}
