using Trevano.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Ends the running game, if there is one, and goes on to a new one. A game that waits for its winner gets him first.</summary>
public sealed class AdminSceneCreateNewGameState : AdminSceneLeavingState
{
    private string? _lastGameId;

    protected override string Fault => "The active game has not ended yet";

    /// <summary>Another tablet was quicker.</summary>
    private bool HasNextGame => GameController.CurrentGame is { } game && game.GameId != _lastGameId;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _lastGameId = GameController.CurrentGame?.GameId;
        Listen(GameController.ChangedGame, GoOn);
        Listen(GameController.ChangedGameState, GoOn);
        Listen(GameEnding.Instance.Failed, () => Controller.StateMachine.ApplyState<AdminSceneReadyState>());
        GoOn();
        if (GameController.CurrentGame is { } game && !game.State.IsFinished()) GameEnding.Instance.Order();
    }

    private void GoOn()
    {
        if (GameController is { HasActiveGame: true, CurrentGame.State: not GameStateDto.ManualEnd } && !HasNextGame) Wait();
        else GameBrowserUIManager.Instance.Activate();
        if (HasNextGame && !UIManager.IsWarned(GameBrowserUIManager.NewGameOfOthers)) Warn(GameBrowserUIManager.NewGameOfOthers);
    }
}
