using System;

namespace Trevano.Core;

/// <summary>A call that ends with a result which tells how it went, as seen by <see cref="Lifetime"/>.</summary>
public interface IPendingCall<out TAnswer, out TResult>
{
    void OnResult(Action<TResult> onResult);

    /// <summary>Calls one of the two when the call ends.</summary>
    void OnAnswer(Action<TAnswer> onAnswer, Action<TResult> onFault);

    /// <summary>For callers that only want to know whether it worked.</summary>
    void OnDone(Action onDone, Action<TResult> onFault);
}
