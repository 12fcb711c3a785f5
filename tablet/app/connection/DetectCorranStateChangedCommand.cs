/*
 * Copies the state of the arena client into the connection model, once at the start and then at
 * each change. A connection to another arena than the operator's ends his sign-in before the model
 * hears of it. Losing the link clears the known arena, and a connection starts the command that
 * reads it anew.
 */
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran;

namespace Zorvex.CorranCustomer;

/// <summary>Keeps the model's picture of the arena link current.</summary>
public sealed class DetectCorranStateChangedCommand : StateCommand
{
    private static CorranClientAdapter ClientAdapter => CorranClientAdapter.Instance;
    private static CorranConnectionModel ConnectionModel => AppModel.Instance.CorranConnection;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(ClientAdapter.StateChanged, OnStateChanged);
        // The signal tells only of changes, so the present state is taken over by hand.
        OnStateChanged();
    }

    private void OnStateChanged() => SetState(ClientAdapter.State);

    private static void SetState(CorranClientState state)
    {
        // first, so that no operator's screen turns to an arena that has not let him in
        if (state == CorranClientState.Connected && AppCache.Instance.Admin is { } admin && admin.ArenaIp != ConnectionModel.CorranIp)
            EndSignIn();
        // Only the commit depends on a change; the arena below is handled even when the state is
        // the same.
        if (state != ConnectionModel.State)
        {
            ConnectionModel.State = state;
            ConnectionModel.SetChangedAndCommit();
        }

        if (state is CorranClientState.Disconnected or CorranClientState.Connecting) AppModel.Instance.Arena = null;
        else if (state == CorranClientState.Connected) AppController.Instance.StateMachine.Execute<ReadCorranArenaInfoCommand>();
    }

    /// <summary>
    /// Whether the cloud client is authorized decides which trust call is made, before the operator
    /// is signed out and the sign-in screen loads.
    /// </summary>
    private static void EndSignIn()
    {
        if (GlobalServer.GlobalServerSecurityController.Instance.Client.IsAuthorized) ConnectionModel.Trust();
        else ConnectionModel.TrustAlso();
        AppModel.Instance.SetChanged();
        OperatorGate.SignOut();
        CorranCustomerUIManager.LoadSignIn();
    }
}
