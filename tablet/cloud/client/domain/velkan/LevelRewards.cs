/*
 * Models the rewards attached to a level, either a weapon or something custom, told apart by the
 * enum value under which each subclass is registered.
 */
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud.Velkan.Rankings.Rewards;

public enum LevelRewardType
{
    WeaponType,
    Custom,
}

/// <summary>What waits for a player on a level.</summary>
public abstract class LevelReward
{
    public string? Id { get; init; }
    /// <summary>
    /// No constructor sets it. Left out, it is 0 and reads as WeaponType, so set it on a reward
    /// built in code.
    /// </summary>
    [JsonSubtypeProperty("type")] public LevelRewardType Type { get; init; }
}

[JsonSubtypeRegistration(LevelRewardType.WeaponType)]
public sealed class WeaponLevelReward : LevelReward
{
    public string? WeaponTypeId { get; init; }
}

[JsonSubtypeRegistration(LevelRewardType.Custom)]
public sealed class CustomLevelReward : LevelReward
{
    public string? Label { get; init; }
    public string? Description { get; init; }
}
