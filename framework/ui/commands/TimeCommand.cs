using System;
using System.Globalization;
using Trevano.Core;

namespace Trevano.UI.Commands;

/// <summary>Succeeds after the number of seconds it was started with.</summary>
public class TimeCommand : StateCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        ScheduleUpdate(Convert.ToDouble(args[0], CultureInfo.InvariantCulture), false);
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        FinishCommand(true);
    }
}
