using System;

namespace Trevano.Core;

/// <summary>A call whose failure has something to tell, as seen by <see cref="Lifetime"/>.</summary>
public interface IPendingCall<out TAnswer, out TFault>
{
    /// <summary>Calls one of the two when the call ends.</summary>
    void OnAnswer(Action<TAnswer> onAnswer, Action<TFault> onFault);

    /// <summary>For callers that only want to know whether it worked.</summary>
    void OnDone(Action onDone, Action<TFault> onFault);
}
