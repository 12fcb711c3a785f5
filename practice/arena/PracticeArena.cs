using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using System.Net;
using System.Net.Sockets;
using System.Text.Json;
using System.Threading;
using System.Threading.Tasks;
using Practice.Arena.Answers;
using Practice.Arena.Records;
using Practice.Arena.State;
using Practice.Arena.Wire;

namespace Practice.Arena;

/// <summary>A pretend arena server: holds a living arena, talks with tablets and misbehaves on request.</summary>
public sealed class PracticeArena : IAsyncDisposable
{
    private static readonly TimeSpan Tick = TimeSpan.FromMilliseconds(25);

    private readonly Lock _gate = new();
    private readonly ArenaSettings _settings;
    private readonly World _world;
    private readonly AnswerBook _answers;
    private readonly Autoplay _autoplay;
    private readonly List<Tablet> _tablets = [];
    private readonly List<Task> _work = [];
    private readonly List<string> _breaches = [];
    private readonly List<(Tablet Tablet, string Line)> _news = [];
    private readonly CancellationTokenSource _end = new();
    private readonly Task _time;
    private readonly ReservedPort _port;
    private TcpListener? _listener;
    private int _arrivals;

    public PracticeArena(ArenaSettings settings)
    {
        _settings = settings;
        Speed = settings.Speed;
        _world = new World(settings.Seed, new Announcer(Tell));
        Population.Fill(_world, settings.PicturesAddress);
        _answers = new AnswerBook(_world, settings);
        _autoplay = new Autoplay(_world, () => _tablets.SelectMany(tablet => tablet.Subscriptions.Boxes), Log);
        _port = new ReservedPort(settings.Port);
        Open();
        _time = LetTimePass();
    }

    public int Port => _port.Number;
    public Faults Faults { get; } = new();

    /// <summary>Seconds of the arena for each real one; 0 stops its time.</summary>
    public double Speed { get; set; }

    /// <summary>What tablets did against the protocol, and what the arena could not do.</summary>
    public IReadOnlyList<string> Breaches
    {
        get
        {
            lock (_gate)
                return [.. _breaches];
        }
    }

    /// <summary>How many tablets have passed the handshake.</summary>
    public int Connections
    {
        get
        {
            lock (_gate)
                return _tablets.Count(tablet => tablet.IsConnected);
        }
    }

    /// <summary>Lets time pass at once.</summary>
    public void Step(double seconds) => Change(world => world.Advance(seconds));

    /// <summary>Lets the arena run games by itself, or leaves them to the operator again.</summary>
    public void PlayByItself(bool on) => Change(_ => _autoplay.Switch(on));

    /// <summary>Does something in the arena; the tablets hear of it as usual.</summary>
    public void Change(Action<World> change)
    {
        lock (_gate)
        {
            change(_world);
            Deliver();
        }
    }

    public T Ask<T>(Func<World, T> question)
    {
        lock (_gate)
            return question(_world);
    }

    /// <summary>The arena's own record of the active game, as a tablet would be told it, with its loadout.</summary>
    public string ActiveGame => Ask(world => JsonSerializer.Serialize(GameRecords.GameWithChoices(world.Games.Active), Json.Options));

    /// <summary>Sends any line to every tablet that has been let in.</summary>
    public void Broadcast(string line)
    {
        lock (_gate)
        {
            foreach (var tablet in _tablets.Where(tablet => tablet.IsConnected))
                tablet.Send(line);
        }
    }

    /// <summary>Closes every connection; the tablets may come back at once.</summary>
    public void DropConnections()
    {
        Tablet[] tablets;
        lock (_gate)
            tablets = [.. _tablets];
        foreach (var tablet in tablets)
            tablet.Close();
    }

    /// <summary>Closes the door as well, as if the server had been switched off.</summary>
    public void GoDown()
    {
        lock (_gate)
        {
            _listener?.Dispose();
            _listener = null;
        }

        DropConnections();
    }

    /// <summary>Opens the same port again.</summary>
    public void ComeBack()
    {
        lock (_gate)
        {
            if (_listener is null)
                Open();
        }
    }

    public async ValueTask DisposeAsync()
    {
        GoDown();
        await _end.CancelAsync();
        await _time.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);

