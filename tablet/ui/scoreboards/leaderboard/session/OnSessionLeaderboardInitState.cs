/*
 * Clears the list, shows the loading sign and requests the players of the last session; the answer
 * is ranked into the model before the ready state is applied, as that state reads its rows there.
 */
using System.Collections.Generic;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Asks for the last session until it is there.</summary>
public sealed class OnSessionLeaderboardInitState : OnSessionLeaderboardState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.ScrollAdapter.Reset();
        View.ShowLoading();
        // Bound to the release of this state, so that a late answer cannot switch states.
        AtRelease(RepeatedRequest.Send(CorranGateway.Instance.Arena.GetLastSessionPlayers, OnLoaded, OnFault).Dispose);
    }

    private void OnFault() => View.ShowLoadEnded(success: false);

    private void OnLoaded(List<JoinedPlayerDto> players)
    {
        Model.PlayersData = SessionRanking.Of(players);
        Controller.StateMachine.ApplyState<OnSessionLeaderboardReadyState>();
    }
}
