using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>Asks anew for the arena's games when the link to it is back. Started with whether it was there before.</summary>
public sealed class ReactivateOnReconnectionToCorranCommand : GameControllerCommand, IObserver
{
    private CorranConnectionModel _connection = null!;
    private bool _connected;

    public void OnObjectChanged(Observable observable)
    {
        if (!IsRunning || _connected == _connection.IsOnline) return;
        _connected = _connection.IsOnline;
        if (_connected) Controller.Reactivate();
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _connection = AppModel.Instance.CorranConnection;
        _connected = args is [true];
        _connection.AddObserver(this);
        OnObjectChanged(_connection);
    }

    protected override void OnReleaseResources()
    {
        _connection.RemoveObserver(this);
        base.OnReleaseResources();
    }
}
