using Zorvex.Network.ArenaClient.Corran.Messages;

namespace Zorvex.Network.ArenaClient.Corran.Presentation;

/// <summary>Messages as one-line JSON texts that pass a link which carries only ASCII.</summary>
public sealed class TrevanoJSonMessageSerializationPolicy : MessageSerializationPolicy
{
    private readonly MessageSerializer _messageSerializer;

    public TrevanoJSonMessageSerializationPolicy(MessageProducer[] producerTypes) : base(producerTypes) =>
        _messageSerializer = new MessageSerializer(ProducerTypes);

    public override string Serialize(IMessage message) => AsciiJson.Escape(_messageSerializer.Serialize(message));

    public override IMessage? Deserialize(string text) => _messageSerializer.Deserialize(text);
}
