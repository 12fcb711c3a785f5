/*
 * Offers finished players for selection and sends the ticked ones to the arena as one reset
 * request, without going through the pending changes.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator gives finished players a new beginning.</summary>
public sealed class GameActiveManagePlayersResetState() : GameActiveManagePlayersSelectingState("Select the players to reset")
{
    private const string ResetFault = "The players have not been reset. Please try again";

    protected override bool CanBeSelected(PlayerProxy player) => player.PlayerInGameState.IsFinished();

    /// <summary>
    /// The last argument tells a failed request from a late one: a player still finished has not
    /// been reset.
    /// </summary>
    protected override void OnBtnActionClicked() =>
        SendForSelected(GameController.ResetPlayers, ResetFault, static state => state.IsFinished());
}
