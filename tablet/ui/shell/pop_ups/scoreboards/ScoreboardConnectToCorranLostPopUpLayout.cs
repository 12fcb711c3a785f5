using Engine;
using Trevano.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps.Scoreboards;

internal static class ScoreboardConnectToCorranLostPopUpLayout
{
    [Template("PopUps/Scoreboards/ScoreboardConnectToCorranLostPopUp")]
    private static SceneObject ConnectionLost()
    {
        var close = Secondary("Close");
        return PopUp<ScoreboardConnectToCorranLostPopUpController>(c => close.Clicked.Add(c.ClosedPopUp),
            Dialog(Title("Warning"), Body("Connection to Corran lost. The scoreboard goes on as soon as it is back."), close));
    }
}
