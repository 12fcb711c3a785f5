using System;
using System.Collections.Generic;
using System.Linq;
using System.Net.Sockets;
using System.Text.Json;
using Engine;
using Trevano;
using Trevano.Core;
using Trevano.Utils;
using Zorvex.Network.ArenaClient.Corran.Messages;
using Zorvex.Network.ArenaClient.Corran.Transport;
using static Zorvex.Network.ArenaClient.Corran.CorranClientLogChannel;

namespace Zorvex.Network.ArenaClient.Corran.Presentation;

/// <summary>Turns the texts of one connection into messages and back, and gives up when the server falls silent.</summary>
public sealed class PresentationMessageClient : TrvBehaviour
{
    private readonly MessageParser _parser = new();
    private MessageSerializer _serializer = null!;
    private int _connectionIdleTimeout;
    private string _bufer = "";

    public event Action<Report>? MessageReceived;
    public event Action? ConnectionLost;

    public TransportMessageClient MessageClient { get; private set; } = null!;

    public void Init(Socket socket, CorranClientConfiguration configuration, MessageSerializer serializer)
    {
        _serializer = serializer;
        _connectionIdleTimeout = configuration.ConnectionIdleTimeout;
        MessageClient = Host.AddChildComponent<TransportMessageClient>();
        MessageClient.MessageReceived += OnFrameReceived;
        MessageClient.ConnectionLost += OnConnectionLost;
        MessageClient.Init(socket, configuration.ContentCompressed, ReadMessages);
    }

    /// <inheritdoc cref="TransportMessageClient.SendoutMessage"/>
    public void SendoutMessage(IMessage message, Action<bool> written) =>
        MessageClient.SendoutMessage(AsciiJson.Escape(_parser.Serialize(_serializer.Serialize(message))), written);

    protected override void HandleFrame()
    {
        if (MessageClient.LastReceivedTime + _connectionIdleTimeout > Clock.RealTime) return;
        Logger.LogWarning(CorranClientLogChannel.CorranClient, "Connection timeout.");
        OnConnectionLost();
    }

    private void OnConnectionLost() => ConnectionLost?.Invoke();

    private void OnFrameReceived(ReceivedTransportMessageInfo frame)
    {
        foreach (var message in frame.Messages) Deliver(new Report(message, frame.ReceivedTime));
    }

    private List<IMessage> ReadMessages(string frame)
    {
        var texts = _parser.Parse(_bufer + frame);
        _bufer = texts.Tail;
        if (_bufer.Length > CompressionService.MaxSize)
        {
            Logger.LogWarning(CorranClient_Serialization, "A message never ends.");
            _bufer = "";
        }
        return texts.Messages.Select(Read).OfType<IMessage>().ToList();
    }

    private IMessage? Read(string text)
    {
        try
        {
            return _serializer.Deserialize(text);
        }
        catch (JsonException exception)
        {
            Logger.Log(CorranClient_Serialization, "Unable to deserialize message: " + text, exception);
            return null;
        }
    }

    /// <summary>One message that a listener can't cope with must not cost the others.</summary>
    private void Deliver(Report report)
    {
        try
        {
            MessageReceived?.Invoke(report);
        }
        catch (Exception exception)
        {
            Logger.LogException(CorranClientLogChannel.CorranClient, exception,
                "Unable to handle {0}", report.Message.GetType().Name);
        }
    }
}
