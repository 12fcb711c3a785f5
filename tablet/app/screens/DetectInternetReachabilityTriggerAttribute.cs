using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer;

/// <summary>Watches the internet as long as the screen lives.</summary>
public sealed class DetectInternetReachabilityTriggerAttribute : UIControllerTriggerAttribute
{
    public override void OnControllerStart(UIController controller)
    {
        Command.ExecuteOn<DetectInternetReachabilityCommand>(controller.Host);
        FinishTrigger();
    }
}
