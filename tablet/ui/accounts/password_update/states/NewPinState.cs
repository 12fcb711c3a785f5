/*
 * Stores the first entry of the PIN in the model and moves on to the state that asks for it again.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>Waits for the new PIN.</summary>
public sealed class NewPinState : PasswordUpdateState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.AskForPin("Set new 4 digit pin");
        Listen(View.PinPanel.ProceedClicked, Proceed);
        Listen(View.Back.Clicked, ReturnToSignIn);
        Listen(View.Skip.Clicked, Skip);
    }

    private void Proceed()
    {
        // ConfirmPin compares the second entry with this copy.
        Model.Pin = View.PinPanel.Pin;
        StateMachine.ApplyState<NewPinVerificationState>();
    }
}
