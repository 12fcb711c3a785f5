/*
 * Fills a fixed grid of day buttons with the month in _month, which is independent of the chosen
 * _date. Begin must run once, after the controls are set: it connects the buttons and draws the
 * first month. A click sets Date, which redraws through ShowMonth and then raises DateChanged;
 * TurnBy only changes the month on show.
 */
using System;
using System.Globalization;

namespace Engine.UI;

/// <summary>A month's calendar to choose a day from. Tells every real change, also one made by code.</summary>
public sealed class DatePicker : Component, IHasSubject
{
    /// <summary>
    /// Six rows are needed: a month of 31 days that starts in the last column takes 6 + 31 = 37
    /// cells, more than five rows hold.
    /// </summary>
    internal const int Weeks = 6, DaysInWeek = 7;

    private DateTime _date = Clock.Now.Date;
    private DateTime _month;

    public Signal<DateTime> DateChanged { get; set; } = new();

    internal Text Title { get; init; } = null!;
    internal Text[] WeekDays { get; init; } = [];
    internal Button[] Days { get; init; } = [];

    /// <summary>Setting it also turns to its month.</summary>
    public DateTime Date
    {
        get => _date;
        set
        {
            var isOther = _date != value;
            _date = value;
            ShowMonth(value);
            if (isOther) DateChanged.Raise(value);
        }
    }

    internal void Begin()
    {
        for (var i = 0; i < Days.Length; i++)
        {
            // A copy for each button, as the closures would otherwise share the loop's final i.
            // FirstShown is read at the click, so the handlers stay right after the month is
            // turned.
            var place = i;
            Days[i].Clicked.Add(() => Date = FirstShown.AddDays(place));
        }
        ShowMonth(_date);
    }

    internal void TurnBy(int months)
    {
        var (first, last) = (DateTime.MinValue.AddMonths(1), DateTime.MaxValue.AddMonths(-1));
        if (months < 0 ? _month > first : _month < last) ShowMonth(_month.AddMonths(months));
    }

    internal bool IsChosen(int place) => FirstShown.AddDays(place) == _date.Date;

    object? IHasSubject.SubjectOf(SceneObject control) => Array.Exists(Days, day => day.Host == control) ? _month : null;

    private DateTime FirstShown
    {
        get
        {
            var firstOfWeek = CultureInfo.CurrentCulture.DateTimeFormat.FirstDayOfWeek;
            // Steps back to the start of the week. With Monday (1) first, a month beginning on
            // Sunday (0) gives (0 - 1 + 7) % 7 = 6 days; adding 7 keeps the remainder from being
            // negative.
            return _month.AddDays(-((_month.DayOfWeek - firstOfWeek + DaysInWeek) % DaysInWeek));
        }
    }

    private void ShowMonth(DateTime day)
    {
        _month = new DateTime(day.Year, day.Month, 1);
        var format = DateFormat.Local;
        // without a language the pattern would begin with the year
        Title.Value = _month.ToString(CultureInfo.CurrentCulture.Name == "" ? "MMMM yyyy" : "Y", format);
        for (var i = 0; i < WeekDays.Length; i++)
            WeekDays[i].Value = format.AbbreviatedDayNames[((int)format.FirstDayOfWeek + i) % DaysInWeek];

        var (first, today) = (FirstShown, Clock.Now.Date);
        for (var i = 0; i < Days.Length; i++)
        {
            var shown = first.AddDays(i);
            var label = Days[i].Host.GetInChildren<Text>()!;
            label.Value = shown.Day.ToString(CultureInfo.CurrentCulture);
            label.Color = shown.Month == _month.Month ? Theme.Text : Theme.Outline;
            (Days[i].Image!.Outline, Days[i].Image!.OutlineColor) = (shown == today ? 3 : 0, Theme.Outline);
        }
        Host?.Stage?.Invalidate();
    }
}
