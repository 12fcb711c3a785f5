/*
 * Builds the warning that the connection to the arena is lost. The controller has no property for
 * the Close button, so its click is wired to the controller here, before the dialog is put
 * together.
 */
using Engine;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps.Scoreboards;

internal static class ScoreboardConnectToCorranLostPopUpLayout
{
    [Template("PopUps/Scoreboards/ScoreboardConnectToCorranLostPopUp")]
    private static SceneObject ConnectionLost()
    {
        var popUp = new ScoreboardConnectToCorranLostPopUpController();
        var close = Secondary("Close");
        close.Clicked.Add(popUp.ClosedPopUp);
        return PopUp(Dialog(
            WarningSign(),
            Title("Warning"),
            Body("Connection to Corran lost. The scoreboard goes on as soon as it is back."),
            close)).With(popUp);
    }
}
