using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>A stage without a window, moved by hand: for tests and for pictures of screens.</summary>
public sealed partial class StageDriver : IDisposable
{
    private static StageDriver? _running;
    private readonly Stack<IDisposable> _kept = new();

    public StageDriver()
    {
        // nobody disposes of a test whose constructor failed
        _running?.Dispose();
        Clock.Source = Time;
        Stage = new Stage();
        _running = this;
    }

    public ManualTime Time { get; } = new();
    public Stage Stage { get; }

    /// <summary>Disposes of something after the stage has closed.</summary>
    public T Keep<T>(T thing) where T : IDisposable
    {
        _kept.Push(thing);
        return thing;
    }

    /// <summary>Makes a zone such as "America/New_York" the local one until the stage closes.</summary>
    public void SetTimeZone(string id) => Keep(new LocalTimeZone(id));

    public void Dispose()
    {
        if (_running != this) return;
        _running = null;
        Stage.Dispose();
        Clock.Reset();
        RandomSource.Reset();
        while (_kept.TryPop(out var thing)) thing.Dispose();
    }
}
