using System.Collections.Generic;
using Trevano.UI;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Takes the player out of the pool again and leaves.</summary>
public sealed class ProfileRemoveFromPoolState : ProfileSceneState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.EnableButtons(false);
        var arena = CorranGateway.Instance.PlayersPool;
        When(arena.DeletePlayersFromPool([Model.Profile.PlayerId]), ReturnToSignIn,
            () => When(arena.GetPlayersInPool(), OnPoolKnown, OnNotRemoved));
    }

    private void OnPoolKnown(Dictionary<int, List<PlayerInPoolDto>> pool)
    {
        if (IsIn(pool)) OnNotRemoved();
        else ReturnToSignIn();
    }

    /// <summary>The profile does not wait for the OK: the player may have walked off.</summary>
    private void OnNotRemoved()
    {
        UIManager.ShowWarningDialog("Unable to take you off the waiting list. Please tell the staff");
        ReturnToSignIn();
    }
}
