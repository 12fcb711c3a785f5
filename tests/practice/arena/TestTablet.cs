/*
 * Plays the tablet's side of the protocol for the tests. A background loop, Read, starts with the
 * connection, joins the text of frames into lines and hands the messages to Take, which queues
 * notifications, completes the waiting Ask for a response and lets Reply answer the arena's
 * queries, the handshake among them. Tests call Connect for a tablet that is through the
 * handshake, or Open for one that may not be, then Ask, Say and the News methods. DisposeAsync
 * closes the socket and waits for the loop.
 */
using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Threading;
using System.Threading.Channels;
using System.Threading.Tasks;
using Practice.Arena;
using Practice.Arena.Wire;
using Xunit;

namespace Practice.Tests.Arena;

/// <summary>The smallest client that an arena lets in.</summary>
internal sealed class TestTablet : IAsyncDisposable
{
    /// <summary>
    /// Bounds the waits for the arena, so that a missing message fails a test instead of hanging
    /// it.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    private readonly TcpClient _client = new();
    private readonly NetworkStream _stream;
    /// <summary>
    /// Open questions by their id, completed by Take when the response arrives.
    /// </summary>
    private readonly ConcurrentDictionary<string, TaskCompletionSource<JsonObject>> _asked = new();
    private readonly Channel<JsonObject> _news = Channel.CreateUnbounded<JsonObject>();
    /// <summary>
    /// Continuations run elsewhere, because otherwise the code of a test could go on inside the
    /// reading loop and hold it up.
    /// </summary>
    private readonly TaskCompletionSource<JsonObject> _welcome = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private readonly Task _reading;

    private TestTablet(int port)
    {
        _client.Connect(IPAddress.Loopback, port);
        _client.NoDelay = true;
        _stream = _client.GetStream();
        // Comes last, since the loop uses the stream at once.
        _reading = Read();
    }

    /// <summary>Completes when the arena has closed the connection.</summary>
    public Task Closed => _reading.WaitAsync(Patience);

    /// <summary>The query that ended the handshake: CONNECTED or INCOMPATIBLE_VERSION.</summary>
    public Task<JsonObject> Welcome => _welcome.Task.WaitAsync(Patience);

    /// <summary>
    /// Counts unanswered pings too.
    /// </summary>
    public int Pings { get; private set; }

    public bool AnswersPings { get; set; } = true;

    /// <summary>What was wrong with the last frame that could not be read.</summary>
    public string? Damage { get; private set; }

    public static async Task<TestTablet> Connect(PracticeArena arena)
    {
        var tablet = Open(arena);
        if ((string?)(await tablet.Welcome)["Type"] == "CONNECTED")
            await tablet.Ask("GET_ARENA_INFO"); // by its answer the arena has noticed that the tablet is in
        return tablet;
    }

    public static TestTablet Open(PracticeArena arena) => new(arena.Port);

    /// <summary>Waits for what no message tells.</summary>
    public static async Task Until(Func<bool> condition)
    {
        // Tests the condition before the first delay, then about every 10 milliseconds.
        for (var start = Stopwatch.StartNew(); !condition(); await Task.Delay(10))
            Assert.True(start.Elapsed < Patience, "What the test waits for never came.");
    }

    /// <summary>Asks with the members given as JSON without braces.</summary>
    public Task<JsonObject> Ask(string type, string members = "")
    {
        var id = Guid.NewGuid().ToString();
        var answer = new TaskCompletionSource<JsonObject>(TaskCreationOptions.RunContinuationsAsynchronously);
        // Registered before sending, because the answer may arrive before Say returns.
        _asked[id] = answer;
        Say($$"""{"Id":"{{id}}","Type":"{{type}}","GroupType":"Request"{{(members == "" ? "" : ",")}}{{members}}}""");
        return answer.Task.WaitAsync(Patience);
    }

    public void Say(string line) => SendFrame(Frames.Pack(line + "\r\n"));

    public void SendFrame(byte[] frame)
    {
        // Tests and the reading loop's replies write to the same stream, and without the lock the
        // bytes of two frames could mix.
        lock (_stream)
            _stream.Write(frame);
    }

    /// <summary>Gives the notifications up to the first of a type, that one included.</summary>
    public async Task<List<JsonObject>> NewsUntil(Func<JsonObject, bool> last)
    {
        // One limit for the whole search, however many messages come by in the meantime.
        using var patience = new CancellationTokenSource(Patience);
        var news = new List<JsonObject>();
        do
            news.Add(await _news.Reader.ReadAsync(patience.Token));
        while (!last(news[^1]));
        return news;
    }

    public async Task<JsonObject> News(string type) => (await NewsUntil(news => (string?)news["Type"] == type))[^1];

    public async ValueTask DisposeAsync()
    {
        // Closing the socket is what ends the loop. Awaiting it then brings out any error that
        // Read does not catch.
        _client.Dispose();
        await _reading;
    }

    private async Task Read()
    {
        try
        {
            var rest = "";
            while (await ReadFrame() is { } text)
            {
                var lines = (rest + text).Split("\r\n");
                // Keeps an unfinished line for the next frame: "A\r\nB" gives A and leaves B, and
                // a following "C\r\n" completes BC and leaves an empty rest.
                rest = lines[^1];
                foreach (var line in lines[..^1])
                    Take((JsonObject)JsonNode.Parse(line)!);
            }
        }
        catch (Exception error) when (error is System.IO.IOException or ObjectDisposedException)
        {
            // closed by one side
        }
        catch (JsonException error)
        {
            Damage = error.Message;
        }
    }

    /// <summary>Reads past a damaged payload, whose end is known.</summary>
    private async Task<string?> ReadFrame()
    {
        try
        {
            return await Frames.Read(_stream, CancellationToken.None);
        }
        catch (ProtocolBreach error)
        {
            Damage = error.Message;
            // Null ends the loop in Read. The empty text adds nothing to the rest, so reading goes
            // on with the next frame.
            return error.Message.Contains("announces") ? null : "";
        }
    }

    private void Take(JsonObject message)
    {
        var id = (string?)message["Id"];
        switch ((string?)message["GroupType"])
        {
            case "Notification":
                _news.Writer.TryWrite(message);
                break;
            case "Response":
                // An id that was never asked throws here. Read does not catch that, so it surfaces
                // when the loop is awaited.
                _asked[id!].TrySetResult(message);
                break;
            default:
                Reply(id!, (string)message["Type"]!, message);
                break;
        }
    }

    private void Reply(string id, string type, JsonObject query)
    {
        Pings += type == "PING" ? 1 : 0;
        if (type == "PING" && !AnswersPings)
            return;

        // Only RTYPE is answered with more than the envelope: the versions that the arena compares
        // with its own.
        var version = type == "RTYPE" ? ""","ClientType":"CorranCustomer","ClientVersion":"6.1.40","ProtocolVersion":63""" : "";
        Say($$"""{"Id":"{{id}}","Type":"{{(type == "PING" ? "PONG" : type)}}","GroupType":"Response"{{version}}}""");
        // Set after the reply is written, which does not mean the arena has read it. Connect
        // therefore asks one question more.
        if (type is "CONNECTED" or "INCOMPATIBLE_VERSION")
            _welcome.TrySetResult(query);
    }
}
