/*
 * Requests the players of the last session and, on an answer, replaces the ranking in the shared
 * set-up and finishes with success.
 */
using System.Collections.Generic;
using Trevano;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Keeps the ranked players of the last session in the operator's set-up.</summary>
public sealed class UpdateSessionPLayersCommand : ScoreboardBrowserCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // Ties the request to the command, which disposes it when released.
        AtRelease(RepeatedRequest.Send(CorranGateway.Instance.Arena.GetLastSessionPlayers, OnPlayersReceived, OnFault).Dispose);
    }

    /// <summary>
    /// Logs only: the command stays unfinished and the former ranking remains.
    /// </summary>
    private static void OnFault() => Logger.LogWarning(AppLogChannel.ScoreboardBrowser, "Unable to get the players of the session");

    private void OnPlayersReceived(List<JoinedPlayerDto> players)
    {
        // Refilled in place and before the finish, so that whoever waits for the command finds the
        // new ranking.
        Manager.Scoreboard.SessionPlayers.Clear();
        Manager.Scoreboard.SessionPlayers.AddRange(SessionRanking.Of(players));
        FinishCommand(true);
    }
}
