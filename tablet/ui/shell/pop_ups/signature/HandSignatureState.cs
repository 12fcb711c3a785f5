namespace Zorvex.CorranCustomer.UI.PopUps.HandSignature;

/// <summary>A state of the signature pop-up.</summary>
public abstract class HandSignatureState : UICorranCustomerCommand<HandSignaturePopUpController>
{
    protected HandSignaturePopUpView View => Controller.View;
}
