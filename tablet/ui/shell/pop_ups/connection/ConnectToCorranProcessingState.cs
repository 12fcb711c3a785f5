using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran;

namespace Zorvex.CorranCustomer.UI.PopUps.ConnectToCorran;

/// <summary>Waits until the link stands or is off.</summary>
public sealed class ConnectToCorranProcessingState : ConnectToCorranState, IObserver
{
    public const string kCancel = "Cancel";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller.TxtIncompatibleVersion.Host.Active = false;
        Controller.InptIp.Value = Controller.CurrentIp = Connection.CorranIp;
        Controller.InptIp.Interactable = false;
        Controller.Progress.Active = true;
        Connection.AddObserver(this);
        FollowLink();
        if (IsRunning) ShowButton(kCancel, OnCancelClick);
    }

    public void OnObjectChanged(Observable observable)
    {
        if (IsRunning) FollowLink();
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        Connection.RemoveObserver(this);
        Controller.Progress.Active = false;
    }

    private void FollowLink()
    {
        HideButton();
        switch (Connection.State)
        {
            case CorranClientState.Connected:
                Controller.StateMachine.ApplyState<ConnectToCorranOnlineState>();
                break;
            case CorranClientState.Incompatible:
                Controller.StateMachine.ApplyState<ConnectToCorranIncompatibleState>();
                break;
            case CorranClientState.Disconnected:
                Controller.StateMachine.ApplyState<ConnectToCorranOfflineState>();
                break;
        }
    }

    private static void OnCancelClick()
    {
        CorranClientAdapter.Instance.Disconnect();
        Connection.State = CorranClientState.Disconnected;
        Connection.SetChanged();
    }
}
