using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using Trevano;
using Zorvex.Network.ArenaClient.Corran.Messages;
using Zorvex.Network.ArenaClient.Corran.Transport;
using static Zorvex.Network.ArenaClient.Corran.CorranClientLogChannel;

namespace Zorvex.Network.ArenaClient.Corran.Presentation;

/// <summary>Reads the messages out of the frames of one connection and hands them to its listener one by one.</summary>
public sealed class ListeningIncomingMessagesCommand : APresentationMessageClientCommand
{
    private readonly MessageParser _parser = new();
    private PresentationMessageListener _messageListener = null!;
    private IMessageSerializationPolicy _serializationPolicy = null!;
    private StringBuilder _bufer = new();

    /// <summary>The messages that end in the text of this frame; called on pool threads, for one frame after the other.</summary>
    public IReadOnlyList<IMessage> ReadMessages(string frame)
    {
        _bufer.Append(frame);
        List<string> texts = [];
        // putting the pieces of a long message together for each of its frames would take longer with each
        if (frame.Contains('\n'))
        {
            (texts, var tail) = _parser.Parse(_bufer.ToString());
            _bufer = new StringBuilder(tail);
        }
        if (_bufer.Length > CompressionService.MaxSize)
        {
            Logger.LogWarning(CorranClient_Serialization, "A message never ends.");
            _bufer = new StringBuilder();
        }
        return texts.Select(Read).OfType<IMessage>().ToList();
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _messageListener = (PresentationMessageListener)args[1]!;
        _serializationPolicy = Client.CreateSerializationPolicy();
        Client.MessageClient.MessageReceived += OnFrameReceived;
        AtRelease(() => Client.MessageClient.MessageReceived -= OnFrameReceived);
    }

    private IMessage? Read(string text)
    {
        try
        {
            return _serializationPolicy.Deserialize(text);
        }
        catch (Exception exception)
        {
            Logger.Log(CorranClient_Serialization, "Unable to deserialize message: " + text, exception);
            return null;
        }
    }

    private void OnFrameReceived(ReceivedTransportMessageInfo frame)
    {
        foreach (var message in frame.Messages) Deliver(new Report(message, frame.ReceivedTime));
    }

    /// <summary>One message that a listener can't cope with must not cost the others.</summary>
    private void Deliver(Report report)
    {
        try
        {
            _messageListener.MessageReceived(report);
        }
        catch (Exception exception)
        {
            Logger.LogException(CorranClientLogChannel.CorranClient, exception,
                "Unable to handle {0}", report.Message.GetType().Name);
        }
    }
}
