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
        _ => Clock.RealTime + Stage.Look.TotalSeconds,
    };
    public bool IsRunning { get; private set; } = true;

    public void Stop()
    {
        IsRunning = false;
        while (_steps.Count > 0)
            (_steps.Pop() as IDisposable)?.Dispose();
    }

    internal void Advance()
    {
        if (!Owner.IsAlive || !Owner.Host.ActiveInHierarchy) { Stop(); return; }
        try
        {
            if (IsStillWaiting()) return;
            while (IsRunning && _steps.TryPeek(out var steps))
            {
                if (!steps.MoveNext())
                {
                    // a routine may have stopped itself inside the step
                    if (_steps.Count > 0) (_steps.Pop() as IDisposable)?.Dispose();
                    continue;
                }
                _waitingFor = steps.Current;
                if (_waitingFor is IEnumerator inner) { _steps.Push(inner); _waitingFor = null; continue; }
                return;
            }
            IsRunning = false;
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"A routine of {Owner.GetType().Name} ended: {exception.Message}");
            Stop();
        }
    }

    private bool IsStillWaiting() => _waitingFor switch
    {
        Wait wait => !wait.IsOver,
        Task task => !task.IsCompleted,
        Routine routine => routine.IsRunning,
        _ => false,
    };
}

/// <summary>Runs the routines of a stage.</summary>
public sealed class Routines
{
    private readonly List<Routine> _running = [];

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
        routine.Advance();
        if (routine.IsRunning) _running.Add(routine);
        return routine;
    }

    internal void Advance(bool endOfFrame)
    {
        var count = _running.Count;
        for (var i = 0; i < count; i++)
            if (_running[i].IsRunning && _running[i].WaitsForEndOfFrame == endOfFrame) _running[i].Advance();
        if (_running.Count > 0) _running.RemoveAll(static r => !r.IsRunning);
    }
}
