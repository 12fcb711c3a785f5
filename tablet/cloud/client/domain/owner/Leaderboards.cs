/*
 * Carries an owner's view of the leaderboards as plain data: when they renew, when each kind's
 * period began, and a player's row with profile and figures. Nothing is computed here; accuracy
 * and the kill ratio are filled in ready-made.
 */
using System;
using System.Collections.Generic;

namespace Zorvex.Network.Cloud.BusinessOwner;

/// <summary>
/// The order gives the numbers: Daily 0, Monthly 1, Weekly 2. The players' enum of the same name is
/// numbered differently, so convert by name and not by cast.
/// </summary>
public enum LeaderboardType
{
    Daily,
    Monthly,
    Weekly,
}

/// <summary>The renewal time is in minutes after midnight.</summary>
public sealed class BoLeaderboardSummary
{
    /// <summary>
    /// For example, 270 means 04:30.
    /// </summary>
    public int RenewalTime { get; init; }
    public Dictionary<LeaderboardType, DateTime>? LeaderboardTypeToPeriodStartAt { get; init; }
}

public sealed class BoPlayerLeaderboardPlace
{
    public int Id { get; init; }
    public int Place { get; init; }
    public BoLeaderboardProfile? Profile { get; init; }
    public BoLeaderboardStatistic? Statistics { get; init; }
}

public sealed class BoLeaderboardProfile
{
    public string? AvatarUrl { get; init; }
    public int Level { get; init; }
    public string? Name { get; init; }
}

public sealed class BoLeaderboardStatistic
{
    public int Accuracy { get; init; }
    public int Deaths { get; init; }
    public int Kills { get; init; }
    public double KillsToDeaths { get; init; }
    public int LongestStreak { get; init; }
    public int Score { get; init; }
}
