/*
 * Stores how the current game ended, as winning teams or winning players, and then tells the
 * GameController. The result must be in place before that call, because whoever reacts to it reads
 * the winners from the game.
 */
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>The screens see the winners before the game is cleared.</summary>
[RegisterGameNotificationProcessor(CorranCustomerNotificationType.GAME_OVER_RESULTS)]
public sealed class GameOverResultsNotificationProcessor(GameController gameController)
    : GameNotificationProcessor<GameOverResultsNotification>(gameController)
{
    protected override void DoProcess(GameOverResultsNotification notification)
    {
        switch (notification.ResultType)
        {
            // An empty list, unlike null, makes HasResult true, so a draw counts as a known
            // result.
            case GameOverResultTypeDto.Draw:
                // an arena may name all who share it
                Game.WinTeamIds = [];
                break;
            case GameOverResultTypeDto.TeamsWin:
                // A missing list becomes empty for the same reason: the result still counts as
                // told.
                Game.WinTeamIds = notification.WinTeamIds ?? [];
                break;
            case GameOverResultTypeDto.SinglePlayerWin:
                Game.WinPlayerIds = notification.WinPlayerIds ?? [];
                break;
            default:
                // Any other result type leaves the game without a result and reports nothing.
                return;
        }

        GameController.OnGameResultsReceived();
    }
}
