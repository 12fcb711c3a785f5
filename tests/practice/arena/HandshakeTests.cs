/*
 * Tests a practice arena over a local socket: who the handshake lets in, what becomes of a tablet
 * with another version, and how breaches of the protocol and missed pings are recorded. Those
 * tests start an arena of their own, join it with a TestTablet or a bare TcpClient, and compare
 * what arrives with arena.Breaches or arena.Connections. Where no message marks the moment,
 * TestTablet.Until polls for it. The last test needs no arena and checks the frame format alone.
 */
using System;
using System.IO;
using System.Linq;
using System.Threading.Tasks;
using Practice.Arena;
using Practice.Arena.Wire;
using Xunit;

namespace Practice.Tests.Arena;

public sealed class HandshakeTests
{
    /// <summary>
    /// A well-formed id, so that a line in the theory below is refused for the mistake it is there
    /// to show and not for its id. It must stay const, since attribute arguments are built from it.
    /// </summary>
    private const string Id = "6f1c2a34-8c1d-4c55-9d0e-3b7f1f0b9a01";

    [Fact]
    public async Task A_tablet_that_speaks_the_protocol_is_let_in()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);

        Assert.Equal("CONNECTED", (string?)(await tablet.Welcome)["Type"]);
        Assert.Equal("Practice Arena", (string?)(await tablet.Ask("GET_ARENA_INFO"))["Name"]);
        Assert.Empty(arena.Breaches);
    }

    [Fact]
    public async Task A_tablet_with_another_version_stays_connected_outside()
    {
        await using var arena = new PracticeArena(new ArenaSettings { PingInterval = TimeSpan.FromMilliseconds(20) });
        (arena.Faults.ProtocolVersion, arena.Faults.ClientVersion) = (64, "6.2.0");
        await using var tablet = await TestTablet.Connect(arena);

        var refusal = await tablet.Welcome;
        Assert.Equal("INCOMPATIBLE_VERSION", (string?)refusal["Type"]);
        Assert.Equal((64, "6.2.0"), ((int)refusal["SupportedProtocolVersion"]!, (string?)refusal["SupportedClientVersion"]));
        // A second ping shows that the refused tablet is still being served, while the count of
        // connections below leaves it out.
        await TestTablet.Until(() => tablet.Pings > 1);
        Assert.Equal(0, arena.Connections);
    }

    /// <summary>
    /// The second argument need only be a part of the recorded breach, so the wording around it may
    /// change.
    /// </summary>
    [Theory]
    [InlineData($$"""{"Id":"{{Id}}","Type":"START_GAME","GroupType":"Request"}""", "GameId is missing")]
    [InlineData($$"""{"Id":"{{Id}}","Type":"START_GAME","GroupType":"Request","GameId":null}""", "GameId is null")]
    [InlineData($$"""{"Id":"{{Id}}","Type":"START_GAME","GroupType":"Request","GameId":"g","Game":1}""", "Game is no member")]
    [InlineData($$"""{"Id":"{{Id}}","Type":"32","GroupType":"Request","GameId":"g"}""", "no Request 32")]
    [InlineData($$"""{"Id":"{{Id}}","Type":"SESSION_CHANGED","GroupType":"Notification"}""", "sends no Notification")]
    [InlineData($$"""{"Id":"{{Id}}","Type":"PONG","GroupType":"Response"}""", "answers no question")]
    [InlineData("""{"Id":"7","Type":"GET_ARENA_INFO","GroupType":"Request"}""", "no GUID")]
    [InlineData("""{"Type":"GET_ARENA_INFO","GroupType":"Request"}""", "Id is missing")]
    [InlineData($$"""{"Id":"{{Id}}","Type":"KILL_PLAYER","GroupType":"Request","PlayerId":"7"}""", "PlayerId is \"7\", not int")]
    [InlineData(
        $$"""{"Id":"{{Id}}","Type":"ZORVEX_BUTTON_CLICKED","GroupType":"Request","TeamColor":"red","SoundName":"","Score":1,"ButtonType":"Score"}""", "TeamColor is \"red\"")]
    [InlineData($$"""{"Id":"{{Id}}","Type":"SET_TEAMS_SCORE","GroupType":"Request","TeamIdToScore":{"t":1.5},"GameId":"g"}""",
        "TeamIdToScore [t] is 1.5")]
    [InlineData(
        $$"""{"Id":"{{Id}}","Type":"GET_DATE_LEADERBOARD_DATA","GroupType":"Request","Limit":30,"Offset":0,"PeriodEnd":"2024-03-05","LeaderboardType":"Daily"}""", "PeriodEnd")]
    [InlineData("{}\r\n{}", "exactly one line")]
    [InlineData("[", "no JSON")]
    public async Task A_breach_of_the_protocol_is_named_and_the_talk_goes_on(string line, string breach)
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);

        tablet.Say(line);
        // The question travels on the same stream after the bad line, so its answer shows both
        // that the line has been dealt with and that the connection outlived it. Without it the
        // breaches could be read too early.
        await tablet.Ask("GET_ARENA_INFO");

        // Single also fails when one bad line is recorded as two breaches.
        Assert.Contains(breach, Assert.Single(arena.Breaches));
    }

    [Fact]
    public async Task Nobody_may_ask_before_he_is_let_in()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        // a bare socket, since a test tablet could be through the handshake before it asks
        using var stranger = new System.Net.Sockets.TcpClient("127.0.0.1", arena.Port);
        stranger.GetStream().Write(Frames.Pack($$"""{"Id":"{{Id}}","Type":"GET_ARENA_INFO","GroupType":"Request"}""" + "\r\n"));

        // Nothing is read from the bare socket, so the breach itself is what to wait for.
        await TestTablet.Until(() => arena.Breaches.Count > 0);
        Assert.Contains("before the tablet was let in", arena.Breaches.Single());
    }

    [Fact]
    public async Task A_missed_ping_is_noticed_and_the_next_one_still_comes()
    {
        await using var arena = new PracticeArena(new ArenaSettings { PingInterval = TimeSpan.FromMilliseconds(20) });
        await using var tablet = await TestTablet.Connect(arena);
        // Switched off only after Connect, which has to answer the handshake first.
        tablet.AnswersPings = false;

        // The arena has to go on sending after the first unanswered ping for the count to pass 3.
        await TestTablet.Until(() => tablet.Pings > 3);
        Assert.Contains("PING was not answered in time", arena.Breaches);
    }

    /// <summary>
    /// Reading fixed bytes checks Read without the help of Pack. The second assertion compares text
    /// and not bytes, because two compressors may pack the same text differently.
    /// </summary>
    [Fact]
    public void Frames_are_those_of_other_compressors_too()
    {
        var frame = Convert.FromHexString(
            "53000000789cab56f24c51b252324b334c364a3436d1b548364cd135493635d5b54c3148d5354e324f334c3348b24c343054d2510aa92c4805aa0ef0f47307f2dc8bf24b0ba04241a985a5a9c5254ab5bc5c00ac61175a");
        var text = Frames.Read(new MemoryStream(frame), default).Result;

        Assert.Equal($$"""{"Id":"{{Id}}","Type":"PING","GroupType":"Request"}""" + "\r\n", text);
        Assert.Equal(text, Frames.Read(new MemoryStream(Frames.Pack(text!)), default).Result);
    }
}
