namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the options screen's state and commands.</summary>
public abstract class AdminOptionSceneState : UICorranCustomerCommand<AdminOptionsSceneController>
{
    protected AdminOptionsSceneView View => Controller.View;
}
