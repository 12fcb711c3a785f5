using System.Net;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer;

/// <summary>The application works: the arena link is open, the settings are saved as they change.</summary>
public sealed class AppReadyState : AppState, IObserver
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        OpenGateway();
        Controller.Model!.AddObserver(this);
        Controller.StateMachine.Execute<DetectCorranStateChangedCommand>(this);
        Controller.StateMachine.Execute<ShowConnectionToCorranLostPopupCommand>(this);
    }

    private static void OpenGateway()
    {
        CorranClientAdapter.ClientVersion = AppConfig.AppFullVersion ?? "";
        CorranClientAdapter.FindServer = () =>
        {
            var connection = AppModel.Instance.CorranConnection;
            return new IPEndPoint(IPAddress.Parse(connection.CorranIp), connection.CorranPort);
        };
        CorranGateway.Instance.Activate();
    }

    public void OnObjectChanged(Observable observable) => Controller.Model!.TrySave();

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        Controller.Model?.RemoveObserver(this);
    }
}
