/*
 * Answers from the type alone which scoreboard settings apply. The public questions build on two
 * shared groups: the three dated leaderboards, and those three plus the session's.
 */
using static Zorvex.CorranCustomer.ScoreboardType;

namespace Zorvex.CorranCustomer;

/// <summary>Which settings each kind of scoreboard offers.</summary>
public static class ScoreboardTypeExtension
{
    public static bool IsPreviousGameSettingDisable(this ScoreboardType type) =>
        type is OnGameLeaderBoard or Medals or OnSessionLeaderBoard or DailyLeaderBoard;

    public static bool IsPreviousGameSettingIgnoreAndDisable(this ScoreboardType type) =>
        type is SquadScore or WeeklyLeaderBoard or MonthlyLeaderBoard;

    /// <summary>
    /// Leaves TotalTeamScore and PlayersScore. A type added to the enum counts as able to choose
    /// until one of the two lists names it.
    /// </summary>
    public static bool CanChoosePreviousGame(this ScoreboardType type) =>
        !type.IsPreviousGameSettingDisable() && !type.IsPreviousGameSettingIgnoreAndDisable();

    public static bool CanSelectTeamSettings(this ScoreboardType type) => type is TotalTeamScore or PlayersScore or SquadScore;

    public static bool IsTimeOffAndDisable(this ScoreboardType type) => IsOfPeriod(type);

    public static bool IsVSPreGameScreenOffAndDisable(this ScoreboardType type) => IsOfPeriod(type);

    /// <summary>
    /// True for six of the nine types; TotalTeamScore, Medals and SquadScore are left out.
    /// </summary>
    public static bool IsAutoScrollEnabled(this ScoreboardType type) =>
        type is PlayersScore or OnGameLeaderBoard || IsOfPeriod(type);

    /// <summary>The operator chooses a day, a week or a month for it.</summary>
    public static bool IsOfDates(this ScoreboardType type) => type is DailyLeaderBoard or WeeklyLeaderBoard or MonthlyLeaderBoard;

    private static bool IsOfPeriod(ScoreboardType type) => type is OnSessionLeaderBoard || type.IsOfDates();
}
