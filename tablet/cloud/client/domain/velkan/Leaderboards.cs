/*
 * Describes a player's standing on a leaderboard, with his profile and figures, and the kinds and
 * periods to choose from.
 */
namespace Zorvex.Network.Cloud.Velkan;

/// <summary>
/// Weekly is 0 here, but in the owner's enum of the same name 0 is Daily, so a cast between them
/// would change the kind.
/// </summary>
public enum LeaderboardType
{
    Weekly,
    Monthly,
}

public enum LeaderboardPeriod
{
    Current,
    Last,
}

/// <summary>A player's own place among all.</summary>
public sealed class VelkanPlayerLeaderboardSummary
{
    /// <summary>
    /// May be null, so check it before showing "place 3 of 50"; TotalPlaces is stored apart from
    /// it.
    /// </summary>
    public VelkanPlayerLeaderboardPlace? Player { get; init; }
    public int TotalPlaces { get; init; }
}

public sealed class VelkanPlayerLeaderboardPlace
{
    public int Id { get; init; }
    public int Place { get; init; }
    public VelkanLeaderboardProfile? Profile { get; init; }
    public VelkanLeaderboardStatistic? Statistics { get; init; }
}

public sealed class VelkanLeaderboardProfile
{
    public string? AvatarUrl { get; init; }
    public int Experience { get; init; }
    public int Level { get; init; }
    public string? Name { get; init; }
}

public sealed class VelkanLeaderboardStatistic
{
    public int Accuracy { get; init; }
    public int Kills { get; init; }
    /// <summary>
    /// A float, where the owner's figure is a double, so the same ratio may differ slightly when
    /// the two are compared.
    /// </summary>
    public float KillsToDeaths { get; init; }
    public int LongestStreak { get; init; }
    public int Score { get; init; }
}
