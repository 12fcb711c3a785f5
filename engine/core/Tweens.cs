using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>A value on its way. It ends with its object, and then without completion.</summary>
public sealed class Tween
{
    private const double LongestFirstStep = 1 / 60d;

    internal Tween(SceneObject owner, double duration, double delay, Curve curve, Action<float> step, Action? completed, string id)
    {
        (Owner, Duration, Delay, Curve, Step, Completed, Id) = (owner, duration, delay, curve, step, completed, id);
    }

    public SceneObject Owner { get; }
    public string Id { get; }
    public double Duration { get; }
    public double Delay { get; }
    public Curve Curve { get; }
    public bool IsRunning { get; private set; } = true;

    private Action<float> Step { get; }
    private Action? Completed { get; }
    private double _time;
    private bool _begun;

    public void Stop() => IsRunning = false;

    internal void Advance(double seconds)
    {
        if (!Owner.IsAlive) { Stop(); return; }
        // the frame that starts a tween may follow a long rest of the window
        _time += _begun ? seconds : Math.Min(seconds, LongestFirstStep);
        _begun = true;
        if (_time < Delay) return;
        var share = Duration <= 0 ? 1 : (float)Math.Min(1, (_time - Delay) / Duration);
        try
        {
            Step(Curve.Ease(share));
            if (share < 1 || !IsRunning) return;
            IsRunning = false;
            Completed?.Invoke();
        }
        catch (Exception exception)
        {
            Stop();
            Log.Exception(exception, $"A tween of '{Owner.Name}' ended: {exception.Message}");
        }
    }
}

/// <summary>The running tweens of a stage, on the scaled clock.</summary>
public sealed class Tweens
{
    private readonly List<Tween> _running = [];

    /// <summary>Counted from the call that starts them, so those still waiting out a delay belong to it.</summary>
    public IReadOnlyList<Tween> Running => _running;

    /// <summary><paramref name="step"/> gets the eased share of the way, 0 to 1 (some curves overshoot).</summary>
    public Tween Start(SceneObject owner, double duration, Action<float> step, Action? completed = null,
        Curve curve = Curve.ExpoOut, double delay = 0, string id = "")
    {
        var tween = new Tween(owner, duration, delay, curve, step, completed, id);
        _running.Add(tween);
        return tween;
    }

    public void StopAll(SceneObject owner)
    {
        foreach (var tween in _running) if (tween.Owner == owner) tween.Stop();
    }

    public bool HasRunning(SceneObject owner)
    {
        foreach (var tween in _running) if (tween.Owner == owner && tween.IsRunning) return true;
        return false;
    }

    internal void Advance(double seconds)
    {
        var count = _running.Count;
        for (var i = 0; i < count; i++) if (_running[i].IsRunning) _running[i].Advance(seconds);
        if (count > 0) _running.RemoveAll(static t => !t.IsRunning);
    }
}
