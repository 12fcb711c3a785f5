using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Puts the player into the tablet's default deck.</summary>
public sealed class ProfileAddToPoolState : ProfileSceneState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        When(CorranGateway.Instance.PlayersPool.EnterPlayerToArena(Model.Profile.PlayerId, AppModel.Instance.DefaultDeckId),
            () => GoOn(isInPool: true), () => GoOn(isInPool: false));
    }

    private void GoOn(bool isInPool)
    {
        View.TxtWarning.Active = !isInPool;
        Controller.StateMachine.ApplyState<ProfileSceneReadyState>();
    }
}
