/*
 * Builds a dialog with the application's name and version, whose only button is handed to the
 * controller as the one that closes it.
 */
using Engine;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps;

internal static class InfoNotificationPopUpLayout
{
    [Template("PopUps/InfoNotificationPopUp")]
    private static SceneObject InfoNotificationPopUp()
    {
        var popUp = new InfoNotificationPopUpController();
        var about = Body($"{AppConfig.ProjectName} {AppConfig.AppFullVersion}");
        return PopUp(Dialog(Title("Information"), about, popUp.CloseButton = Secondary("Close"))).With(popUp);
    }
}
