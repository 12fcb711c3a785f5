using System;
using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>The base of services whose data may be out of date once the link to the arena was down: it is loaded again.</summary>
public abstract class ReloadedOnReconnection : IObserver
{
    private CorranConnectionModel? _connection;
    private RepeatedRequest? _request;
    private bool _isCorranConnectionOnline;

    protected abstract void Load();

    /// <summary>Asks until the arena answers; the request of an earlier load is given up.</summary>
    protected void Request<T>(Func<AsyncCall<T>> request, Action<T> onAnswer, Action onFault)
    {
        _request?.Dispose();
        _request = RepeatedRequest.Send(request, onAnswer, onFault);
    }

    protected void FollowConnection()
    {
        _connection = AppModel.Instance.CorranConnection;
        _isCorranConnectionOnline = _connection.IsOnline;
        _connection.AddObserver(this);
    }

    protected void LeaveConnection()
    {
        _request?.Dispose();
        _connection?.RemoveObserver(this);
        _connection = null;
    }

    public void OnObjectChanged(Observable observable)
    {
        if (observable is not CorranConnectionModel connection || connection.IsOnline == _isCorranConnectionOnline) return;
        _isCorranConnectionOnline = connection.IsOnline;
        if (_isCorranConnectionOnline) Load();
    }
}
