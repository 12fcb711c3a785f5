using System;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Works a panel's End and Pause. What the operator asks for shows only once the arena tells of it; he is told of each request
/// that fails.
/// </summary>
public sealed class SteerGameCommand : GameActiveCommand
{
    /// <summary>Nobody has to stay until the arena has told what becomes of the game.</summary>
    private const double MostSecondsWithoutBack = 6;

    private Parameters _panel = null!;

    /// <param name="SetInteractable">The panel takes no order while the game is ending: a second End would decide it.</param>
    public sealed record Parameters(Button End, Button Pause, Action<bool> SetInteractable);

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _panel = (Parameters)args[0]!;
        Listen(_panel.End.Clicked, OnEndGameClicked);
        Listen(GameEnding.Instance.Failed, () => _panel.SetInteractable(true));
        Run<PauseOrResumeCommand>(args: _panel.Pause);
        if (!GameEnding.Instance.IsUnderWay) return;
        _panel.SetInteractable(false);
        FreeBack();
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        FreeBack();
    }

    private void OnEndGameClicked()
    {
        if (GameController.CurrentGame is null)
        {
            Warn(GameActiveSceneController.NoGame);
            return;
        }
        _panel.SetInteractable(false);
        ScheduleUpdate(MostSecondsWithoutBack, repeat: false);
        GameEnding.Instance.Order();
    }

    private void FreeBack() => View.BtnBack.Interactable = true;
}
