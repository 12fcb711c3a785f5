/*
 * Finds the marked generator classes by reflection, switches them on and off together, and passes
 * what they push to the subscribed consumers. Consumers have to subscribe before Activate, which
 * starts no generator while there are none.
 */
using System;
using System.Collections.Generic;
using System.Linq;

namespace Zorvex.CorranCustomer;

/// <summary>Hands what the generators notice to every consumer.</summary>
public sealed class FloatingNotificationsProducer : IFloatingNotificationsProducer
{
    private readonly List<IFloatingNotificationsConsumer> _consumers = [];
    private List<FloatingNotificationGenerator>? _generators;

    public void Activate()
    {
        // Generators are created once and outlive Deactivate, so what they remember carries over
        // to the next activation.
        _generators ??= CreateGenerators();
        if (_consumers.Count > 0) _generators.ForEach(generator => generator.Activate());
    }

    public void Deactivate() => _generators?.ForEach(generator => generator.Deactivate());

    public void Subscribe(IFloatingNotificationsConsumer consumer)
    {
        if (!_consumers.Contains(consumer)) _consumers.Add(consumer);
    }

    public void Unsubscribe(IFloatingNotificationsConsumer consumer) => _consumers.Remove(consumer);

    public void Push(FloatingNotification notification) => _consumers.ForEach(consumer => consumer.Consume(notification));

    /// <summary>
    /// Sorting by name gives a fixed order of activation. Each marked class needs a public
    /// constructor that takes just the producer, or CreateInstance throws.
    /// </summary>
    private List<FloatingNotificationGenerator> CreateGenerators() => typeof(FloatingNotificationsProducer).Assembly.GetTypes()
        .Where(type => type.IsDefined(typeof(FloatingNotificationGeneratorAttribute), inherit: false))
        .OrderBy(type => type.Name, StringComparer.Ordinal)
        .Select(type => (FloatingNotificationGenerator)Activator.CreateInstance(type, this)!)
        .ToList();
}
