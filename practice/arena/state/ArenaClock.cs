using System;
using System.Collections.Generic;

namespace Practice.Arena.State;

/// <summary>Time that passes only when it is told to, with appointments kept in order.</summary>
public sealed class ArenaClock
{
    private readonly PriorityQueue<Action, (double Due, long Number)> _appointments = new();
    private long _number;

    /// <summary>Seconds since the clock began.</summary>
    public double Now { get; private set; }

    public void After(double seconds, Action action) =>
        _appointments.Enqueue(action, (Now + seconds, _number++));

    public void Advance(double seconds)
    {
        var end = Now + seconds;
        while (_appointments.TryPeek(out var action, out var next) && next.Due <= end)
        {
            _appointments.Dequeue();
            Now = Math.Max(Now, next.Due);
            action();
        }

        Now = end;
    }
}
