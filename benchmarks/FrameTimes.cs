using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using System.Threading;

namespace Benchmarks;

/// <summary>
/// What frames cost the main thread in processor time, which hardly depends on what else the machine is doing. The longest time on
/// the clock and the longest pause for garbage are told beside it.
/// </summary>
internal sealed class FrameTimes
{
    private static readonly TimeSpan Frame = TimeSpan.FromSeconds(1 / 60.0);

    private readonly List<double> _work = [], _pauses = [], _clock = [];

    public TimeSpan Add(Action frame)
    {
        var (start, cpu, paused) = (Stopwatch.GetTimestamp(), Probe.ThreadCpu, GC.GetTotalPauseDuration());
        frame();
        _work.Add((Probe.ThreadCpu - cpu) * 1000);
        _pauses.Add((GC.GetTotalPauseDuration() - paused).TotalMilliseconds);
        var time = Stopwatch.GetElapsedTime(start);
        _clock.Add(time.TotalMilliseconds);
        return time;
    }

    /// <summary>Then waits for the rest of the frame, in which other threads get on as they would behind a window.</summary>
    public void AddPaced(Action frame)
    {
        var rest = Frame - Add(frame);
        if (rest > TimeSpan.Zero) Thread.Sleep(rest);
    }

    public override string ToString() =>
        $"median {Probe.Percentile(_work, 50):0.0} ms, 99 of 100 below {Probe.Percentile(_work, 99):0.0} ms, longest {_work.Max():0.0} ms "
        + $"(frame {_work.IndexOf(_work.Max()) + 1} of {_work.Count}; "
        + $"on the clock {_clock.Max():0.0} ms, for garbage {_pauses.Max():0.0} ms)";
}
