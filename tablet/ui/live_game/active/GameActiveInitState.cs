namespace Zorvex.CorranCustomer.UI;

/// <summary>Takes in the game as it is now, for the main panel.</summary>
public sealed class GameActiveInitState : GameActiveMainPanelState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (Controller.LoadGame(Panel)) StateMachine.ApplyState<GameActiveRunState>();
    }
}
