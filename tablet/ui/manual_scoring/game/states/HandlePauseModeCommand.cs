using Engine;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>Shows the totals in place of the players while the game is paused.</summary>
public sealed class HandlePauseModeCommand : ManualScoringGameCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(Controller.GamePaused, Redraw);
        Listen(Controller.GameResumed, Redraw);
    }

    private void Redraw()
    {
        var button = GameView.pauseGameButton;
        (button.Label!.Value, button.Sign!.Sprite) = Model.IsPaused ? ("Resume", Icon.Play) : ("Pause", Icon.Pause);
        ShowRunningOrPaused();
    }
}
