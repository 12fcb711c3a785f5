using System;
using Engine;
using Trevano.UI;

namespace Trevano.Core;

/// <summary>
/// The base of everything on a scene object that holds resources: it releases them once. What it listens to, asks, runs or opens
/// through the methods here answers only until then; for a command that is until it finishes.
/// </summary>
public abstract class TrvBehaviour : Component
{
    private bool _released;

    public RectTransform CachedTransform => Rect;

    protected Lifetime Lifetime { get; } = new();

    protected override void HandleApplicationQuit()
    {
        if (Attribute.IsDefined(GetType(), typeof(ReleaseOnApplicationQuitTriggerAttribute), inherit: true))
            ReleaseOnce();
    }

    protected override void HandleDestroy() => ReleaseOnce();

    /// <summary>Releases the object's resources; overrides call the base.</summary>
    protected virtual void OnReleaseResources() { }

    protected void Listen(Signal signal, Action listener) => Lifetime.Listen(signal, listener);

    protected void Listen<T>(Signal<T> signal, Action<T> listener) => Lifetime.Listen(signal, listener);

    protected void Listen<T>(Signal<T> signal, Action listener) => Lifetime.Listen(signal, listener);

    protected void Listen<T1, T2>(Signal<T1, T2> signal, Action<T1, T2> listener) => Lifetime.Listen(signal, listener);

    protected void Listen<T1, T2>(Signal<T1, T2> signal, Action listener) => Lifetime.Listen(signal, listener);

    protected void Listen(Observable model, IObserver listener) => Lifetime.Listen(model, listener);

    protected void Listen(Observable model, Action onChanged) => Lifetime.Listen(model, onChanged);

    /// <summary>Waits for the end of a call. The fault has no default, so that ignoring it takes a visible null.</summary>
    protected void When<T>(AsyncCall<T> call, Action<T> onAnswer, Action? onFault) => Lifetime.When(call, onAnswer, onFault);

    /// <inheritdoc cref="When{T}(AsyncCall{T}, Action{T}, Action)"/>
    protected void When(EmptyAsyncCall call, Action? onDone, Action? onFault) => Lifetime.When(call, onDone, onFault);

    /// <summary>Waits for the content of a cloud call; an answer without content is a fault.</summary>
    protected void When<T, TResult>(IPendingCall<T, TResult> call, Action<T> onAnswer, Action<TResult>? onFault) =>
        Lifetime.When(call, onAnswer, onFault);

    /// <summary>Waits for a cloud call whose content is not needed.</summary>
    protected void When<T, TResult>(IPendingCall<T, TResult> call, Action onDone, Action<TResult>? onFault) =>
        Lifetime.When(call, onDone, onFault);

    /// <summary>Waits for the whole result of a cloud call, whether it worked or not.</summary>
    protected void When<T, TResult>(IPendingCall<T, TResult> call, Action<TResult> onResult) => Lifetime.When(call, onResult);

    /// <summary>Waits for a command that somebody else runs; it goes on when this object ends.</summary>
    protected void When<T>(AsyncToken<T> step, Action<T> onDone, Action<T> onFault) =>
        step.AddResponder(new Responder<T>(Lifetime.Guard(onDone), Lifetime.Guard(onFault)));

    /// <summary>Starts a command on this object; it is terminated when this one ends.</summary>
    protected T Run<T>(Action<T>? onDone = null, Action<T>? onFault = null, params object?[] args) where T : Command =>
        Lifetime.Own(Command.ExecuteOn<T>(Host, args), onDone, onFault);

    /// <summary>Opens a pop-up; it is closed when this object ends.</summary>
    protected T Open<T>(Action<T>? onClosed = null, params object?[] args) where T : UIPopUpController => Lifetime.Open(onClosed, args);

    /// <summary>The warning stays until it is confirmed. If this object ends first, <paramref name="afterOk"/> is dropped.</summary>
    protected void Warn(string message, Action? afterOk = null)
    {
        var goOn = Lifetime.Guard(afterOk);
        UIManager.ShowWarningDialog(message, _ => goOn());
    }

    /// <summary>Does this when the object is released.</summary>
    protected void AtRelease(Action release) => Lifetime.AtEnd(release);

    private void ReleaseOnce()
    {
        if (_released)
            return;

        _released = true;
        Lifetime.End();
        OnReleaseResources();
    }
}
