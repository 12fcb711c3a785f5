/*
 * Keeps the operator's choices for the scoreboard together with the leaderboard rows fetched for
 * it. ScoreboardModel is the root and holds one model for squads and one for dated leaderboards;
 * both can be replaced whole, while its colour sets and session players are changed in place. What
 * a choice means can depend on the type, which is asked through ScoreboardTypeExtension.
 */
using System;
using System.Collections.Generic;
using Engine;
using Trevano.Core;

namespace Zorvex.CorranCustomer;

public enum ScoreboardType
{
    TotalTeamScore, PlayersScore, OnGameLeaderBoard, Medals, SquadScore, OnSessionLeaderBoard, DailyLeaderBoard,
    WeeklyLeaderBoard, MonthlyLeaderBoard,
}

/// <summary>How the operator set up the scoreboard.</summary>
public sealed class ScoreboardModel
{
    public ScoreboardType Type { get; set; } = ScoreboardType.TotalTeamScore;
    public bool ShowTimer { get; set; } = true;

    /// <summary>As chosen for the scoreboards that offer it; see <see cref="IsOfPreviousGame"/>.</summary>
    public bool ShowPreviousGame { get; set; }
    /// <summary>
    /// The choice outlives a change of type: when it is true, Medals gives false here, and going
    /// back to TotalTeamScore gives true again.
    /// </summary>
    public bool IsOfPreviousGame => ShowPreviousGame && Type.CanChoosePreviousGame();
    public bool ShowPregameScreen { get; set; } = true;
    public bool ShowAutoScroll { get; set; }
    public HashSet<Color> SelectedTeamsColors { get; } = [];
    public HashSet<Color> PreferredPlayersScoreboardTeamsColors { get; } = [];
    public SquadScoreboardModel Squad { get; set; } = new();
    public DateLeaderboardModel DateLeaderboard { get; set; } = new();
    public List<PeriodLeaderboardPlayerItemModel> SessionPlayers { get; } = [];
}

public sealed class SquadScoreboardModel(List<int>? playersId)
{
    public SquadScoreboardModel() : this(null) { }

    /// <summary>
    /// The very list that was passed in, not a copy, so later changes to it show here. Null when
    /// the model was made without one.
    /// </summary>
    public List<int>? PlayersId { get; } = playersId;
    public Color? Color { get; set; }

    /// <summary>
    /// Clears the colour only; the chosen players stay.
    /// </summary>
    public void ResetColor() => Color = null;
}

/// <summary>The period of a leaderboard and what was fetched of it.</summary>
public sealed class DateLeaderboardModel
{
    internal UI.LeaderboardSummary? Summary { get; set; }
    internal Period? Period { get; set; }
    internal string? SelectedPeriodTitle { get; set; }
    internal DateTime? SelectedCalendarDate { get; set; }
    internal DateTime? OlderDate { get; set; }
    internal int FetchedDataItemsCount => 30;
    internal List<PeriodLeaderboardPlayerItemModel> PlayersData { get; set; } = [];
}

/// <summary>
/// Compared by value: two periods with the same start and end are equal.
/// </summary>
public sealed record Period(DateTime Start, DateTime End);

public sealed class PeriodLeaderboardPlayerItemModel(
    int id, int place, string? avatarUrl, string? nickname, int kills,
    int deaths, float killsDeaths, float accuracy, int longestStreak, int score)
    : Observable
{
    public int Id { get; } = id;
    /// <summary>
    /// The only value of a row that can change after it is made.
    /// </summary>
    public int Place { get; set; } = place;
    public string? AvatarUrl { get; } = avatarUrl;
    public string? Nickname { get; } = nickname;
    public int Kills { get; } = kills;
    public int Deaths { get; } = deaths;
    public float KillsDeaths { get; } = killsDeaths;
    public float Accuracy { get; } = accuracy;
    public int LongestStreak { get; } = longestStreak;
    public int Score { get; } = score;
}
