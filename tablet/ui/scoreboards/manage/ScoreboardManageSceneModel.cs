using System;
using System.Collections.Generic;
using Engine;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator's set-up, which tells of its changes as long as the builder is open.</summary>
public sealed class ScoreboardManageSceneModel(ScoreboardModel scoreboard) : Observable
{
    // kept here and not in the set-up, so that each visit loads its rows anew
    private (ScoreboardType Type, Period? Period)? _rowsAreOf;

    public ScoreboardModel Scoreboard { get; } = scoreboard;
    public DropdownLeaderBoardModel? WeeklyDropdownLeaderBoardModel { get; set; }
    public DropdownLeaderBoardModel? MonthlyDropdownLeaderBoardModel { get; set; }
    public LeaderboardSummary? Summary { get => Dates.Summary; set => Dates.Summary = value; }
    public Period? Period { get => Dates.Period; set => Dates.Period = value; }

    /// <summary>The newest day is no choice: tomorrow there is another.</summary>
    public DateTime SelectedCalendarDate
    {
        get => Dates.SelectedCalendarDate ?? NewestDay;
        set => Dates.SelectedCalendarDate = value.Date == NewestDay.Date ? null : value;
    }

    /// <summary>The first day of the week or month that was chosen, unless that was the running one.</summary>
    public DateTime? OlderDate { get => Dates.OlderDate; set => Dates.OlderDate = value; }

    /// <summary>Is shown until the operator chooses another day.</summary>
    public DateTime NewestDay { get; set; } = Clock.Now;

    public int FetchedDataItemsCount => Dates.FetchedDataItemsCount;

    /// <summary>The leaderboard of a period needs rows of just that kind and period: a day and a week may end together.</summary>
    public bool CanStart => !Scoreboard.Type.IsOfDates() || _rowsAreOf == (Scoreboard.Type, Period);

    public ScoreboardType SelectedScoreboardType
    {
        get => Scoreboard.Type;
        set
        {
            ScoreboardBrowserUIManager.Instance.ChangeScoreboardType(value);
            SetChanged();
        }
    }

    private DateLeaderboardModel Dates => Scoreboard.DateLeaderboard;

    /// <summary>The first page of the chosen period has come.</summary>
    public void KeepRows(List<PeriodLeaderboardPlayerItemModel> rows) =>
        (Dates.PlayersData, _rowsAreOf) = (rows, (Scoreboard.Type, Period));

    public void ForgetRows() => (Dates.PlayersData, _rowsAreOf) = ([], null);

    public void SavePeriodTitle() => Dates.SelectedPeriodTitle = Scoreboard.Type switch
    {
        ScoreboardType.DailyLeaderBoard => SelectedCalendarDate.ToDay(),
        ScoreboardType.WeeklyLeaderBoard => WeeklyDropdownLeaderBoardModel?.SelectedTitle,
        ScoreboardType.MonthlyLeaderBoard => MonthlyDropdownLeaderBoardModel?.SelectedTitle,
        _ => Dates.SelectedPeriodTitle,
    };

    /// <summary>The players scoreboard will rather show these teams from now on. A game with one team leaves no choice.</summary>
    public void PreferSelectedTeams()
    {
        if (ScoreboardBrowserUIManager.Instance.Game is not { Teams.Count: > 1 }) return;
        Scoreboard.PreferredPlayersScoreboardTeamsColors.Clear();
        Scoreboard.PreferredPlayersScoreboardTeamsColors.UnionWith(Scoreboard.SelectedTeamsColors);
    }
}
