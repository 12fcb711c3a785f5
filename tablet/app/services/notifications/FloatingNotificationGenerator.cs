using System;

namespace Zorvex.CorranCustomer;

/// <summary>The producer creates every class with this mark.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class FloatingNotificationGeneratorAttribute : Attribute;

/// <summary>Watches one thing for the producer.</summary>
public abstract class FloatingNotificationGenerator(FloatingNotificationsProducer producer)
{
    public abstract void Activate();
    public abstract void Deactivate();

    protected void Push(FloatingNotification notification) => producer.Push(notification);
}
