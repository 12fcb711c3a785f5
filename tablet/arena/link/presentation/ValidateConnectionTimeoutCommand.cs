using System;
using System.Threading;
using Engine;
using Trevano;

namespace Zorvex.Network.ArenaClient.Corran.Presentation;

/// <summary>Tells its listener when the server has sent nothing for the idle time.</summary>
public sealed class ValidateConnectionTimeoutCommand : APresentationMessageClientCommand
{
    private Listener _listener = null!;

    /// <summary>The deadline on the clock that doesn't jump; the receive thread moves it.</summary>
    private double _connectionIdleDate;

    private int ConnectionIdleTimeout => Client.Configuration.ConnectionIdleTimeout;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _listener = (Listener)args[1]!;
        _connectionIdleDate = Clock.RealTime + ConnectionIdleTimeout;
        Client.MessageClient.LastReceivedTimeChanged += MoveDeadline;
        AtRelease(() => Client.MessageClient.LastReceivedTimeChanged -= MoveDeadline);
        ScheduleUpdate(ConnectionIdleTimeout, false);
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        CheckDeadline();
    }

    protected override void OnApplicationResumed()
    {
        base.OnApplicationResumed();
        CheckDeadline();
    }

    private void MoveDeadline(double lastReceivedTime)
    {
        // after a sleep, what had waited in the socket is read before anybody looks at the deadline
        if (lastReceivedTime < Volatile.Read(ref _connectionIdleDate))
            Volatile.Write(ref _connectionIdleDate, lastReceivedTime + ConnectionIdleTimeout);
    }

    private void CheckDeadline()
    {
        var secondsLeft = Volatile.Read(ref _connectionIdleDate) - Clock.RealTime;
        if (secondsLeft > 0)
        {
            ScheduleUpdate(secondsLeft, false);
            return;
        }
        Logger.LogWarning(CorranClientLogChannel.CorranClient, "Connection timeout.");
        FinishCommand(false);
        _listener.ConnectionTimeout();
    }

    /// <summary>Is told once that the time is up.</summary>
    public sealed record Listener(Action ConnectionTimeout);
}
