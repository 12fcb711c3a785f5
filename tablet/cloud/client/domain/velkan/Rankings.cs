/*
 * Holds the levels of an arena with their rewards, and the data for redeeming one. The redeem
 * request names the arena and the reward, a fault code tells why it was refused, and a redeemed
 * reward is recorded with its time.
 */
using System;
using System.Collections.Generic;
using Zorvex.Network.Cloud.Velkan.Rankings.Rewards;

namespace Zorvex.Network.Cloud.Velkan;

public sealed record GetArenaRankingsRequest(int ArenaId);

/// <summary>The levels that players climb in an arena.</summary>
public sealed class ArenaRankings
{
    public List<ArenaRankingsLevel>? Levels { get; init; }
    public List<WeaponType>? WeaponTypes { get; init; }
}

public sealed class ArenaRankingsLevel
{
    public int Level { get; init; }
    public string? Name { get; init; }
    public int Experience { get; init; }
    public List<LevelReward>? Rewards { get; init; }
}

public sealed record RedeemArenaRewardRequest(int ArenaId, string RewardId);

/// <summary>
/// A LevelReward does not tell whether it was redeemed; look for an entry of this class with the
/// same ArenaId and RewardId.
/// </summary>
public sealed class RedeemedReward
{
    public int ArenaId { get; init; }
    public string? RewardId { get; init; }
    public DateTime RedeemedAt { get; init; }
}

public enum RedeemArenaRewardFaultCode
{
    ProfileInArenaNotFound,
    ArenaRankingsNotFound,
    RewardNotFound,
    InvalidRewardType,
    NotSufficientProfileLevel,
    RewardAlreadyRedeemed,
}
