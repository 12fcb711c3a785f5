/*
 * Sits between the producer and the screens: Activate subscribes it to the producer, and each
 * notification is stored and then forwarded. The stored list is independent of both activation and
 * subscribers, so it shrinks only through removal.
 */
using System.Collections.Generic;

namespace Zorvex.CorranCustomer;

/// <summary>Remembers the open notifications and passes new ones to the screen's panel.</summary>
public sealed class MainFloatingNotificationConsumer : IMainFloatingNotificationConsumer
{
    private readonly List<IFloatingNotificationsSubscriber> _subscribers = [];

    public List<FloatingNotification> Notifications { get; } = [];

    private static IFloatingNotificationsProducer Producer => AppController.Instance.Admin.FloatingNotificationsProducer;

    public void Activate() => Producer.Subscribe(this);

    public void Deactivate() => Producer.Unsubscribe(this);

    /// <summary>
    /// A new subscriber is not sent the stored notifications; it can read them from Notifications.
    /// </summary>
    public void AddSubscriber(IFloatingNotificationsSubscriber subscriber) => _subscribers.Add(subscriber);

    public void RemoveSubscriber(IFloatingNotificationsSubscriber subscriber) => _subscribers.Remove(subscriber);

    public void RemoveNotification(FloatingNotification notification) => Notifications.Remove(notification);

    public void Consume(FloatingNotification notification)
    {
        // Stored first, so a subscriber that reads or removes the notification while consuming it
        // finds it in the list.
        Notifications.Add(notification);
        _subscribers.ForEach(subscriber => subscriber.Consume(notification));
    }
}
