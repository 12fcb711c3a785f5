/*
 * Adds the notified player to the current game, or updates him in place if his id is already
 * listed, so that one id keeps one entry. Both ways end in the same report to the GameController.
 */
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>A player who is in the game already moves to the new team.</summary>
[RegisterGameNotificationProcessor(CorranCustomerNotificationType.PLAYER_ADDED_TO_GAME)]
public sealed class PlayerAddedToGameNotificationProcessor(GameController gameController)
    : GameNotificationProcessor<PlayerAddedToGameNotification>(gameController)
{
    protected override void DoProcess(PlayerAddedToGameNotification notification)
    {
        var player = Game.FindPlayer(notification.Player.Profile.Id);
        if (player is null)
        {
            player = new ActiveGamePlayerInfo(Game, notification.Player, notification.NewTeamId);
            Game.Players.Add(player);
        }
        else
        {
            Warn("Player with id '{0}' already added into game", player.Id);
            player.UpdateWith(notification.Player, notification.NewTeamId);
            // He may be listed only because he left during play; clearing the mark makes
            // ActiveGameInfo count him again when it compares pictures.
            player.HasLeft = false;
        }

        GameController.OnPlayerAddedToGame(player);
    }
}
