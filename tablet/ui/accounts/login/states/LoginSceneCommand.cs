using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the sign-in screen's states and commands.</summary>
public abstract class LoginSceneCommand : UICorranCustomerCommand<LoginSceneController>
{
    protected LoginView View => Controller.View;
    protected StateMachine StateMachine => Controller.StateMachine;
}
