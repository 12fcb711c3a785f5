namespace Trevano.Core;

/// <summary>Where to wait for a result object that completes later.</summary>
public interface IAsyncToken<TAsyncObject>
{
    /// <summary>False when the responder was there already.</summary>
    bool AddResponder(AsyncResponder<TAsyncObject> responder);

    /// <summary>False when the responder was not there.</summary>
    bool RemoveResponder(AsyncResponder<TAsyncObject> responder);

    bool HasResponder();
}
