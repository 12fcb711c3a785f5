/*
 * Finishes the trigger at once when the application is ready, else listens to Ready until it is.
 */
using Trevano.UI;

namespace Zorvex.CorranCustomer;

/// <summary>Holds a screen until the application has started.</summary>
public sealed class WaitForAppReadyTriggerAttribute : UIControllerTriggerAttribute
{
    public override void OnControllerStart(UIController controller)
    {
        if (AppController.Instance.IsReady) FinishTrigger();
        else AppController.Instance.Ready.Add(OnReady);
    }

    private void OnReady()
    {
        // A raise that comes before IsReady is true leaves the listener in place for the next one.
        if (!AppController.Instance.IsReady) return;
        AppController.Instance.Ready.Remove(OnReady);
        FinishTrigger();
    }
}
