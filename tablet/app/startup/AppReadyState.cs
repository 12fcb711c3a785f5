/*
 * Opens the gateway to the arena first, then saves the model whenever it reports a change, and
 * starts the commands that watch the connection and provide diagnostics.
 */
using System.Net;
using Trevano;
using Trevano.UI.Diagnostics;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.GlobalServer;

namespace Zorvex.CorranCustomer;

/// <summary>The application works: the arena link is open, the settings are saved as they change.</summary>
[DebugPanel]
public sealed class AppReadyState : AppState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        OpenGateway();
        // Needs the model that AppInitializeState applied.
        Listen(Controller.Model!, Controller.Model!.TrySave);
        Controller.DiagnosticCommand = Controller.StateMachine.Execute<DiagnosticCommand>(this);
        Controller.StateMachine.Execute<DetectCorranStateChangedCommand>(this);
        Controller.StateMachine.Execute<ShowConnectionToCorranLostPopupCommand>(this);
        Logger.LogFormat(GlobalServerLogChannel.GlobalServer, "Global Server endpoint: {0}", GlobalServerConfig.Instance.ServicesEndpoint);
    }

    private static void OpenGateway()
    {
        CorranClientAdapter.ClientVersion = AppConfig.AppFullVersion ?? "";
        // Looks the address up at each call, so a change in the settings counts at the next one.
        // Anything that is not an IP address, such as a host name, gives null. Has to be set
        // before Activate.
        CorranClientAdapter.FindServer = () =>
        {
            var connection = AppModel.Instance.CorranConnection;
            return IPAddress.TryParse(connection.CorranIp, out var address) ? new IPEndPoint(address, connection.CorranPort) : null;
        };
        CorranGateway.Instance.Activate();
    }
}
