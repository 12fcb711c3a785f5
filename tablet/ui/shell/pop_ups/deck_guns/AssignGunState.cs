namespace Zorvex.CorranCustomer.UI.PopUps.AssignGun;

/// <summary>The base of the states in which a deck gets its guns.</summary>
public abstract class AssignGunState : UICorranCustomerCommand<AssignGunPopUpController>
{
    protected AssignGunPopUpModel Model => Controller.Model;
    protected AssignGunPopUpView View => Controller.View;
}
