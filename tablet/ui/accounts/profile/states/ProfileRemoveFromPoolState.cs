using Trevano.UI;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Takes the player out of the pool again and leaves.</summary>
public sealed class ProfileRemoveFromPoolState : ProfileSceneState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.EnableButtons(false);
        When(CorranGateway.Instance.PlayersPool.DeletePlayersFromPool([Model.Profile.PlayerId]), ReturnToSignIn, OnNotRemoved);
    }

    /// <summary>The profile does not wait for the OK: the player may have walked off.</summary>
    private void OnNotRemoved()
    {
        UIManager.ShowWarningDialog("Unable to take you off the waiting list. Please tell the staff");
        ReturnToSignIn();
    }
}
