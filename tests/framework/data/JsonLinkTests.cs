/*
 * Describes the strict Link dialect of JsonMapper, used here for messages with polymorphic
 * players. Joined, GameMessage and Message form a chain of three classes that shows the order of
 * members, and Subtypes limits which $type texts may create a Player. Writing is checked against
 * literal text, reading against values that differ from the defaults, and a table of small
 * variations lists what must be refused.
 */
using System;
using System.Collections.Generic;
using System.Text.Json;
using Trevano.Data.Serialization;
using Xunit;

namespace Data;

public class JsonLinkTests
{
    /// <summary>
    /// The keys are the exact $type texts and need not match the real class names. Gun is
    /// registered although it is no Player, so that the refusal of a known but unsuitable type can
    /// be tested.
    /// </summary>
    private static readonly JsonMapper Mapper = new(JsonDialect.Link with
    {
        Subtypes = new Dictionary<string, Type> { ["Arena.Guest, Arena"] = typeof(Guest), ["Arena.Gun, Arena"] = typeof(Gun) },
    });

    private enum Color { Red, Blue }

    private abstract class Message
    {
        [JsonFirst] public string? Id { get; private set; } = "7";
        /// <summary>
        /// There is no setter, and the default is Blue, so reading Red proves that the mapper
        /// stores into get-only properties.
        /// </summary>
        [JsonFirst] public Color Type { get; } = Color.Blue;
    }

    private class GameMessage : Message
    {
        public readonly long GameId = 3;
    }

    private sealed class Joined : GameMessage
    {
        public string? Name { get; init; } = "é\n\u2028";
        /// <summary>
        /// The expected text shows the same clock time followed by Z, so a local time is written
        /// without being shifted to UTC.
        /// </summary>
        public DateTime At = new(2024, 3, 5, 7, 8, 9, 4, DateTimeKind.Local);
        public Dictionary<int, Color>? Teams = new() { [5] = Color.Red };
        public IReadOnlyList<Player?> Players { get; init; } = [];
        public float? Share { get; init; }
    }

    /// <summary>
    /// Kind comes from the subclass constructor, so it is right even when the JSON leaves it out.
    /// </summary>
    private abstract class Player(string kind)
    {
        public string Kind { get; } = kind;
        public int Score { get; init; }
        public string? Name { get; init; }
    }

    private sealed class Guest() : Player("guest");

    private sealed class Gun;

    /// <summary>
    /// Id and Type come first by attribute, then the members of Joined in declared order with
    /// fields and properties mixed, then GameId. A raw string takes no escapes, so # is replaced by
    /// the line separator, which is written unescaped like the é.
    /// </summary>
    [Fact]
    public void Writes_marked_members_first_then_its_own_then_those_of_its_bases() => Assert.Equal(
        ("""{"Id":"7","Type":"Blue","Name":"é\n#","At":"2024-03-05T07:08:09.004Z","Teams":{"5":"Red"}"""
        + ""","Players":[{"$type":"Arena.Guest, Arena","Kind":"guest","Score":2,"Name":null}],"Share":0.5,"GameId":3}""")
        .Replace('#', '\u2028'),
        Mapper.Write(new Joined { Players = [new Guest { Score = 2 }], Share = 0.5f }));

    [Fact]
    public void Fills_read_only_members_in_any_order()
    {
        // The enum value 1 is read as Blue, the unknown Other is skipped, and a null empties the
        // nullable Id.
        var read = Mapper.Read<Joined>("""
            {"GameId":9,"Teams":{"6":1,"7":null},"Other":{},"Type":"Red","Id":null,"At":"2024-03-05T07:08:09.004Z",
             "Players":[{"$type":"Arena.Guest, Arena","Name":"\u0061"},null]}
            """)!;
        Assert.Equal((9, Color.Red, null), (read.GameId, read.Type, read.Id));
        Assert.Equal(Color.Blue, read.Teams![6]);
        Assert.Equal((DateTimeKind.Utc, 4), (read.At.Kind, read.At.Millisecond));
        Assert.Equal(("a", "guest"), (read.Players[0]!.Name, read.Players[0]!.Kind));
        // The list in the JSON has two entries; the null one is dropped.
        Assert.Single(read.Players);
    }

    [Fact]
    public void A_null_leaves_a_message_member_as_it_is_when_asked()
    {
        using var json = Mapper.Parse("""{"GameId":null,"Name":"x"}""");
        var joined = new Joined();
        Mapper.Fill(joined, json.RootElement, skipNulls: true);
        Assert.Equal((3, "x"), (joined.GameId, joined.Name));
        // Without skipNulls the null reaches GameId, a long that can't hold it.
        Assert.Throws<JsonException>(() => Mapper.Fill(joined, json.RootElement));
    }

    /// <summary>
    /// Each text breaks one rule: enum names match by case and not as quoted digits, numbers may
    /// not be quoted, null needs a nullable member, nothing may follow the root object, and $type
    /// must be present, come first, be registered and name a Player.
    /// </summary>
    [Theory]
    [InlineData("""{"Type":"red"}""")]
    [InlineData("""{"Type":"1"}""")]
    [InlineData("""{"Type":null}""")]
    [InlineData("""{"GameId":"3"}""")]
    [InlineData("""{"GameId":3} x""")]
    [InlineData("""{"Players":[{"Score":1}]}""")]
    [InlineData("""{"Players":[{"Score":1,"$type":"Arena.Guest, Arena"}]}""")]
    [InlineData("""{"Players":[{"$type":"Arena.Gun, Arena"}]}""")]
    [InlineData("""{"Players":[{"$type":"System.Object"}]}""")]
    [InlineData("""{"Players":[{"$type":"Arena.Guest, Arena","Score":null}]}""")]
    public void Refuses(string json) => Assert.Throws<JsonException>(() => Mapper.Read<Joined>(json));
}
