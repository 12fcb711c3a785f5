/*
 * Query operators over sequences that do their work during the call and not when the result is
 * walked. Where and ToList produce real lists, and many other operators build on them: the
 * predicate overloads filter first and then use the overload without one. That second step reads
 * by position through AsList, which accepts only sources that are lists already. Filtering makes
 * such a list, so the predicate overloads take any sequence. The folding operators go through
 * Aggregate, and ordering sorts a copy with KeySort.
 */
using System;
using System.Collections;
using System.Collections.Generic;

namespace QueryTools;

/// <summary>
/// Query operators that run at once: each sequence they return is a new list that belongs to the caller.
/// The operators that pick from a sequence without a predicate need one with positions.
/// </summary>
public static class Enumerable
{
    private const string NoList = "IList == null!";
    private const string NoElements = "No elements satisfying the predicate!";

    /// <summary>
    /// Throws for an empty list, and with another message for a source that is null or no list.
    /// </summary>
    public static TSource First<TSource>(this IEnumerable<TSource>? source) =>
        AsList(source) is { Count: > 0 } list ? list[0] : throw new Exception(NoElements);

    /// <summary>
    /// Where tests the whole source before the first match is taken, so the predicate also runs on
    /// the elements behind it, and an endless source never returns.
    /// </summary>
    public static TSource First<TSource>(this IEnumerable<TSource> source, Func<TSource, bool> predicate) =>
        source.Where(predicate).First();

    /// <summary>
    /// Only an empty list gives the default; a null source still throws. For value types the
    /// default looks like a real element, so 0 may mean either.
    /// </summary>
    public static TSource? FirstOrDefault<TSource>(this IEnumerable<TSource>? source) =>
        AsList(source) is { Count: > 0 } list ? list[0] : default;

    public static TSource? FirstOrDefault<TSource>(this IEnumerable<TSource> source, Func<TSource, bool> predicate) =>
        source.Where(predicate).FirstOrDefault();

    public static TSource Last<TSource>(this IEnumerable<TSource>? source) =>
        AsList(source) is { Count: > 0 } list ? list[^1] : throw new Exception(NoElements);

    public static TSource Last<TSource>(this IEnumerable<TSource> source, Func<TSource, bool> predicate) =>
        source.Where(predicate).Last();

    public static TSource? LastOrDefault<TSource>(this IEnumerable<TSource>? source) =>
        AsList(source) is { Count: > 0 } list ? list[^1] : default;

    public static TSource? LastOrDefault<TSource>(this IEnumerable<TSource> source, Func<TSource, bool> predicate) =>
        source.Where(predicate).LastOrDefault();

    /// <summary>
    /// No element gives the default and one gives that element; two or more throw.
    /// </summary>
    public static TSource? SingleOrDefault<TSource>(this IEnumerable<TSource>? source)
    {
        var list = AsList(source);
        return list.Count > 1 ? throw new Exception("IList count > 1") : list.FirstOrDefault();
    }

    public static TSource? SingleOrDefault<TSource>(this IEnumerable<TSource> source, Func<TSource, bool> predicate) =>
        source.Where(predicate).SingleOrDefault();

    /// <summary>
    /// Counts from zero by walking the source, so it needs no list. An index that is negative or
    /// past the end throws after the full walk.
    /// </summary>
    public static TSource ElementAt<TSource>(this IEnumerable<TSource> source, int index)
    {
        var position = 0;
        foreach (var element in source)
            if (position++ == index)
                return element;
        throw new Exception("No such element!");
    }

    /// <summary>
    /// Stops at the first element that fails; true for an empty source.
    /// </summary>
    public static bool All<TSource>(this IEnumerable<TSource> source, Func<TSource, bool> predicate)
    {
        foreach (var element in source)
            if (!predicate(element))
                return false;
        return true;
    }

    public static bool Any<TSource>(this IEnumerable<TSource> source) => source.Any(_ => true);

    /// <summary>
    /// Stops at the first match, unlike the predicate overloads that filter first; false for an
    /// empty source.
    /// </summary>
    public static bool Any<TSource>(this IEnumerable<TSource> source, Func<TSource, bool> predicate)
    {
        foreach (var element in source)
            if (predicate(element))
                return true;
        return false;
    }

    public static bool Contains<TSource>(this IEnumerable<TSource> source, TSource element) =>
        source.IndexOf(element) >= 0;

    /// <summary>
    /// Compares with the Equals of the source's own elements, so those must not be null. Gives the
    /// first position among duplicates, or -1 when none is equal.
    /// </summary>
    public static int IndexOf<TSource>(this IEnumerable<TSource> source, TSource element)
    {
        var position = 0;
        foreach (var candidate in source)
        {
            if (candidate!.Equals(element))
                return position;
            position++;
        }

        return -1;
    }

