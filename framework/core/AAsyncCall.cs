namespace Trevano.Core;

/// <summary>A pending result, as seen by whoever answers it without knowing its type.</summary>
public abstract class AAsyncCall : IAsyncCall
{
    public abstract void FireFault();

    public abstract void FireSuccess(object? result);
}
