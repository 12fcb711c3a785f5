/*
 * Sends the request with the buttons off and hands the outcome to ProfileSceneReadyState, which
 * turns them on again.
 */
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Puts the player into the tablet's default deck.</summary>
public sealed class ProfileAddToPoolState : ProfileSceneState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.EnableButtons(false);
        View.TxtWarning.Active = false;
        When(CorranGateway.Instance.PlayersPool.EnterPlayerToArena(Model.Profile.PlayerId, AppModel.Instance.DefaultDeckId),
            () => GoOn(isAdded: true), () => GoOn(isAdded: false));
    }

    /// <summary>
    /// False can also mean a lost answer, so the ready state then asks the pool itself.
    /// </summary>
    private void GoOn(bool isAdded) => Controller.StateMachine.ApplyState<ProfileSceneReadyState>(isAdded);
}
