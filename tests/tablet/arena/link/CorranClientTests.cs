/*
 * Drives a CorranClient against a TestServer and checks its handshake, requests, reconnection and
 * handling of damaged input. The tests work through LinkDriver, whose stage moves only when told:
 * Until steps it while the sockets work, Seconds moves its clock without giving them time, and
 * WaitFor and Hold leave the main thread standing. Which of these lies between two steps decides
 * what the client has noticed so far. After Connect the client stays in Initializing until the
 * server sends CONNECTED, which Open does for tests that need a finished handshake.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using System.Threading.Tasks;
using Engine;
using Practice;
using Xunit;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Transport;
using static Zorvex.Network.ArenaClient.Corran.CorranClientState;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Tablet.Tests.Arena.Link;

public sealed class CorranClientTests : IDisposable
{
    /// <summary>
    /// Arrives as a GameSessionChangedNotification; its type name in the log shows that the text
    /// has been read from the socket.
    /// </summary>
    private const string News = """{"Type":"SESSION_CHANGED","GroupType":"Notification"}""";

    private readonly LinkDriver _link = new();

    public void Dispose() => _link.Dispose();

    /// <summary>
    /// The client answers in the order asked, repeats the id of each question and ends up
    /// Connected. The versions in the RTYPE answer are the ones that LinkDriver.Connect passes in.
    /// </summary>
    [Fact]
    public void The_server_leads_through_the_handshake()
    {
        _link.Connect();
        _link.Until(() => _link.Server.Connections == 1 && _link.Client.State == Initializing);

        _link.Ask("PING", "a");
        _link.Ask("RTYPE", "b");
        _link.Ask("CONNECTED", "c");

        Assert.Equal("""{"Id":"a","Type":"PONG","GroupType":"Response"}""" + "\r\n", _link.Hear());
        Assert.Equal(
            """{"Id":"b","Type":"RTYPE","GroupType":"Response","ClientType":"CorranCustomer","ClientVersion":"6.1.40","ProtocolVersion":63}""" + "\r\n", _link.Hear());
        Assert.Equal("""{"Id":"c","Type":"CONNECTED","GroupType":"Response"}""" + "\r\n", _link.Hear());
        _link.Until(() => _link.Client.State == Connected);
        Assert.Equal([Connecting, Initializing, Connected], _link.States);
    }

    [Fact]
    public void A_request_during_the_handshake_fails_and_is_not_written()
    {
        RequestFault? fault = null;
        _link.Connect();
        _link.Until(() => _link.Server.Connections == 1 && _link.Client.State == Initializing);

        _link.Client.SendRequest(new EmptyOutRequest(GET_ARENA_INFO), new RequestResponder(_ => { }, failed => fault = failed));
        _link.Until(() => fault is not null);
        // Hear returns texts in the order they reached the server, so a request that had been
        // written would turn up here in place of the PONG.
        _link.Ask("PING");

        Assert.Equal(RequestFault.SendFailed, fault);
        Assert.Contains("PONG", _link.Hear());
    }

    [Fact]
    public void A_server_that_lets_the_tablet_in_twice_ends_no_request()
    {
        var ends = new List<string>();
        var request = new EmptyOutRequest(GET_ARENA_INFO);
        // Runs on each state change, so a second change to Connected would send the same request
        // again.
        _link.Client.StateChanged += () =>
        {
            if (_link.Client.State == Connected)
                _link.Client.SendRequest(
                    request, new RequestResponder(_ => ends.Add("response"), null) { Unanswered = () => ends.Add("unanswered") });
        };
        _link.Connect();
        _link.Until(() => _link.Server.Connections == 1 && _link.Client.State == Initializing);

        // If the second CONNECTED made the client start over, the request sent after the first
        // would be reported as unanswered.
        _link.Server.Send("""{"Id":"a","Type":"CONNECTED","GroupType":"Request"}""",
            """{"Id":"b","Type":"CONNECTED","GroupType":"Request"}""");
        // Passes over what the client says to CONNECTED until the request itself is heard.
        while (!_link.Hear().Contains(request.Id)) { }
        _link.Server.Send($$"""{"Id":"{{request.Id}}","Type":"GET_ARENA_INFO","GroupType":"Response"}""");
        _link.Until(() => ends.Count > 0);

        Assert.Equal(["response"], ends);
    }

    [Fact]
    public void A_refused_version_is_told_and_the_connection_stays()
    {
        _link.Connect();
        _link.Until(() => _link.Server.Connections == 1);

        _link.Server.Send(
            """{"Id":"a","Type":"INCOMPATIBLE_VERSION","GroupType":"Request","SupportedProtocolVersion":64,"SupportedClientVersion":"6.2.0"}""");
        _link.Until(() => _link.Client.State == Incompatible);
        // Takes one text off the queue, so that the next one heard is the PONG.
        _link.Hear();
        _link.Ask("PING");

        Assert.Equal(new IncompatibleVersionInformation(64, "6.2.0"), _link.Client.IncompatibleVersionInfo);
        Assert.Contains("PONG", _link.Hear());
        Assert.Equal(1, _link.Server.Connections);
    }

    [Fact]
    public void Keeps_trying_until_a_server_is_there_and_stops_when_told()
    {
        using var port = new ReservedPort();
        _link.Connect(new IPEndPoint(IPAddress.Loopback, port.Number));
        // Failed attempts are not reported as state changes: after three seconds of them
        // Connecting is still the only entry.
        _link.Seconds(3);
        Assert.Equal([Connecting], _link.States);

        using (var server = new TestServer(port.Number))
        {
            _link.Seconds(1);
            _link.Until(() => server.Connections == 1 && _link.Client.State == Initializing);
        }
        // Comes before the stage moves again, so the client has not yet noticed that the server is
        // gone and records no second Connecting. The three seconds that follow would bring a
        // further attempt to light.
        _link.Client.Disconnect();
        _link.Seconds(3);

        Assert.Equal([Connecting, Initializing, Disconnected], _link.States);
    }

    /// <summary>
    /// An attempt under way is recognised by its local port, that of a connection in SynSent
    /// towards the server; 0 means that none was found. Another port after six seconds belongs to a
    /// new socket, so the client did not go on waiting with the first.
    /// </summary>
    [Fact]
    public void An_attempt_that_gets_no_answer_is_given_up_for_another()
    {
        using var server = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        server.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        server.Listen(0);
        // takes the only place in the queue, so that whoever comes next is left knocking
        using var first = new TcpClient();
        first.Connect((IPEndPoint)server.LocalEndPoint!);

        _link.Connect((IPEndPoint)server.LocalEndPoint!);
        var attempt = AwaitAttempt(0);
        _link.Seconds(6);
        AwaitAttempt(attempt);

        int AwaitAttempt(int earlier)
        {
            var port = 0;
            _link.Until(() => (port = FindAttempt()) != 0 && port != earlier);
            return port;
        }

        int FindAttempt() => IPGlobalProperties.GetIPGlobalProperties().GetActiveTcpConnections()
            .Where(connection => connection.State == TcpState.SynSent && connection.RemoteEndPoint.Equals(server.LocalEndPoint))
            .Select(static connection => connection.LocalEndPoint.Port).FirstOrDefault();
    }

    [Fact]
    public void A_connection_that_comes_too_late_is_closed()
    {
        _link.Connect();
        _link.Seconds(0.1);
        // The server has accepted, but the stage stands still, so the client is still in
        // Connecting when Disconnect is called. The connection that was opened must then be
        // closed, not left behind, and Initializing must not be reported.
        LinkDriver.WaitFor(() => _link.Server.Connections == 1);

        _link.Client.Disconnect();
        _link.Until(() => _link.Server.Ends == 1);

        Assert.Equal([Connecting, Disconnected], _link.States);
    }

    [Fact]
    public void What_came_before_the_end_is_delivered_and_the_handshake_begins_anew()
    {
        _link.Open();

        // The news and the end of the connection can be waiting together; the news must be
        // delivered before the loss is acted on.
        _link.Server.Send(News);
        _link.Server.Close();
        // The client comes back without being told. Open calls Connect only in Disconnected, so
        // here it merely lets the client in.
        _link.Until(() => _link.Server.Connections == 2);
        _link.Open();

        Assert.IsType<GameSessionChangedNotification>(_link.Notifications.Single().Message);
        Assert.Equal([Connecting, Initializing, Connected, Connecting, Initializing, Connected], _link.States);
    }

    [Fact]
    public void A_server_that_hangs_up_before_it_lets_the_tablet_in_is_given_a_second()
    {
        _link.Connect();
        _link.Until(() => _link.Server.Connections == 1 && _link.Client.State == Initializing);
        _link.Server.Close();
        _link.Until(() => _link.Client.State == Connecting);

        // The lower bound shows that the client pauses and does not hammer a server that keeps
        // hanging up; the upper one shows that the pause stays near a second.
        var lostAt = Clock.RealTime;
        _link.Until(() => _link.Client.State == Initializing);
        Assert.InRange(Clock.RealTime - lostAt, 1, 1.5);
    }

    /// <summary>
    /// The limit is the 5 seconds from LinkDriver.Connect unless TryGetTimeout names another for
    /// the type. It gives GET_ALL_WEAPONS 60 seconds, so an answer after 30 still counts.
    /// </summary>
    [Theory]
    [InlineData(GET_ARENA_INFO, 4.8, null)]
    [InlineData(GET_ARENA_INFO, 5.1, RequestFault.Timeout)]
    [InlineData(GET_ALL_WEAPONS, 30, null)]
    public void A_response_counts_when_it_comes_in_time(CorranCustomerRequestType type, double seconds, RequestFault? expected)
    {
        _link.Open();
        var request = new EmptyOutRequest(type);
        var answers = new List<object>();
        _link.Client.SendRequest(request, new RequestResponder(report => answers.Add(report.Message), fault => answers.Add(fault)));
        _link.Hear();
        _link.Hold(0.02);
        _link.Until(() => true);

        // Goes in steps of at most 4 seconds with a PING before each, because 14 seconds of
        // silence would end the link. For 5.1 the steps are 4 and 1.1; for 30 they are seven of 4
        // and one of 2.
        for (var passed = 0.0; passed < seconds - 1; passed += 4)
        {
            _link.Ask("PING");
            _link.Hear();
            _link.Seconds(Math.Min(4, seconds - passed));
        }
        // The first response carries a foreign id and must not end the request, although its type
        // fits.
        _link.Server.Send($$"""{"Id":"other","Type":"{{type}}","GroupType":"Response"}""",
            $$"""{"Id":"{{request.Id}}","Type":"{{type}}","GroupType":"Response"}""");
        // Sent last as a marker: once it has been delivered, the responses ahead of it have been
        // dealt with.
        _link.Server.Send(News);
        _link.Until(() => _link.Notifications.Count == 1);

        // Single also shows that a response after the timeout is not reported as a second outcome.
        Assert.Equal(expected?.ToString() ?? request.Id,
            answers.Single() is CorranCustomerResponse response ? response.Id : answers.Single().ToString());
    }

    [Fact]
    public void Callers_hear_of_a_request_that_has_no_answer()
    {
        var heard = new List<string>();
        var responder = new RequestResponder(_ => heard.Add("response"), fault => heard.Add(fault.ToString()))
        {
            Unanswered = () => heard.Add("unanswered"),
        };
        void Send() => _link.Client.SendRequest(new EmptyOutRequest(GET_ARENA_INFO), responder);

        // There is no connection yet, so the caller hears the fault first and then Unanswered as
        // well.
        Send();
        _link.Seconds(0.1);
        Assert.Equal(["SendFailed", "unanswered"], heard);

        _link.Open();
        Send();
        _link.Hear();
        // A link lost after the request was written brings Unanswered alone, without a fault. A
        // caller who listens only for faults would not hear of it.
        _link.Server.Close();
        _link.Until(() => heard.Count == 3);
        Assert.Equal("unanswered", heard[2]);
    }

    [Fact]
    public void A_request_without_a_responder_is_written_and_nothing_is_awaited()
    {
        _link.Open();
        var request = new EmptyOutRequest(GET_ARENA_INFO);

        _link.Client.SendRequest(request, null);
        Assert.Contains(request.Id, _link.Hear());
        _link.Server.Send($$"""{"Id":"{{request.Id}}","Type":"GET_ARENA_INFO","GroupType":"Response"}""");
        _link.Breathe();
        // Outlasts the 5 second limit, so a timeout still running for this request would have
        // struck by now.
        _link.Seconds(6);

        Assert.DoesNotContain(_link.Log.Records, record => record.Contains("Exception"));
    }

    [Fact]
    public void Closing_the_link_on_this_side_is_no_fault()
    {
        // what the pending receive makes of the end is a race, so it gets several chances
        for (var round = 1; round <= 10; round++)
        {
            _link.Open();
            _link.Client.Disconnect();
            // Ends counts on through the rounds, because one server serves them all.
            _link.Until(() => _link.Server.Ends == round);
        }
        _link.Breathe();

        Assert.DoesNotContain(_link.Log.Records, record => record.Contains("Unable to") || record.Contains("connection lost"));
    }

    /// <summary>
    /// A request must no longer count as waiting when its responder runs. Otherwise the Disconnect
    /// called from inside the responder would report the same request as unanswered.
    /// </summary>
    [Fact]
    public void A_caller_who_gives_the_link_up_over_its_answer_hears_no_second_end()
    {
        _link.Open();
        var ends = new List<string>();
        var request = new EmptyOutRequest(GET_ARENA_INFO);
        void GiveUp(Report response)
        {
            ends.Add("response");
            _link.Client.Disconnect();
        }
        _link.Client.SendRequest(request, new RequestResponder(GiveUp, null) { Unanswered = () => ends.Add("unanswered") });
        _link.Hear();

        _link.Server.Send($$"""{"Id":"{{request.Id}}","Type":"GET_ARENA_INFO","GroupType":"Response"}""");
        _link.Until(() => _link.Client.State == Disconnected);

        Assert.Equal(["response"], ends);
    }

    [Fact]
    public void Requests_leave_in_the_order_they_were_made()
    {
        _link.Open();
        // large ones take longer to compress
        var names = Enumerable.Range(0, 40).Select(i => new string((char)('a' + i % 26), i % 3 == 0 ? 200_000 : 1) + i).ToList();

        // All are sent before the first is heard, which gives short ones the chance to overtake.
        // The number at the end keeps names apart: 1 gives b1 and 27 gives b27.
        foreach (var name in names)
            _link.Client.SendRequest(new PlayManualScoringSoundRequest { SoundName = name }, new RequestResponder(_ => { }, null));

        Assert.All(names, name => Assert.Contains($"\"SoundName\":\"{name}\"", _link.Hear()));
    }

    [Fact]
    public void Names_arrive_whole_and_the_sign_in_code_stays_out_of_the_log()
    {
        _link.Open();

        _link.Client.SendRequest(new PlayManualScoringSoundRequest { SoundName = "Zoë 😀" }, new RequestResponder(_ => { }, null));
        // The quote inside the code is escaped in the JSON. Masking that stopped there would leave
        // the second half in the log, which is why both halves are looked for below.
        _link.Client.SendRequest(new AuthorizeAsAdministratorRequest { AuthCode = "c2Vj\"cmV0" }, new RequestResponder(_ => { }, null));

        // Characters beyond ASCII are written as escapes, the emoji as its two surrogates.
        Assert.Contains("\"SoundName\":\"Zo\\u00eb \\ud83d\\ude00\"", _link.Hear());
        Assert.Contains("c2Vj", _link.Hear());
        _link.Until(() => _link.Log.Has("AUTHORIZE_AS_ADMIN"));
        Assert.Contains(_link.Log.Records, record => record.Contains("\"GroupType\":\"Request\",\"AuthCode\":\"***\"}"));
        Assert.DoesNotContain(_link.Log.Records, record => record.Contains("c2Vj") || record.Contains("cmV0"));
    }

    /// <summary>Frames of a single character also part line ends and the halves of an emoji.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(100)]
    [InlineData(1000)]
    public void Messages_are_put_together_from_frames_of_any_length(int frameLength)
    {
        _link.Open();
        var lines = string.Concat(Enumerable.Range(0, 5).Select(static i =>
            $$"""{"Type":"ARMORY_CHANGED","GroupType":"Notification","ArmoryId":"{{i}}","ArmoryName":"Rack \ud83d\ude00"}""" + "\r\n"));

        // A line has 102 characters including its end, so frames of 100 cut the first one just
        // short of it, while 1000 puts all five lines into one frame.
        _link.Server.SendBytes([.. lines.Chunk(frameLength).SelectMany(static piece => TestServer.Frame(new string(piece)))]);
        _link.Until(() => _link.Notifications.Count == 5);

        Assert.Equal(["0 Rack 😀", "1 Rack 😀", "2 Rack 😀", "3 Rack 😀", "4 Rack 😀"],
            _link.Notifications.Select(static news => (ArmoryChangedNotification)news.Message)
                .Select(static armory => $"{armory.ArmoryId} {armory.ArmoryName}"));
    }

    /// <summary>
    /// The first three spoil the content of a frame whose length is right. The last two spoil the
    /// length itself, so the reader can no longer tell where the next frame begins.
    /// </summary>
    public enum Damage { PayloadNotCompressed, PayloadCutOff, TextIsNoMessage, NegativeLength, HugeLength }

    [Theory]
    [InlineData(Damage.PayloadNotCompressed, false)]
    [InlineData(Damage.PayloadCutOff, false)]
    [InlineData(Damage.TextIsNoMessage, false)]
    [InlineData(Damage.NegativeLength, true)]
    [InlineData(Damage.HugeLength, true)]
    public void Damage_costs_one_frame_or_at_worst_a_reconnection(Damage damage, bool isPlaceLost)
    {
        _link.Log.Allow("Unable to process received message");
        _link.Log.Allow("Unable to deserialize message");
        _link.Open();
        var frame = TestServer.Frame(News + "\r\n");
        // PayloadCutOff skips the four length bytes and wraps only a part of the compressed data.
        // The lengths are little-endian: NegativeLength reads as -1 and HugeLength as 127 times
        // 2^24, which is 2,130,706,432.
        byte[] damaged = damage switch
        {
            Damage.PayloadNotCompressed => PacketProtocol.WrapMessage("plain"u8),
            Damage.PayloadCutOff => PacketProtocol.WrapMessage(frame.AsSpan(4, frame.Length / 2)),
            Damage.TextIsNoMessage => TestServer.Frame("{\r\n{}\r\n"),
            Damage.NegativeLength => [255, 255, 255, 255],
            _ => [0, 0, 0, 127],
        };

        // Both go out together, and the good frame must be delivered in spite of what follows it.
        _link.Server.SendBytes([.. frame, .. damaged]);
        _link.Until(() => _link.Notifications.Count == 1 && _link.Log.Has("Unable to"));
        _link.Server.Send(News);
        _link.Until(() => _link.Notifications.Count == 2);
        Assert.Equal(Connected, _link.Client.State);

        if (!isPlaceLost) return;
        // The first loss of place was survived and good news came after it. Now two more follow
        // with no good message between them, and the connection is given up.
        _link.Server.SendBytes([.. damaged]);
        _link.Until(() => _link.Log.Count("Unable to process") == 2);
        _link.Server.SendBytes([.. damaged]);
        _link.Until(() => _link.Client.State != Connected);
    }

    [Fact]
    public void A_frame_that_never_ends_is_given_up()
    {
        _link.Open();
        // Announces 2^24 bytes, so the frames sent below are swallowed as parts of this one.
        _link.Server.SendBytes(0, 0, 0, 1);
        // Bytes that keep coming hold the link for these 30 seconds, well beyond the 14 that
        // silence is allowed.
        for (var i = 0; i < 6; i++)
        {
            _link.Server.Send("{}");
            _link.Breathe();
            _link.Seconds(5);
        }
        Assert.Equal(Connected, _link.Client.State);

        _link.Server.Send("{}");
        _link.Breathe();
        _link.Seconds(15);
        Assert.NotEqual(Connected, _link.Client.State);
    }

    [Fact]
    public void A_listener_that_fails_costs_no_other_message()
    {
        _link.Open();
        // Added after LinkDriver's own listener, which has therefore recorded a report before this
        // one throws.
        _link.Client.NotificationReceived += _ => throw new InvalidOperationException("a screen's mistake");

        _link.Server.Send(Enumerable.Range(
            0, 5).Select(i => $$"""{"Type":"BATTLE_COINS_BALANCE_ADDED","GroupType":"Notification","BattleCoinsAdded":{{i}}}""").ToArray());
        _link.Until(() => _link.Notifications.Count == 5);

        Assert.Equal(
            [0, 1, 2, 3, 4], _link.Notifications.Select(report => ((BattleCoinsBalanceAddedNotification)report.Message).BattleCoinsAdded));
        _link.Log.Expect("Unable to handle BattleCoinsBalanceAddedNotification");
    }

    /// <summary>
    /// The limit for silence is 14 seconds. News at 13.5 keeps the link, which then outlives the
    /// next second and ends in the 14 after that. At 14.5 the limit has passed, and the news
    /// waiting in the socket must not hide it.
    /// </summary>
    [Theory]
    [InlineData(13.5, true)]
    [InlineData(14.5, false)]
    public void News_that_waited_while_the_machine_slept_revives_no_link_whose_time_was_up(double seconds, bool isKept)
    {
        _link.Open();
        _link.Hold(seconds);
        _link.Server.Send(News);
        // Waits without stepping the stage, so the news has been read before the client can look
        // at the clock.
        LinkDriver.WaitFor(() => _link.Log.Has("SESSION_CHANGED"));

        _link.Seconds(1);
        Assert.Equal(isKept, _link.Client.State == Connected);
        _link.Seconds(14);
        Assert.NotEqual(Connected, _link.Client.State);
    }

    [Fact]
    public void Whoever_misses_news_because_the_main_thread_was_held_connects_anew_but_not_again_and_again()
    {
        _link.Open();
        // Makes the connection a minute old, with a PING every 10 seconds against the limit for
        // silence. Age is what sets the first hold apart from the second, which a fresh connection
        // survives.
        for (var passed = 0; passed < 60; passed += 10)
        {
            _link.Seconds(10);
            _link.Ask("PING");
            _link.Hear();
        }
        HoldOverNews();
        _link.Until(() => _link.Client.State != Connected);
        // The late news is dropped with the old connection and not delivered.
        Assert.Empty(_link.Notifications);

        // what the new connection loads may be what holds the main thread
        _link.Open();
        HoldOverNews();
        _link.Until(() => _link.Notifications.Count == 1);
        Assert.Equal(Connected, _link.Client.State);

        void HoldOverNews()
        {
            var before = _link.Log.Count("SESSION_CHANGED");
            _link.Server.Send(News);
            // The news must have been read before the clock moves, or it would not count as held
            // up. It is counted against an earlier number because the log already has an entry in
            // the second round. The 12 seconds stay below the 14 allowed for silence.
            LinkDriver.WaitFor(() => _link.Log.Count("SESSION_CHANGED") > before);
            _link.Hold(12);
        }
    }

    [Fact]
    public void A_corrected_date_costs_neither_the_link_nor_its_news()
    {
        _link.Open();
        _link.Server.Send(News);
        LinkDriver.WaitFor(() => _link.Log.Has("SESSION_CHANGED"));

        // Swapped in while the news waits. A client that measured by date would find it an hour
        // old and the link long silent.
        Clock.Source = new CorrectedDate(Clock.Source);
        _link.Until(() => _link.Notifications.Count == 1);

        Assert.Equal(Connected, _link.Client.State);
    }

    [Fact]
    public void Messages_are_read_while_the_main_thread_has_other_work()
    {
        _link.Log.Expect("Unable to deserialize message: no message");
        _link.Open();
        _link.Server.Send("no message");

        // The stage is not stepped here, so the entry can only come from work done off the main
        // thread.
        LinkDriver.WaitFor(() => _link.Log.Has("Unable to deserialize message: no message"));
    }

    [Fact]
    public void A_machine_without_network_keeps_the_server_it_runs_itself()
    {
        // Set before Open, so both the connecting and the seconds after it run with a network that
        // reports itself as down.
        Device.Network = new NoNetwork();
        _link.Open();
        _link.Seconds(3);
        Assert.Equal(Connected, _link.Client.State);
    }

    /// <summary>Somebody puts the machine's clock forward by an hour.</summary>
    private sealed class CorrectedDate(ITimeSource before) : ITimeSource
    {
        /// <summary>
        /// Time measured by Elapsed runs on unbroken; only the date jumps.
        /// </summary>
        public TimeSpan Elapsed => before.Elapsed;
        public DateTime UtcNow => before.UtcNow.AddHours(1);
    }

    private sealed class NoNetwork : INetwork
    {
        public bool IsConnected => false;
        public Task<IPHostEntry> Find(string host) => throw new SocketException();
        public Task<TimeSpan?> Ping(IPAddress address, TimeSpan limit) => Task.FromResult<TimeSpan?>(null);
        public Task<TimeSpan?> Knock(IPEndPoint endpoint, TimeSpan limit) => Task.FromResult<TimeSpan?>(null);
    }
}
