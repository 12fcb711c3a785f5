using System;
using System.Collections.Generic;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud.BusinessOwner;

public enum MessageStatus
{
    Sent,
    Scheduled,
}

public enum MessageType
{
    Manual,
    Scheduled,
    AutoSent,
}

public sealed record GetArenaMessagesRequest(int ArenaId, int StartIndex, int EndIndex);

/// <summary>A message in the owner's list.</summary>
public abstract class ArenaMessageInfo
{
    public int Id { get; init; }
    public MessageType Type { get; init; }
    [JsonSubtypeProperty("status")] public MessageStatus Status { get; init; }
    public string? Subject { get; init; }
    public int RecipientsCount { get; init; }
}

[JsonSubtypeRegistration(MessageStatus.Sent)]
public sealed class SentArenaMessageInfo : ArenaMessageInfo
{
    public DateTime SentAt { get; init; }
    public int ReadByRecipientsCount { get; init; }
}

[JsonSubtypeRegistration(MessageStatus.Scheduled)]
public sealed class ScheduledArenaMessageInfo : ArenaMessageInfo
{
    public DateTime ScheduledAt { get; init; }
}

/// <summary>A message that was just written or changed.</summary>
public abstract class ArenaMessage
{
    public int Id { get; init; }
    public MessageType Type { get; init; }
    [JsonSubtypeProperty("status")] public MessageStatus Status { get; init; }
    public string? Subject { get; init; }
    public int RecipientsCount { get; init; }
}

[JsonSubtypeRegistration(MessageStatus.Sent)]
public sealed class SentArenaMessage : ArenaMessage
{
    public DateTime SentAt { get; init; }
}

[JsonSubtypeRegistration(MessageStatus.Scheduled)]
public sealed class ScheduledArenaMessage : ArenaMessage
{
    public DateTime ScheduledAt { get; init; }
}

public sealed record CreateArenaMessageRequest(
    int ArenaId, string Subject, string? Message, string? VideoUrl, string? WebUrl, int? LootBoxId,
    int? LootBoxExpirationPeriod, bool SendEmail, List<int> RecipientVelkanUserIds, DateTime? ScheduledAt);

public sealed record UpdateArenaMessageRequest(
    int ArenaId, int MessageId, string Subject, string? Message, string? VideoUrl, string? WebUrl, int? LootBoxId,
    int? LootBoxExpirationPeriod, bool SendEmail, List<int> RecipientVelkanUserIds, DateTime? ScheduledAt);

public sealed class ArenaMessageDetails
{
    public int Id { get; init; }
    public string? ImageUrl { get; init; }
    public ArenaMessageAttachedLootBoxInfo? LootBox { get; init; }
    public string? Message { get; init; }
    public DateTime? ScheduledAt { get; init; }
    public bool SendEmail { get; init; }
    public string? Subject { get; init; }
    public string? VideoUrl { get; init; }
    public string? WebUrl { get; init; }
}

public sealed class ArenaMessageAttachedLootBoxInfo
{
    public int Id { get; init; }
    public string? Name { get; init; }
    public string? Description { get; init; }
    public int? ExpirationPeriod { get; init; }
}

public sealed record GetDetailsOfArenaMessageRequest(int ArenaId, int MessageId);

public sealed record GetArenaMessageRecipientsRequest(int ArenaId, int MessageId);

public sealed record DeleteArenaMessageRequest(int ArenaId, int ArenaMessageId);

public sealed record DeleteArenaMessageImageRequest(int ArenaId, int ArenaMessageId);

public sealed record UploadArenaMessageImageRequest(int ArenaId, int ArenaMessageId, string UploadingAvatarFilePath);

public sealed record UploadArenasMessageImageRequest(int MessageId);
