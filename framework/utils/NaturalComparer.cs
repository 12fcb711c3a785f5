using System;
using System.Collections.Generic;
using System.Text.RegularExpressions;

namespace Trevano.Utils;

/// <summary>Compares texts with the numbers in them by value: "Gun 2" comes before "Gun 10".</summary>
public sealed partial class NaturalComparer : IComparer<string?>, IDisposable
{
    // a sort meets each text many times
    private Dictionary<string, string[]>? table = [];

    /// <summary>A missing text equals every other: a sort has to put rows without one aside.</summary>
    public int Compare(string? x, string? y)
    {
        if (x == y || x is null || y is null)
            return 0;

        var left = Parts(x);
        var right = Parts(y);
        for (var i = 0; i < left.Length && i < right.Length; i++)
            if (left[i] != right[i])
                return PartCompare(left[i], right[i]);
        return right.Length.CompareTo(left.Length);
    }

    public void Dispose() => table = null;

    private string[] Parts(string text)
    {
        ObjectDisposedException.ThrowIf(table is null, this);
        if (!table.TryGetValue(text, out var parts))
            table.Add(text, parts = Numbers().Split(text.Replace(" ", "")));
        return parts;
    }

    private static int PartCompare(string left, string right) =>
        int.TryParse(left, out var leftNumber) && int.TryParse(right, out var rightNumber)
            ? leftNumber.CompareTo(rightNumber)
            : string.Compare(left, right, StringComparison.CurrentCulture);

    [GeneratedRegex("([0-9]+)")]
    private static partial Regex Numbers();
}
