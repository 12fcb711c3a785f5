using System;
using System.Diagnostics;
using static SDL.SDL3;

namespace Engine.Window;

/// <summary>Says how long the window may wait before its next frame.</summary>
internal sealed class FramePace
{
    private static readonly TimeSpan Frame = TimeSpan.FromSeconds(1 / 60d);
    /// <summary>How long frames go on at full speed after the last movement, so that nothing begins late.</summary>
    private static readonly TimeSpan Calm = TimeSpan.FromMilliseconds(100);

    private readonly Stopwatch _clock = Stopwatch.StartNew();
    private TimeSpan _frameDue, _due, _movedAt;

    /// <param name="rest">How long the next frame can wait.</param>
    public void FrameDone(TimeSpan rest)
    {
        var now = _clock.Elapsed;
        if (rest == TimeSpan.Zero) _movedAt = now;
        // a late frame does not make the next ones hurry
        _frameDue = _frameDue + Frame > now ? _frameDue + Frame : now;
        var wanted = rest == TimeSpan.MaxValue ? rest : now + rest;
        _due = now - _movedAt < Calm || wanted < _frameDue ? _frameDue : wanted;
    }

    public void SomethingHappened() => _due = _frameDue;

    /// <summary>Milliseconds to wait for events: 0 when the frame is due, -1 without limit.</summary>
    public int TimeToWait()
    {
        if (_due == TimeSpan.MaxValue) return -1;
        var left = _due - _clock.Elapsed;
        if (left <= TimeSpan.Zero) return 0;
        // a frame that need not come on the dot takes one sleep instead of two
        if (_due != _frameDue) return (int)Math.Ceiling(Math.Min(left.TotalMilliseconds, int.MaxValue));
        if (left.TotalMilliseconds >= 2) return (int)left.TotalMilliseconds - 1;
        SDL_DelayNS((ulong)left.TotalNanoseconds);
        return 0;
    }
}
