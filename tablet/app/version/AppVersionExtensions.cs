/*
 * Formats the build's version and date as text: version 2.5 with build number 17 becomes 2.5.17.
 */
using System;
using System.Globalization;

namespace Zorvex.CorranCustomer;

public static class AppVersionExtensions
{
    public static string PrintFullVersion(this AppVersion version) => $"{version.BuildVersion}.{version.BuildNumber}";

    public static string PrintLocalBuildDate(this AppVersion version) => Print(DateTimeExtentions.FromUnixTimeStamp(version.BuildDate));

    public static string PrintUniversalTimeBuildDate(this AppVersion version) =>
        Print(DateTimeExtentions.FromUnixTimeStamp(version.BuildDate).ToUniversalTime());

    /// <summary>
    /// The invariant culture keeps the Gregorian calendar and the separators whatever the device's
    /// region.
    /// </summary>
    private static string Print(DateTime date) => date.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
}
