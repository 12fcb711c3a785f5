using System;

namespace Trevano.Utils;

public static class TimeSpanExtensions
{
    /// <summary>Minutes and seconds, with the hours before them when there are any; whole days are dropped.</summary>
    public static string ToTimeString(this TimeSpan timeSpan)
    {
        var time = $"{FormatTimeInt(timeSpan.Minutes)}:{FormatTimeInt(timeSpan.Seconds)}";
        return timeSpan.Hours > 0 ? $"{FormatTimeInt(timeSpan.Hours)}:{time}" : time;
    }

    private static string FormatTimeInt(int value) => value > 9 ? value.ToString() : $"0{value}";
}
