/*
 * Asks for the PIN again and leaves the comparison to ConfirmPin.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>Waits for the new PIN a second time.</summary>
public sealed class NewPinVerificationState : PasswordUpdateState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.AskForPin("Verify your new pin");
        // Takes down the mismatch message that ConfirmPin put up before it went back to the first
        // entry.
        View.ShowPinFault("");
        Listen(View.PinPanel.ProceedClicked, ConfirmPin);
        Listen(View.Back.Clicked, () => StateMachine.ApplyState<NewPinState>());
        Listen(View.Skip.Clicked, Skip);
    }
}
