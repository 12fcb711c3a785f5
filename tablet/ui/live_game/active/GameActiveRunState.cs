using System;
using System.Collections.Generic;
using Engine;
using Trevano.Core;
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
        Listen(GameController.ChangedGameState, OnGameStateChanged);
        Listen(GameController.ChangedTeamScore, OnTeamScoreChanged);
        Listen(Panel.OnTeamScoreChanged, ChangeTeamScore);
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
        SetInteractable(true);
        // a score that was not taken gives way to the true one
        foreach (var team in Model.LstTeams) team.SetChanged();
        Warn(_fault);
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

    private void OnTeamScoreChanged(string teamId, int score)
    {
        if (_fault == ScoreFault && teamId == _correctedTeamId) UnscheduleUpdate();
    }

    private void OnEndGameClicked()
    {
        SetInteractable(false);
        Request(GameController.EndGame, EndFault);
    }

    private void OnPauseButtonClicked()
    {
        if (Model.IsPaused) Request(GameController.UnPause, ResumeFault);
        else Request(GameController.Pause, PauseFault);
    }

    private void ChangeTeamScore(string teamId, int score)
    {
        _correctedTeamId = teamId;
        Request(() => GameController.SetTeamsScore(new Dictionary<string, int> { [teamId] = score }), ScoreFault);
    }

    private void Request(Action request, string fault)
    {
        if (GameController.CurrentGame is null)
        {
            SetInteractable(true);
            Warn(NoGame);
            return;
        }
        request();
        _fault = fault;
        ScheduleUpdate(MostSecondsOfSilence, repeat: false);
    }
}
