/*
 * Runs one tablet's connection as three concurrent loops: reading frames, writing the outbox and
 * asking for a sign of life. Run begins the handshake and starts the loops; whichever ends first
 * ends the connection, and the shared token _end stops the others. A message that was read passes
 * a shape check, then goes to the handshake if it is a response, or to the request callback once
 * the handshake is done. Close only cancels the token and leaves the cleanup to Run.
 */
using System;
using System.IO;
using System.Net.Sockets;
using System.Threading;
using System.Threading.Tasks;
using Practice.Arena.Wire;

namespace Practice.Arena;

/// <summary>One connected tablet: reads what it says and holds it to the protocol.</summary>
internal sealed class Tablet
{
    private static readonly TimeSpan Farewell = TimeSpan.FromMilliseconds(200);

    private readonly Socket _socket;
    private readonly NetworkStream _stream;
    private readonly ArenaSettings _settings;
    private readonly Outbox _outbox;
    private readonly Handshake _handshake;
    private readonly CancellationTokenSource _end = new();

    public Tablet(int number, Socket socket, ArenaSettings settings, Faults faults)
    {
        Number = number;
        _socket = socket;
        _socket.NoDelay = true;
        _stream = new NetworkStream(socket, ownsSocket: true);
        _settings = settings;
        // Seed plus number gives each tablet its own repeatable sequence: seed 7 and number 3 make
        // Random(10).
        _outbox = new Outbox(_stream, faults, new Random(settings.Seed + number));
        _handshake = new Handshake(faults, _outbox);
    }

    public int Number { get; }
    public Subscriptions Subscriptions { get; } = new();
    public bool IsConnected => _handshake.IsDone;

    public void Send(string line) => _outbox.Send(line);

    public void Close() => _end.Cancel();

    /// <summary>Talks with the tablet until one side closes. Breaches are reported, and the talk goes on where it can.</summary>
    public async Task Run(Action<Tablet, Message> request, Action<Tablet, string> breach)
    {
        _handshake.Begin();
        var reading = Read(request, breach);
        var writing = _outbox.Run(_end.Token);
        Task[] talks = [reading, writing, KeepAlive(breach)];
        try
        {
            var ended = await Task.WhenAny(talks);
            // WhenAny does not rethrow, so the ended task is awaited itself to bring its exception
            // to the catches below.
            await ended;
            if (ended == writing)
                await LetLastWordsArrive(reading);
        }
        catch (Exception error) when (error is IOException or OperationCanceledException or ObjectDisposedException)
        {
            // the connection is over, whoever ended it
        }
        catch (ProtocolBreach error)
        {
            breach(this, error.Message);
        }
        finally
        {
            // The order matters: the loops are told to stop, the stream closes its socket, and
            // only then are the loops awaited, with their exceptions swallowed. Run thus returns
            // when none of them is still running.
            await _end.CancelAsync();
            await _stream.DisposeAsync();
            await Task.WhenAll(talks).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        }
    }

    /// <summary>Closing over unread bytes would take back what was just sent.</summary>
    private async Task LetLastWordsArrive(Task reading)
    {
        _socket.Shutdown(SocketShutdown.Send);
        // Waits for the reading to end, but no longer than Farewell.
        await Task.WhenAny(reading, Task.Delay(Farewell, _end.Token));
    }

    private async Task Read(Action<Tablet, Message> request, Action<Tablet, string> breach)
    {
        while (await Frames.Read(_stream, _end.Token) is { } text)
        {
            // A breach in one message is reported and the next frame is read. A breach thrown by
            // Frames.Read lies outside this try and ends the loop.
            try
            {
                Take(Message.Read(text), request);
            }
            catch (ProtocolBreach error)
            {
                breach(this, error.Message);
            }
        }
    }

    private void Take(Message message, Action<Tablet, Message> request)
    {
        Shapes.Check(message);
        // Responses reach the handshake even before IsConnected holds; only requests have to wait
        // for it.
        if (message.Group == Message.Response)
            _handshake.Answered(message);
        else if (IsConnected)
            request(this, message);
        else
            throw new ProtocolBreach($"{message.Type} was asked before the tablet was let in");
    }

    private async Task KeepAlive(Action<Tablet, string> breach)
    {
        using var timer = new PeriodicTimer(_settings.PingInterval);
        while (await timer.WaitForNextTickAsync(_end.Token))
        {
            try
            {
                _handshake.AskForLife();
            }
            catch (ProtocolBreach error)
            {
                breach(this, error.Message);
            }
        }
    }
}
