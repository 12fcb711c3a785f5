using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the sign-up's states and commands.</summary>
public abstract class ProfileRegistrationCommand : UICorranCustomerCommand<ProfileRegistrationSceneController>
{
    protected ProfileRegistrationModel Model => Controller.Model;
    protected ProfileRegistrationView View => Controller.View;
    protected StateMachine StateMachine => Controller.StateMachine;
}
