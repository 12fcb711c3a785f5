namespace Zorvex.CorranCustomer.UI;

/// <summary>A state or command of the waivers screen.</summary>
public abstract class WaiversState : UICorranCustomerCommand<WaiversSceneController>
{
    protected WaiversPopUpModel Model => Controller.Model;
    protected WaiversPopUpView View => Controller.View;

    protected void OpenProfile() =>
        Controller.LoadScene<ProfileSceneController>([new ProfileSceneController.InputParams(Model.VelkanPlayer, Model.AccountConfirmed)]);
}
