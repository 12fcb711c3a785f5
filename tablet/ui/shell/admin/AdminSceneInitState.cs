namespace Zorvex.CorranCustomer.UI;

/// <summary>Begins to follow the arena's game and loads what the arena offers anew.</summary>
public sealed class AdminSceneInitState : AdminSceneState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        SetButtonInteractable(false);
        GameController.Activate();
        AppController.Instance.Admin.Deactivate();
        AppController.Instance.Admin.Activate();
        Controller.StateMachine.ApplyState<AdminSceneReadyState>();
    }
}
