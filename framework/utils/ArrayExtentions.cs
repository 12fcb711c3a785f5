using System;
using System.Collections.Generic;

namespace Trevano.Utils;

public static class ArrayExtentions
{
    /// <summary>The elements in reverse order, as they are now.</summary>
    public static IEnumerable<T> Reverse<T>(this T[] input)
    {
        ArgumentNullException.ThrowIfNull(input);
        var copy = (T[])input.Clone();
        Array.Reverse(copy);
        return copy;
    }
}
