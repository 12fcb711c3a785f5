/*
 * Compares a second entry of the PIN with the one in the model and, if they match, builds the
 * request that RegisterProfileState sends. The state stays where it is when the accessibility
 * check says no.
 */
using Zorvex.Network.Cloud.Velkan;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Waits for the new player's PIN a second time.</summary>
public sealed class PinVerificationState : ProfileRegistrationState<RegisterPinSubView>
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        (SubView.Title.Value, SubView.ErrorText.Value) = ("Verify your Pin", "");
        SubView.PinPanel.ClearPinView();
        Listen(SubView.PinPanel.ProceedClicked, Proceed);
        Listen(SubView.BtnPlayerIcon.Clicked, () => Controller.OnPlayerIconClick(SubView.PlayerIcon));
        Listen(View.BtnBack.Clicked, () => StateMachine.ApplyState<PinRegistrationState>());
    }

    private void Proceed()
    {
        Model.PinVerification = SubView.PinPanel.Pin;
        if (Model.PinVerification != Model.Pin)
        {
            // PinRegistrationState does not clear this text, so it is still read there. After 1234
            // and then 1243, the player begins again with the first entry.
            SubView.ErrorText.Value = LoginFault.PinsDiffer;
            StateMachine.ApplyState<PinRegistrationState>();
        }
        else if (ViewModeService.VerifyCorranAccessibility(true))
            StateMachine.ApplyState<RegisterProfileState>(
                new RegisterAccountRequest(Model.Login, Model.Pin, Model.Email, firstName: "", lastName: "", male: true, qvdActive: false));
    }
}
