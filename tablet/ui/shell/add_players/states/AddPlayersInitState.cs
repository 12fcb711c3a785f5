namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The panel waits for the players on offer.</summary>
public sealed class AddPlayersInitState : AddPlayersState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.ShowLoading();
        Run<AddPlayersLoadLiveModelsCommand>(_ => Controller.StateMachine.ApplyState<AddPlayersReadyState>());
    }
}
