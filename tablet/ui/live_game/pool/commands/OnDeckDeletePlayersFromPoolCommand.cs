using System.Collections.Generic;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Takes the players whose ids it is given out of the pool, as one step of the model's progress. It succeeds once the request has
/// ended, however that was.
/// </summary>
public sealed class OnDeckDeletePlayersFromPoolCommand : OnDeckUsersSceneCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var playerIds = (List<int>)args[0]!;
        Model.Progress!.AddAction(1);
        if (playerIds.Count == 0) VerifOnFinish();
        else When(CorranGateway.Instance.PlayersPool.DeletePlayersFromPool(playerIds), VerifOnFinish, VerifOnFinish);
    }

    private void VerifOnFinish()
    {
        Model.Progress!.CompleteAction();
        FinishCommand(true);
    }
}
