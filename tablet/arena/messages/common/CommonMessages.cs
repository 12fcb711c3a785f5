using static Zorvex.Network.ArenaClient.Corran.Messages.CommonRequestType;

namespace Zorvex.Network.ArenaClient.Corran.Messages;

/// <summary>What the server asks to open a link and keep it alive.</summary>
public enum CommonRequestType
{
    PING, RTYPE, CONNECTED, INCOMPATIBLE_VERSION,
}

/// <summary>The answers that open a link and keep it alive.</summary>
public enum CommonResponseType
{
    PONG, RTYPE, CONNECTED, INCOMPATIBLE_VERSION,
}

/// <summary>The kinds of clients a server can have.</summary>
public enum ArenaClientTypeDto
{
    Anonymous, CorranCustomer, Velkan, Actor,
}

/// <summary>A question of the server about the link itself.</summary>
public abstract class CommonRequest(CommonRequestType type) : Request<CommonRequestType>(type);

/// <summary>An answer about the link itself.</summary>
public abstract class CommonResponse(CommonResponseType type) : Response<CommonResponseType>(type);

/// <summary>A question that says all by its type.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterMessageProducer(MessageProducer.Velkan)]
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterMessageProducer(MessageProducer.Actor)]
[RegisterMessageProducer(MessageProducer.Anonymous)]
[RegisterRequestType(CONNECTED), RegisterRequestType(PING), RegisterRequestType(RTYPE)]
public sealed class EmptyCommonRequest(CommonRequestType type) : CommonRequest(type);

/// <summary>The server can't work with this client's version.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterRequestType(INCOMPATIBLE_VERSION)]
public sealed class IncompatibleVersionRequest() : CommonRequest(INCOMPATIBLE_VERSION)
{
    public int SupportedProtocolVersion { get; init; }
    public string SupportedClientVersion { get; init; } = "";
}

/// <summary>An answer that says all by its type.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterMessageProducer(MessageProducer.Velkan)]
[RegisterMessageProducer(MessageProducer.Actor)]
[RegisterMessageProducer(MessageProducer.Anonymous)]
[RegisterResponseType(CommonResponseType.CONNECTED), RegisterResponseType(CommonResponseType.INCOMPATIBLE_VERSION)]
public sealed class EmptyCommonResponse(CommonResponseType type) : CommonResponse(type);

/// <summary>This client is alive.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterMessageProducer(MessageProducer.Velkan)]
[RegisterMessageProducer(MessageProducer.Actor)]
[RegisterMessageProducer(MessageProducer.Anonymous)]
[RegisterResponseType(CommonResponseType.PONG)]
public sealed class PongResponse() : CommonResponse(CommonResponseType.PONG);

/// <summary>What kind of client this is.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterMessageProducer(MessageProducer.Velkan)]
[RegisterMessageProducer(MessageProducer.Actor)]
[RegisterMessageProducer(MessageProducer.Anonymous)]
[RegisterResponseType(CommonResponseType.RTYPE)]
public sealed class RTypeResponse() : CommonResponse(CommonResponseType.RTYPE)
{
    public ArenaClientTypeDto ClientType { get; init; }
    public string ClientVersion { get; init; } = "";
    public int ProtocolVersion { get; init; }
}
