using System;
using System.Runtime.CompilerServices;
using System.Threading;

namespace Engine;

public sealed partial class StageDriver
{
    private const int FramesPerSecond = 60;
    // longer than the tenth of a second after which screens look again for what they wait for
    private const int CalmFrames = 8;

    /// <summary>How long <see cref="Await"/> waits at least; on a busy machine it is longer.</summary>
    public TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(20);

    /// <summary>How a frame is run; a benchmark puts its clock around it.</summary>
    public Action<Stage> RunFrame { get; set; } = static stage => stage.Step();

    /// <summary>Runs frames of a sixtieth of a second; for tests of what happens in which frame.</summary>
    public void Frames(int count = 1)
    {
        for (var i = 0; i < count; i++)
        {
            Time.Advance(TimeSpan.FromTicks(TimeSpan.TicksPerSecond / FramesPerSecond));
            RunFrame(Stage);
        }
    }

    /// <summary>Lets time pass on the stage, in no real time.</summary>
    public void Seconds(double seconds) => Frames((int)Math.Ceiling(seconds * FramesPerSecond));

    /// <summary>Lets time pass on the stage until the condition holds; false when it does not by then.</summary>
    public bool Seconds(double most, Func<bool> until)
    {
        for (var frames = (int)(most * FramesPerSecond); frames > 0 && !until(); frames--) Frames();
        return until();
    }

    /// <summary>
    /// Runs frames until the stage has finished what it can do by itself: scenes loaded, states begun, posted actions run, tweens ended.
    /// What never ends gets one second. It waits neither for longer timers nor for other threads.
    /// </summary>
    public void Settle()
    {
        for (int frames = 0, calm = 0; calm < CalmFrames && frames < FramesPerSecond; frames++)
        {
            var tree = Stage.TreeVersion;
            Frames();
            calm = Stage.HasWork || Stage.TreeVersion != tree ? 0 : calm + 1;
        }
    }

    /// <summary>
    /// Runs frames until the condition holds. The stage's clock goes no faster than the real one, times <paramref name="speed"/>,
    /// so that threads and sockets are not timed out however busy the machine is.
    /// </summary>
    /// <exception cref="TimeoutException">Says what was waited for and what is on the screen.</exception>
    public void Await(Func<bool> condition, double speed = 1, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        for (var milliseconds = 0; !condition(); milliseconds++)
        {
            if (milliseconds > Patience.TotalMilliseconds)
                throw new TimeoutException($"Waited in vain for {what}.{Environment.NewLine}{Describe()}");
            Time.Advance(speed / 1000);
            RunFrame(Stage);
            Thread.Sleep(1);
        }
    }
}
