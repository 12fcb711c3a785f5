using System;
using System.Diagnostics;
using static SDL.SDL3;

namespace Engine.Window;

/// <summary>Says how long the window may wait before its next frame.</summary>
internal sealed class FramePace
{
    private static readonly TimeSpan Frame = TimeSpan.FromSeconds(1 / 60d);
    private static readonly TimeSpan Look = TimeSpan.FromMilliseconds(50);
    /// <summary>How long frames go on at full speed after the last movement, so that nothing begins late.</summary>
    private static readonly TimeSpan Calm = TimeSpan.FromMilliseconds(100);

    private readonly Stopwatch _clock = Stopwatch.StartNew();
    private TimeSpan _frameDue, _due, _movedAt;

    public void FrameDone(Pace pace)
    {
        var now = _clock.Elapsed;
        if (pace == Pace.Moving) _movedAt = now;
        // a late frame does not make the next ones hurry
        _frameDue = _frameDue + Frame > now ? _frameDue + Frame : now;
        _due = now - _movedAt < Calm ? _frameDue : pace == Pace.Resting ? TimeSpan.MaxValue : now + Look;
    }

    public void SomethingHappened() => _due = _frameDue;

    /// <summary>Milliseconds to wait for events: 0 when the frame is due, -1 without limit.</summary>
    public int TimeToWait()
    {
        if (_due == TimeSpan.MaxValue) return -1;
        var left = _due - _clock.Elapsed;
        if (left <= TimeSpan.Zero) return 0;
        if (left.TotalMilliseconds >= 2) return (int)left.TotalMilliseconds - 1;
        SDL_DelayNS((ulong)left.TotalNanoseconds);
        return 0;
    }
}
