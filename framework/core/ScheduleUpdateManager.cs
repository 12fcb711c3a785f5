using System;
using System.Collections.Generic;
using System.Threading;

namespace Trevano.Core;

/// <summary>Calls every component with a schedule once a frame, before all other frame calls.</summary>
public sealed class ScheduleUpdateManager : Singleton<ScheduleUpdateManager>
{
    private readonly Lock _executionsLock = new();
    private readonly List<ScheduleUpdatedInfo> _executions = [];

    private readonly record struct ScheduleUpdatedInfo(IScheduleUpdated ScheduleUpdated, Action OnUpdateAction);

    protected override int FrameOrder => int.MinValue;

    /// <summary>False when the component is registered already. May be called from any thread.</summary>
    public bool RegisterScheduleUpdated(IScheduleUpdated scheduleUpdated, Action onUpdateAction)
    {
        lock (_executionsLock)
        {
            if (IndexOf(scheduleUpdated) >= 0)
                return false;

            _executions.Add(new ScheduleUpdatedInfo(scheduleUpdated, onUpdateAction));
            return true;
        }
    }

    /// <summary>False when the component is not registered. May be called from any thread.</summary>
    public bool UnregisterScheduleUpdated(IScheduleUpdated scheduleUpdated)
    {
        lock (_executionsLock)
        {
            var index = IndexOf(scheduleUpdated);
            if (index < 0)
                return false;

            _executions.RemoveAt(index);
            return true;
        }
    }

    protected override void OnStart()
    {
        base.OnStart();
        Host.Name = nameof(ScheduleUpdateManager);
    }

    protected override void HandleFrame()
    {
        for (var i = 0; TryGetAction(i, out var action); i++)
        {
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

    // the lock is not held during a call: a worker that waits for it may be what the call waits for
    private bool TryGetAction(int index, out Action action)
    {
        lock (_executionsLock)
        {
            var exists = index < _executions.Count;
            action = exists ? _executions[index].OnUpdateAction : null!;
            return exists;
        }
    }

    private int IndexOf(IScheduleUpdated scheduleUpdated) =>
        _executions.FindIndex(info => ReferenceEquals(info.ScheduleUpdated, scheduleUpdated));
}
