using System;
using System.Collections;
using System.Collections.Concurrent;
using Engine;

namespace Trevano.Core;

/// <summary>Brings work from any thread to the main thread, in the order it was given, while its object is active.</summary>
public sealed class TrvMainThreadDispatcher : Component
{
    private readonly ConcurrentQueue<IEnumerator> _executionQueue = new();

    public void Enqueue(IEnumerator routine)
    {
        _executionQueue.Enqueue(routine);
        Stage.Wake();
    }

    public void Enqueue(Action action) => Enqueue(Run(action));

    protected override void HandleFrame()
    {
        while (_executionQueue.TryDequeue(out var routine))
            StartRoutine(routine);
    }

    private static IEnumerator Run(Action action)
    {
        action();
        yield break;
    }
}
