/*
 * Polls the current game at each Interval and copies pause, shown time and start delay into the
 * model, whose change redraws the clock.
 */
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Runs the clock of the game as long as the screen lives.</summary>
[Singletone]
public sealed class DetectTimeLeftCommand : GameActiveCommand
{
    private const double Interval = 0.1;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        ScheduleUpdate(Interval, repeat: true);
        // Without this the model would keep its GameTime of -1 until the first tick.
        RefreshData();
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        RefreshData();
    }

    private void RefreshData()
    {
        if (GameController.CurrentGame is not { } game) return;
        Model.IsPaused = game.State.IsPause();
        Model.GameTime = game.CalculateShownTime();
        Model.RemainingStartDelay = game.CalculateShownStartDelay();
        Model.SetChanged();
    }
}
