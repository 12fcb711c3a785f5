using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.Threading;
using Engine;
using Trevano;

namespace Zorvex.Network.ArenaClient.Corran.Transport;

/// <summary>Keeps received frames in their order until the main thread takes them, but not for ever.</summary>
internal sealed class FrameQueue
{
    /// <summary>Seconds after which a frame is stale.</summary>
    private const int OUTDATED_TIME = 10;

    private readonly Lock _messagesQueueLock = new();
    private readonly Queue<(ReceivedTransportMessageInfo Frame, double ReceivedAt)> _receivedMessages = new();

    /// <param name="frame">What came.</param>
    /// <param name="receivedAt">When it came, on the clock that doesn't jump.</param>
    public void Add(ReceivedTransportMessageInfo frame, double receivedAt)
    {
        CleanOutdatedMessages();
        lock (_messagesQueueLock)
            _receivedMessages.Enqueue((frame, receivedAt));
        Stage.Wake();
    }

    public bool TryTake([NotNullWhen(true)] out ReceivedTransportMessageInfo? frame)
    {
        CleanOutdatedMessages();
        lock (_messagesQueueLock)
        {
            var isThere = _receivedMessages.TryDequeue(out var first);
            frame = first.Frame;
            return isThere;
        }
    }

    private void CleanOutdatedMessages()
    {
        while (TryTakeOutdated() is { } outdated)
        {
            Logger.LogWarning(CorranClientLogChannel.CorranClient_IN,
                $"Outdated {outdated.ReceivedTime} : {outdated.Message}");
        }
    }

    private ReceivedTransportMessageInfo? TryTakeOutdated()
    {
        lock (_messagesQueueLock)
        {
            return _receivedMessages.TryPeek(out var first) && first.ReceivedAt + OUTDATED_TIME <= Clock.RealTime
                ? _receivedMessages.Dequeue().Frame
                : null;
        }
    }
}
