/*
 * Gives the steps of the camera pop-up short ways to the controller's data, so what one step sets,
 * the next finds.
 */
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.PopUps.UseCamera;

/// <summary>A step on the way to a photo.</summary>
public abstract class UseCameraState : UICorranCustomerCommand<UseCameraPopUpController>
{
    protected UseCameraPopUpView View => Controller.View;
    protected StateMachine StateMachine => Controller.StateMachine;
    protected bool FrontFacing { get => Controller.FronFacing; set => Controller.FronFacing = value; }
}
