namespace Zorvex.CorranCustomer.UI;

/// <summary>Locks the buttons until the state of the game has been looked at anew.</summary>
public sealed class GameStartingInitState : GameStartingState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        SetInteractible(false);
        Controller.StateMachine.ApplyState<GameStartingRunState>();
    }
}
