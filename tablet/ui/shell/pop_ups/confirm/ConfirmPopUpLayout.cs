using Engine;
using Trevano.UI;
using Vorbelkantis.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps.Confirm;

internal static class ConfirmPopUpLayout
{
    [Template("PopUps/Confirm/ConfirmPopUp")]
    private static SceneObject ConfirmPopUp()
    {
        // the title of a warning has its sign beside it
        var (title, description) = (Title("Warning"), Body(""));
        var (cancel, confirm) = (Secondary("Cancel").Extended(), Primary("Confirm").Extended());
        var dialog = Dialog(title, description, cancel, confirm);
        return PopUp<ConfirmPopUpController>(
            c =>
            {
                (c.TxtTittle, c.TxtDescription, c.BtnCancel, c.BtnConfirm) = (title, description, cancel, confirm);
                c.WarningSign = title.Host.Parent!.Children[0];
            },
            dialog);
    }
}
