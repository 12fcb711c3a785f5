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
    private readonly Queue<ReceivedTransportMessageInfo> _receivedMessages = new();

    public void Add(ReceivedTransportMessageInfo frame)
    {
        CleanOutdatedMessages();
        lock (_messagesQueueLock)
            _receivedMessages.Enqueue(frame);
        Stage.Wake();
    }

    public bool TryTake([NotNullWhen(true)] out ReceivedTransportMessageInfo? frame)
    {
        CleanOutdatedMessages();
        lock (_messagesQueueLock)
            return _receivedMessages.TryDequeue(out frame);
    }

    private void CleanOutdatedMessages()
    {
        while (TryTakeOutdated() is { } outdated)
        {
            Logger.LogWarning(CorranClientLogChannel.CorranClient_IN,
                $"Outdated {Clock.Now.AddSeconds(outdated.ReceivedTime - Clock.RealTime)} : {outdated.Message}");
        }
    }

    private ReceivedTransportMessageInfo? TryTakeOutdated()
    {
        lock (_messagesQueueLock)
        {
            return _receivedMessages.TryPeek(out var first) && first.ReceivedTime + OUTDATED_TIME <= Clock.RealTime
                ? _receivedMessages.Dequeue()
                : null;
        }
    }
}
