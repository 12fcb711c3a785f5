/*
 * Holds the kind, the title and the auto-scroll choice of a leaderboard, all fixed when the model
 * is made.
 */
using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What the leaderboards of more than one game share.</summary>
public abstract class LeaderboardModel(ScoreboardType type, bool autoScrollEnabled)
{
    public const int RowsAtScreenAllowed = 10;

    /// <summary>
    /// The constructor looks the title up by index, so a kind without an entry here throws
    /// KeyNotFoundException as soon as its model is made.
    /// </summary>
    private static readonly Dictionary<ScoreboardType, string> _scoreboardTypeToTitle = new()
    {
        [ScoreboardType.DailyLeaderBoard] = "Daily Leaderboard",
        [ScoreboardType.WeeklyLeaderBoard] = "Weekly Leaderboard",
        [ScoreboardType.MonthlyLeaderBoard] = "Monthly Leaderboard",
        [ScoreboardType.OnSessionLeaderBoard] = "On Session Leaderboard",
    };

    public ScoreboardType CurrentScoreboardType { get; } = type;
    public bool AutoScrollEnabled { get; } = autoScrollEnabled;
    public string ScoreboardTitle { get; } = _scoreboardTypeToTitle[type];
}
