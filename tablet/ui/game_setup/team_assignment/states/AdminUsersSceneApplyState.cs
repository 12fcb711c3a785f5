using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Sends all changes to the arena at once. They are kept until it has taken them.</summary>
public sealed class AdminUsersSceneApplyState : AdminUsersSceneState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Model.Progress = new ProgressInfo();
        View.SldrApplyProgress.Value = 0;
        View.SldrApplyProgress.Host.Active = true;
        When(Model.Result.Send(Model.GameId), OnApplied, OnFault);
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        View.SldrApplyProgress.Host.Active = false;
        Controller.Model?.Progress = null;
    }

    private void OnApplied(ManagePlayersResponse response)
    {
        Model.Result.Clear();
        Controller.StateMachine.ApplyState<AdminUsersSceneInitGameState>();
        PendingChanges.WarnOfRefusedPackages(response);
    }

    private void OnFault() => Warn(PendingChanges.UnableToApplyChanges, GoToReady);
}
