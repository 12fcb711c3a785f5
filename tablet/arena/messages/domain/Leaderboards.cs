namespace Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

/// <summary>The period asked for.</summary>
public enum DateLeaderboardRequestTypeDto
{
    Daily, Weekly, Monthly,
}

/// <summary>The periods the server keeps.</summary>
public enum DateLeaderboardResponseTypeDto
{
    Daily, Weekly, Monthly,
}

/// <summary>One row of a period's leaderboard.</summary>
public sealed class DateLeaderboardPlayerDataDto
{
    public int Id { get; init; }
    public string Name { get; init; } = "";
    public string? AvatarUrl { get; init; }
    public int Place { get; init; }
    public int Accuracy { get; init; }
    public int Deaths { get; init; }
    public int Kills { get; init; }
    public double KillsToDeaths { get; init; }
    public int LongestStreak { get; init; }
    public int Score { get; init; }
}
