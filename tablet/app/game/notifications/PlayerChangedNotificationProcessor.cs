/*
 * Refreshes a listed player's states, gun and figures from a new record and reports him, or logs a
 * warning if he is unknown.
 */
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>A player has new data; his team stays.</summary>
[RegisterGameNotificationProcessor(CorranCustomerNotificationType.PLAYER_CHANGED)]
public sealed class PlayerChangedNotificationProcessor(GameController gameController)
    : GameNotificationProcessor<PlayerChangedNotification>(gameController)
{
    protected override void DoProcess(PlayerChangedNotification notification)
    {
        if (FindPlayer(notification.Player.Profile.Id, "Unable to find player with id '{0}' to update") is not { } player) return;
        // The overload without a team leaves TeamId alone; the names and level set at construction
        // stay too.
        player.UpdateWith(notification.Player);
        GameController.OnChangedPlayer(player);
    }
}
