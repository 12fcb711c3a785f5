/*
 * Builds the question dialog with empty texts and default labels; the controller fills them in on
 * start, and hides the sign and the cancel button where the parameters don't want them.
 */
using Engine;
using Vorbelkantis.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps.Confirm;

internal static class ConfirmPopUpLayout
{
    [Template("PopUps/Confirm/ConfirmPopUp")]
    private static SceneObject ConfirmPopUp()
    {
        var popUp = new ConfirmPopUpController();
        return PopUp(Dialog(
            popUp.WarningSign = WarningSign(),
            popUp.TxtTittle = Title(""),
            popUp.TxtDescription = Body(""),
            popUp.BtnCancel = Secondary("Cancel").Extended(),
            popUp.BtnConfirm = Primary("Confirm").Extended())).With(popUp);
    }
}