        Task[] work;
        lock (_gate)
            work = [.. _work];
        await Task.WhenAll(work);
        _port.Dispose();
        _end.Dispose();
    }

    private void Open()
    {
        var listener = _listener = new TcpListener(IPAddress.Loopback, Port);
        listener.Start();
        Track(Welcome(listener));
    }

    /// <summary>Remembers work that has to end before the arena is gone.</summary>
    private void Track(Task work)
    {
        _work.RemoveAll(earlier => earlier.IsCompleted);
        _work.Add(work);
    }

    private async Task Welcome(TcpListener listener)
    {
        while (true)
        {
            Socket socket;
            try
            {
                socket = await listener.AcceptSocketAsync(_end.Token);
            }
            catch (Exception error) when (error is SocketException or InvalidOperationException or OperationCanceledException)
            {
                return;
            }

            lock (_gate)
            {
                // the arena went down between the knock and this moment
                if (listener != _listener)
                {
                    socket.Dispose();
                    return;
                }

                var tablet = new Tablet(++_arrivals, socket, _settings, Faults);
                _tablets.Add(tablet);
                Track(Talk(tablet));
            }
        }
    }

    private async Task Talk(Tablet tablet)
    {
        await Task.Yield();
        Trace($"tablet {tablet.Number} connects");
        try
        {
            await tablet.Run(Receive, Report);
        }
        catch (Exception error)
        {
            Report(tablet, $"the arena failed: {error}");
        }

        lock (_gate)
            _tablets.Remove(tablet);
        Trace($"tablet {tablet.Number} is gone");
    }

    private void Receive(Tablet tablet, Message request)
    {
        Trace($"tablet {tablet.Number} asks {request.Type}");
        var fault = Faults.TakeAnswerFault(request.Type);
        lock (_gate)
        {
            var payload = fault is { Refused: true }
                ? Refusals.Of(request.Type)
                : _answers.Answer(new Call(request, tablet.Subscriptions, breach => Report(tablet, breach)));
            if (payload is OperationResult { IsFault: true })
                Trace($"tablet {tablet.Number} is refused {request.Type}");
            if (payload is not null)
                Answer(tablet, Json.Line(request.Type, Message.Response, request.Id, payload), fault);
            Deliver();
        }
    }

    private void Answer(Tablet tablet, string line, AnswerFault? fault)
    {
        if (fault is null || fault.Delay == TimeSpan.Zero)
            tablet.Send(line);
        else if (fault.Delay is { } delay)
            Track(AnswerLater(tablet, line, delay));
    }

    private async Task AnswerLater(Tablet tablet, string line, TimeSpan delay)
    {
        await Task.Delay(delay, _end.Token).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        tablet.Send(line);
    }

    /// <summary>Keeps news until the request that caused it is answered. Its words are chosen now, while they are true.</summary>
    private void Tell(string type, object? payload, Func<Subscriptions, bool> wanted)
    {
        var listeners = _tablets.Where(tablet => tablet.IsConnected && wanted(tablet.Subscriptions)).ToList();
        if (listeners.Count == 0)
            return;

        var line = Json.Line(type, Message.Notification, null, payload);
        _news.AddRange(listeners.Select(tablet => (tablet, line)));
    }

    private void Deliver()
    {
        foreach (var (tablet, line) in _news)
            tablet.Send(line);
        _news.Clear();
    }

    private void Report(Tablet tablet, string breach) => Report($"tablet {tablet.Number}", breach);

    private void Report(string who, string breach)
    {
        lock (_gate)
            _breaches.Add(breach);
        Log($"{who} BREACH {breach}");
    }

    private void Log(string text) => _settings.Log?.Invoke(text);

    private void Trace(string text)
    {
        if (_settings.Verbose)
            Log(text);
    }

    private async Task LetTimePass()
    {
        using var timer = new PeriodicTimer(Tick);
        var last = Stopwatch.GetTimestamp();
        while (await timer.WaitForNextTickAsync(_end.Token))
        {
            var now = Stopwatch.GetTimestamp();
            try
            {
                if (Speed > 0)
                    Step(Stopwatch.GetElapsedTime(last, now).TotalSeconds * Speed);
            }
            catch (Exception error)
            {
                // one mistake must not stop the arena's time for good
                Report("time", $"the arena failed: {error}");
            }
            last = now;
        }
    }
}
