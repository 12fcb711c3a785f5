/*
 * Shows the state, hint and teams of the current game and lets the operator start it. OnStart
 * registers the listeners, leaves for the admin scene when there is no game, and otherwise paints
 * everything once by hand. After that, signals repaint it. A tap sends the start request, and its
 * answer leads to a wait for the game or to a described fault.
 */
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows how far the game is and starts it once it is ready.</summary>
public sealed class GameStartingRunState : GameStartingState
{
    private const string StartFault = "The game has not started. Please try again";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(GameBrowserUIManager.Instance.Activated, Restart);
        Listen(View.BtnStartGame.Clicked, OnStartGameClicked);
        if (GameController.CurrentGame is not { } game)
        {
            Controller.LoadScene<AdminSceneController>();
            return;
        }
        // Paints the state the game is in now, rather than waiting for its next change.
        OnGameStateChanged(game.State);
        AwaitStart();
        ShowGame();
        Listen(GameController.PlayerAddedToGame, ShowGame);
        Listen(GameController.PlayerRemovedFromGame, ShowGame);
        Listen(GameController.PlayerTeamChanged, ShowGame);
    }

    protected override void OnGameStateChanged(GameStateDto state)
    {
        var isReady = state == GameStateDto.Ready;
        // Ready alone is not enough: with 5 seconds still to run the button stays off, and it
        // takes another call at 0 to turn it on.
        View.BtnStartGame.Interactable = isReady && GameController.SecondsToMoveOn == 0;
        View.ObjLoading.Active = !isReady;
        View.ObjReady.Active = isReady;
        View.TxtState.Value = state.ToString();
        View.TxtHint.Value = state switch
        {
            GameStateDto.Setup => "The arena is preparing the guns",
            GameStateDto.Ready => "Start when everybody is in place",
            GameStateDto.Starting => "The game is about to begin",
            _ => "Waiting for the arena",
        };
    }

    private void ShowGame()
    {
        if (GameController.CurrentGame is { } game) View.ShowGame(game);
    }

    private void OnStartGameClicked()
    {
        When(GameController.StartGame(), OnStartGame, OnUnanswered);
        SetInteractible(false);
    }

    private void OnStartGame(ChangeGameStateResponse response)
    {
        if (response.Error is { } error) GoOnAfter(GameSetupFaults.Describe(error));
        else AwaitStart();
    }

    /// <summary>The way back is free meanwhile.</summary>
    private void AwaitStart()
    {
        // Runs on opening the screen as well as after a successful request, so a wait already
        // under way is taken up with the seconds still left. At 0 there is nothing to wait for,
        // and only the back button changes.
        View.BtnBack.Interactable = true;
        if (GameController.SecondsToMoveOn is > 0 and var seconds) AwaitGame(StartFault, seconds);
    }
}
