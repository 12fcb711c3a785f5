using System;
using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Trevano.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// The operator follows the game and steers it. What he asks for shows only once the arena tells of it; when it tells
/// nothing, he is told that.
/// </summary>
public sealed class GameActiveRunState : GameActiveMainPanelState
{
    public const string ActiveGame = "Active Game";

    private const string WinnerToCome =
        "The arena waits for somebody to choose the winner,\nwhich can not be done here yet. A new game ends this one.";
    private const string NoGame = "The game is not active any more";
    private const string EndFault = "The game has not ended. Please try again";
    private const string PauseFault = "The game has not been paused. Please try again";
    private const string ResumeFault = "The game has not been resumed. Please try again";
    private const string ScoreFault = "The score has not been changed. Please try again";

    // the link gives up a request a little earlier
    private const double MostSecondsOfSilence = 6;

    private string _fault = "";
    private string _correctedTeamId = "";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        GameController.ChangedGameState.Add(OnGameStateChanged);
        GameController.ChangedTeamScore.Add(OnTeamScoreChanged);
        Panel.OnTeamScoreChanged.Add(ChangeTeamScore);
        Listen(Panel.BtnEndGame.Clicked, OnEndGameClicked);
        Listen(Panel.BtnPauseGame.Clicked, OnPauseButtonClicked);
        StateMachine.Execute<DetectTeamScoreCommand>();
        ExecuteOn<DetectTimeLeftCommand>(Controller.Host);
        OnGameStateChanged(Model.Game.State);
    }

    protected override void OnReleaseResources()
    {
        GameController.ChangedGameState.Remove(OnGameStateChanged);
        GameController.ChangedTeamScore.Remove(OnTeamScoreChanged);
        Panel.OnTeamScoreChanged.Remove(ChangeTeamScore);
        base.OnReleaseResources();
    }

    protected override void SetInteractable(bool isInteractible)
    {
        base.SetInteractable(isInteractible);
        Panel.BtnEndGame.Interactable = Panel.BtnPauseGame.Interactable = isInteractible;
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        SetInteractable(true);
        // a score that was not taken gives way to the true one
        foreach (var team in Model.LstTeams) team.SetChanged();
        UIManager.ShowWarningDialog(_fault);
    }

    private void OnGameStateChanged(GameStateDto state)
    {
        if (!IsRunning) return;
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

    private void OnTeamScoreChanged(string teamId, int score)
    {
        if (_fault == ScoreFault && teamId == _correctedTeamId) UnscheduleUpdate();
    }

    private void OnEndGameClicked()
    {
        SetInteractable(false);
        Ask(GameController.EndGame, EndFault);
    }

    private void OnPauseButtonClicked()
    {
        if (Model.IsPaused) Ask(GameController.UnPause, ResumeFault);
        else Ask(GameController.Pause, PauseFault);
    }

    private void ChangeTeamScore(string teamId, int score)
    {
        _correctedTeamId = teamId;
        Ask(() => GameController.SetTeamsScore(new Dictionary<string, int> { [teamId] = score }), ScoreFault);
    }

    private void Ask(Action request, string fault)
    {
        if (GameController.CurrentGame is null)
        {
            SetInteractable(true);
            UIManager.ShowWarningDialog(NoGame);
            return;
        }
        request();
        _fault = fault;
        ScheduleUpdate(MostSecondsOfSilence, repeat: false);
    }
}
