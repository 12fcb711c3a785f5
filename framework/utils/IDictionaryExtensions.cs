/*
 * Finds the key of the first entry that meets a condition, in the dictionary's own iteration
 * order, by leaving the search to TryGetFirst.
 */
using System;
using System.Collections.Generic;

namespace Trevano.Utils;

/// <summary>Finds keys by their entries.</summary>
public static class IDictionaryExtensions
{
    public static bool TryGetFirstKey<TKey, TValue>(
        this IDictionary<TKey, TValue> dictionary, Func<KeyValuePair<TKey, TValue>, bool> predicate, out TKey? firstKey)
    {
        var isFound = dictionary.TryGetFirst(predicate, out var entry);
        firstKey = entry.Key;
        return isFound;
    }

    /// <summary>
    /// A default result, such as 0, may also be a real key; TryGetFirstKey tells the two apart.
    /// </summary>
    public static TKey? GetFirstOrDefaultKey<TKey, TValue>(
        this IDictionary<TKey, TValue> dictionary, Func<KeyValuePair<TKey, TValue>, bool> predicate)
    {
        dictionary.TryGetFirstKey(predicate, out var key);
        return key;
    }
}
