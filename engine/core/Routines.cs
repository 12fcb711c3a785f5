using System;
using System.Collections;
using System.Collections.Generic;
using System.Threading.Tasks;

namespace Engine;

/// <summary>Work spread over several frames on the main thread.</summary>
public sealed class Routine
{
    private readonly Stack<IEnumerator> _steps = new();
    private object? _waitingFor;
    private bool _isStepping;

    internal Routine(Component owner, IEnumerator steps)
    {
        Owner = owner;
        _steps.Push(steps);
    }

    internal Component Owner { get; }
    internal bool WaitsForEndOfFrame => _waitingFor is Wait.EndOfFrameWait;
    /// <summary>When the next step may have to run, on the real-time clock.</summary>
    internal double NextDue => _waitingFor switch
    {
        null or Wait.EndOfFrameWait => 0,
        Wait wait => wait.Due,
        _ => Clock.RealTime + Rest.ShortestLook,
    };
    public bool IsRunning { get; private set; } = true;

    /// <summary>Its object was destroyed or switched off, or its component has finished its work.</summary>
    internal bool HasLostOwner => !Owner.IsAlive || !Owner.Host.ActiveInHierarchy || !Owner.RunsRoutines;

    /// <summary>The frame of its last step.</summary>
    internal long SteppedIn { get; private set; }

    public void Stop()
    {
        IsRunning = false;
        if (!_isStepping) Unwind();
    }

    internal void Advance(long frame)
    {
        if (HasLostOwner) { Stop(); return; }
        (SteppedIn, _isStepping) = (frame, true);
        try { if (!IsStillWaiting()) Step(); }
        catch (Exception exception)
        {
            Report(exception);
            IsRunning = false;
        }
        _isStepping = false;
        // what stopped the routine may have been its own step, which still needed what is cleaned up now
        if (!IsRunning) Unwind();
    }

    private void Step()
    {
        while (IsRunning && _steps.TryPeek(out var steps))
        {
            if (!steps.MoveNext())
            {
                (_steps.Pop() as IDisposable)?.Dispose();
                continue;
            }
            _waitingFor = steps.Current;
            if (_waitingFor is not IEnumerator inner) return;
            _steps.Push(inner);
            _waitingFor = null;
        }
        IsRunning = false;
    }

    private void Unwind()
    {
        while (_steps.TryPop(out var steps))
        {
            try { (steps as IDisposable)?.Dispose(); }
            catch (Exception exception) { Report(exception); }
        }
    }

    private void Report(Exception exception) => Log.Exception(exception, $"A routine of {Owner.GetType().Name} ended: {exception.Message}");

    private bool IsStillWaiting() => _waitingFor switch
    {
        Wait wait => !wait.IsOver,
        Task task => !task.IsCompleted,
        Routine routine => routine.IsRunning,
        _ => false,
    };
}

/// <summary>Runs the routines of a stage: a step in each frame at most, and one more once it has been drawn.</summary>
public sealed class Routines
{
    private readonly Stage _stage;
    private readonly List<Routine> _running = [];

    internal Routines(Stage stage) => _stage = stage;

    internal double NextDue
    {
        get
        {
            var due = double.PositiveInfinity;
            foreach (var routine in _running) due = Math.Min(due, routine.NextDue);
            return due;
        }
    }

    internal Routine Start(Component owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        routine.Advance(_stage.FrameCount);
        if (routine.IsRunning) _running.Add(routine);
        return routine;
    }

    internal void Advance(bool endOfFrame)
    {
        var count = _running.Count;
        for (var i = 0; i < count; i++)
        {
            var routine = _running[i];
            if (routine.IsRunning && routine.WaitsForEndOfFrame == endOfFrame && (endOfFrame || routine.SteppedIn < _stage.FrameCount))
                routine.Advance(_stage.FrameCount);
        }
        if (_running.Count > 0) _running.RemoveAll(static r => !r.IsRunning);
    }

    internal void StopAllOf(Component owner)
    {
        for (var i = 0; i < _running.Count; i++)
            if (_running[i].IsRunning && _running[i].Owner == owner) _running[i].Stop();
    }

    /// <summary>Ends those whose objects were switched off: switched on again, they may begin anew.</summary>
    internal void StopIdle()
    {
        // by index, as what a routine cleans up may start another one
        for (var i = 0; i < _running.Count; i++)
            if (_running[i].IsRunning && _running[i].HasLostOwner) _running[i].Stop();
    }
}
