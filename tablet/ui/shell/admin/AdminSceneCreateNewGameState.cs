namespace Zorvex.CorranCustomer.UI;

/// <summary>Ends the running game, if there is one, and goes on to a new one.</summary>
public sealed class AdminSceneCreateNewGameState : AdminSceneLeavingState
{
    protected override string Fault => "The active game has not ended";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(GameController.ChangedGame, GoOn);
        Listen(GameController.ChangedGameState, GoOn);
        if (GameController.HasActiveGame) GameController.EndGame();
        else GameBrowserUIManager.Instance.Activate();
    }

    private void GoOn()
    {
        if (GameController.HasActiveGame) Wait();
        else GameBrowserUIManager.Instance.Activate();
    }
}
