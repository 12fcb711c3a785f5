using System;

namespace Trevano.Utils;

/// <summary>Cuts and shortens texts.</summary>
public static class StringUtil
{
    public static string[] Split(string strValue, string splitValue) => strValue.Split(splitValue);

    /// <summary>Cuts a longer text and puts three points after it.</summary>
    public static string SplitStringByMaxChars(string strValue, int maxChars) =>
        strValue.Length > maxChars ? strValue[..maxChars] + "..." : strValue;

    /// <summary>The part between the last start mark and the next end mark; a mark that is missing cuts nothing.</summary>
    public static string SplitStringByStartEnd(string strValue, string start, string end)
    {
        var from = strValue.LastIndexOf(start, StringComparison.Ordinal);
        var part = from < 0 ? strValue : strValue[(from + start.Length)..];
        var to = part.IndexOf(end, StringComparison.Ordinal);
        return to < 0 ? part : part[..to];
    }

    public static string? UppercaseFirstLetter(string? value) =>
        string.IsNullOrEmpty(value) ? value : char.ToUpper(value[0]) + value[1..];
}
