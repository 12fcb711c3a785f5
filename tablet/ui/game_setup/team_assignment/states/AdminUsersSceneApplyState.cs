/*
 * Sends the pending changes and shows the progress slider while this state runs. Success clears
 * the changes and loads the game anew; a fault leads back to the ready state with the changes
 * still in the model.
 */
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
        var call = Model.Result.Send(Model.GameId);
        When(call, _ => OnApplied(), null);
        call.TellOutcome(isDone: () => IsRunning && Model.Result.IsEmpty, afterFault: Lifetime.Guard(GoToReady));
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        View.SldrApplyProgress.Host.Active = false;
        Controller.Model?.Progress = null;
    }

    private void OnApplied()
    {
        // Must precede the change of state: the init state would replay changes that are still
        // pending.
        Model.Result.Clear();
        Controller.StateMachine.ApplyState<AdminUsersSceneInitGameState>();
    }
}
