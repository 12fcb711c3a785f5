using System;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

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
        var (model, time) = (Model, game.TimeInfo);
        model.IsPaused = game.State is GameStateDto.Pausing or GameStateDto.Paused or GameStateDto.Resuming;
        // the clock of a paused game stands where the arena stopped it, however long ago that was
        var elapsed = model.IsPaused ? time.ElapsedPlayingTime : time.CalculateCurrentGameDuration();
        var delay = model.IsPaused ? Math.Max(0, time.TotalStartDelay - time.ElapsedStartDelay) : time.CalculateRemaningStartDelay();
        model.GameTime = (int)(time.TotalGameDuration >= 1 ? Math.Max(0, time.TotalGameDuration - elapsed) : elapsed);
        model.RemainingStartDelay = (int)delay;
        model.SetChanged();
    }
}
