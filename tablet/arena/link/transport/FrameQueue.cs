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

    /// <summary>
    /// Seconds at the beginning of a connection whose frames never get stale: when what it loads is what holds the main thread,
    /// the next connection would fare no better.
    /// </summary>
    private const int LoadingTime = 60;

    private readonly Lock _messagesQueueLock = new();
    private readonly Queue<ReceivedTransportMessageInfo> _receivedMessages = new();
    private readonly double _loadedAt = Clock.RealTime + LoadingTime;
    private volatile bool _hasDropped;

    /// <summary>A frame got stale and was dropped. No other is given out after that, as each tells only what has changed.</summary>
    public bool HasDropped => _hasDropped;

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
            return _receivedMessages.TryDequeue(out frame) && !_hasDropped;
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
            if (!_receivedMessages.TryPeek(out var first) || !IsOutdated(first)) return null;
            _hasDropped = true;
            return _receivedMessages.Dequeue();
        }
    }

    private bool IsOutdated(ReceivedTransportMessageInfo frame) =>
        frame.ReceivedTime > _loadedAt && frame.ReceivedTime + OUTDATED_TIME <= Clock.RealTime;
}
