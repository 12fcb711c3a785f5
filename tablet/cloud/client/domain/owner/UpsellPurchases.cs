/*
 * Reports sold upsell packages in batches and brings back one balance and a list of results. A
 * batch has one game and one time of purchase, which all its purchases share; each purchase joins
 * a customer to a product, and the product lists its upsells. Each result has a batch id and a
 * status of its own, so one response can hold both successes and refusals.
 */
using System;
using System.Collections.Generic;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud.BusinessOwner;

public enum UpsellPurchaseType
{
    Weapon,
    VoiceProfile,
    Experience,
}

/// <summary>
/// Success is 0, the default, so a result whose status was never filled in also reads as Success.
/// </summary>
public enum UpsellPackageBatchPurchaseResultStatus
{
    Success,
    Duplicated,
    VelkanNotRegisteredInArena,
    UpsellPackageNotFound,
    UpsellPackageAccessDenied,
    UpsellPackageConfigurationInvalid,
    UpsellPackageShoudNotBeEmpty,
}

/// <summary>Reports what was sold in games, also long after them.</summary>
public sealed record UpsellPackageBatchPurchaseRequest(int ArenaId, List<UpsellPackageBatchPurchase> BatchPurchases, bool Deferred);

/// <summary>
/// Id is the batch's own, apart from Game.Id. Both are strings, so the compiler will not notice a
/// mix-up.
/// </summary>
public sealed record UpsellPackageBatchPurchase(
    UpsellPackageBatchPurchaseGameInfo Game, string Id, DateTime PurchasedAt, List<UpsellPackagePurchase> Purchases);

/// <summary>
/// Four strings stand in a row, so a swapped id and name would still compile; name the arguments.
/// </summary>
public sealed record UpsellPackageBatchPurchaseGameInfo(int ElapsedTime, string Id, string Name, string TypeId, string TypeName);

public sealed record UpsellPackagePurchase(UpsellPackagePurchaseCustomerInfo Customer, UpsellPackagePurchaseProductInfo Product);

public sealed record UpsellPackagePurchaseCustomerInfo(int VelkanUserId, string VelkanUsername, bool Guest);

public sealed record UpsellPackagePurchaseProductInfo(int PackageId, string PackageName, List<UpsellPurchaseInfo> Upsells);

/// <summary>A sold advantage, with the names it had on that day.</summary>
public abstract class UpsellPurchaseInfo(UpsellPurchaseType type)
{
    public string? Id { get; init; }
    [JsonSubtypeProperty("type")] public UpsellPurchaseType Type { get; init; } = type;
}

/// <summary>
/// A new kind needs an enum value, a subclass and this attribute, with the same value in the
/// attribute and in the base call.
/// </summary>
[JsonSubtypeRegistration(UpsellPurchaseType.Weapon)]
public sealed class WeaponUpsellPurchaseInfo() : UpsellPurchaseInfo(UpsellPurchaseType.Weapon)
{
    public string? WeaponTypeId { get; init; }
    /// <summary>
    /// Kept beside the id, so the report still shows the old name after a weapon type is renamed.
    /// </summary>
    public string? WeaponTypeName { get; init; }
    public UpsellWeaponSlotType SlotType { get; init; }
}

[JsonSubtypeRegistration(UpsellPurchaseType.VoiceProfile)]
public sealed class VoiceProfileUpsellPurchaseInfo() : UpsellPurchaseInfo(UpsellPurchaseType.VoiceProfile)
{
    public int VoiceProfileId { get; init; }
    public string? VoiceProfileName { get; init; }
}

[JsonSubtypeRegistration(UpsellPurchaseType.Experience)]
public sealed class ExperienceUpsellPurchaseInfo() : UpsellPurchaseInfo(UpsellPurchaseType.Experience)
{
    public int ExperienceMultiplier { get; init; }
}

public sealed class UpsellPackageBatchPurchaseResponse
{
    public int BattleCoinBalance { get; init; }
    public List<UpsellPackageBatchPurchaseResult>? Results { get; init; }
}

public sealed class UpsellPackageBatchPurchaseResult
{
    public string? BatchPurchaseId { get; init; }
    public string? Details { get; init; }
    public UpsellPackageBatchPurchaseResultStatus Status { get; init; }
}
