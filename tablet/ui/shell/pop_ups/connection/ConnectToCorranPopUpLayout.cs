/*
 * Builds the scene tree of the connection pop-up and hands its parts to a new controller by
 * assignments inside the tree expression.
 */
using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps.ConnectToCorran;

internal static class ConnectToCorranPopUpLayout
{
    [Template("PopUps/ConnectToCorran/ConnectToCorranPopUp")]
    private static SceneObject ConnectToCorranPopUp()
    {
        var popUp = new ConnectToCorranPopUpController();
        // The spinner and the warning start hidden because the states switch them on. The button's
        // label is only a first value: ShowButton replaces it each time a state offers an action.
        return PopUp(DialogWith(
            Column(Space.M,
                Captioned("IP address", Row(Space.M,
                    popUp.InptIp = Field("192.168.0.10").Named("address field").High(Measure.ControlL).FillWidth(),
                    popUp.Progress = Spinner(64).Hidden())),
                popUp.TxtIncompatibleVersion = Body("").In(Theme.Warning).Lines(4).Hidden()),
            Title("Arena connection"),
            Body("The address of the arena server in the local network."),
            popUp.CloseButton = Secondary("Close"),
            popUp.BtnConnect = Primary("Connect").Extended())).With(popUp);
    }
}
