using System;
using System.Collections.Generic;
using Engine;
using Trevano.UI;

namespace Trevano.Core;

/// <summary>
/// Holds subscriptions, awaited calls, commands and pop-ups, and ends them together. No handler given to it runs after that, not
/// even in a round that has begun. Every <see cref="TrvBehaviour"/> has one; make another for what ends sooner than its owner.
/// </summary>
public sealed class Lifetime
{
    private List<Action>? _endings;
    private int _generation;

    public bool HasEnded { get; private set; }

    public void Listen(Signal signal, Action listener) => Subscribe(signal, Guard(listener));

    public void Listen<T>(Signal<T> signal, Action<T> listener) => Subscribe(signal, Guard(listener));

    public void Listen<T>(Signal<T> signal, Action listener) => Listen(signal, _ => listener());

    public void Listen<T1, T2>(Signal<T1, T2> signal, Action<T1, T2> listener)
    {
        var generation = _generation;
        Subscribe(signal, (first, second) =>
        {
            if (Lasts(generation)) listener(first, second);
        });
    }

    public void Listen<T1, T2>(Signal<T1, T2> signal, Action listener) => Listen(signal, (_, _) => listener());

    public void Listen(Observable model, IObserver listener) => Listen(model, () => listener.OnObjectChanged(model));

    public void Listen(Observable model, Action onChanged)
    {
        var observer = new Observer(Guard(onChanged));
        model.AddObserver(observer);
        AtEnd(() => model.RemoveObserver(observer));
    }

    public void When<T>(AsyncCall<T> call, Action<T> onAnswer, Action? onFault) => call.AddListener(new(Guard(onAnswer), Guard(onFault)));

    public void When(EmptyAsyncCall call, Action? onDone, Action? onFault) => call.AddListener(new(Guard(onDone), Guard(onFault)));

    public void When<T, TResult>(IPendingCall<T, TResult> call, Action<T> onAnswer, Action<TResult>? onFault) =>
        call.OnAnswer(Guard(onAnswer), Guard(onFault));

    public void When<T, TResult>(IPendingCall<T, TResult> call, Action onDone, Action<TResult>? onFault) =>
        call.OnDone(Guard(onDone), Guard(onFault));

    public void When<T, TResult>(IPendingCall<T, TResult> call, Action<TResult> onResult) => call.OnResult(Guard(onResult));

    /// <summary>Tells how the command ended, and terminates it if this ends first.</summary>
    public T Own<T>(T command, Action<T>? onDone = null, Action<T>? onFault = null) where T : Command
    {
        Action terminate = () => command.Terminate(false);
        var tell = Guard<bool>(success => (success ? onDone : onFault)?.Invoke(command));
        command.Finished.Add(success =>
        {
            _endings?.Remove(terminate);
            tell(success);
        });
        AtEnd(terminate);
        return command;
    }

    /// <summary>Opens a pop-up, tells when it is closed, and closes it if this ends first.</summary>
    public T Open<T>(Action<T>? onClosed = null, params object?[] args) where T : UIPopUpController
    {
        var popUp = UIManager.OpenPopUp<T>(args) ?? throw new InvalidOperationException($"{typeof(T).Name} has no layout");
        Action close = () => popUp.OrNull()?.Close();
        var tell = Guard(onClosed);
        popUp.Closed.Add(_ =>
        {
            _endings?.Remove(close);
            tell(popUp);
        });
        AtEnd(close);
        return popUp;
    }

    /// <summary>Does this at the end; at once if that is past.</summary>
    public void AtEnd(Action ending)
    {
        if (HasEnded) ending();
        else (_endings ??= []).Add(ending);
    }

    /// <summary>Wraps a callback so that it does nothing after the end.</summary>
    public Action Guard(Action? callback)
    {
        var generation = _generation;
        return () =>
        {
            if (Lasts(generation)) callback?.Invoke();
        };
    }

    /// <inheritdoc cref="Guard(Action)"/>
    public Action<T> Guard<T>(Action<T>? callback)
    {
        var generation = _generation;
        return value =>
        {
            if (Lasts(generation)) callback?.Invoke(value);
        };
    }

    /// <summary>Ends all it holds, and whatever it is given later.</summary>
    public void End()
    {
        HasEnded = true;
        Clear();
    }

    /// <summary>Ends all it holds, and can be used again.</summary>
    public void Clear()
    {
        _generation++;
        if (_endings is not { } endings) return;
        _endings = null;
        foreach (var ending in endings)
        {
            try
            {
                ending();
            }
            catch (Exception exception)
            {
                Logger.LogException(exception);
            }
        }
    }

    private bool Lasts(int generation) => !HasEnded && generation == _generation;

    private void Subscribe<TListener>(SignalBase<TListener> signal, TListener listener) where TListener : Delegate
    {
        signal.Add(listener);
        AtEnd(() => signal.Remove(listener));
    }

    private sealed class Observer(Action onChanged) : IObserver
    {
        public void OnObjectChanged(Observable observable) => onChanged();
    }
}
