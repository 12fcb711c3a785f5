/*
 * Copies just the state from the notified record into the current game and then reports it. Teams,
 * players and times are not touched here, and listeners already find the new state on the game.
 */
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>The whole record that comes along is for the game controller.</summary>
[RegisterGameNotificationProcessor(CorranCustomerNotificationType.GAME_STATE_CHANGED)]
public sealed class GameStateChangedNotificationProcessor(GameController gameController)
    : GameNotificationProcessor<GameStateChangedNotification>(gameController)
{
    protected override void DoProcess(GameStateChangedNotification notification)
    {
        Game.State = notification.Game.State;
        GameController.OnChangedGameState(Game.State);
    }
}
