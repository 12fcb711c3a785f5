namespace Trevano.Core;

/// <summary>The pending end of an operation without a result.</summary>
public sealed class EmptyAsyncCall : AEmptyAsyncCall
{
    private readonly AsyncListeners<EmptyAsyncListener> _listeners = new();

    public void AddListener(EmptyAsyncListener listener) => _listeners.Add(listener);

    public void RemoveListener(EmptyAsyncListener listener) => _listeners.Remove(listener);

    public override void FireSuccess() => _listeners.Fire(listener => listener.success());

    public override void FireFault() => _listeners.Fire(listener => listener.fault?.Invoke());
}
