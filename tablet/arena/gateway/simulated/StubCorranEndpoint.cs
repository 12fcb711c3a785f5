/*
 * Gives the stub endpoints their finished calls: a helper creates the call, posts its outcome to
 * the Stage and returns it, so the caller can add responders before it fires.
 */
using Engine;
using Trevano.Core;

namespace Zorvex.CorranCustomer.Gateway.Simulated;

/// <summary>Answers without an arena server, a moment after it was asked.</summary>
public abstract class StubCorranEndpoint : CorranEndpoint
{
    protected static AsyncCall<T> Succeed<T>(T result)
    {
        var call = new AsyncCall<T>();
        Stage.Post(() => call.FireSuccess(result));
        return call;
    }

    protected static AsyncCall<T> Fail<T>()
    {
        var call = new AsyncCall<T>();
        Stage.Post(call.FireFault);
        return call;
    }

    /// <summary>
    /// The outcome is settled when this is called; just its delivery waits for the Stage.
    /// </summary>
    protected static EmptyAsyncCall End(bool isSuccess)
    {
        var call = new EmptyAsyncCall();
        Stage.Post(isSuccess ? call.FireSuccess : call.FireFault);
        return call;
    }

    protected static EmptyAsyncCall Succeed() => End(true);

    protected static EmptyAsyncCall Fail() => End(false);
}
