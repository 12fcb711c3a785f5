using System;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Names the kind of notification that a processor handles.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class RegisterGameNotificationProcessorAttribute(CorranCustomerNotificationType notificationType) : Attribute
{
    public CorranCustomerNotificationType NotificationType { get; } = notificationType;
}
