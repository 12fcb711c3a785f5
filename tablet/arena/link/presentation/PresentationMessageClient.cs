using System;
using System.Net.Sockets;
using Trevano.Core;
using Trevano.Utils;
using Zorvex.Network.ArenaClient.Corran.Messages;
using Zorvex.Network.ArenaClient.Corran.Transport;

namespace Zorvex.Network.ArenaClient.Corran.Presentation;

/// <summary>Gets each message that was read, on the main thread.</summary>
public sealed record PresentationMessageListener(Action<Report> MessageReceived);

/// <summary>Turns the texts of one connection into messages and back, and gives up when the server falls silent.</summary>
public sealed class PresentationMessageClient : AMessageClient
{
    private readonly MessageParser _parser = new();
    private IMessageSerializationPolicy? _serializationPolicy;

    public delegate void MessageReceivedEventDelegate(Report report);

    public delegate void ConnectionLostEventDelegate();

    public event MessageReceivedEventDelegate? MessageReceived;
    public event ConnectionLostEventDelegate? ConnectionLost;

    public TransportMessageClient MessageClient { get; private set; } = null!;
    public CorranClientConfiguration Configuration { get; private set; } = null!;

    public void Init(Socket socket, CorranClientConfiguration configuration)
    {
        Configuration = configuration;
        MessageClient = Host.AddChildComponent<TransportMessageClient>();
        MessageClient.ConnectionLost += OnConnectionLost;
        // commands start in the order they were made: these two are subscribed before the first byte is read
        var listening = StateMachine.Execute<ListeningIncomingMessagesCommand>(
            this, new PresentationMessageListener(report => MessageReceived?.Invoke(report)));
        StateMachine.Execute<ValidateConnectionTimeoutCommand>(this, new ValidateConnectionTimeoutCommand.Listener(OnConnectionLost));
        MessageClient.Init(socket, configuration.ContentCompressed, configuration.MainThread, listening.ReadMessages);
    }

    public IMessageSerializationPolicy CreateSerializationPolicy() =>
        _serializationPolicy ??= MessageSerializationPolicyFactory.Create(Configuration);

    /// <inheritdoc cref="TransportMessageClient.SendoutMessage"/>
    public AsyncToken<StateCommand> SendoutMessage(IMessage message) =>
        MessageClient.SendoutMessage(_parser.Serialize(CreateSerializationPolicy().Serialize(message)));

    private void OnConnectionLost() => ConnectionLost?.Invoke();
}
