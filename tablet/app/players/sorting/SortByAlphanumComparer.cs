using System;
using System.Globalization;

namespace Zorvex.CorranCustomer;

/// <summary>Sorts by a text with the numbers in it by value: Player 2 comes before Player 10.</summary>
public class SortByAlphanumComparer(Func<PlayerProxyWithUpsells, string?> function) : SortByComparer
{
    private enum ChunkType
    {
        Alphanumeric, Numeric,
    }

    /// <summary>Whether two characters can stand in one chunk.</summary>
    public static bool InChunk(char ch, char otherCh) => TypeOf(ch) == TypeOf(otherCh);

    /// <summary>A missing text equals every other: a sort has to put such players aside.</summary>
    public override int Compare(PlayerProxyWithUpsells? x, PlayerProxyWithUpsells? y)
    {
        if (function(x!) is not { } first || function(y!) is not { } second) return 0;
        ReadOnlySpan<char> left = first, right = second;
        while (!left.IsEmpty)
        {
            if (right.IsEmpty) return 1;
            var order = CompareChunks(TakeChunk(ref left), TakeChunk(ref right));
            if (order != 0) return order;
        }

        return right.IsEmpty ? 0 : -1;
    }

    private static ChunkType TypeOf(char ch) => char.IsAsciiDigit(ch) ? ChunkType.Numeric : ChunkType.Alphanumeric;

    private static ReadOnlySpan<char> TakeChunk(ref ReadOnlySpan<char> text)
    {
        var length = 1;
        while (length < text.Length && InChunk(text[length], text[0])) length++;
        var chunk = text[..length];
        text = text[length..];
        return chunk;
    }

    private static int CompareChunks(ReadOnlySpan<char> left, ReadOnlySpan<char> right)
    {
        if (TypeOf(left[0]) != ChunkType.Numeric || TypeOf(right[0]) != ChunkType.Numeric)
            return CultureInfo.CurrentCulture.CompareInfo.Compare(left, right);

        // numbers of any length: the longer one is greater, once its leading zeros are gone
        left = left.TrimStart('0');
        right = right.TrimStart('0');
        return left.Length != right.Length ? left.Length.CompareTo(right.Length) : left.SequenceCompareTo(right);
    }
}
