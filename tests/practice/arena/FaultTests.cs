/*
 * Disturbs the connection between arena and tablet on purpose and checks what the tablet still
 * receives. Faults holds the disturbances: a way of packing that stays until changed, and others
 * that strike the next fitting frame or answer. They have to be set before the traffic they are
 * meant for. Further tests close and reopen the arena, flood the tablet and steer the arena
 * through its control port. QuickReader replaces the tablet where the exact moment of a reaction
 * counts.
 */
using System;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading;
using System.Threading.Tasks;
using Practice.Arena;
using Practice.Arena.State;
using Practice.Arena.Wire;
using Xunit;

namespace Practice.Tests.Arena;

public sealed class FaultTests
{
    [Theory]
    [InlineData(Packing.CutFrames)]
    [InlineData(Packing.JoinFrames)]
    [InlineData(Packing.CutLines)]
    [InlineData(Packing.ShortFrames)]
    [InlineData(Packing.JoinLines)]
    public async Task Cut_and_joined_frames_hold_the_same_messages(Packing packing)
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        // Set before the tablet connects, so the first messages are packed this way too.
        arena.Faults.Packing = packing;
        await using var tablet = await TestTablet.Connect(arena);

        // Five questions at once give the arena several messages to cut or join.
        var answers = await Task.WhenAll(Enumerable.Range(0, 5).Select(_ => tablet.Ask("GET_ARMORIES_INFO")));

