/*
 * Takes the first entry of the PIN, stores it in the model and hands over to PinVerificationState,
 * which uses the same sub-view.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>Waits for the new player's PIN.</summary>
public sealed class PinRegistrationState : ProfileRegistrationState<RegisterPinSubView>
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        (SubView.Title.Value, SubView.Owner.Value) = ("Enter Pin", $"for {Model.Login}");
        // The panel still holds the digits of the other PIN step otherwise. ErrorText is left
        // alone, because PinVerificationState may just have written there that the PINs differ.
        SubView.PinPanel.ClearPinView();
        Listen(SubView.PinPanel.ProceedClicked, Proceed);
        Listen(SubView.BtnPlayerIcon.Clicked, () => Controller.OnPlayerIconClick(SubView.PlayerIcon));
        Listen(View.BtnBack.Clicked, Back);
    }

    private void Proceed()
    {
        Model.Pin = SubView.PinPanel.Pin;
        StateMachine.ApplyState<PinVerificationState>();
    }

    private void Back()
    {
        SubView.ErrorText.Value = "";
        StateMachine.ApplyState<LoginRegistrationState>();
    }
}
