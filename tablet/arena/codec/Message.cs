using System;
using Trevano.Data.Serialization;

namespace Zorvex.Network.ArenaClient.Corran.Messages;

/// <summary>The three ways in which the two sides talk.</summary>
public enum MessageGroupType
{
    Notification, Request, Response,
}

/// <summary>Anything that travels between a client and the arena server.</summary>
public interface IMessage
{
    MessageGroupType GroupType { get; }
}

/// <summary>A message of a group whose types are the members of <typeparamref name="T"/>.</summary>
public interface IMessage<T> : IMessage
{
    T Type { get; }
}

/// <summary>A message that expects an answer with the same id.</summary>
public interface IRequest : IMessage
{
    string Id { get; }

    /// <summary>The type by the name under which it travels.</summary>
    string TypeName { get; }

    /// <summary>For the reader: a received request has the id that its sender gave it, or none.</summary>
    internal void ClearId();
}

/// <summary>The answer to the request with the same id.</summary>
public interface IResponse : IMessage
{
    string Id { get; }
}

public interface IRequest<T> : IMessage<T>, IRequest;

public interface IResponse<T> : IMessage<T>, IResponse;

public interface INotification<T> : IMessage<T>;

/// <summary>The envelope that all messages share.</summary>
public abstract class Message<T>(T type, MessageGroupType groupType) : IMessage<T> where T : struct, Enum
{
    [JsonFirst]
    public T Type { get; init; } = type;

    [JsonFirst]
    public MessageGroupType GroupType { get; init; } = groupType;
}

/// <summary>A request, which gets its id when it is built.</summary>
public abstract class Request<T>(T type) : Message<T>(type, MessageGroupType.Request), IRequest<T>
    where T : struct, Enum
{
    [JsonFirst]
    public string Id { get; private set; } = Guid.NewGuid().ToString();

    string IRequest.TypeName => Type.ToString();

    void IRequest.ClearId() => Id = "";
}

/// <summary>A response, which repeats the id of its request.</summary>
public abstract class Response<T>(T type) : Message<T>(type, MessageGroupType.Response), IResponse<T>
    where T : struct, Enum
{
    [JsonFirst]
    public required string Id { get; init; } = "";
}

/// <summary>A message that nobody asked for and nobody answers.</summary>
public abstract class Notification<T>(T type) : Message<T>(type, MessageGroupType.Notification), INotification<T>
    where T : struct, Enum;
