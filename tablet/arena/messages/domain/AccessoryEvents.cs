namespace Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;

/// <summary>What can happen to an accessory.</summary>
public enum AccessoryEventTypeDto
{
    Changed, UsageActivationStarted, UsageActivationStopped, Used, FlagDelivered, BombArmed, BombDefusing,
    BombDefuseAborted, BombDefused, BombExploded, MineArming, MineArmed, MineDetonating, MineDetonated,
}

/// <summary>Something that happened to an accessory.</summary>
public abstract class AccessoryEventDto(AccessoryEventTypeDto eventType = default)
{
    public AccessoryEventTypeDto EventType { get; init; } = eventType;
}

/// <summary>The accessory's live state changed.</summary>
public sealed class AccessoryChangedEventDto() : AccessoryEventDto(AccessoryEventTypeDto.Changed)
{
    public required AccessoryDynamicsDto Dynamics { get; init; }
}

/// <summary>The accessory was used.</summary>
public sealed class AccessoryUsedEventDto() : AccessoryEventDto(AccessoryEventTypeDto.Used)
{
    public int? RemainingUses { get; init; }
}

/// <summary>An event that says all by its type.</summary>
public sealed class SimpleAccessoryEventDto : AccessoryEventDto;
