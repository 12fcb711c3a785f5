/*
 * Extension methods that raise an event and do nothing when it has no subscribers. The SafeInvoke
 * group calls the delegate directly, while the SecuredInvoke group hands over to one shared loop
 * that calls each subscriber by itself and logs what it throws.
 */
using System;
using Trevano.Core;

namespace Trevano;

/// <summary>Raises events: plainly, or so that one failing subscriber doesn't stop the others.</summary>
public static class ActionExtentions
{
    /// <summary>
    /// Guards against a null handler only: an exception reaches the caller, and the subscribers
    /// after the failing one are not called.
    /// </summary>
    public static void SafeInvoke(this Action? handler) => handler?.Invoke();

    public static void SafeInvoke<T>(this Action<T>? handler, T argument) => handler?.Invoke(argument);

    public static void SafeInvoke<T1, T2>(this Action<T1, T2>? handler, T1 first, T2 second) =>
        handler?.Invoke(first, second);

    public static void SafeInvoke<T1, T2, T3>(this Action<T1, T2, T3>? handler, T1 first, T2 second, T3 third) =>
        handler?.Invoke(first, second, third);

    public static void SecuredInvoke(this Action? handler) =>
        InvokeAndSuppressExceptions(handler, subscriber => subscriber());

    public static void SecuredInvoke<T>(this Action<T>? handler, T argument) =>
        InvokeAndSuppressExceptions(handler, subscriber => subscriber(argument));

    public static void SecuredInvoke<T1, T2>(this Action<T1, T2>? handler, T1 first, T2 second) =>
        InvokeAndSuppressExceptions(handler, subscriber => subscriber(first, second));

    public static void SecuredInvoke<T1, T2, T3>(this Action<T1, T2, T3>? handler, T1 first, T2 second, T3 third) =>
        InvokeAndSuppressExceptions(handler, subscriber => subscriber(first, second, third));

    /// <summary>
    /// The arguments travel inside the call lambda, so one loop serves every number of arguments.
    /// </summary>
    private static void InvokeAndSuppressExceptions<THandler>(THandler? handler, Action<THandler> call)
        where THandler : Delegate
    {
        if (handler is null)
            return;

        foreach (var subscriber in Delegate.EnumerateInvocationList(handler))
        {
            // The try stands inside the loop so that a failure ends only the one subscriber's
            // call.
            try
            {
                call(subscriber);
            }
            catch (Exception exception)
            {
                // A static handler has no target, so its declaring type is named instead.
                var owner = subscriber.Target?.GetType() ?? subscriber.Method.DeclaringType;
                Logger.LogException(LogChannel.Exceptions, exception,
                    "Error in event handler '{0}.{1}'", owner?.Name, subscriber.Method.Name);
            }
        }
    }
}
