/*
 * Counts OnUpdate calls and, once over a second of real time has passed, keeps the count as the
 * figure to show until the next one is ready.
 */
using Engine;

namespace Trevano.UI.Diagnostics;

/// <summary>Counts the frames of each second; red when there are few.</summary>
public sealed class FPSCounterAttribute : DiagnosticAttribute
{
    private const float FewestFrames = 30;

    private double _startTime;
    private int _frames;
    private int _lastFrames;

    public FPSCounterAttribute() { }

    public FPSCounterAttribute(DiagnosticColor color) : base(color) { }

    /// <summary>
    /// Follows the time scale: 60 counted frames at a scale of 0.5 give 30, which is already red.
    /// </summary>
    private float FramesPerSecond => Stage.Current.TimeScale * _lastFrames;

    public override void OnStart() => _startTime = Clock.RealTime;

    public override void OnUpdate()
    {
        _frames++;
        // The right side is read in full first, so _lastFrames gets the count before it returns to
        // 0.
        if (Clock.RealTime - _startTime > 1)
            (_lastFrames, _frames, _startTime) = (_frames, 0, Clock.RealTime);
        Style.Color = FramesPerSecond > FewestFrames ? Color : new Color(1, 0, 0);
    }

    public override string ToString() => $"FPS:{FramesPerSecond}";
}
