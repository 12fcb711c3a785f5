using System;

namespace Zorvex.Network.ArenaClient.Corran.Transport;

/// <summary>The text of one frame and the local time at which it was complete.</summary>
public sealed record ReceivedTransportMessageInfo(string Message, DateTime ReceivedTime);
