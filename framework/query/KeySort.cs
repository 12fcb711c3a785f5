using System;
using System.Collections.Generic;
using System.Runtime.ExceptionServices;

namespace QueryTools;

/// <summary>Sorts lists in place by a key of their elements.</summary>
internal static class KeySort
{
    /// <param name="failure">The message for a key type whose values can't be compared.</param>
    public static void Sort<TSource, TKey>(
        List<TSource> list, Func<TSource, TKey> keySelector, bool isDescending, string failure)
    {
        if (!typeof(IComparable).IsAssignableFrom(typeof(TKey)))
            throw new Exception(failure);

        try
        {
            list.Sort((x, y) => isDescending
                ? Compare(keySelector(y), keySelector(x))
                : Compare(keySelector(x), keySelector(y)));
        }
        catch (InvalidOperationException exception) when (exception.InnerException is { } cause)
        {
            ExceptionDispatchInfo.Throw(cause); // callers know the selector's own failures
        }
    }

    private static int Compare<TKey>(TKey left, TKey right) =>
        typeof(TKey).IsValueType ? Comparer<TKey>.Default.Compare(left, right) : ((IComparable)left!).CompareTo(right);
}
