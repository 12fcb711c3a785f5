namespace Zorvex.CorranCustomer.UI;

/// <summary>Turns from the roster to the page on which players are picked.</summary>
public sealed class AdminUsersSceneAddPlayersInitState : AdminUsersSceneState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller.View.ViewStack.SelectedView = Controller.View.AddPlayersSubview;
        Controller.StateMachine.ApplyState<AdminUsersSceneAddPlayersReadyState>();
    }
}
