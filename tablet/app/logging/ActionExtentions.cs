/*
 * Passes each overload on to the class of the same name in Trevano, which alone decides how a
 * handler is guarded.
 */
using System;

namespace Trevano.Extensions;

/// <summary>Guarded events for callers that know only this namespace; see <see cref="Trevano.ActionExtentions"/>.</summary>
public static class ActionExtentions
{
    /// <summary>
    /// The qualified name is needed: the bare one means this class here, and the call would recurse
    /// without end.
    /// </summary>
    public static void SecuredInvoke(Action? handler) => Trevano.ActionExtentions.SecuredInvoke(handler);

    public static void SecuredInvoke<T>(Action<T>? handler, T argument) =>
        Trevano.ActionExtentions.SecuredInvoke(handler, argument);

    public static void SecuredInvoke<T1, T2>(Action<T1, T2>? handler, T1 first, T2 second) =>
        Trevano.ActionExtentions.SecuredInvoke(handler, first, second);

    public static void SecuredInvoke<T1, T2, T3>(Action<T1, T2, T3>? handler, T1 first, T2 second, T3 third) =>
        Trevano.ActionExtentions.SecuredInvoke(handler, first, second, third);
}
