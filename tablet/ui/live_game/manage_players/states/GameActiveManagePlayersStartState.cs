/*
 * Offers the players who are deferred and ready, and sends the ticked ones to the arena as one
 * start request, outside the pending changes.
 */
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator lets deferred players into the game.</summary>
public sealed class GameActiveManagePlayersStartState() : GameActiveManagePlayersSelectingState("Select the players to start")
{
    private const string StartFault = "The players have not been started. Please try again";

    protected override bool CanBeSelected(PlayerProxy player) => player.PlayerInGameState == JoinedPlayerInGameStateDto.DeferredReady;

    /// <summary>
    /// The same state that allows selection also marks a player as not yet started when the outcome
    /// is checked.
    /// </summary>
    protected override void OnBtnActionClicked() =>
        SendForSelected(GameController.StartGameForPlayers, StartFault, static state => state == JoinedPlayerInGameStateDto.DeferredReady);
}