        Assert.All(answers, answer => Assert.Equal(5, answer["ArmoryInfos"]!.AsArray().Count));
        Assert.Null(tablet.Damage);
    }

    [Theory]
    [InlineData(Damage.Payload, "zlib")]
    [InlineData(Damage.Truncated, "not one complete zlib stream")]
    [InlineData(Damage.Length, "announces -1 bytes")]
    [InlineData(Damage.Text, "JSON")]
    public async Task The_next_frame_is_damaged(Damage damage, string trouble)
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);

        arena.Faults.DamageNext(damage);
        // The damaged frame carries news and not an answer, so no question is left waiting for it.
        arena.Change(world => world.Shop.AddCoins(5));

        // The tablet reads on its own, so the test has to wait until it has noticed the damage.
        await TestTablet.Until(() => tablet.Damage is not null);
        Assert.Contains(trouble, tablet.Damage);
    }

    [Fact]
    public async Task Answers_are_refused_left_out_or_late_for_the_request_they_are_meant_for()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);
        arena.Faults.RefuseNext("MAKE_GUN_FLASH");
        arena.Faults.IgnoreNext("GET_ARENA_INFO");
        var delay = TimeSpan.FromMilliseconds(40);
        arena.Faults.DelayNext(delay, "GET_ALL_WEAPONS");

        // Not awaited, because its answer never comes. The last line checks it after later
        // questions have been answered.
        var ignored = tablet.Ask("GET_ARENA_INFO");
        // Taken before the question is sent, so the measured time cannot be shorter than the delay
        // for that reason.
        var asked = Stopwatch.GetTimestamp();
        var late = tablet.Ask("GET_ALL_WEAPONS");
        Assert.Equal("Fault", (string?)(await tablet.Ask("MAKE_GUN_FLASH", "\"GunId\":1"))["ResultCode"]);
        // The same request succeeds the second time: a refusal is used up by one answer.
        Assert.Equal("Success", (string?)(await tablet.Ask("MAKE_GUN_FLASH", "\"GunId\":1"))["ResultCode"]);
        await late;
        Assert.True(Stopwatch.GetElapsedTime(asked) >= delay);
        Assert.False(ignored.IsCompleted);
    }

    [Fact]
    public async Task A_silent_arena_asks_again_what_it_kept_to_itself()
    {
        await using var arena = new PracticeArena(new ArenaSettings { PingInterval = TimeSpan.FromMilliseconds(10) });
        arena.Faults.Silent = true;
        // Open does not wait for the welcome, which a silent arena holds back.
        await using var tablet = TestTablet.Open(arena);
        // Four times the ping interval, so pings would have shown up if the arena were not silent.
        await Task.Delay(40);
        Assert.Equal((0, false), (tablet.Pings, tablet.Welcome.IsCompleted));

        arena.Faults.Silent = false;
        // Arrives over the connection that is already open; the tablet does nothing to ask for it.
        await tablet.Welcome;
    }

    [Fact]
    public async Task An_arena_that_closes_after_a_send_has_sent_all_of_it_and_can_come_back()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using (var tablet = await TestTablet.Connect(arena))
        {
            arena.Faults.CloseAfterNextSend();
            // The answer must arrive whole before the connection closes, so the close may not cut
            // off the send that triggers it.
            Assert.Equal("Practice Arena", (string?)(await tablet.Ask("GET_ARENA_INFO"))["Name"]);
            await tablet.Closed;
        }

        await using (var tablet = await TestTablet.Connect(arena))
        {
            arena.GoDown();
            await tablet.Closed;
            // While the arena is down, a new connection fails at once and does not wait for
            // ComeBack.
            Assert.ThrowsAny<System.Net.Sockets.SocketException>(() => TestTablet.Open(arena));
        }

        arena.ComeBack();
        await using var again = await TestTablet.Connect(arena);
        await again.Ask("GET_ARENA_INFO");
    }

    [Fact]
    public async Task A_close_that_is_wanted_over_what_just_arrived_waits_for_the_next_send()
    {
        var faults = new Faults();
        // Asks for the close from inside the write, when the outbox does not yet know that the
        // frame is out.
        var tablet = new QuickReader(faults.CloseAfterNextSend);
        var outbox = new Outbox(tablet, faults, new Random(1));
        outbox.Send("first");
        outbox.Send("second");

        await outbox.Run(default);

        // The wish made during the first frame counts for the second. One frame would mean that it
        // was applied to the send already under way.
        Assert.Equal(2, tablet.Frames);
    }

    [Fact]
    public async Task An_arena_that_goes_down_sends_away_who_stood_in_the_door()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        TestTablet late = null!;
        // Everything happens inside one change, so the arena cannot greet the tablet before it
        // goes down.
        arena.Change(_ =>
        {
            late = TestTablet.Open(arena);
            Thread.Sleep(50); // the arena accepts the tablet, and then has to wait for this change
            arena.GoDown();
        });

        await using (late)
            await late.Closed;
    }

    [Fact]
    public async Task A_flood_arrives_whole_and_in_order()
    {
        const int Count = 2000;
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);

        new Flood(arena).Run(Count, 100_000);

        // The messages are numbered from 0, so the one with 1999 is the last and ends the
        // collecting.
        var news = await tablet.NewsUntil(last => (string?)last["ArmoryId"] == $"{Count - 1}");
        // Compares the whole sequence, so a lost, doubled or swapped message fails.
        Assert.Equal(Enumerable.Range(0, Count).Select(number => $"{number}"), news.Select(item => (string)item["ArmoryId"]!));
    }

    [Fact]
    public async Task Commands_steer_the_arena_from_outside()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        // Port 0 lets the system choose a free port, which control.Port then tells.
        await using var control = new ControlPort(arena, 0);
        using var client = new System.Net.Sockets.TcpClient("127.0.0.1", control.Port);
        using var reader = new StreamReader(client.GetStream());
        await using var writer = new StreamWriter(client.GetStream()) { AutoFlush = true };
        // One line out, one line back. AutoFlush on the writer is needed: without it the command
        // would stay in the buffer and ReadLine would wait for ever.
        string Run(string command)
        {
            writer.WriteLine(command);
            return reader.ReadLine()!;
        }

        Assert.Equal("null", Run("game"));
        // There was no game a line earlier, so this command also provides one.
        Assert.Equal("ok", Run("state Paused"));
        Assert.Contains("\"State\":\"Paused\"", Run("game"));
        // Not every state can follow every other: from Paused there is no way to Ready, and the
        // answer is an error line instead of a closed connection.
        Assert.StartsWith("error: a game in Paused", Run("state Ready"));
        Assert.Equal("ok", Run("gun 1 Broken"));
        Assert.Equal(DeviceState.Broken, arena.Ask(world => world.Arsenal.Find(1)!.State));
        Assert.StartsWith("error: there is no gun 999", Run("gun 999 Broken"));
        Assert.StartsWith("error: known are", Run("dance"));
    }

    /// <summary>Reacts to a frame before the arena knows that it is written.</summary>
    private sealed class QuickReader(Action react) : MemoryStream
    {
        public int Frames { get; private set; }

        public override ValueTask WriteAsync(ReadOnlyMemory<byte> frame, CancellationToken cancellation = default)
        {
            // Counts and reacts before the finished task is returned, which is what puts the
            // reaction ahead of the caller. The bytes themselves are not kept.
            Frames++;
            react();
            return ValueTask.CompletedTask;
        }
    }
}
