using System.Collections.Generic;
using Zorvex.Network.ArenaClient.Corran.Messages;

namespace Zorvex.Network.ArenaClient.Corran.Transport;

/// <summary>The text of one frame, the <c>Clock.RealTime</c> at which it was complete, and the messages that ended in it.</summary>
public sealed record ReceivedTransportMessageInfo(string Message, double ReceivedTime, IReadOnlyList<IMessage> Messages);
