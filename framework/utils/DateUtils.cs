/*
 * Writes times of day and durations as text and computes week bounds. A TimeSpan is first turned
 * by AsDate into a date with the same number of ticks, so a negative one throws and full days
 * vanish from the hours: 25 hours are written as 01.
 */
using System;

namespace Trevano.Utils;

/// <summary>Writes times and finds the ends of weeks.</summary>
public static class DateUtils
{
    public const int SECONDS_IN_MINUTE = 60;

    /// <summary>
    /// FFF drops trailing zeros, and the point with them if nothing is left: 500 milliseconds end
    /// in .5.
    /// </summary>
    public static string ToHHmmssFFF(DateTime time) => time.ToString("HH:mm:ss.FFF");

    public static string ToHHmmss(DateTime time) => time.ToString("HH:mm:ss");

    public static string ToHHmmss(TimeSpan time) => ToHHmmss(AsDate(time));

    public static string Tommss(DateTime time) => time.ToString("mm:ss");

    public static string Tommss(TimeSpan time) => Tommss(AsDate(time));

    /// <summary>
    /// Hours are cut off: 3725 seconds are 1:02:05 and give 02:05.
    /// </summary>
    public static string Tommss(int seconds) => Tommss(TimeSpan.FromSeconds(seconds));

    /// <summary>With all hours since the first day, so that a long duration shows more than 24.</summary>
    public static string ToAHAHmmss(DateTime time) => $"{time.Ticks / TimeSpan.TicksPerHour:D2}:{Tommss(time)}";

    public static string ToHHmm(TimeSpan time) => AsDate(time).ToString("HH:mm");

    /// <summary>
    /// The 12-hour clock: 13:05 gives 01:05, and zero gives 12:00.
    /// </summary>
    public static string Tohhmm(TimeSpan time) => AsDate(time).ToString("hh:mm");

    public static string Tohhmmtt(TimeSpan time) => AsDate(time).ToString("hh:mm tt");

    public static DateTime Min(DateTime date1, DateTime date2) => date2 < date1 ? date2 : date1;

    public static DateTime Max(DateTime date1, DateTime date2) => date2 > date1 ? date2 : date1;

    /// <summary>
    /// The difference as a date counted from the first day; zero ticks when date1 is not the later
    /// one.
    /// </summary>
    public static DateTime SubstractPositive(DateTime date1, DateTime date2) =>
        date1 > date2 ? AsDate(date1 - date2) : default;

    public static DateTime FirstDateOfWeek(DateTime dayInWeek, DayOfWeek firstDay)
    {
        var date = dayInWeek.Date;
        // In the first six days of year 1 the search goes forward: 3 January with Sunday gives 7
        // January.
        var step = date is { Year: 1, DayOfYear: <= 6 } ? 1 : -1; // the calendar has no day before
        while (date.DayOfWeek != firstDay)
            date = date.AddDays(step);
        return date;
    }

    public static DateTime LastDateOfWeek(DateTime dayInWeek, DayOfWeek firstDay)
    {
        var last = FirstDateOfWeek(dayInWeek, firstDay).AddDays(6);
        return new DateTime(last.Year, last.Month, last.Day, 23, 59, 59, 999);
    }

    /// <summary>The coming Saturday's start.</summary>
    public static DateTime GetTimeForEndWeek(DateTime date)
    {
        // Saturday is 6, the highest day number, so 0 to 6 days are added; a Wednesday (3) gets 3.
        var saturday = date.AddDays(DayOfWeek.Saturday - date.DayOfWeek);
        saturday -= new TimeSpan(saturday.Hour, saturday.Minute, saturday.Second);
        // On a Saturday that day's start has already been reached, so the following week's is
        // returned.
        return date >= saturday ? saturday.AddDays(7) : saturday;
    }

    private static DateTime AsDate(TimeSpan time) => new(time.Ticks);
}
