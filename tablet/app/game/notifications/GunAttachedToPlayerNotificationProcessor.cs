/*
 * Gives the player the gun from the notification and reports him; for an unknown player it logs a
 * warning and reports nothing.
 */
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>A player took a gun.</summary>
[RegisterGameNotificationProcessor(CorranCustomerNotificationType.GUN_ATTACHED_TO_PLAYER)]
public sealed class GunAttachedToPlayerNotificationProcessor(GameController gameController)
    : GameNotificationProcessor<GunAttachedToPlayerNotification>(gameController)
{
    protected override void DoProcess(GunAttachedToPlayerNotification notification)
    {
        if (FindPlayer(notification.PlayerId, "Unable to find player with id '{0}' to update attachment of gun") is not { } player) return;
        // Later device notifications find the player by this gun's id, so it has to be the new
        // one.
        player.Gun = notification.Gun;
        GameController.OnGunAttachedToPlayer(player);
    }
}