    /// <summary>
    /// Reads the list's own count without walking it, so a sequence that is no list throws here.
    /// </summary>
    public static int Count<TSource>(this IEnumerable<TSource>? source) => AsList(source).Count;

    public static int Count<TSource>(this IEnumerable<TSource> source, Func<TSource, bool> predicate) =>
        source.Where(predicate).Count();

    /// <summary>
    /// The result is fixed when this returns: later changes to the source don't show in it, and the
    /// predicate runs once for each element.
    /// </summary>
    public static IEnumerable<TSource> Where<TSource>(this IEnumerable<TSource> source, Func<TSource, bool> predicate)
    {
        var result = new List<TSource>();
        foreach (var element in source)
            if (predicate(element))
                result.Add(element);
        return result;
    }

    public static IEnumerable<TResult> Select<TSource, TResult>(
        this IEnumerable<TSource> source, Func<TSource, TResult> selector)
    {
        var result = new List<TResult>();
        foreach (var element in source)
            result.Add(selector(element));
        return result;
    }

    /// <summary>
    /// Keeps the order: all inner elements of the first element come before those of the second.
    /// The selector must not return null.
    /// </summary>
    public static IEnumerable<TResult> SelectMany<TSource, TResult>(
        this IEnumerable<TSource> source, Func<TSource, IEnumerable<TResult>> selector)
    {
        var result = new List<TResult>();
        foreach (var element in source)
            foreach (var inner in selector(element))
                result.Add(inner);
        return result;
    }

    /// <summary>
    /// Unboxes and casts but doesn't convert: a boxed int cast to long throws, and one bad element
    /// fails the whole call.
    /// </summary>
    public static IEnumerable<TResult> Cast<TResult>(this IEnumerable source)
    {
        var result = new List<TResult>();
        foreach (var element in source)
            result.Add((TResult)element!);
        return result;
    }

    /// <summary>
    /// Goes by the run-time type, so derived classes and implementers of an interface are kept.
    /// Elements must not be null.
    /// </summary>
    public static IEnumerable<TResult> OfType<TResult>(this IEnumerable source)
    {
        var result = new List<TResult>();
        foreach (var element in source)
            if (element!.GetType().IsAssignableTo(typeof(TResult)))
                result.Add((TResult)element);
        return result;
    }

    /// <summary>
    /// Copies even when the source is a list already. The ordering and joining operators rely on
    /// this to change the result without touching the caller's list.
    /// </summary>
    public static List<TSource> ToList<TSource>(this IEnumerable<TSource> source)
    {
        var result = new List<TSource>();
        foreach (var element in source)
            result.Add(element);
        return result;
    }

    /// <summary>
    /// The ToArray called here is the method of List itself, which wins over this extension; on a
    /// plain sequence the call would come back here.
    /// </summary>
    public static TSource[] ToArray<TSource>(this IEnumerable<TSource> source) => source.ToList().ToArray();

    public static IEnumerable<TResult> Repeat<TResult>(TResult element, int count)
    {
        // Checked first so that a negative count gives this message and not the one of the List
        // constructor. Zero gives an empty list.
        if (count < 0)
            throw new Exception("Count < 0");

        var result = new List<TResult>(count);
        while (result.Count < count)
            result.Add(element);
        return result;
    }

    public static IEnumerable<TSource> Concat<TSource>(this IEnumerable<TSource> first, IEnumerable<TSource>? second)
    {
        // Checked before the copy is made, so a second sequence that is null or no list fails at
        // once. Passing the same list twice works, because the loop reads the original and adds to
        // the copy.
        var list = AsList(second);
        var result = first.ToList();
        foreach (var element in list)
            result.Add(element);
        return result;
    }

    /// <summary>
    /// Drops matches but not repeats: [1, 1, 2] without [2] gives [1, 1]. Each element searches the
    /// second list from its start, so the time grows with the product of both lengths.
    /// </summary>
    public static IEnumerable<TSource> Except<TSource>(this IEnumerable<TSource> first, IEnumerable<TSource>? second)
    {
        var list = AsList(second);
        return first.Where(element => list.IndexOf(element) < 0);
    }

    /// <summary>
    /// Keeps the order and the repeats of the first sequence: [1, 1, 2] with [1] gives [1, 1].
    /// </summary>
    public static IEnumerable<TSource> Intersect<TSource>(this IEnumerable<TSource> first, IEnumerable<TSource>? second)
    {
        var list = AsList(second);
        return first.Where(element => list.IndexOf(element) >= 0);
    }

