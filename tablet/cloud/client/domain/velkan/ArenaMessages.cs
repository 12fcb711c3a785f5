/*
 * Shows a player the messages of arenas on his wall and lets him open the gifts in them. A wall
 * event wraps a message, a message may hold a gift, and a gift lists items of three kinds.
 * Reading, opening and redeeming are separate requests, and all three name the message by its id.
 * Their marks sit on different levels: read on the message, opened on the gift, redeemed on the
 * custom item.
 */
using System;
using System.Collections.Generic;
using Trevano.Data.Serialization;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud.Velkan;

/// <summary>News from an arena, maybe with a gift.</summary>
public sealed class ArenaMessage
{
    public long Id { get; init; }
    public DateTime SentAt { get; init; }
    /// <summary>
    /// A long here, while requests such as GetArenaRequest take an int, so passing it on needs a
    /// cast.
    /// </summary>
    public long ArenaId { get; init; }
    public string? ArenaName { get; init; }
    public string? Subject { get; init; }
    public string? Message { get; init; }
    public string? ImageUrl { get; init; }
    public string? VideoUrl { get; init; }
    public string? WebUrl { get; init; }
    [JsonProperty("read")] public bool IsRead { get; init; }
    public ArenaGift? Gift { get; init; }
}

public sealed class ArenaGift
{
    public string? Name { get; init; }
    public string? Description { get; init; }
    [JsonProperty("opened")] public bool IsOpened { get; init; }
    public int? ExpirationPeriod { get; init; }
    public List<ArenaGiftItem>? Items { get; init; }
}

public enum ArenaGiftItemType
{
    Weapon,
    Custom,
    Experience,
}

public abstract class ArenaGiftItem
{
    public int Id { get; init; }
    /// <summary>
    /// No constructor sets it, unlike in ArenaLootBoxItem. Left out, it is 0 and reads as Weapon,
    /// so an item built in code must set it.
    /// </summary>
    [JsonSubtypeProperty("itemType")] public ArenaGiftItemType ItemType { get; init; }
}

[JsonSubtypeRegistration(ArenaGiftItemType.Weapon)]
public sealed class WeaponGiftItem : ArenaGiftItem
{
    public string? WeaponTypeId { get; init; }
}

[JsonSubtypeRegistration(ArenaGiftItemType.Custom)]
public sealed class CustomGiftItem : ArenaGiftItem
{
    public string? Name { get; init; }
    public string? Description { get; init; }
    [JsonProperty("redeemed")] public bool IsRedeemed { get; init; }
}

[JsonSubtypeRegistration(ArenaGiftItemType.Experience)]
public sealed class ExperienceGiftItem : ArenaGiftItem
{
    public int Experience { get; init; }
}

public sealed record ReadArenaMessageRequest(long MessageId);

public sealed record OpenArenaMessageGiftRequest(long MessageId);

public sealed record RedeemArenaMessageGiftCustomItemRequest(long MessageId, long RewardId);

public enum ReadArenaMessageFaultCode
{
    MessageNotFound,
    MessageAlreadyRead,
}

public enum OpenArenaMessageGiftFaultCode
{
    MessageNotFound,
    GiftAlreadyOpened,
    GiftExpired,
    GiftNotExists,
}

/// <summary>
/// Repeats the members of OpenArenaMessageGiftFaultCode but is a separate type; a code added to one
/// does not appear in the other.
/// </summary>
public enum ArenaMessageGiftFaultCode
{
    MessageNotFound,
    GiftAlreadyOpened,
    GiftExpired,
    GiftNotExists,
}

public enum WallEventType
{
    ArenaMessage,
}

/// <summary>
/// Type tells which payload to read, and the payload can be null. A ReadArenaMessageRequest wants
/// the id of the ArenaMessage and not the one of this event; both are longs, so a mix-up compiles.
/// </summary>
public sealed class WallEvent
{
    public long Id { get; init; }
    public WallEventType Type { get; init; }
    public DateTime CreatedAt { get; init; }
    public ArenaMessage? ArenaMessage { get; init; }
}

public sealed record GetWallEventsRequest(int StartIndex, int EndIndex);
