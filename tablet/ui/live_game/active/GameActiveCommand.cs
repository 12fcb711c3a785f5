using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of all that works on the screen of the running game.</summary>
public abstract class GameActiveCommand : UICorranCustomerCommand<GameActiveSceneController>
{
    protected GameActiveView View => Controller.View;
    protected StateMachine StateMachine => Controller.StateMachine;

    /// <summary>Only the first state begins without one.</summary>
    protected GameActiveModel Model => Controller.Model!;

    protected static IGameController GameController => CorranCustomer.GameController.Instance;
}
