using System;

namespace Trevano.Utils;

/// <summary>The bounds of the week a date lies in.</summary>
public static class DateTimeExtensions
{
    public static DateTime StartOfWeek(this DateTime dt, DayOfWeek startOfWeek) =>
        dt.AddDays(-((dt.DayOfWeek - startOfWeek + 7) % 7)).Date;

    /// <summary>The first moment that no longer belongs to the week.</summary>
    public static DateTime EndOfWeek(this DateTime dt, DayOfWeek startOfWeek) => dt.StartOfWeek(startOfWeek).AddDays(7);
}
