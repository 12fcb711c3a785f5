/*
 * Applies a team change to the stored player first and only then tells the controller, so that
 * whatever reacts there already finds the new team id.
 */
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>A player went to another team.</summary>
[RegisterGameNotificationProcessor(CorranCustomerNotificationType.PLAYER_TEAM_CHANGED)]
public sealed class PlayerTeamChangedNotificationProcessor(GameController gameController)
    : GameNotificationProcessor<PlayerTeamChangedNotification>(gameController)
{
    protected override void DoProcess(PlayerTeamChangedNotification notification)
    {
        // An unknown player ends it here: no change, and no word to the controller.
        if (FindPlayer(notification.PlayerId, "Unable to find player with id '{0}' to change team") is not { } player) return;
        player.TeamId = notification.NewTeamId;
        GameController.OnPlayerTeamChanged(player);
    }
}
