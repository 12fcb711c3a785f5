/*
 * Searches, cuts and rewrites sequences by iterating them once per pass. TryGetFirst and Slice do
 * their work during the call and stop early where they can, while Replace returns a lazy sequence.
 * The key search in IDictionaryExtensions rests on TryGetFirst.
 */
using System;
using System.Collections.Generic;

namespace Trevano.Utils;

/// <summary>Searches in and parts of sequences.</summary>
public static class IEnumerableExtensions
{
    public static bool TryGetFirst<T>(this IEnumerable<T> source, Func<T, bool> predicate, out T? first)
    {
        foreach (var element in source)
        {
            if (!predicate(element))
                continue;
            first = element;
            return true;
        }

        first = default;
        return false;
    }

    /// <summary>The elements from the first position up to the second, which is not included.</summary>
    public static List<T> Slice<T>(this IEnumerable<T> source, int startIndex, int endIndex)
    {
        ArgumentNullException.ThrowIfNull(source);
        if (startIndex < 0)
            throw new ArgumentOutOfRangeException(nameof(startIndex), $"startIndex ({startIndex}) must be non-negative.");
        if (startIndex > endIndex)
            throw new ArgumentOutOfRangeException(nameof(startIndex), $"startIndex ({startIndex}) must not exceed endIndex ({endIndex}).");

        // A source that ends early gives a shorter list and no error; equal indexes give an empty
        // one.
        var result = new List<T>(endIndex - startIndex);
        var position = 0;
        foreach (var element in source)
        {
            // With 1 and 3, the sequence a, b, c, d gives b, c; d is fetched before the loop ends.
            if (position >= endIndex)
                break;
            if (position++ >= startIndex)
                result.Add(element);
        }

        return result;
    }

    /// <summary>Reads the source anew, with one value replaced, each time the result is iterated.</summary>
    public static IEnumerable<T> Replace<T>(this IEnumerable<T> source, T oldValue, T newValue)
    {
        ArgumentNullException.ThrowIfNull(source);
        return ReplaceEach(source, oldValue, newValue);
    }

    /// <summary>
    /// Kept apart from Replace because an iterator's body runs only when iterated; the null check
    /// there throws at the call.
    /// </summary>
    private static IEnumerable<T> ReplaceEach<T>(IEnumerable<T> source, T oldValue, T newValue)
    {
        foreach (var element in source)
            yield return EqualityComparer<T>.Default.Equals(element, oldValue) ? newValue : element;
    }
}
