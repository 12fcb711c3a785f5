using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A step from a password of letters to a PIN.</summary>
public abstract class PasswordUpdateState : UICorranCustomerCommand<PasswordUpdateController>
{
    protected PasswordUpdateView View => Controller.View;
    protected PasswordUpdateModel Model => Controller.Model;
    protected StateMachine StateMachine => Controller.StateMachine;

    protected void ReturnToSignIn() => Controller.LoadScene<LoginSceneController>();

    /// <summary>Saves the PIN on the panel if it is the one that was typed first.</summary>
    protected void ConfirmPin()
    {
        if (View.PinPanel.Pin != Model.Pin)
        {
            View.ShowPinFault(LoginFault.PinsDiffer);
            StateMachine.ApplyState<NewPinState>();
        }
        else if (ViewModeService.VerifyCorranAccessibility(true)) StateMachine.ApplyState<SaveNewPinState>();
    }

    /// <summary>Goes on with the old password.</summary>
    protected void Skip()
    {
        if (ViewModeService.VerifyCorranAccessibility(true)) StateMachine.ApplyState<LoadPlayerProfileState>();
    }
}
