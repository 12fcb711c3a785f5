using System;

namespace Zorvex.Network.ArenaClient.Corran.Transport;

/// <summary>Is told what the commands of a transport layer find: the time on the receive thread, the rest on the main thread.</summary>
public sealed record TransportMessageListener(
    Action<ReceivedTransportMessageInfo> MessageReceived, Action ConnectionLost, Action<double> SetLastReceivedTime);
