using System;
using Engine.UI;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Works the button that pauses and resumes. It takes no order while the last one is under way; each change of the game's state
/// begins the screen anew, and this command with it.
/// </summary>
public sealed class PauseOrResumeCommand : GameActiveCommand
{
    private const string PauseFault = "The game has not been paused. Please try again";
    private const string ResumeFault = "The game has not been resumed. Please try again";

    /// <summary>An arena that hangs between two states must not keep the button for good.</summary>
    private const double MostSecondsToSettle = 6;

    // apart from the button's own switch, which End works
    private CanvasGroup _lock = null!;
    private string? _fault;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var button = (Button)args[0]!;
        _lock = button.Host.Get<CanvasGroup>()!;
        _lock.Interactable = Model.Game.State is not (GameStateDto.Pausing or GameStateDto.Resuming);
        if (!_lock.Interactable) AwaitNextState();
        Listen(button.Clicked, OnPauseButtonClicked);
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        GiveUp();
    }

    private void OnPauseButtonClicked()
    {
        if (GameController.CurrentGame is null)
        {
            Warn(GameActiveSceneController.NoGame);
            return;
        }
        var (send, fault, state) = Model.IsPaused
            ? ((Func<EmptyAsyncCall>)GameController.UnPause, ResumeFault, GameStateDto.Paused)
            : (GameController.Pause, PauseFault, GameStateDto.Playing);
        (_lock.Interactable, _fault) = (false, fault);
        var order = send();
        When(order, AwaitNextState, () => _lock.Interactable = true);
        order.TellIfUndone(fault, game => game.State == state);
    }

    private void AwaitNextState() => ScheduleUpdate(MostSecondsToSettle, repeat: false);

    private void GiveUp()
    {
        _lock.Interactable = true;
        if (_fault is not null) Warn(_fault);
    }
}
