using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Ends the running game, if there is one, and goes on to a new one. A game that waits for its winner gets him first.</summary>
public sealed class AdminSceneCreateNewGameState : AdminSceneLeavingState
{
    protected override string Fault => "The active game has not ended yet";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(GameController.ChangedGame, GoOn);
        Listen(GameController.ChangedGameState, GoOn);
        Listen(GameEnding.Instance.Failed, () => Controller.StateMachine.ApplyState<AdminSceneReadyState>());
        GoOn();
        if (GameController.CurrentGame is { } game && !game.State.IsFinished()) GameEnding.Instance.Order();
    }

    private void GoOn()
    {
        if (GameController is { HasActiveGame: true, CurrentGame.State: not GameStateDto.ManualEnd }) Wait();
        else GameBrowserUIManager.Instance.Activate();
    }
}
