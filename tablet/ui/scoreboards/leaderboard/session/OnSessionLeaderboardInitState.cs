using System.Collections.Generic;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Loads the last session, and once more when a lost link returns before it is there.</summary>
public sealed class OnSessionLeaderboardInitState : OnSessionLeaderboardState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.ScrollAdapter.Reset();
        View.ShowLoading();
        ListenToLink(isUp =>
        {
            if (isUp) Controller.StateMachine.ApplyState<OnSessionLeaderboardInitState>();
        });
        When(CorranGateway.Instance.Arena.GetLastSessionPlayers(), OnLoaded, () => View.ShowLoadEnded(success: false));
    }

    private void OnLoaded(List<JoinedPlayerDto> players)
    {
        Model.PlayersData = SessionRanking.Of(players);
        Controller.StateMachine.ApplyState<OnSessionLeaderboardReadyState>();
    }
}
