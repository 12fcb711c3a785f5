/*
 * Finds by reflection which of the four parameterless frame calls a component class overrides and
 * keeps the answer per type, so Lifecycle can enter a component only in the lists it needs.
 */
using System;
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

[Flags]
internal enum Notifications { None = 0, FixedStep = 1, Frame = 2, LateFrame = 4, Gui = 8 }

/// <summary>Knows which per-frame calls a class overrides, so that the others cost nothing.</summary>
internal static class NotificationTable
{
    private static readonly ConcurrentDictionary<Type, Notifications> Known = new();

    public static Notifications Of(Type type) => Known.GetOrAdd(type, static t =>
        Overrides(t, nameof(Component.HandleFixedStep), Notifications.FixedStep)
        | Overrides(t, nameof(Component.HandleFrame), Notifications.Frame)
        | Overrides(t, nameof(Component.HandleLateFrame), Notifications.LateFrame)
        | Overrides(t, nameof(Component.HandleGui), Notifications.Gui));

    /// <summary>
    /// The lookup yields the most derived version, so Component as declaring type means no
    /// override; a class overriding just HandleFrame gets Frame, 2.
    /// </summary>
    private static Notifications Overrides(Type type, string method, Notifications flag) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, Type.EmptyTypes)!
            .DeclaringType == typeof(Component) ? Notifications.None : flag;
}
