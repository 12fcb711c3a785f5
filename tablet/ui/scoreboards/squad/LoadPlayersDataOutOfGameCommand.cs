/*
 * Takes player ids, asks the register for them, and finishes with the players found.
 */
using System.Collections.Generic;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Looks the players with these ids up in the arena's register.</summary>
public sealed class LoadPlayersDataOutOfGameCommand : StateCommand
{
    public List<ArenaPlayerInfo> Players { get; private set; } = [];

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var result = AppController.Instance.Admin.ArenaPlayersService.GetPlayersById([.. (List<int>)args[0]!]);
        // The answer is either there at once or follows through the token; both ways end in
        // OnEnded.
        if (result.Status != GetPlayersResultStatus.Loading) OnEnded(result);
        else result.AsyncToken.AddResponder(new AsyncResponder<IGetPlayersResult>(Lifetime.Guard<IGetPlayersResult>(OnEnded)));
    }

    private void OnEnded(IGetPlayersResult result)
    {
        Players = [.. result.Players ?? []];
        // A null list is a failure, an empty one a success, though Players is empty in both cases.
        FinishCommand(result.Players is not null);
    }
}
