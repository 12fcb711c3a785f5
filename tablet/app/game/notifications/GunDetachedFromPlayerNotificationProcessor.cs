/*
 * Clears the player's gun and then reports him, while an unknown player leads only to a logged
 * warning.
 */
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>A player gave his gun back.</summary>
[RegisterGameNotificationProcessor(CorranCustomerNotificationType.GUN_DETTACHED_FROM_PLAYER)]
public sealed class GunDetachedFromPlayerNotificationProcessor(GameController gameController)
    : GameNotificationProcessor<GunDetachedFromPlayerNotification>(gameController)
{
    protected override void DoProcess(GunDetachedFromPlayerNotification notification)
    {
        if (FindPlayer(notification.PlayerId, "Unable to find player with id '{0}' to update detachment of gun") is not { } player) return;
        // With no gun he is no longer matched as a holder when that gun's state changes.
        player.Gun = null;
        GameController.OnGunDetachedFromPlayer(player);
    }
}
