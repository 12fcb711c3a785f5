using System;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// The operator follows the game and steers it. What he asks for shows only once the arena tells of it; he is told of each
/// request that fails.
/// </summary>
public sealed class GameActiveRunState : GameActiveMainPanelState
{
    public const string ActiveGame = "Active Game";

    private const string WinnerToCome =
        "The arena waits for somebody to choose the winner,\nwhich can not be done here yet. A new game ends this one.";
    private const string EndFault = "The game has not ended. Please try again";
    private const string PauseFault = "The game has not been paused. Please try again";
    private const string ResumeFault = "The game has not been resumed. Please try again";

    /// <summary>How long the buttons stay off for an end that the arena has accepted.</summary>
    private const double MostSecondsToEnd = 6;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(GameController.ChangedGameState, OnGameStateChanged);
        Listen(Panel.BtnEndGame.Clicked, OnEndGameClicked);
        Listen(Panel.BtnPauseGame.Clicked, OnPauseButtonClicked);
        StateMachine.Execute<DetectTeamScoreCommand>();
        ExecuteOn<DetectTimeLeftCommand>(Controller.Host);
        OnGameStateChanged(Model.Game.State);
    }

    protected override void SetInteractable(bool isInteractible)
    {
        base.SetInteractable(isInteractible);
        Panel.BtnEndGame.Interactable = Panel.BtnPauseGame.Interactable = isInteractible;
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        OnEndFault();
    }

    private void OnGameStateChanged(GameStateDto state)
    {
        if (state is GameStateDto.Finishing or GameStateDto.GameOver)
        {
            StateMachine.ApplyState<GameActiveFinishGameState>();
            return;
        }

        View.TxtTittle.Value = ActiveGame;
        Panel.BtnEndGame.Host.Active = Panel.BtnPauseGame.Host.Active = state == GameStateDto.Playing || state.IsPause();
        if (state == GameStateDto.ManualEnd) View.ShowUnavailable(Icon.Trophy, WinnerToCome);
        else Panel.ShowGame();
    }

    private void OnEndGameClicked() => Request(EndGame, () => ScheduleUpdate(MostSecondsToEnd, repeat: false), OnEndFault);

    private EmptyAsyncCall EndGame()
    {
        SetInteractable(false);
        return GameController.EndGame();
    }

    private void OnEndFault()
    {
        SetInteractable(true);
        Warn(EndFault);
    }

    private void OnPauseButtonClicked()
    {
        if (Model.IsPaused) Request(GameController.UnPause, null, () => Warn(ResumeFault));
        else Request(GameController.Pause, null, () => Warn(PauseFault));
    }

    private void Request(Func<EmptyAsyncCall> send, Action? onAccepted, Action onFault)
    {
        if (GameController.CurrentGame is null) Warn(GameActiveSceneController.NoGame);
        else When(send(), onAccepted, onFault);
    }
}
