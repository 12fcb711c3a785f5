/*
 * Maps notification kinds to processor types and creates processors on demand. The map is built
 * once, by reflection over this assembly, when the class is first used. Create then makes a new
 * processor for each call, so a processor cannot carry state from one notification to the next.
 */
using System;
using System.Collections.Generic;
using System.Reflection;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Finds the processor for a kind of notification.</summary>
public static class GameNotificationProcessorsFactory
{
    public static IReadOnlyDictionary<CorranCustomerNotificationType, Type> RegisteredTypes { get; } = Register();

    /// <summary>A new processor, or null for a kind that changes nothing here.</summary>
    public static IGameNotificationProcessor? Create(GameController gameController, CorranCustomerNotificationType notificationType) =>
        RegisteredTypes.TryGetValue(notificationType, out var type)
            ? (IGameNotificationProcessor)Activator.CreateInstance(type, gameController)!
            : null;

    /// <summary>
    /// A new processor needs only the attribute to be found, but it must also implement
    /// IGameNotificationProcessor and have a public constructor that takes a GameController, or
    /// Create fails at run time.
    /// </summary>
    private static Dictionary<CorranCustomerNotificationType, Type> Register()
    {
        var registered = new Dictionary<CorranCustomerNotificationType, Type>();
        foreach (var type in typeof(GameNotificationProcessorsFactory).Assembly.GetTypes())
        {
            if (type.GetCustomAttribute<RegisterGameNotificationProcessorAttribute>()?.NotificationType is not { } notification) continue;
            // One kind has one processor. A second one throws inside the static initializer, so
            // the first use of the class fails with a TypeInitializationException.
            if (!registered.TryAdd(notification, type))
                throw new InvalidOperationException(
                    $"Wrong game notification processors configuration. Duplicate entity for notification type '{notification}'");
        }

        return registered;
    }
}
