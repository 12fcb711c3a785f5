/*
 * Shared start of the states with a server at the other end: locks the address field, fills it
 * from the model and offers Disconnect, which hands over to the processing state.
 */
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI.PopUps.ConnectToCorran;

/// <summary>There is a server at the other end; the link can be closed.</summary>
public abstract class ConnectToCorranHasConnectionState : ConnectToCorranState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // Hidden first; the incompatible state switches it on again after this base call.
        PopUp.TxtIncompatibleVersion.Host.Active = false;
        PopUp.InptIp.Interactable = false;
        PopUp.InptIp.Value = Connection.CorranIp;
        ShowButton("Disconnect", OnDisconnectClick);
    }

    private void OnDisconnectClick()
    {
        HideButton();
        CorranClientAdapter.Instance.Disconnect();
        PopUp.StateMachine.ApplyState<ConnectToCorranProcessingState>();
    }
}
