/*
 * Sends the running game to the state that its phase asks for. OnStart wires the buttons and
 * starts the commands for steering, scores and clock; OnGameStateChanged then either shows the
 * game here or applies a finish or manual end state.
 */
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator follows the game and steers it.</summary>
public sealed class GameActiveRunState : GameActiveMainPanelState
{
    public const string ActiveGame = "Active Game";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(GameController.ChangedGameState, OnGameStateChanged);
        Listen(Panel.BtnManagePlayer.Clicked, OnButtonManagePlayersClicked);
        StateMachine.Execute<SteerGameCommand>(new SteerGameCommand.Parameters(Panel.BtnEndGame, Panel.BtnPauseGame, SetInteractable));
        StateMachine.Execute<DetectTeamScoreCommand>();
        // Runs on the controller's host and not in this state, so the clock outlasts a change of
        // state.
        ExecuteOn<DetectTimeLeftCommand>(Controller.Host);
        // Comes last because it may leave this state at once, for instance when the game is
        // already in GameOver.
        OnGameStateChanged(Model.Game.State);
    }

    protected override void SetInteractable(bool isInteractible)
    {
        base.SetInteractable(isInteractible);
        Panel.BtnEndGame.Interactable = Panel.BtnPauseGame.Interactable = Panel.BtnManagePlayer.Interactable = isInteractible;
    }

    private void OnButtonManagePlayersClicked() => StateMachine.ApplyState<GameActiveManagePlayersInitState>();

    private void OnGameStateChanged(GameStateDto state)
    {
        if (state is GameStateDto.Finishing or GameStateDto.GameOver) StateMachine.ApplyState<GameActiveFinishGameState>();
        else if (state != GameStateDto.ManualEnd) ShowGame(state);
        else if (Model.IsSinglPlayerWinEnable) StateMachine.ApplyState<GameActiveManualPlayerEndState>();
        else StateMachine.ApplyState<GameActiveManualEndState>();
    }

    private void ShowGame(GameStateDto state)
    {
        View.TxtTittle.Value = ActiveGame;
        Panel.BtnEndGame.Host.Active = Panel.BtnPauseGame.Host.Active = state.IsInPlay();
        // Brings the clock back if the panel still shows the result of the game before.
        Panel.ShowGame();
    }
}
