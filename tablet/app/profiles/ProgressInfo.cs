/*
 * Adds up planned and finished actions and tells its observers after each change.
 */
using System;
using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>Counts how many of the planned actions are done.</summary>
public sealed class ProgressInfo : DomainObject
{
    public int TotalActions { get; private set; }
    public int CompletedActions { get; private set; }
    /// <summary>
    /// With 1 of 4 done this is 0.25; nothing planned gives 0, and 5 of 4 stays at 1.
    /// </summary>
    public float Value => TotalActions == 0 ? 0 : Math.Clamp((float)CompletedActions / TotalActions, 0, 1);

    public void AddAction(int count)
    {
        TotalActions += count;
        SetChangedAndCommit();
    }

    public void CompleteAction()
    {
        CompletedActions++;
        SetChangedAndCommit();
    }
}
