using System;
using System.Collections;
using Engine;
using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>
/// A request that the tablet cannot do without: it is sent again after each fault, with a pause, until it is answered, it is
/// disposed or the arena link is down. Asking anew when the link is back is up to its owner, or to <see cref="SendOnEachLink"/>.
/// </summary>
public sealed class RepeatedRequest : IDisposable
{
    public const double SecondsOfPause = 2;

    private readonly Action<RepeatedRequest> _send;
    private readonly Action _onFault;
    private readonly Lifetime _lifetime = new();

    private RepeatedRequest(Action<RepeatedRequest> send, Action onFault)
    {
        (_send, _onFault) = (send, onFault);
        send(this);
    }

    /// <param name="onFault">Called for every attempt that fails.</param>
    public static RepeatedRequest Send<T>(Func<AsyncCall<T>> request, Action<T> onAnswer, Action onFault) =>
        new(self => self._lifetime.When(request(), onAnswer, self.OnFault), onFault);

    /// <inheritdoc cref="Send{T}"/>
    public static RepeatedRequest Send(Func<EmptyAsyncCall> request, Action onDone, Action onFault) =>
        new(self => self._lifetime.When(request(), onDone, self.OnFault), onFault);

    /// <summary>Asks now and whenever the link is back, as long as the lifetime lasts.</summary>
    public static void SendOnEachLink<T>(Lifetime lifetime, Func<AsyncCall<T>> request, Action<T> onAnswer, Action onFault)
    {
        var latest = Send(request, onAnswer, onFault);
        lifetime.AtEnd(() => latest.Dispose());
        lifetime.ListenToLink(isUp =>
        {
            if (!isUp) return;
            latest.Dispose();
            latest = Send(request, onAnswer, onFault);
        });
    }

    /// <summary>The same pause as a routine, for a load that is more than one request.</summary>
    public static IEnumerator AfterPause(Action tryAgain)
    {
        yield return Wait.Seconds(SecondsOfPause);
        if (ArenaLink.IsUp) tryAgain();
    }

    /// <summary>An answer that is still on its way is dropped.</summary>
    public void Dispose() => _lifetime.End();

    private void OnFault()
    {
        AppController.Instance.StartRoutine(AfterPause(SendAgain));
        _onFault();
    }

    private void SendAgain()
    {
        if (!_lifetime.HasEnded) _send(this);
    }
}
