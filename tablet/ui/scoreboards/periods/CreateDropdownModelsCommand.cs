/*
 * Fills the model's weekly and monthly choices, newest period first. MakeList does both, given a
 * function that finds a period's first day and one that names it, and steps back from the current
 * period to the one in which the leaderboard began.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using Engine;
using Trevano.Utils;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Lists the weeks and the months since their leaderboards began. One that has not begun gets no list.</summary>
public sealed class CreateDropdownModelsCommand : ScoreboardManageCommand
{
    private static readonly GregorianCalendar Calendar = new();

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Model.WeeklyDropdownLeaderBoardModel = MakeList(
            ScoreboardType.WeeklyLeaderBoard, static day => day.StartOfWeek(DayOfWeek.Monday), WeekTitle);
        Model.MonthlyDropdownLeaderBoardModel = MakeList(
            ScoreboardType.MonthlyLeaderBoard, static day => new DateTime(day.Year, day.Month, 1), PeriodTexts.ToMonth);
        FinishCommand(true);
    }

    private DropdownLeaderBoardModel? MakeList(ScoreboardType type, Func<DateTime, DateTime> firstDayOf, Func<DateTime, string> titleOf)
    {
        if (!Model.Summary!.TypeToLeaderboardStart.TryGetValue(type, out var start)) return null;
        // a day begins with the reset, and no date lies before the first of all
        var reset = TimeSpan.FromMinutes(Model.Summary.MinutesLeaderboardResetAt);
        // Taking off the reset time moves early hours to the day before: with a reset at 300
        // minutes, Monday 02:00 still counts as Sunday, and so as the week before.
        var (oldest, date) = (firstDayOf(new DateTime(Math.Max(0, start.Ticks - reset.Ticks))), firstDayOf(Clock.UtcNow - reset));
        if (oldest > date) return null;
        var titleToDate = new OrderedDictionary<string, DateTime> { [titleOf(date)] = date };
        while (date > oldest)
        {
            // The day before a period's first day lies in the previous period, whatever its
            // length: from 1 March to the end of February, and so to 1 February.
            date = firstDayOf(date.AddDays(-1));
            titleToDate[titleOf(date)] = date;
        }
        return new DropdownLeaderBoardModel(titleToDate, Model.OlderDate);
    }

    /// <summary>
    /// Week 1 holds 1 January, however short it is: if that is a Wednesday, Monday the 6th begins
    /// week 2.
    /// </summary>
    private static string WeekTitle(DateTime monday) =>
        $"Week {Calendar.GetWeekOfYear(monday, CalendarWeekRule.FirstDay, DayOfWeek.Monday)} "
        + $"{monday.ToShortDate()} - {monday.EndOfWeek(DayOfWeek.Monday).ToShortDate()}";
}
