using System;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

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
        if (_model.Game is not { TimeInfo: var time } game) return;
        var before = (_model.GameTime, _model.RemainingStartDelay, _model.IsPaused);
        // only the clock of a game in play has gone on since the arena told of it
        var isPlaying = game.State == GameStateDto.Playing;
        if (isPlaying) _model.RemainingStartDelay = (int)time.CalculateRemaningStartDelay();
        var duration = isPlaying ? time.CalculateCurrentGameDuration() : time.ElapsedPlayingTime;
        _model.GameTime = (int)(time.TotalGameDuration > 0 ? Math.Max(0, time.TotalGameDuration - duration) : duration);
        _model.IsPaused = game.State.IsPause();
        if (isFirst || before != (_model.GameTime, _model.RemainingStartDelay, _model.IsPaused)) _model.SetChanged();
    }
}
