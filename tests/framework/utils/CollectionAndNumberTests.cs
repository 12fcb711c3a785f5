/*
 * Pins down the edge cases of the small helpers for arrays, enumerations, random draws,
 * hexadecimal numbers, vectors and sockets. Most checks are direct calls with literal values; the
 * draws use a Random with a fixed answer so that their outcome can be predicted, and the socket
 * test opens a real connection on the local machine.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Net;
using System.Net.Sockets;
using System.Numerics;
using Engine;
using Trevano.Utils;
using Xunit;

namespace Utils;

public class CollectionAndNumberTests
{
    /// <summary>
    /// The values start at 2, which leaves 4 undefined, and Scan combined bitwise with Sign gives 2
    /// | 3 = 3, the value of Sign itself.
    /// </summary>
    private enum Action { Scan = 2, Sign = 3 }

    private enum Small : byte { One = 1 }

    [Fact]
    public void Parts_of_arrays_and_sequences()
    {
        int[] numbers = [1, 2, 3, 4];
        // SubArray takes a start and a length, Slice a start and an end that is not included: the
        // same 1 and 2 give two elements here and one below. An end past the array, such as 10, is
        // cut to its length.
        Assert.Equal([2, 3], ArrayUtils.SubArray(numbers, 1, 2));
        Assert.Equal([2], numbers.Slice(1, 2));
        Assert.Equal([4], numbers.Slice(3, 10));
        Assert.Empty(numbers.Slice(2, 2));
        // Only the start of the message is compared because .NET appends the parameter name to it.
        Assert.StartsWith("startIndex (3) must not exceed endIndex (2).",
            Assert.Throws<ArgumentOutOfRangeException>("startIndex", () => numbers.Slice(3, 2)).Message);
        Assert.StartsWith("startIndex (-1) must be non-negative.",
            Assert.Throws<ArgumentOutOfRangeException>("startIndex", () => numbers.Slice(-1, 2)).Message);

        Assert.Equal([1, 3, 4], ArrayUtils.RemoveAt(numbers, 1));
        // The form without ref returned a new array and left numbers with its four elements, so
        // index 4 is the first one out of range. The ref form puts the shorter array into the
        // variable.
        Assert.Throws<IndexOutOfRangeException>(() => ArrayUtils.RemoveAt(ref numbers, 4));
        ArrayUtils.RemoveAt(ref numbers, 3);
        Assert.Equal([1, 2, 3], numbers);

        var replaced = IEnumerableExtensions.Replace(numbers, 2, 5);
        // Changed after Replace was called but before its result is read. The expected 5 in first
        // place shows that the sequence is evaluated lazily, over the array as it is when
        // enumerated.
        numbers[0] = 2;
        Assert.Equal([5, 5, 3], replaced);
        // The second argument is a seed: equal seeds give the same order.
        Assert.Equal(ArrayUtils.Shuffle([1, 2, 3, 4, 5], 7), ArrayUtils.Shuffle([1, 2, 3, 4, 5], 7));
    }

    [Fact]
    public void Keys_are_found_by_their_entries()
    {
        var labels = new Dictionary<string, int> { ["a"] = 1, ["b"] = 2 };
        Assert.Equal("b", labels.GetFirstOrDefaultKey(entry => entry.Value == 2));
        Assert.Null(labels.GetFirstOrDefaultKey(entry => entry.Value == 3));

        var rows = new List<string> { "b", "a" };
        ArrayUtils.SortBy(rows, row => row);
        Assert.Equal(["a", "b"], rows);
        // Assert.Throws wants the exact type, so a class derived from Exception would fail here.
        Assert.Equal("SortBy - sort by non-comparable type",
            Assert.Throws<Exception>(() => ArrayUtils.SortBy(rows, row => (object)row)).Message);
    }

    /// <summary>
    /// "Scan, Sign" is the tricky row: the framework's own parser would combine the names to 3,
    /// which is defined as Sign, so a check for defined values alone would let it through. "sign"
    /// fails on its case and "4" on having no member.
    /// </summary>
    [Theory]
    [InlineData("2", Action.Scan)]
    [InlineData(3, Action.Sign)]
    [InlineData("Sign", Action.Sign)]
    [InlineData("sign", null)]
    [InlineData("Scan, Sign", null)]
    [InlineData("4", null)]
    [InlineData(null, null)]
    public void Enumeration_values_are_read_by_exact_name_or_number(object? text, object? value)
    {
        Assert.Equal((Action?)value, EnumUtils.ParseSafe<Action>(text));
        if (value is null)
            Assert.Throws<ArgumentException>(() => EnumUtils.Parse<Action>(text));
    }

    [Fact]
    public void Bad_enumeration_values_are_named()
    {
        Assert.Equal($"Value 'x' is not defined for Enum type '{typeof(Action).FullName}'",
            Assert.Throws<ArgumentException>(() => EnumUtils.Parse<Action>("x")).Message);
        // An enumeration stored as a byte gives null here even for "1", the number of its One.
        Assert.Null(EnumUtils.ParseSafe<Small>("1"));
        Assert.Equal("Value Scan of enum Action is not supported", new UnexpectedEnumValueException<Action>(Action.Scan).Message);
    }

    /// <summary>
    /// Returns the chosen draw and throws if it is not below the upper bound it is given, so a
    /// helper that asks for too small a range fails the test.
    /// </summary>
    private sealed class Fixed(int draw) : Random
    {
        public override int Next(int minValue, int maxValue) => draw < maxValue ? draw : throw new InvalidOperationException();
    }

    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(1, 1, 1)]
    [InlineData(2, 0, 2)]
    [InlineData(3, 0, 2)]
    public void Draws_fall_to_positions_by_their_share(int draw, int inAll, int fromSecond)
    {
        // A draw of 3 lies beyond the shares of [1, 1], which add up to 2, so that row checks only
        // the second table.
        if (draw < 3)
            Assert.Equal(inAll, MathUtil.RandomWithProbabilityTable(new Fixed(draw), [1, 1]));
        // Only positions 1 to 2 take part, so the share of 9 does not count. Draws 0 and 1 fall to
        // position 1, draws 2 and 3 to position 2.
        Assert.Equal(fromSecond, MathUtil.RandomWithProbabilityTable(new Fixed(draw), 1, 2, [9, 2, 2]));
        Assert.Equal(0, MathUtil.RandomWithProbabilityTable([]));
    }

    [Fact]
    public void Numbers_are_drawn_with_both_ends()
    {
        // The fixed seed makes the hundred draws repeatable. The source is shared, hence the reset
        // before the assertions, which could otherwise leave it seeded when they fail.
        RandomSource.Seed(1);
        var seen = new HashSet<int>();
        for (var i = 0; i < 100; i++)
            seen.Add(MathUtil.Random(0, 1));
        RandomSource.Reset();
        Assert.Equal(2, seen.Count);
        Assert.Equal(3, MathUtil.Random(3, 3));
        Assert.Equal(("1000", 255u), (MathUtil.IntToHex(4096), MathUtil.HexToInt("ff")));
        Assert.Throws<FormatException>(() => MathUtil.HexToInt("0x10"));
        Assert.Equal(-1, MathUtil.Sign(double.NaN));
    }

    [Fact]
    public void Vectors_are_read_projected_and_measured()
    {
        // Keeps the dot as decimal sign whatever the machine's settings; with a decimal comma
        // "1.5" would be read differently.
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        Assert.Equal(new Vector2(1.5f, 2), VectorUtils.ParseVector2("(1.5, 2)"));
        // Too few components give the zero vector and surplus ones are ignored, while a component
        // that is no number throws.
        Assert.Equal(Vector2.Zero, VectorUtils.ParseVector2("7"));
        Assert.Equal(new Vector3(1, 2, 3), VectorUtils.ParseVector3("{1,2,3,4}"));
        Assert.Throws<FormatException>(() => VectorUtils.ParseVector3("1,a,3"));

        Assert.Equal(270, VectorUtils.Angle(Vector3.Zero, -Vector3.UnitY), 0.001f);
        Assert.Equal(0, VectorUtils.Angle(Vector3.One, Vector3.One));
        // The dot product 4 over the squared length 4 gives a factor of 1, hence (2, 0). Tuple
        // elements are evaluated from left to right, so num is set before it is read. A zero axis
        // gives zeros instead of a division by zero.
        Assert.Equal((new Vector2(2, 0), 1f), (VectorUtils.Project2(new(2, 3), new(2, 0), out var num), num));
        Assert.Equal((Vector2.Zero, 0f), (VectorUtils.Project2(new(2, 3), Vector2.Zero, out num), num));
        Assert.Equal(new Vector3(5, 1, 3), Vector3.One.XSet(5).ZAdd(2));
    }

    [Fact]
    public void A_socket_knows_that_its_peer_left()
    {
        // Port 0 lets the system choose a free port, so parallel runs do not collide.
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        using var client = new TcpClient();
        client.Connect((IPEndPoint)listener.LocalEndpoint);
        // The accepted end is disposed when this block ends, and that is how the peer leaves.
        using (listener.AcceptSocket())
        {
            Assert.True(client.Client.IsAvailableAndConnected());
            Assert.Equal("127.0.0.1", client.Client.GetSafeIpAddress());
        }

        // The closing takes a moment to arrive. Poll returns true once it does, and without this
        // wait the next check could still see a live connection.
        Assert.True(client.Client.Poll(TimeSpan.FromSeconds(5), SelectMode.SelectRead));
        Assert.False(client.Client.IsAvailableAndConnected());
        // Taken before Close so that the disposed socket itself can be asked for its address.
        var socket = client.Client;
        client.Close();
        Assert.Equal(("Unknown", "Unknown"), (socket.GetSafeIpAddress(), ((Socket?)null).GetSafeIpAddress()));
    }
}
