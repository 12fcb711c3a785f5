/*
 * Describes an arena's gift boxes, the items in them and the requests that list, fetch and delete
 * them. The box classes share one base, to which creation adds the arena and the read form adds a
 * usage count. Items form a class family: the constructor sets the enum value that names the kind,
 * and the registration attribute ties the same value to the subclass. A preview leaves the items
 * out.
 */
using System;
using System.Collections.Generic;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud.BusinessOwner;

/// <summary>A box of gifts that can be attached to messages.</summary>
public class UpdateArenaLootBox
{
    public int? Id { get; init; }
    public DateTime? CreatedAt { get; init; }
    public string? Name { get; init; }
    public string? Description { get; init; }
    public List<ArenaLootBoxItem>? Items { get; init; }
}

public sealed class CreateArenaLootBox : UpdateArenaLootBox
{
    public int ArenaId { get; init; }
}

public sealed class ArenaLootBox : UpdateArenaLootBox
{
    public int UsedInMessagesCount { get; init; }
}

public enum ArenaLootBoxItemType
{
    Weapon,
    Custom,
    Experience,
}

public abstract class ArenaLootBoxItem(ArenaLootBoxItemType itemType)
{
    public int? Id { get; init; }
    /// <summary>
    /// An item built in code already names its kind through the constructor. An object initializer
    /// runs later and would override it, so leave it out there.
    /// </summary>
    [JsonSubtypeProperty("itemType")] public ArenaLootBoxItemType ItemType { get; init; } = itemType;
}

/// <summary>
/// The value here and the one handed to the base must stay the same, or the item would name one
/// kind and be registered as another.
/// </summary>
[JsonSubtypeRegistration(ArenaLootBoxItemType.Weapon)]
public sealed class ArenaLootBoxWeaponItem() : ArenaLootBoxItem(ArenaLootBoxItemType.Weapon)
{
    public string? WeaponTypeId { get; init; }
}

[JsonSubtypeRegistration(ArenaLootBoxItemType.Custom)]
public sealed class ArenaLootBoxCustomItem() : ArenaLootBoxItem(ArenaLootBoxItemType.Custom)
{
    public string? Name { get; init; }
    public string? Description { get; init; }
}

[JsonSubtypeRegistration(ArenaLootBoxItemType.Experience)]
public sealed class ArenaLootBoxExperienceItem() : ArenaLootBoxItem(ArenaLootBoxItemType.Experience)
{
    public int Experience { get; init; }
}

public sealed class ArenaLootBoxPreview
{
    public int Id { get; init; }
    public string? Name { get; init; }
    public DateTime CreatedAt { get; init; }
    public string? Description { get; init; }
}

public sealed record GetArenaLootBoxesRequest(int ArenaId, int StartIndex, int EndIndex);

public sealed record GetArenaLootBoxesPreviewsRequest(int ArenaId);

public sealed record GetArenaLootBoxRequest(long Id);

public sealed record DeleteArenaLootBoxRequest(long Id);
