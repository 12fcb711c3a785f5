using Engine;
using Engine.UI;
using Trevano.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps.ManualScoringGame;

internal static class ManualScoringPasswordRequiredPopupLayout
{
    [Template("PopUps/ManualScoringGame/ManualScoringPasswordRequiredPopup")]
    private static SceneObject PasswordRequired()
    {
        var (password, error) = (SecretField("Password"), Fault("Wrong password", out _).Hidden());
        var (cancel, confirm) = (Secondary("Cancel"), Primary("Confirm"));
        return PopUp<ManualScoringPasswordRequiredPopupController>(
            c => (c.PasswordInputField, c.ErrorMessage, c.CancelButton, c.ConfirmButton) = (password, error, cancel, confirm),
            DialogWith(Column(Space.S, password.High(Measure.ControlL), error), Title("Password required"),
                Body("Enter the administrator password to go on."), cancel, confirm));
    }
}
