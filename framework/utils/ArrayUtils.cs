using System;
using System.Collections.Generic;
using QueryTools;

namespace Trevano.Utils;

/// <summary>Picks from, cuts, mixes and sorts arrays and lists.</summary>
public static class ArrayUtils
{
    public static T GetRandom<T>(T[] instance) => instance[MathUtil.Random(0, instance.Length - 1)];

    /// <summary>Returns a new array without the element.</summary>
    public static T[] RemoveAt<T>(T[] instance, int index)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(index, instance.Length);
        return [.. instance.AsSpan(0, index), .. instance.AsSpan(index + 1)];
    }

    /// <summary>Replaces the caller's array by one without the element.</summary>
    public static void RemoveAt<T>(ref T[] array, int index)
    {
        if (index < 0 || index >= array.Length)
            throw new IndexOutOfRangeException();
        array = RemoveAt(array, index);
    }

    public static T[] Shuffle<T>(T[] instance) => Shuffle(instance, new Random());

    /// <summary>One seed always gives one order.</summary>
    public static T[] Shuffle<T>(T[] instance, int randomSeed) => Shuffle(instance, new Random(randomSeed));

    /// <summary>Sorts in place; elements with equal keys may change their order.</summary>
    public static void SortBy<TSource, TKey>(List<TSource> source, Func<TSource, TKey> keySelector) =>
        KeySort.Sort(source, keySelector, isDescending: false, "SortBy - sort by non-comparable type");

    /// <summary>The elements from the first to the second position, both included.</summary>
    public static T[] SubArray<T>(T[] instance, int startIndex, int endIndex)
    {
        if (endIndex < startIndex)
            return [];
        if (startIndex < 0 || endIndex >= instance.Length)
            throw new IndexOutOfRangeException();
        return instance[startIndex..(endIndex + 1)];
    }

    public static int IndexOf(Array array, object? value) => Array.IndexOf(array, value);

    private static T[] Shuffle<T>(T[] instance, Random random)
    {
        random.Shuffle(instance);
        return instance;
    }
}
