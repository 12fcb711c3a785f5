using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran;

namespace Zorvex.CorranCustomer;

/// <summary>Keeps the model's picture of the arena link current.</summary>
public sealed class DetectCorranStateChangedCommand : StateCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        CorranClientAdapter.Instance.StateChanged += OnStateChanged;
        OnStateChanged();
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        CorranClientAdapter.Instance.StateChanged -= OnStateChanged;
    }

    private void OnStateChanged()
    {
        if (IsRunning) SetState(CorranClientAdapter.Instance.State);
    }

    private static void SetState(CorranClientState state)
    {
        var model = AppModel.Instance;
        if (state != model.CorranConnection.State)
        {
            model.CorranConnection.State = state;
            model.CorranConnection.SetChangedAndCommit();
        }

        if (state is CorranClientState.Disconnected or CorranClientState.Connecting) model.Arena = null;
        else if (state == CorranClientState.Connected) AppController.Instance.StateMachine.Execute<ReadCorranArenaInfoCommand>();
    }
}
