namespace Trevano.Core;

/// <summary>A pending end of an operation, as seen by whoever reports it.</summary>
public abstract class AEmptyAsyncCall : IAsyncCall
{
    public abstract void FireFault();

    public abstract void FireSuccess();
}
