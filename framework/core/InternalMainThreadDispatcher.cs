/*
 * Carries actions from other threads to the main thread through a static concurrent queue. Init
 * records the thread it runs on, and Invoke compares its caller with that. A match runs at once;
 * the rest wait until HandleFrame drains them in order.
 */
using System;
using System.Collections.Concurrent;
using System.Threading;
using Engine;

namespace Trevano.Core;

/// <summary>Runs actions on the main thread: at once when called there, else in the next frame.</summary>
public sealed class InternalMainThreadDispatcher : Singleton<InternalMainThreadDispatcher>
{
    private static readonly ConcurrentQueue<Action> _executionQueue = new();
    private static Thread? _mainThread;

    static InternalMainThreadDispatcher() => Statics.OnReset(static () =>
    {
        _executionQueue.Clear();
        _mainThread = null;
    });

    public static void Invoke(Action action)
    {
        // Until Init has run, _mainThread is null, so calls from the main thread are queued too.
        if (Thread.CurrentThread == _mainThread)
        {
            Run(action);
            return;
        }

        _executionQueue.Enqueue(action);
        Stage.Wake();
    }

    protected override void Init()
    {
        base.Init();
        _mainThread = Thread.CurrentThread;
    }

    protected override void OnStart()
    {
        base.OnStart();
        Host.Name = nameof(InternalMainThreadDispatcher);
    }

    protected override void HandleFrame()
    {
        while (_executionQueue.TryDequeue(out var action))
            Run(action);
    }

    private static void Run(Action action)
    {
        // A throwing action is logged here, so HandleFrame goes on with those queued behind it.
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }
    }
}
