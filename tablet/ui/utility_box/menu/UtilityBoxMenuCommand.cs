namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The base of the box menu's commands and states.</summary>
public abstract class UtilityBoxMenuCommand : UICorranCustomerCommand<UtilityBoxMenuSceneController>
{
    protected UtilityBoxMenuSceneView View => Controller.View;
}
