using System;
using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A day is chosen with the arrows or in the calendar.</summary>
public sealed class ManageDailyCommand : ManagePeriodsCommand
{
    private static readonly TimeSpan Noon = TimeSpan.FromHours(12);

    protected override ScoreboardType Type => ScoreboardType.DailyLeaderBoard;
    protected override bool HasPeriods => Model.Summary!.TypeToLeaderboardStart.ContainsKey(Type);

    private DateTime LeaderboardStart => Model.Summary!.TypeToLeaderboardStart[Type];

    protected override void InitView()
    {
        base.InitView();
        View.OpenCalendarBtn.Interactable = true;
        Listen(View.OpenCalendarBtn.Clicked, OpenCalendar);
        Listen(View.CalendarCancelBtn.Clicked, GiveUpChoice);
        Listen(View.CalendarSelectBtn.Clicked, () => TryChoose(View.Calendar.Date));
        // a day takes the place of the week or month that was chosen
        Model.OlderDate = null;
        UpdateNewestDay();
        CalculatePeriod(Model.SelectedCalendarDate);
    }

    protected override void NextPeriod() => TryChoose(Model.SelectedCalendarDate.AddDays(1));

    protected override void PreviousPeriod() => TryChoose(Model.SelectedCalendarDate.AddDays(-1));

    private void OpenCalendar()
    {
        View.Calendar.Date = Model.SelectedCalendarDate;
        View.CalendarHolder.MoveToFront();
        View.CalendarHolder.Active = true;
    }

    private void CloseCalendar() => View.CalendarHolder.Active = false;

    /// <summary>A refused day may have locked Start.</summary>
    private void GiveUpChoice()
    {
        CloseCalendar();
        EnableStartButton(Model.CanStart);
    }

    private void TryChoose(DateTime day)
    {
        if (!IsValid(day))
        {
            ShowWarningAndDisableStart($"Selected date {day.ToDay()} is out of available range");
            return;
        }

        CloseCalendar();
        UpdateNewestDay();
        CalculatePeriod(Model.SelectedCalendarDate = day);
    }

    /// <summary>Until the reset it is still yesterday's period that runs; after one in the evening tomorrow's may be the first.</summary>
    private void UpdateNewestDay()
    {
        var (today, tomorrow) = (Clock.Now, Clock.Now.AddDays(1));
        Model.NewestDay = IsValid(today) ? today : IsValid(tomorrow) ? tomorrow : today.AddDays(-1);
    }

    private void CalculatePeriod(DateTime day)
    {
        ChoosePeriod(GetPeriod(day));
        View.PeriodText.Value = GetPeriodText();
        View.NextPeriod.Interactable = IsValid(day.AddDays(1));
        View.PreviousPeriod.Interactable = IsValid(day.AddDays(-1));
    }

    /// <summary>The 24 hours from one reset to the next that lie mostly on this day.</summary>
    private Period GetPeriod(DateTime day)
    {
        var reset = day.Date + (day.Date + ResetOffset).TimeOfDay;
        var start = reset.TimeOfDay < Noon ? reset : reset.AddDays(-1);
        return new Period(start - UtcOffset < LeaderboardStart ? LeaderboardStart + UtcOffset : start, start.AddDays(1));
    }

    /// <summary>The arena kept the leaderboard in that day's period, which has begun.</summary>
    private bool IsValid(DateTime day) => GetPeriod(day) is var (start, end) && start < end && start <= Clock.Now;
}
