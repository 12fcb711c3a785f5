/*
 * Takes a player out of the current game, or only marks him as having left when the game is in the
 * Playing state. Only an actual removal is reported to the GameController.
 */
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Whoever leaves while the game is played keeps his place in its results.</summary>
[RegisterGameNotificationProcessor(CorranCustomerNotificationType.PLAYER_REMOVED_FROM_GAME)]
public sealed class PlayerRemovedFromGameNotificationProcessor(GameController gameController)
    : GameNotificationProcessor<PlayerRemovedFromGameNotification>(gameController)
{
    protected override void DoProcess(PlayerRemovedFromGameNotification notification)
    {
        var player = Game.FindPlayer(notification.PlayerId);
        // Set before the check below, so that a player who stays listed is marked as well.
        player?.HasLeft = true;
        // Only Playing keeps him: in a paused game he is removed from the list and reported.
        if (player is null || Game.State == GameStateDto.Playing)
        {
            Warn("Unable to find player with id '{0}' to remove it from game", notification.PlayerId);
            return;
        }

        Game.Players.Remove(player);
        GameController.OnPlayerRemovedFromGame(player);
    }
}
