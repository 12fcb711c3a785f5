/*
 * Writes a team's new score into the game, then passes id and score to the controller, which
 * therefore reacts to a team that is already up to date.
 */
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>A team has another score.</summary>
[RegisterGameNotificationProcessor(CorranCustomerNotificationType.TEAM_SCORE_CHANGED)]
public sealed class TeamScoreChangedNotificationProcessor(GameController gameController)
    : GameNotificationProcessor<TeamScoreChangedNotification>(gameController)
{
    protected override void DoProcess(TeamScoreChangedNotification notification)
    {
        if (Game.FindTeam(notification.TeamId) is not { } team)
        {
            Warn("Unable to find team with id '{0}' to update", notification.TeamId);
            return;
        }

        // The score is replaced, not added to, so the same notification handled twice gives the
        // same value.
        team.Score = notification.Score;
        GameController.OnChangedTeamScore(notification.TeamId, notification.Score);
    }
}
