using System;
using System.Globalization;
using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>How the days and the ends of periods are written.</summary>
internal static class PeriodTexts
{
    public static string ToDay(this DateTime date) => date.ToString("M/d/yyyy", CultureInfo.InvariantCulture);

    public static string ToDayAndTime(this DateTime date) => date.ToString("M/d/yyyy HH:mm", CultureInfo.InvariantCulture);

    /// <summary>In the tablet's language; where none is set, like the other dates of periods.</summary>
    public static string ToShortDate(this DateTime date) =>
        CultureInfo.CurrentCulture.Name == "" ? date.ToDay() : date.ToString("d", DateFormat.Local);

    public static string ToMonth(this DateTime date) => date.ToString("MMMM yyyy", DateFormat.Local);
}
