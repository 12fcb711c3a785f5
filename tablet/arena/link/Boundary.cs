using System;
using System.Net.Sockets;
using Zorvex.Network.ArenaClient.Corran.Messages;

namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>A received message with the <c>Clock.RealTime</c> at which its frame was complete.</summary>
public sealed record Report(IMessage Message, double ReceivedAt);

/// <summary>Why a request has no response.</summary>
public enum RequestFault
{
    SendFailed, Timeout,
}

/// <summary>Gets the outcome of a request, on the main thread.</summary>
public sealed record RequestResponder(Action<Report> response, Action<RequestFault>? fault)
{
    /// <summary>Called however a request ends without a response: also when the link gives it up without a fault.</summary>
    public Action? Unanswered { get; init; }
}

/// <summary>Is told whether a message was written.</summary>
public sealed record MessageListener(Action<IMessage>? Success, Action<IMessage>? Fault = null);

/// <summary>The versions that a server would work with.</summary>
public sealed record IncompatibleVersionInformation(int SupportedProtocolVersion, string SupportedClientVersion);

/// <summary>Gets the socket once the server has accepted it.</summary>
public sealed record ConnectingListener(Action<Socket> ConnectionEstablished);

/// <summary>Is told how the handshake ended.</summary>
public sealed record InitializingListener(Action Initialized, Action<IncompatibleVersionInformation> IncompatibleVersion);

/// <summary>The link's way back from its pool threads.</summary>
public interface IMainThread
{
    /// <summary>Queues the action; callable from any thread.</summary>
    void ExecuteInMainThread(Action action);
}

/// <summary>Knows the requests that may take longer than others.</summary>
public interface ITimeoutRegister
{
    bool TryGetTimeout(string requestType, out float timeout);
}
