using Zorvex.Network.ArenaClient.Corran.Messages;

namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>All that a link to an arena server needs to know besides the address.</summary>
public sealed record CorranClientConfiguration(
    ArenaClientTypeDto ClientType,
    string ClientVersion,
    int ProtocolVersion,
    MessageProducer[] ProducerTypes,
    IMainThread MainThread,
    ITimeoutRegister TimeoutRegister,
    int ConnectionIdleTimeout,
    float ResponseTimeout,
    bool ContentCompressed,
    CorranClientSerializationType SerializationType);

/// <summary>The forms in which messages can travel as text.</summary>
public enum CorranClientSerializationType
{
    TrevanoLibJson,
}
