namespace Trevano.Core;

/// <summary>The pending end of an operation without a result.</summary>
public sealed class EmptyAsyncCall : AEmptyAsyncCall
{
    private readonly AsyncListeners<EmptyAsyncListener> _listeners = new();

    /// <summary>The fault came as an answer: whoever was asked has not done it.</summary>
    public bool IsRefused { get; private set; }

    public void AddListener(EmptyAsyncListener listener) => _listeners.Add(listener);

    public void RemoveListener(EmptyAsyncListener listener) => _listeners.Remove(listener);

    public override void FireSuccess() => _listeners.Fire(listener => listener.success());

    public void FireRefusal()
    {
        IsRefused = true;
        FireFault();
    }

    public override void FireFault() => _listeners.Fire(listener => listener.fault?.Invoke());
}
