namespace Zorvex.CorranCustomer.UI;

public sealed class GameStartingInitState : GameStartingState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        SetInteractible(false);
        Controller.StateMachine.ApplyState<GameStartingRunState>();
    }
}
