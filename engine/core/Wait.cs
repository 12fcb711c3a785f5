using System;
using System.Collections;

namespace Engine;

/// <summary>
/// What a routine may yield. Null waits for the next frame, another <see cref="IEnumerator"/> runs as a routine within
/// the routine, a <see cref="System.Threading.Tasks.Task"/> is waited for.
/// </summary>
public abstract class Wait
{
    /// <summary>Until the frame has been drawn.</summary>
    public static readonly Wait EndOfFrame = new EndOfFrameWait();

    /// <summary>On the clock that no pause stops.</summary>
    public static Wait Seconds(double seconds) => new TimeWait(Clock.RealTime + seconds);
    public static Wait Until(Func<bool> condition) => new ConditionWait(condition);

    /// <summary>Asked once a frame.</summary>
    public abstract bool IsOver { get; }

    /// <summary>When it is worth asking again, on the real-time clock.</summary>
    internal virtual double Due => Clock.RealTime + Rest.ShortestLook;

    internal sealed class EndOfFrameWait : Wait { public override bool IsOver => true; }

    private sealed class TimeWait(double due) : Wait
    {
        public override bool IsOver => Clock.RealTime >= due;
        internal override double Due => due;
    }

    private sealed class ConditionWait(Func<bool> condition) : Wait { public override bool IsOver => condition(); }
}
