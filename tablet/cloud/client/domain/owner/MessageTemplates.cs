/*
 * Models an arena's message templates and the requests that manage them. Saving sends the whole
 * template, while two small requests change just the auto-send or the e-mail flag. The picture
 * travels apart, through upload and delete requests that need the template's id, so they can only
 * be built once that id is known. Short rows serve lists, and a details class holds the full text
 * with the loot box.
 */
namespace Zorvex.Network.Cloud.BusinessOwner;

public enum MessageTemplateSortType
{
    Title,
    Condition,
}

public enum MessageTemplateConditionType
{
    DaysFromLastGame,
    DaysFromRegistration,
    Level,
    PlayedGamesCount,
}

/// <summary>
/// With type Level and value 10, GreaterOrEqual reads as "level 10 or more", while Greater leaves
/// out 10 itself.
/// </summary>
public enum MessageTemplateConditionComparisonType
{
    GreaterOrEqual,
    LessOrEqual,
    Greater,
    Equal,
    Less,
}

/// <summary>When a template's message goes out by itself.</summary>
public sealed class MessageTemplateCondition(
    MessageTemplateConditionComparisonType comparision, MessageTemplateConditionType type, int value)
{
    public MessageTemplateConditionType Type { get; } = type;
    public MessageTemplateConditionComparisonType Comparision { get; } = comparision;
    /// <summary>
    /// The unit follows from Type: days for the two kinds that count from a date, otherwise a level
    /// or a number of games.
    /// </summary>
    public int Value { get; } = value;
}

public class MessageTemplateAttachedLootBox
{
    public int Id { get; init; }
    public int? ExpirationPeriod { get; init; }
}

public sealed class MessageTemplateAttachedLootBoxInfo : MessageTemplateAttachedLootBox
{
    public string? Name { get; init; }
    public string? Description { get; init; }
}

public record SaveMessageTemplateRequest(
    int ArenaId, bool AutoSend, MessageTemplateCondition Condition, MessageTemplateAttachedLootBox? LootBox, string? Message,
    bool SendEmail, string Subject, string? VideoUrl, string? WebUrl);

/// <summary>
/// Only TemplateId becomes a new property; the other parameters are handed to the base and reuse
/// its properties. A field added to the base must be added here and passed on too. Both ids are
/// ints, so a swapped pair would still compile.
/// </summary>
public sealed record UpdateMessageTemplateRequest(
    int ArenaId, int TemplateId, bool AutoSend, MessageTemplateCondition Condition,
    MessageTemplateAttachedLootBox? LootBox, string? Message,
    bool SendEmail, string Subject, string? VideoUrl, string? WebUrl)
    : SaveMessageTemplateRequest(ArenaId, AutoSend, Condition, LootBox, Message, SendEmail, Subject, VideoUrl, WebUrl);

public sealed class MessageTemplateInfo
{
    public int Id { get; init; }
    public MessageTemplateCondition? Condition { get; init; }
    public string? Subject { get; init; }
    public bool SendEmail { get; init; }
    public bool AutoSend { get; init; }
}

/// <summary>
/// Holds no id, so keep the TemplateId that was asked for if an update is to follow.
/// </summary>
public sealed class MessageTemplateDetails
{
    public bool AutoSend { get; init; }
    public MessageTemplateCondition? Condition { get; init; }
    public MessageTemplateAttachedLootBoxInfo? LootBox { get; init; }
    public string? Message { get; init; }
    public bool SendEmail { get; init; }
    public string? Subject { get; init; }
    public string? ImageUrl { get; init; }
    public string? VideoUrl { get; init; }
    public string? WebUrl { get; init; }
}

/// <summary>
/// Pages by offset and count, not by start and end index: the third page of 20 is Offset 40, Limit
/// 20.
/// </summary>
public sealed record GetMessageTemplatesRequest(int ArenaId, string? Filter, MessageTemplateSortType SortType, int Offset, int Limit);

public sealed class UpdateAutoSendFieldInMessageTemplateRequest(int arenaId, int templateId, bool autoSend)
{
    public int ArenaId { get; } = arenaId;
    public bool AutoSend { get; } = autoSend;
    public int TemplateId { get; } = templateId;
}

public sealed class UpdateSendEmailFieldMessageTemplateRequest(int arenaId, int templateId, bool sendEmail)
{
    public int ArenaId { get; } = arenaId;
    public bool SendEmail { get; } = sendEmail;
    public int TemplateId { get; } = templateId;
}

public sealed record CommitMessageTemplateCreationRequest(int ArenaId, int TemplateId);

public sealed record GetDetailsOfMessageTemplateRequest(int ArenaId, int TemplateId);

public sealed record GetMessageTemplateRecipientsRequest(int ArenaId, int TemplateId);

public sealed record DeleteMessageTemplateRequest(int ArenaId, int TemplateId);

public sealed record DeleteMessageTemplateImageRequest(int ArenaId, int TemplateId);

public sealed record UploadMessageTemplateImageRequest(int ArenaId, int TemplateId, string ImageFilePath);
