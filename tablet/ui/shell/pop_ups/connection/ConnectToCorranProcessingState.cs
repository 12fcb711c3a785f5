/*
 * Shows the spinner while the link is undecided, and moves the pop-up on to the online,
 * incompatible or offline state once Connection.State names one. FollowLink makes that choice, on
 * start and again when the model reports a change. Cancel applies no state itself; it changes the
 * model and lets FollowLink react.
 */
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran;

namespace Zorvex.CorranCustomer.UI.PopUps.ConnectToCorran;

/// <summary>Waits until the link stands or is off.</summary>
public sealed class ConnectToCorranProcessingState : ConnectToCorranState
{
    public const string kCancel = "Cancel";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        PopUp.TxtIncompatibleVersion.Host.Active = false;
        // CurrentIp is what the offline state later compares the typed address with.
        PopUp.InptIp.Value = PopUp.CurrentIp = Connection.CorranIp;
        PopUp.InptIp.Interactable = false;
        PopUp.Progress.Active = true;
        Listen(Connection, FollowLink);
        FollowLink();
        // a link that stands or is off already has led on to another state
        if (IsRunning) ShowButton(kCancel, OnCancelClick);
    }

    protected override void OnReleaseResources()
    {
        // Leaving for another state ends the spinner here, so the other states need not know of
        // it.
        base.OnReleaseResources();
        PopUp.Progress.Active = false;
    }

    private void FollowLink()
    {
        HideButton();
        switch (Connection.State)
        {
            case CorranClientState.Connected:
                PopUp.StateMachine.ApplyState<ConnectToCorranOnlineState>();
                break;
            case CorranClientState.Incompatible:
                PopUp.StateMachine.ApplyState<ConnectToCorranIncompatibleState>();
                break;
            case CorranClientState.Disconnected:
                PopUp.StateMachine.ApplyState<ConnectToCorranOfflineState>();
                break;
        }
    }

    private static void OnCancelClick()
    {
        CorranClientAdapter.Instance.Disconnect();
        Connection.State = CorranClientState.Disconnected;
        // Setting State alone tells nobody; this call brings FollowLink back, which applies the
        // offline state.
        Connection.SetChanged();
    }
}
