using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Reports the game's pauses; the kinds of box that have events of their own add those.</summary>
public class UtilityBoxDisplayEventController : BoxEventListener, IUtilityBoxDisplayEventController
{
    private bool _isPaused;

    public Signal<bool> GamePaused { get; } = new();
    public Signal<string> Error { get; } = new();

    protected override void OnStart()
    {
        base.OnStart();
        Listen(GameController.Instance.ChangedGameState, OnChangedGameState);
        Listen(GameController.Instance.ChangedGame, CatchUp);
        CatchUp();
    }

    protected override void OnBoxEvent(AccessoryEventDto boxEvent) { }

    private void OnChangedGameState(GameStateDto state)
    {
        if (!state.IsPause() && !_isPaused) return;
        _isPaused = state.IsPause();
        GamePaused.Raise(_isPaused);
    }

    /// <summary>A pause that began or ended unseen is only found in the game's record.</summary>
    private void CatchUp()
    {
        if (GameController.Instance.CurrentGame is { } game && game.State.IsPause() != _isPaused) OnChangedGameState(game.State);
    }
}
