namespace Zorvex.CorranCustomer.UI;

/// <summary>Takes in the game as it is now, for the button panel.</summary>
public sealed class GameActiveButtonsInitState : GameActiveState<GameActivePanelButtonsView>
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (Controller.LoadGame(Panel)) StateMachine.ApplyState<GameActiveButtonsRunState>();
    }
}
