using System.Collections;
using Engine;

namespace Trevano.Core;

/// <summary>Tells once that a time is over, whatever the speed of the game clock.</summary>
public sealed class BackgroundTimer : Component
{
    private Routine? _timer;

    public Signal TimerCompleted { get; } = new();

    public bool IsRunnign => _timer is { IsRunning: true };

    /// <summary>Begins a new wait; one under way is forgotten.</summary>
    public void StartTimer(double seconds)
    {
        StopTimer();
        _timer = StartRoutine(WaitFor(seconds));
    }

    public void StopTimer()
    {
        _timer?.Stop();
        _timer = null;
    }

    private IEnumerator WaitFor(double seconds)
    {
        yield return Wait.Seconds(seconds);
        _timer = null;
        TimerCompleted.Raise();
    }
}
