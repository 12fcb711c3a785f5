using System.Collections.Generic;

namespace Zorvex.CorranCustomer;

/// <summary>Watches the arena for what the operator should know and hands it on.</summary>
public interface IFloatingNotificationsProducer
{
    void Activate();
    void Deactivate();
    void Subscribe(IFloatingNotificationsConsumer consumer);
    void Unsubscribe(IFloatingNotificationsConsumer consumer);
}

public interface IFloatingNotificationsConsumer
{
    void Consume(FloatingNotification notification);
}

/// <summary>Keeps every notification until the operator closes it, whatever screen is open.</summary>
public interface IMainFloatingNotificationConsumer : IFloatingNotificationsConsumer
{
    /// <summary>The oldest first.</summary>
    List<FloatingNotification> Notifications { get; }

    void Activate();
    void Deactivate();
    void AddSubscriber(IFloatingNotificationsSubscriber subscriber);
    void RemoveSubscriber(IFloatingNotificationsSubscriber subscriber);
    void RemoveNotification(FloatingNotification notification);
}

/// <summary>Shows notifications on a screen.</summary>
public interface IFloatingNotificationsSubscriber
{
    void Consume(FloatingNotification notification);
}
