/*
 * Checks how MessageSerializer turns protocol text into message records and back. Two shared
 * serializers stand for the two ends of the link, and Read tries the tablet's before the server's.
 * One test sends the sample lines of messages.jsonl through a record and back; the others mostly
 * give Tablet a single JSON text and examine the record, or the reason in the exception. Together
 * they fix what is tolerated, such as unknown members, and what is refused, such as an unknown
 * type.
 */
using System;
using System.IO;
using System.Linq;
using System.Reflection;
using System.Text.Json;
using Xunit;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.Responses.Games.Errors;

namespace Tablet.Tests.Arena.Codec;

public class MessageSerializerTests
{
    /// <summary>
    /// The producer decides which messages can be read: Tablet accepts START_GAME as a response but
    /// refuses it as a request.
    /// </summary>
    private static readonly MessageSerializer Tablet = new(MessageProducer.Corran);
    private static readonly MessageSerializer Server = new(MessageProducer.CorranCustomer);

    [Fact]
    public void Every_message_keeps_its_text_through_its_record()
    {
        // The embedded resource must carry this bare name; otherwise the stream is null and the
        // reader's constructor throws.
        using var file = new StreamReader(GetType().Assembly.GetManifestResourceStream("messages.jsonl")!);
        // Only the line feed is cut away, so a carriage return in the file would stay in the text
        // and spoil the exact comparison.
        var texts = file.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);

        // Compares text and not meaning, so member order, number format and written nulls must
        // match too. Tablet does the writing even where Server did the reading.
        Assert.All(texts, text => Assert.Equal(text, Tablet.Serialize(Read(text))));

