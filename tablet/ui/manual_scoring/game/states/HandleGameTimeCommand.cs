/*
 * Shows the remaining time from a timer that stops and resumes with the game and ends it on
 * finishing. A game type without a duration gets a fixed text and no timer.
 */
using Engine.UI;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>Counts the game's time down, and ends the game at zero.</summary>
public sealed class HandleGameTimeCommand : ManualScoringGameCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (!Model.GameType.GameDurationEnabled)
        {
            (GameView.gameTimeText.Value, GameView.gameTimeText.Style) = ("unlimited", TextStyle.DisplayL);
            return;
        }

        var timer = TimerService.CreateTimer();
        AtRelease(timer.Destroy);
        Listen(timer.OnValueChanged, ShowTime);
        Listen(timer.OnFinished, Controller.EndGame);
        Listen(Controller.GamePaused, timer.Stop);
        Listen(Controller.GameResumed, timer.Resume);
        // Begins after the listeners are in place; the full time is then shown without waiting for
        // a change.
        timer.Begin(Model.GameType.GameDuration);
        ShowTime(timer.RemainingTime);
    }

    private void ShowTime(float seconds) => GameView.gameTimeText.Value = TimerService.GetFormattedTime(seconds);
}
