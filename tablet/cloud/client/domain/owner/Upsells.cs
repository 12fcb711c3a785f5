/*
 * Defines the advantages that an arena sells and the packages that bundle them. The subclass sets
 * an upsell's kind through the constructor and repeats it in the registration attribute. A package
 * holds a mixed list of upsells through their base class, and the create and update requests carry
 * such a list too.
 */
using System;
using System.Collections.Generic;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud.BusinessOwner;

/// <summary>
/// Has the same members in the same order as UpsellPurchaseType but is a type of its own, so a new
/// kind that can be sold belongs in both.
/// </summary>
public enum UpsellType
{
    Weapon,
    VoiceProfile,
    Experience,
}

public enum UpsellWeaponSlotType
{
    Primary,
    Secondary,
}

/// <summary>An advantage that players can buy for a game.</summary>
public abstract class Upsell(UpsellType type)
{
    public string? Id { get; init; }
    [JsonSubtypeProperty("type")] public UpsellType Type { get; init; } = type;
}

[JsonSubtypeRegistration(UpsellType.Weapon)]
public sealed class WeaponUpsell() : Upsell(UpsellType.Weapon)
{
    public string? WeaponTypeId { get; init; }
    public UpsellWeaponSlotType SlotType { get; init; }
}

[JsonSubtypeRegistration(UpsellType.VoiceProfile)]
public sealed class VoiceProfileUpsell() : Upsell(UpsellType.VoiceProfile)
{
    public int VoiceProfileId { get; init; }
}

[JsonSubtypeRegistration(UpsellType.Experience)]
public sealed class ExperienceUpsell() : Upsell(UpsellType.Experience)
{
    /// <summary>
    /// A whole number: 2 fits, 1.5 does not.
    /// </summary>
    public int ExperienceMultiplier { get; init; }
}

public sealed class UpsellPackage
{
    public int Id { get; init; }
    public DateTime CreatedAt { get; init; }
    public DateTime UpdatedAt { get; init; }
    public string? Name { get; init; }
    public List<Upsell>? Content { get; init; }
    /// <summary>
    /// Neither the create nor the update request carries a price, so a new price cannot be sent
    /// through them.
    /// </summary>
    public int Price { get; init; }
}

public record CreateArenaUpsellPackageRequest(int ArenaId, string Name, List<Upsell> Content);

/// <summary>
/// PackageId comes before ArenaId, while the base starts with ArenaId. Both are ints, so a swap
/// compiles.
/// </summary>
public sealed record UpdateArenaUpsellPackageRequest(int PackageId, int ArenaId, string Name, List<Upsell> Content)
    : CreateArenaUpsellPackageRequest(ArenaId, Name, Content);

public sealed record GetArenaUpsellPackagesRequest(int ArenaId);
