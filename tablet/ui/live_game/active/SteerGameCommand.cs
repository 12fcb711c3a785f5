using System;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Works a panel's End and Pause. What the operator asks for shows only once the arena tells of it; he is told of each request
/// that fails.
/// </summary>
public sealed class SteerGameCommand : GameActiveCommand
{
    private const string EndFault = "The game has not ended. Please try again";

    /// <summary>How long an end that the arena has accepted is waited for.</summary>
    private const double MostSecondsToEnd = 6;

    private Parameters _panel = null!;

    /// <param name="SetInteractable">The panel takes no order while the game is ending: a second End would decide it.</param>
    public sealed record Parameters(Button End, Button Pause, Action<bool> SetInteractable);

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _panel = (Parameters)args[0]!;
        Listen(_panel.End.Clicked, OnEndGameClicked);
        Run<PauseOrResumeCommand>(args: _panel.Pause);
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        _panel.SetInteractable(true);
        Warn(EndFault);
    }

    private void OnEndGameClicked()
    {
        if (GameController.CurrentGame is null)
        {
            Warn(GameActiveSceneController.NoGame);
            return;
        }
        _panel.SetInteractable(false);
        var order = GameController.EndGame();
        When(order, () => ScheduleUpdate(MostSecondsToEnd, repeat: false), () => _panel.SetInteractable(true));
        order.TellIfUndone(EndFault, static game => !game.State.IsFinished());
    }
}
