using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Ends the running game, if there is one, and goes on to a new one.</summary>
public sealed class AdminSceneCreateNewGameState : AdminSceneLeavingState
{
    protected override string Fault => "The active game has not ended";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        GameController.ChangedGame.Add(OnChangedGame);
        GameController.ChangedGameState.Add(OnChangedGameState);
        if (GameController.HasActiveGame) GameController.EndGame();
        else GameBrowserUIManager.Instance.Activate();
    }

    protected override void OnReleaseResources()
    {
        GameController.ChangedGame.Remove(OnChangedGame);
        GameController.ChangedGameState.Remove(OnChangedGameState);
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
