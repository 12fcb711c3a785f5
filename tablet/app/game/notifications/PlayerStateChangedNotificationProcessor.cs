/*
 * Updates a listed player's current and previous state and reports him, or logs a warning if he is
 * unknown.
 */
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>A player has another state in the game.</summary>
[RegisterGameNotificationProcessor(CorranCustomerNotificationType.PLAYER_STATE_CHANGED)]
public sealed class PlayerStateChangedNotificationProcessor(GameController gameController)
    : GameNotificationProcessor<PlayerStateChangedNotification>(gameController)
{
    protected override void DoProcess(PlayerStateChangedNotification notification)
    {
        if (FindPlayer(notification.PlayerId, "Unable to find player with id '{0}' to update state") is not { } player) return;
        player.CurrentState = notification.NewState;
        // Both states must change together: with Disconnected now and Playing before,
        // GetCurrentState answers Playing.
        player.PreviousState = notification.PreviousState;
        GameController.OnPlayerStateChanged(player);
    }
}
