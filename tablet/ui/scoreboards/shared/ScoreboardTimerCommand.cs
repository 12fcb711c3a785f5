/*
 * Polls the game ten times a second and copies its shown time, start delay and pause flag into the
 * model, which notifies its observers when one of the three has changed.
 */
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Runs the clock of a scoreboard; its model tells only of whole seconds.</summary>
public sealed class ScoreboardTimerCommand : StateCommand
{
    private const double Interval = 0.1;

    private ITimerModel _model = null!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _model = (ITimerModel)args[0]!;
        ScheduleUpdate(Interval, repeat: true);
        Refresh(isFirst: true);
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        Refresh(isFirst: false);
    }

    private void Refresh(bool isFirst)
    {
        // Without a game the model is left as it is, and even the first refresh, which otherwise
        // notifies unconditionally, stays silent.
        if (_model.Game is not { } game) return;
        var before = (_model.GameTime, _model.RemainingStartDelay, _model.IsPaused);
        _model.GameTime = game.CalculateShownTime();
        _model.RemainingStartDelay = game.CalculateShownStartDelay();
        _model.IsPaused = game.State.IsPause();
        if (isFirst || before != (_model.GameTime, _model.RemainingStartDelay, _model.IsPaused)) _model.SetChanged();
    }
}
