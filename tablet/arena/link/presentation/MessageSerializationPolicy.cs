using Zorvex.Network.ArenaClient.Corran.Messages;

namespace Zorvex.Network.ArenaClient.Corran.Presentation;

/// <summary>A policy that writes any message and reads those of chosen peers.</summary>
public abstract class MessageSerializationPolicy(MessageProducer[] producerTypes) : IMessageSerializationPolicy
{
    protected MessageProducer[] ProducerTypes { get; } = producerTypes;

    public abstract string Serialize(IMessage message);

    public abstract IMessage? Deserialize(string text);
}
