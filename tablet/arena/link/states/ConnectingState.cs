/*
 * Runs a routine that makes one TCP attempt after another until a socket opens, and hands that
 * socket to the listener. TryConnectAsync turns a failed attempt into null, so the routine only
 * has to pause and loop. The scheduled update is the time limit of an attempt, and the release
 * cancels what is still under way.
 */
using System;
using System.Collections;
using System.Net;
using System.Net.Sockets;
using System.Threading;
using System.Threading.Tasks;
using Engine;
using Trevano;
using Trevano.Core;

namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>Tries to reach the server, a second after each failure again.</summary>
[ReleaseOnApplicationQuitTrigger]
public sealed class ConnectingState : ACorranClientState
{
    private const double SecondsBetweenAttempts = 1;

    /// <summary>Left alone, one that was swallowed knocks again after ever longer pauses, long after the server is back.</summary>
    private const double MostSecondsOfAttempt = 5;

    private CancellationTokenSource _attempt = new();
    private ConnectingListener _listener = null!;
    private Routine? _attempts;
    private Task<Socket?>? _connectionResult;

    protected override string StartRecord =>
        $"Try to establish connection to Corran: [{Client.ServerEndPoint.Address}:{Client.ServerEndPoint.Port}]";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _listener = (ConnectingListener)args[1]!;
        // With true in args[2] even the first attempt waits a second; with false it starts at
        // once.
        _attempts = StartRoutine(Connect(Client.ServerEndPoint, isPauseDue: (bool)args[2]!));
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        _attempt.Cancel();
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        _attempt.Cancel();
        _attempts?.Stop();
        // an attempt may have succeeded in the very last moment
        _connectionResult?.ContinueWith(static late => late.Result?.Dispose(), TaskScheduler.Default);
    }

    private IEnumerator Connect(IPEndPoint server, bool isPauseDue)
    {
        if (isPauseDue) yield return Wait.Seconds(SecondsBetweenAttempts);
        while (true)
        {
            // A cancelled source stays cancelled, so each attempt needs its own. An attempt that
            // gets no answer ends after 5 seconds and the next follows a second later, about 6
            // seconds from start to start.
            _attempt = new CancellationTokenSource();
            ScheduleUpdate(MostSecondsOfAttempt, repeat: false);
            _connectionResult = TryConnectAsync(server, _attempt.Token);
            yield return _connectionResult;
            var socket = _connectionResult.Result;
            // From here on the socket belongs to the listener. Were the task still in the field, a
            // release during ConnectionEstablished would dispose the socket just handed over.
            _connectionResult = null;
            if (socket is not null)
            {
                _listener.ConnectionEstablished(socket);
                yield break;
            }
            yield return Wait.Seconds(SecondsBetweenAttempts);
        }
    }

    private static async Task<Socket?> TryConnectAsync(IPEndPoint server, CancellationToken end)
    {
        Socket? socket = null;
        try
        {
            socket = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
            await socket.ConnectAsync(server, end).ConfigureAwait(false);
            Logger.Log(CorranClientLogChannel.CorranClient, $"Socket connected to {server}");
            return socket;
        }
        catch (Exception exception)
        {
            // Null tells the caller that there is no socket, so one that was created but not
            // connected has to be closed here.
            socket?.Dispose();
            // a server that isn't there yet is not worth a warning
            if (exception is not (OperationCanceledException or SocketException))
                Logger.Log(CorranClientLogChannel.CorranClient, "Unable to establish connection.", exception);
            return null;
        }
    }
}