        // Turns the check around: a type registered by attribute without a sample line fails here.
        // The search needs Type directly followed by GroupType, as in
        // "Type":"PING","GroupType":"Request".
        var known = typeof(IMessage).Assembly.GetTypes()
            .SelectMany(type => type.GetCustomAttributes<RegisterMessageTypeAttribute>())
            .Select(type => $"\"Type\":\"{type.Type}\",\"GroupType\":\"{type.GroupType}\"");
        Assert.All(known, type => Assert.Contains(texts, text => text.Contains(type)));
    }

    /// <summary>Each side reads what the other one sends; both ask about the link itself.</summary>
    private static IMessage Read(string text)
    {
        // A refusal by Tablet is the cue to try Server. If both refuse, the exception that
        // surfaces is Server's, even for a broken message meant for the tablet.
        try
        {
            return Tablet.Deserialize(text)!;
        }
        catch (JsonException)
        {
            return Server.Deserialize(text)!;
        }
    }

    /// <summary>
    /// The second argument must occur in the exception's message. ThrowsAny also accepts classes
    /// derived from JsonException, which the JSON reader uses for malformed text.
    /// </summary>
    [Theory]
    [InlineData("""{"GroupType":"Request"}""", "does not define a field named 'Type'")]
    [InlineData("""{"Type":"PING"}""", "does not define a field named 'GroupType'")]
    [InlineData("""{"Type":"START_GAME","GroupType":"Request"}""", "subtype by value 'START_GAME'. Did you forget")]
    [InlineData("""{"Type":"SHOW_CORRAN_MEDALS","GroupType":"Response"}""", "subtype by value 'SHOW_CORRAN_MEDALS'")]
    [InlineData("""{"Type":"GUN_DETACHED_FROM_PLAYER","GroupType":"Notification"}""", "GUN_DETACHED_FROM_PLAYER")]
    [InlineData("""{"Type":32,"GroupType":"Response"}""", "subtype by value '32'")]
    [InlineData("""{"Type":"PING","GroupType":"Question"}""", "Question")]
    [InlineData("""{"Type":"PING","GroupType":"Request"} {}""", "")]
    [InlineData("""["PING"]""", "")]
    [InlineData("""{"Type":"\ud800","GroupType":"Request"}""", "")]
    [InlineData("""{"\ud800":1,"GroupType":"Request"}""", "")]
    [InlineData("""{"Type":"TEAM_SCORE_CHANGED","GroupType":"Notification","Score":"many"}""", "Score")]
    [InlineData("""{"Type":"END_GAME","GroupType":"Response","ResultCode":"success"}""", "ResultCode")]
    [InlineData("""{"Type":"GET_PLAYERS_IN_ARENA","GroupType":"Response","Players":[{"Id":1}]}""", "abstract")]
    [InlineData("""{"Type":"GET_PLAYERS_IN_ARENA","GroupType":"Response","Players":[{"$type":"System.Object"}]}""", "System.Object")]
    [InlineData("""{"Type":"ARMORY_ADDED","GroupType":"Notification","Armory":{"Color":null}}""", "Color")]
    public void Says_why_a_text_is_no_message(string text, string reason) =>
        Assert.Contains(reason, Assert.ThrowsAny<JsonException>(() => Tablet.Deserialize(text)).Message);

    [Fact]
    public void Reads_members_in_any_order_and_leaves_out_what_it_does_not_know()
    {
        // Type and GroupType stand last here, so the record's class cannot be chosen from the
        // first members alone. Extra holds a nested object and has to be skipped whole.
        var score = Assert.IsType<TeamScoreChangedNotification>(Tablet.Deserialize(
            """{"Id":"7","Score":12,"Extra":{"a":[1]},"GameId":null,"GroupType":"Notification","Type":"TEAM_SCORE_CHANGED"}"""));

        // GameId is null in the text and TeamId is missing; neither may come out as null.
        Assert.Equal((12, "", ""), (score.Score, score.GameId, score.TeamId));
        Assert.Null(Tablet.Deserialize(""));
    }

    [Fact]
    public void Missing_and_null_members_keep_their_records_own_values()
    {
        // The $type member names the profile's class, without which an abstract profile cannot be
        // created.
        var added = Assert.IsType<PlayerAddedToGameNotification>(Tablet.Deserialize(
            """
            {"Type":"PLAYER_ADDED_TO_GAME","GroupType":"Notification","Player":{"Gun":null,"PlayerTypeName":null,"PlayerSessions":null,
            "Profile":{"$type":"Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players.VelkanArenaProfileDto, ArenaCorranMessaging"}}}
            """));

        // PlayerKind is not in the text; it follows from the class that $type named.
        Assert.Equal(PlayerKindDto.Velkan, added.Player.Profile.PlayerKind);
        Assert.Equal("", added.Player.Profile.Nickname);
        Assert.Equal("", added.Player.PlayerTypeName);
        Assert.Empty(added.Player.PlayerSessions);
        // Gun stays null because that is the record's own value, unlike the list above, which
        // becomes empty.
        Assert.Null(added.Player.Gun);
    }

    /// <summary>
    /// A lone surrogate becomes U+FFFD and the rest survives. In the second row a low half and a
    /// high half without partner give two such marks, and the complete pair after them stays an
    /// emoji. In the third the backslash itself is escaped, so ud83d is ordinary text.
    /// </summary>
    [Theory]
    [InlineData(@"Comet\ud83d", "Comet\ufffd")]
    [InlineData(@"\uDE00\ud83d\ud83d\ude00", "\ufffd\ufffd😀")]
    [InlineData(@"\\ud83d", @"\ud83d")]
    public void Half_an_emoji_costs_no_more_than_itself(string written, string read) => Assert.Equal(read,
        ((ArmoryChangedNotification)Tablet.Deserialize(
            $$"""{"Type":"ARMORY_CHANGED","GroupType":"Notification","ArmoryName":"{{written}}"}""")!).ArmoryName);

    /// <summary>
    /// Reading must not invent an id, although a request built in code gets one.
    /// </summary>
    [Fact]
    public void A_request_that_comes_without_an_id_has_none() =>
        Assert.Equal("", ((IRequest)Tablet.Deserialize("""{"Type":"PING","GroupType":"Request"}""")!).Id);

    [Fact]
    public void An_enumeration_as_a_map_key_is_read_by_name_or_number()
    {
        var boxes = (GetRegisteredUBoxDevicesResponse)Tablet.Deserialize(
            """{"Type":"GET_REGISTERED_UBOX_DEVICES","GroupType":"Response","ArmoryColorToDeviceIds":{"Red":[7],"3":[8]}}""")!;

        // Red was given by name, and "3" is the number of Green.
        Assert.Equal([ColorTypeDto.Red, ColorTypeDto.Green], boxes.ArmoryColorToDeviceIds.Keys);
    }

    [Fact]
    public void A_refusal_is_plain_unless_its_class_is_named()
    {
        // MARK is replaced by nothing or by a $type member; the error's own Type is the same in
        // both texts and does not choose the class.
        const string Refusal = """{"Type":"START_GAME","GroupType":"Response","Error":{MARK"Type":"UnsupportedFirmwareVersions"}}""";
        const string Mark = "\"$type\":\"Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.Responses.Games.Errors."
            + "UnsupportedFirmwareChangeGameErrorDto, ArenaCorranMessaging\",\"UnsupportedGunIds\":[3,12],";

        var plain = (ChangeGameStateResponse)Tablet.Deserialize(Refusal.Replace("MARK", ""))!;
        var named = (ChangeGameStateResponse)Tablet.Deserialize(Refusal.Replace("MARK", Mark))!;

        // Compares the exact class, as a derived error would also fit the property.
        Assert.Equal(typeof(ChangeGameStateErrorDto), plain.Error!.GetType());
        Assert.Equal([3, 12], Assert.IsType<UnsupportedFirmwareChangeGameErrorDto>(named.Error).UnsupportedGunIds);
    }

    [Fact]
    public void Writes_one_line_with_the_senders_clock()
    {
        var request = new GetArenaDateLeaderboardDataRequest
        {
            Limit = 30,
            Offset = 0,
            PeriodEnd = new DateTime(2024, 3, 5, 7, 8, 9, 4, DateTimeKind.Local),
            LeaderboardType = DateLeaderboardRequestTypeDto.Weekly,
        };

        var text = Tablet.Serialize(request);

        // The local time is written digit for digit with a Z behind it, without conversion, so the
        // result does not depend on the machine's time zone.
        Assert.EndsWith("\"PeriodEnd\":\"2024-03-05T07:08:09.004Z\",\"LeaderboardType\":\"Weekly\"}", text);
        // The id belongs to the request and is not made anew at each writing.
        Assert.Equal(text, Tablet.Serialize(request));
        Assert.DoesNotContain('\n', Tablet.Serialize(new PlayManualScoringSoundRequest { SoundName = "a\r\nb" }));
        // 36 is the length of a GUID written with hyphens: 32 digits and 4 hyphens.
        Assert.Equal(36, request.Id.Length);
        Assert.NotEqual(request.Id, new EmptyOutRequest(CorranCustomerRequestType.GET_ALL_WEAPONS).Id);
    }
}
