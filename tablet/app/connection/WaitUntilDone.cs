/*
 * Starts its work at the first poll of IsOver, not in the constructor, so a derived class has set
 * its fields by the time Execute runs. Later polls end the wait when IsDone turns true or the
 * deadline passes. OnTimeout runs once at most, because IsTimeoutExpired stays set.
 */
using Engine;

namespace Zorvex.CorranCustomer;

/// <summary>Work that a routine waits for, but not for ever.</summary>
public abstract class WaitUntilDone<T> : Wait
{
    private readonly double? _seconds;
    private double? _deadline;
    private bool _isStarted;

    /// <summary>
    /// 5000 becomes 5 seconds; null stays null and leaves the wait without a deadline.
    /// </summary>
    protected WaitUntilDone(float? millisecondsTimeout = null) => _seconds = millisecondsTimeout / 1000;

    /// <summary>May be set by a worker thread, after <see cref="Result"/>.</summary>
    public abstract bool IsDone { get; }
    public abstract T? Result { get; }
    public bool IsTimeoutExpired { get; private set; }

    public sealed override bool IsOver
    {
        get
        {
            Start();
            if (IsDone) return true;
            if (IsTimeoutExpired || _deadline is null || Clock.RealTime < _deadline) return IsTimeoutExpired;
            IsTimeoutExpired = true;
            OnTimeout();
            return true;
        }
    }

    protected abstract void Execute();

    protected virtual void OnTimeout() { }

    private void Start()
    {
        if (_isStarted) return;
        _isStarted = true;
        _deadline = Clock.RealTime + _seconds;
        Execute();
    }
}
