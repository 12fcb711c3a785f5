/*
 * Leaves the scene as soon as this state starts, by way of the controller's Exit.
 */
namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Leaves the display.</summary>
public sealed class UtilityBoxDisplayDeactivationState : UtilityBoxDisplayState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller.Exit();
    }
}
