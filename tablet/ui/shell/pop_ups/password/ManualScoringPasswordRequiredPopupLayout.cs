/*
 * Builds the pop-up that asks for the administrator password. The controller is made first, so
 * that the input field, the error text and the buttons can be assigned to its properties while the
 * tree is put together, and it is attached to the finished root last.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps.ManualScoringGame;

internal static class ManualScoringPasswordRequiredPopupLayout
{
    [Template("PopUps/ManualScoringGame/ManualScoringPasswordRequiredPopup")]
    private static SceneObject PasswordRequired()
    {
        var popUp = new ManualScoringPasswordRequiredPopupController();
        return PopUp(DialogWith(
            Column(Space.S,
                popUp.PasswordInputField = SecretField("Password").High(Measure.ControlL),
                popUp.ErrorMessage = Fault("Wrong password", out _).Hidden()),
            Title("Password required"),
            Body("Enter the administrator password to go on."),
            popUp.CancelButton = Secondary("Cancel"),
            popUp.ConfirmButton = Primary("Confirm"))).With(popUp);
    }
}
