using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The screen, which is an <see cref="IVisitorScreen"/>, forgets a visitor who has walked off. Staff are not hurried.</summary>
public sealed class IdleTimeOutAttribute(double seconds = 60) : UIControllerTriggerAttribute
{
    public override void OnControllerStart(UIController controller)
    {
        if (!OperatorGate.IsOpen) Command.ExecuteOn<IdleTimeOutCommand>(controller.Host, (IVisitorScreen)controller, seconds);
        FinishTrigger();
    }
}
