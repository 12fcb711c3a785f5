using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Ends the running game, if there is one, and goes on to a new one.</summary>
public sealed class AdminSceneCreateNewGameState : AdminSceneLeavingState
{
    protected override string Fault => "The active game has not ended";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        GameController.ChangedGame += OnChangedGame;
        GameController.ChangedGameState += OnChangedGameState;
        if (GameController.HasActiveGame) GameController.EndGame();
        else GameBrowserUIManager.Instance.Activate();
    }

    protected override void OnReleaseResources()
    {
        GameController.ChangedGame -= OnChangedGame;
        GameController.ChangedGameState -= OnChangedGameState;
        base.OnReleaseResources();
    }

    private void OnChangedGame(bool replaced) => GoOn();

    private void OnChangedGameState(GameStateDto state) => GoOn();

    private void GoOn()
    {
        if (!IsRunning) return;
        if (GameController.HasActiveGame) Wait();
        else GameBrowserUIManager.Instance.Activate();
    }
}
