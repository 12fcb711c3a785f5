using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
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

    [Sample("pop-up-password-required")]
    private static void Show(StageDriver driver)
    {
        SampleTablet.Start(driver);
        driver.Show("Gallery");
        UIManager.OpenPopUp<ManualScoringPasswordRequiredPopupController>();
        driver.Frames(2);
        driver.Type("guess");
        driver.Tap("Confirm");
    }
}
