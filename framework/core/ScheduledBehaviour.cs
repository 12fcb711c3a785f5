using System;
using System.Threading;
using Engine;

namespace Trevano.Core;

/// <summary>Can ask to be called back after a time, once or again and again; see <see cref="ScheduleUpdate"/>.</summary>
public abstract class ScheduledBehaviour : TrvBehaviour, IScheduleUpdated
{
    // requests may come from worker threads; no call leaves the object while this is held, except to the lists of the
    // manager and of the stage's alarms
    private readonly Lock _scheduleLock = new();
    private double _scheduleUpdateInterval;
    private double _initialScheduleUpdateTime;
    private double _scheduleUpdateTime;
    private long _scheduleCurrentRepeatCount;
    private bool _scheduleRepeat;
    private bool _scheduledUpdate;
    private bool _resourcesReleased;

    /// <summary>
    /// Asks for <see cref="OnScheduledUpdate"/> on the main thread after some seconds, once or at that interval.
    /// Missed calls are skipped. May be called from any thread; a new request takes the place of the old one.
    /// </summary>
    protected void ScheduleUpdate(double interval, bool repeat)
    {
        lock (_scheduleLock)
        {
            if (_resourcesReleased)
                return;

            _scheduleUpdateInterval = interval;
            _scheduleRepeat = repeat;
            _initialScheduleUpdateTime = Clock.RealTime;
            _scheduleCurrentRepeatCount = 1;
            _scheduleUpdateTime = _initialScheduleUpdateTime + interval;
            _scheduledUpdate = true;
            if (ScheduleUpdateManager.Instance is { } manager)
                manager.RegisterScheduleUpdated(this, RunScheduledUpdate);
            Stage.WakeAt(_scheduleUpdateTime);
        }
    }

    protected void UnscheduleUpdate()
    {
        lock (_scheduleLock)
        {
            if (!_scheduledUpdate)
                return;

            _scheduledUpdate = false;
            Unregister();
        }
    }

    /// <summary>The time asked for with <see cref="ScheduleUpdate"/> has come.</summary>
    protected virtual void OnScheduledUpdate() { }

    protected override void HandleWake()
    {
        base.HandleWake();
        // a worker thread that schedules first must not be the one to change the scene tree
        if (this is not ScheduleUpdateManager)
            _ = ScheduleUpdateManager.Instance;
    }

    protected override void HandleApplicationQuit()
    {
        base.HandleApplicationQuit();
        EndScheduling();
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        EndScheduling();
    }

    /// <summary>Cancels the schedule and refuses every later one.</summary>
    private protected void EndScheduling()
    {
        lock (_scheduleLock)
        {
            _resourcesReleased = true;
            UnscheduleUpdate();
        }
    }

    private void RunScheduledUpdate()
    {
        lock (_scheduleLock)
        {
            if (!_scheduledUpdate || Clock.RealTime <= _scheduleUpdateTime)
                return;

            if (_scheduleRepeat)
            {
                MoveToNextPeriod(Clock.RealTime);
                Stage.WakeAt(_scheduleUpdateTime);
            }
            else
                UnscheduleUpdate();
        }

        OnScheduledUpdate();
    }

    // due times stay on the grid that began with the request, so a late call doesn't move the later ones
    private void MoveToNextPeriod(double now)
    {
        _scheduleCurrentRepeatCount++;
        _scheduleUpdateTime = _initialScheduleUpdateTime + _scheduleUpdateInterval * _scheduleCurrentRepeatCount;
        if (now <= _scheduleUpdateTime || _scheduleUpdateInterval <= 0)
            return;

        _scheduleCurrentRepeatCount += (long)Math.Ceiling((now - _scheduleUpdateTime) / _scheduleUpdateInterval);
        _scheduleUpdateTime = _initialScheduleUpdateTime + _scheduleUpdateInterval * _scheduleCurrentRepeatCount;
    }

    private void Unregister()
    {
        if (ScheduleUpdateManager.Instance is { } manager && !manager.UnregisterScheduleUpdated(this))
            Logger.LogWarning(LogChannel.Test, $"Unable to unregister ScheduleUpdate of '{GetType().Name}'");
    }
}
