using System;
using System.Threading;

namespace Engine;

/// <summary>A stage without a window, moved by hand: for tests and for pictures of screens.</summary>
public sealed partial class StageDriver : IDisposable
{
    public StageDriver()
    {
        Clock.Source = Time;
        Stage = new Stage();
    }

    public ManualTime Time { get; } = new();
    public Stage Stage { get; }

    /// <summary>Runs frames of a sixtieth of a second.</summary>
    public void Frames(int count = 1)
    {
        for (var i = 0; i < count; i++)
        {
            Time.Advance(TimeSpan.FromTicks(TimeSpan.TicksPerSecond / 60));
            Stage.Step();
        }
    }

    public void Seconds(double seconds) => Frames((int)Math.Ceiling(seconds * 60));

    /// <summary>Steps until the condition holds; false when it does not within the time.</summary>
    public bool Until(Func<bool> condition, double seconds = 10)
    {
        for (var frames = (int)(seconds * 60); frames > 0 && !condition(); frames--)
        {
            Frames();
            // leaves worker threads a moment; their work does not wait for the clock moved by hand
            Thread.Sleep(1);
        }
        return condition();
    }

    public void Dispose()
    {
        Stage.Dispose();
        Clock.Reset();
        RandomSource.Reset();
    }
}