    public static IEnumerable<TSource> Union<TSource>(this IEnumerable<TSource> first, IEnumerable<TSource>? second)
    {
        var list = AsList(second);
        var result = first.ToList();
        // Looks in the growing result, so repeats within the second sequence are added once, while
        // those of the first stay: [1, 1] with [2, 2, 1] gives [1, 1, 2].
        foreach (var element in list)
            if (!result.Contains(element))
                result.Add(element);
        return result;
    }

    /// <summary>Elements with equal keys may change their order.</summary>
    public static IEnumerable<TSource> OrderBy<TSource, TKey>(
        this IEnumerable<TSource> source, Func<TSource, TKey> keySelector)
    {
        var result = source.ToList();
        // The selector runs at each comparison and not once per element, so it should be cheap and
        // give the same key every time. A key type without IComparable throws even for an empty
        // list.
        KeySort.Sort(result, keySelector, isDescending: false, "OrderBy - order by non-comparable type");
        return result;
    }

    /// <inheritdoc cref="OrderBy"/>
    public static IEnumerable<TSource> OrderByDescending<TSource, TKey>(
        this IEnumerable<TSource> source, Func<TSource, TKey> keySelector)
    {
        var result = source.ToList();
        KeySort.Sort(result, keySelector, isDescending: true, "OrderByDescending - order by non-comparable type");
        return result;
    }

    /// <summary>Starts with the result's empty value, not with the first element.</summary>
    public static TResult? Aggregate<TSource, TResult>(
        this IEnumerable<TSource> source, Func<TResult?, TSource, TResult?> aggregator) =>
        source.Aggregate(default, aggregator);

    /// <summary>
    /// Feeds each result into the next call, in source order; an empty source gives the seed back.
    /// </summary>
    public static TResult Aggregate<TSource, TResult>(
        this IEnumerable<TSource> source, TResult seed, Func<TResult, TSource, TResult> aggregator)
    {
        foreach (var element in source)
            seed = aggregator(seed, element);
        return seed;
    }

    /// <summary>
    /// Wraps on overflow instead of throwing: int.MaxValue plus 1 gives int.MinValue. An empty
    /// source gives 0.
    /// </summary>
    public static int Sum<TSource>(this IEnumerable<TSource> source, Func<TSource, int> selector) =>
        source.Aggregate(0, (sum, element) => unchecked(sum + selector(element)));

    public static float Sum<TSource>(this IEnumerable<TSource> source, Func<TSource, float> selector) =>
        source.Aggregate(0f, (sum, element) => sum + selector(element));

    /// <summary>Not a number for an empty source.</summary>
    public static float Average<TSource>(this IEnumerable<TSource> source, Func<TSource, float> selector)
    {
        // The copy lets the source be walked only once, though both the sum and the count are
        // needed.
        var list = source.ToList();
        return list.Sum(selector) / list.Count;
    }

    public static int Min(this IEnumerable<int> source) => source.Min(value => value);

    public static float Min(this IEnumerable<float> source) => source.Min(value => value);

    /// <summary>
    /// Starts from the largest int, so any smaller value replaces it; an empty source gives
    /// int.MaxValue and doesn't throw.
    /// </summary>
    public static int Min<TSource>(this IEnumerable<TSource> source, Func<TSource, int> selector) =>
        source.Aggregate(int.MaxValue, (min, element) => selector(element) is var value && value < min ? value : min);

    /// <summary>
    /// An empty source gives positive infinity. A NaN is passed over, as no comparison with it is
    /// true.
    /// </summary>
    public static float Min<TSource>(this IEnumerable<TSource> source, Func<TSource, float> selector) =>
        source.Aggregate(float.PositiveInfinity, (min, element) => selector(element) is var value && value < min ? value : min);

    public static int Max(this IEnumerable<int> source) => source.Max(value => value);

    public static float Max(this IEnumerable<float> source) => source.Max(value => value);

    /// <summary>
    /// Mirrors Min: an empty source gives int.MinValue.
    /// </summary>
    public static int Max<TSource>(this IEnumerable<TSource> source, Func<TSource, int> selector) =>
        source.Aggregate(int.MinValue, (max, element) => selector(element) is var value && value > max ? value : max);

    /// <summary>
    /// An empty source gives float.MinValue, the lowest finite float. A NaN is passed over here
    /// too.
    /// </summary>
    public static float Max<TSource>(this IEnumerable<TSource> source, Func<TSource, float> selector) =>
        source.Aggregate(float.MinValue, (max, element) => selector(element) is var value && value > max ? value : max);

    /// <summary>
    /// A cast, not a copy: the result is the caller's own list and must only be read. Arrays and
    /// List pass; null, sets and lazy sequences throw.
    /// </summary>
    private static IList<TSource> AsList<TSource>(IEnumerable<TSource>? source) =>
        source as IList<TSource> ?? throw new Exception(NoList);
}
