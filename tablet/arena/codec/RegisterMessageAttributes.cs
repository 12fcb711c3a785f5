using System;

namespace Zorvex.Network.ArenaClient.Corran.Messages;

/// <summary>The kinds of peers that send messages.</summary>
public enum MessageProducer
{
    Anonymous, CorranCustomer, Velkan, Actor, Corran,
}

/// <summary>Names a kind of peer that sends the message.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class RegisterMessageProducerAttribute(MessageProducer producer) : Attribute
{
    public MessageProducer Producer { get; } = producer;
}

/// <summary>Names a type under which the message travels in its group.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public abstract class RegisterMessageTypeAttribute(object type, MessageGroupType groupType) : Attribute
{
    public Enum Type { get; } =
        type as Enum ?? throw new ArgumentException("MessageTypes should only be of type Enum", nameof(type));

    public MessageGroupType GroupType { get; } = groupType;
}

public sealed class RegisterRequestTypeAttribute(object type)
    : RegisterMessageTypeAttribute(type, MessageGroupType.Request);

public sealed class RegisterResponseTypeAttribute(object type)
    : RegisterMessageTypeAttribute(type, MessageGroupType.Response);

public sealed class RegisterNotificationTypeAttribute(object type)
    : RegisterMessageTypeAttribute(type, MessageGroupType.Notification);
