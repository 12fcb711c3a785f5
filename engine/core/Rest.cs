using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>Decides how long the next frame can wait while nothing moves.</summary>
internal sealed class Rest(Stage stage)
{
    /// <summary>How soon components that poll do so again after something happened.</summary>
    public const double ShortestLook = 0.05;
    private const double LongestLook = 1;

    private readonly PriorityQueue<double, double> _alarms = new();
    private double _newsAt, _due = double.PositiveInfinity;
    private volatile bool _isDisturbed;

    /// <summary>Something came from outside; callable from any thread.</summary>
    public void Disturb() => _isDisturbed = true;

    /// <summary>Callable from any thread.</summary>
    public void SetAlarm(double time)
    {
        lock (_alarms) _alarms.Enqueue(time, time);
    }

    public void FrameBegins(double now)
    {
        if (_isDisturbed || now >= _due) _newsAt = now;
        _isDisturbed = false;
        lock (_alarms)
            while (_alarms.TryPeek(out _, out var time) && time <= now) _alarms.Dequeue();
    }

    public TimeSpan Plan()
    {
        var now = Clock.RealTime;
        if (stage.IsMoving)
        {
            _newsAt = now;
            return TimeSpan.Zero;
        }
        _due = Math.Min(stage.NextDue, NextAlarm());
        var left = Math.Min(_due, now + Patience(now)) - now;
        return left <= 0 ? TimeSpan.Zero : double.IsFinite(left) ? TimeSpan.FromSeconds(left) : TimeSpan.MaxValue;
    }

    private double NextAlarm()
    {
        lock (_alarms) return _alarms.TryPeek(out _, out var time) ? time : double.PositiveInfinity;
    }

    /// <summary>Polling slows down with the wait, so a result is found at the latest after twice the time that it took.</summary>
    private double Patience(double now) =>
        stage.Life.NeedsSteadyCalls ? ShortestLook
        : stage.Life.HasFrameCalls ? Math.Clamp(now - _newsAt, ShortestLook, LongestLook)
        : double.PositiveInfinity;
}
