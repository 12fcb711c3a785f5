using System;
using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>The base of services whose data may be out of date once the link to the arena was down: it is loaded again.</summary>
public abstract class ReloadedOnReconnection
{
    private RepeatedRequest? _request;

    /// <summary>Holds the service's subscriptions until <see cref="LeaveConnection"/>.</summary>
    protected Lifetime WhileActive { get; } = new();

    protected abstract void Load();

    /// <summary>Asks until the arena answers; the request of an earlier load is given up.</summary>
    protected void Request<T>(Func<AsyncCall<T>> request, Action<T> onAnswer, Action onFault)
    {
        _request?.Dispose();
        _request = RepeatedRequest.Send(request, onAnswer, onFault);
    }

    protected void FollowConnection() => WhileActive.ListenToLink(isUp =>
    {
        if (isUp) Load();
    });

    protected void LeaveConnection()
    {
        _request?.Dispose();
        WhileActive.Clear();
    }
}
