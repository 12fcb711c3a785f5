/*
 * Answers a query for chosen ids once the query for all players has settled: it waits on that
 * query's token while the status is Loading, completes at once otherwise, and hands back its own
 * result either way.
 */
using System.Collections.Generic;
using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>Answers a query for some players from the query for all.</summary>
internal sealed class GetPlayersByIdProcessor(ArenaPlayersServiceImpl service, HashSet<int> playerIds)
{
    private readonly GetPlayersResultImpl _result = new();

    public IGetPlayersResult Process(IGetPlayersResult allPlayers)
    {
        if (allPlayers.Status == GetPlayersResultStatus.Loading)
            allPlayers.AsyncToken.AddResponder(new AsyncResponder<IGetPlayersResult>(Complete));
        else
            Complete(allPlayers);
        return _result;
    }

    private void Complete(IGetPlayersResult allPlayers)
    {
        // Only the status of allPlayers counts here; the players themselves come from the
        // service's look-up.
        if (allPlayers.Status == GetPlayersResultStatus.Loaded) _result.FireCallbackOnLoaded(service.FindPlayersById(playerIds));
        else _result.FireCallbackOnError();
    }
}
