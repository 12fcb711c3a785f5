namespace Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Dynamics.Context;

/// <summary>The live state that only one mode of an accessory has; a moment that has not come is null.</summary>
public abstract class AccessoryContextDto(AccessoryModeDto mode)
{
    public AccessoryModeDto Mode { get; init; } = mode;
}

/// <summary>A bomb in its base.</summary>
public sealed class AccessoryBomBaseContextDto() : AccessoryContextDto(AccessoryModeDto.BombBase)
{
    public GameTimeMomentDto? ArmedAt { get; init; }
    public GameTimeMomentDto? DefusingStartedAt { get; init; }
}

/// <summary>A domination box that also respawns players.</summary>
public sealed class AccessoryDominationContextDto() : AccessoryContextDto(AccessoryModeDto.Domination)
{
    public bool IsRespawnStationActive { get; init; }
    public GameTimeMomentDto? RespawnStationDeactivatedAt { get; init; }
}

/// <summary>A mine on its way to detonate.</summary>
public sealed class AccessoryProximityMineContextDto() : AccessoryContextDto(AccessoryModeDto.ProximityMine)
{
    public GameTimeMomentDto? ArmingStartedAt { get; init; }
    public GameTimeMomentDto? ArmedAt { get; init; }
    public GameTimeMomentDto? DetonatingStartedAt { get; init; }
}
