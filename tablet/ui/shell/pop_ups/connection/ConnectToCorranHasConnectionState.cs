using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI.PopUps.ConnectToCorran;

/// <summary>There is a server at the other end; the link can be closed.</summary>
public abstract class ConnectToCorranHasConnectionState : ConnectToCorranState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller.TxtIncompatibleVersion.Host.Active = false;
        Controller.InptIp.Interactable = false;
        Controller.InptIp.Value = Connection.CorranIp;
        ShowButton("Disconnect", OnDisconnectClick);
    }

    private void OnDisconnectClick()
    {
        HideButton();
        CorranClientAdapter.Instance.Disconnect();
        Controller.StateMachine.ApplyState<ConnectToCorranProcessingState>();
    }
}
