using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI;
using Zorvex.Network.ArenaClient.Corran;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps.ConnectToCorran;

internal static class ConnectToCorranPopUpLayout
{
    [Template("PopUps/ConnectToCorran/ConnectToCorranPopUp")]
    private static SceneObject ConnectToCorranPopUp()
    {
        var (address, outdated, progress) = (Field("192.168.0.10").Named("address field"), Body("").In(Theme.Warning).Lines(4), Spinner(64).Host.Hidden());
        var (close, action) = (Secondary("Close"), Primary("Connect").Extended());
        return PopUp<ConnectToCorranPopUpController>(
            c => (c.BtnConnect, c.InptIp, c.TxtIncompatibleVersion, c.Progress, c.CloseButton) = (action, address, outdated, progress, close),
            DialogWith(
                Column(Space.M, Captioned("IP address", Row(Space.M, address.High(Measure.ControlL).FillWidth(), progress)), outdated.Hidden()),
                Title("Arena connection"), Body("The address of the arena server in the local network."), close, action));
    }
}
