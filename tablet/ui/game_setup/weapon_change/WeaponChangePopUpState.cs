using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The base of the pop-up's states.</summary>
public abstract class WeaponChangePopUpState : UICorranCustomerCommand<WeaponChangePopUpController>
{
    protected WeaponChangePopUpModel Model => Controller.Model;
    protected WeaponChangePopUpView MainView => Controller.View;
    protected StateMachine StateMachine => Controller.StateMachine;
}
