/*
 * Records how the QueryTools sequence methods behave, above all where they differ from
 * System.Linq, which is not imported here. Results are built at once instead of lazily, failures
 * are plain exceptions with fixed messages, and duplicates in the first source survive the set
 * operations. Numbers is an indexable source and Set one that can only be walked through, since
 * some methods treat the two differently.
 */
using System;
using System.Collections.Generic;
using QueryTools;
using Xunit;

namespace Query;

public class EnumerableTests
{
    private static readonly int[] Numbers = [1, 2, 3];
    private static readonly HashSet<int> Set = [1, 2, 3];

    /// <summary>
    /// Set.First() fails although the set has elements, because the form without a predicate takes
    /// lists only. Broken throws its own error if it is read to the end, so getting the null
    /// message shows that the source is checked before reading. The ordering cases use empty
    /// arrays: the key type is refused even when there is nothing to compare.
    /// </summary>
    public static TheoryData<string, Action> Failures => new()
    {
        { "No elements satisfying the predicate!", () => new int[0].First() },
        { "No elements satisfying the predicate!", () => Set.Last(number => number > 3) },
        { "IList == null!", () => Set.First() },
        { "IList == null!", () => ((int[]?)null).Count() },
        { "IList == null!", () => Broken().Concat(Set) },
        { "IList == null!", () => Broken().Union(Set) },
        { "IList count > 1", () => Numbers.SingleOrDefault() },
        { "No such element!", () => Numbers.ElementAt(3) },
        { "No such element!", () => Numbers.ElementAt(-1) },
        { "OrderBy - order by non-comparable type", () => new string[0].OrderBy(text => (object)text) },
        { "OrderByDescending - order by non-comparable type", () => new string[0].OrderByDescending(text => (object)text) },
        { "Count < 0", () => QueryTools.Enumerable.Repeat(1, -1) },
    };

    /// <summary>
    /// Assert.Throws wants exactly System.Exception, so a derived one, such as that from Broken,
    /// would fail the case too.
    /// </summary>
    [Theory]
    [MemberData(nameof(Failures))]
    public void Fails_with_its_own_message(string message, Action action) =>
        Assert.Equal(message, Assert.Throws<Exception>(action).Message);

    private static IEnumerable<int> Broken()
    {
        yield return 1;
        throw new InvalidOperationException("read too early");
    }

    [Fact]
    public void Picks_after_the_whole_source_was_filtered()
    {
        var calls = 0;
        // The first comparison is always true and is there to count the calls.
        bool IsOdd(int number) => ++calls > 0 && number % 2 == 1;

        // Tuple parts are evaluated from left to right, so calls is read last: two passes over
        // three elements make 6, and 6 / 2 is 3. First did not stop at its match.
        Assert.Equal((1, 3, 3), (Set.First(IsOdd), Set.Last(IsOdd), calls / 2));
        calls = 0;
        Assert.True(Set.Any(IsOdd));
        Assert.False(Set.All(number => !IsOdd(number)));
        // Any and All do stop early: the first element, 1, settles both, with one call each.
        Assert.Equal(2, calls);
        Assert.Equal(
            (0, 2, 2), (Numbers.FirstOrDefault(number => number > 5), Numbers.SingleOrDefault(number => number == 2), Set.Count(IsOdd)));
    }

    /// <summary>
    /// The repeated 1 of the first source is kept by Union, Except and Intersect, whereas Union
    /// adds the repeated 3 of the second source once.
    /// </summary>
    [Fact]
    public void Combines_keeping_repeated_elements_of_the_first()
    {
        Assert.Equal([1, 1, 2, 3], new[] { 1, 1, 2 }.Union([2, 3, 3]));
        Assert.Equal([1, 1, 3], new[] { 1, 1, 2, 3 }.Except([2]));
        Assert.Equal([1, 1, 3], new[] { 1, 1, 2, 3 }.Intersect([1, 3, 4]));
        Assert.Equal([1, 2, 3, 3], Set.Concat([3]));
        Assert.Equal([1, 1, 2, 2], new[] { 1, 2 }.SelectMany(number => new[] { number, number }));
    }

    [Fact]
    public void Returns_lists_of_its_own()
    {
        var source = new List<int> { 3, 1, 2 };
        source.ToList().Add(4);
        ((List<int>)source.Where(_ => true)).Clear();
        Assert.Equal([1, 2, 3], source.OrderBy(number => number));
        Assert.Equal([3, 2, 1], source.OrderByDescending(number => number).ToArray());
        Assert.Equal([3, 1, 2], source);
        // Null keys get no place in the order; comparing them ends in an exception.
        Assert.Throws<NullReferenceException>(() => new string?[] { null, "a", null }.OrderBy(text => text));
    }

    [Fact]
    public void Converts_and_finds_by_type_and_value()
    {
        object?[] mixed = [1, "a", null];
        Assert.Equal(["a", null], new object?[] { "a", null }.Cast<string?>());
        Assert.Equal([1], new object[] { 1, "a" }.OfType<int>());
        // A boxed int can be unboxed to an enum based on int, so 1 becomes Monday.
        Assert.Equal([DayOfWeek.Monday], new object[] { 1 }.Cast<DayOfWeek>());
        Assert.Throws<InvalidCastException>(() => mixed.Cast<string>());
        Assert.Throws<NullReferenceException>(() => mixed.OfType<int>());
        // The search stops at "a", before the null. Looking for "b" goes on to the null element
        // and throws there.
        Assert.True(QueryTools.Enumerable.Contains(mixed, "a"));
        Assert.Throws<NullReferenceException>(() => QueryTools.Enumerable.Contains(mixed, "b"));
    }

    [Fact]
    public void Aggregates_from_fixed_starts()
    {
        // Without a seed the sum starts from 0 and gives 6; with 10 it gives 16.
        Assert.Equal(
            (6, 16), (Numbers.Aggregate<int, int>((sum, number) => sum + number), Numbers.Aggregate(10, (sum, number) => sum + number)));
        // The addition wraps around on overflow instead of throwing.
        Assert.Equal(int.MinValue, new[] { int.MaxValue, 1 }.Sum(number => number));
        Assert.Equal((2f, float.NaN), (Numbers.Average(number => (float)number), new int[0].Average(number => (float)number)));
        // An empty source returns the value the search starts from. For the float maximum that is
        // float.MinValue, so negative infinity can't replace it. NaN loses every comparison and is
        // passed over.
        Assert.Equal((int.MaxValue, int.MinValue), (new int[0].Min(), new int[0].Max()));
        Assert.Equal((float.PositiveInfinity, float.MinValue), (new float[0].Min(), new[] { float.NegativeInfinity }.Max()));
        Assert.Equal((1f, 2f), (new[] { 1, float.NaN, 2 }.Min(), new[] { 1, float.NaN, 2 }.Max()));
    }
}
