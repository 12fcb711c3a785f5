using System;

namespace Zorvex.CorranCustomer;

public static class DateTimeExtentions
{
    public static DateTime FromUnixTimeStamp(double seconds) => DateTime.UnixEpoch.AddSeconds(seconds).ToLocalTime();

    /// <summary>Takes the date's clock value as it stands, whatever its time zone.</summary>
    public static double ToUnixTimestamp(this DateTime date) =>
        (DateTime.SpecifyKind(date, DateTimeKind.Utc) - DateTime.UnixEpoch).TotalSeconds;
}
