/*
 * Connects, reconnects and sends over one PresentationMessageClient at a time. TryToConnect
 * applies ConnectingState, whose socket reaches OnConnectionEstablished; that creates the message
 * client and starts the handshake, which ends in OnInitialized or OnIncompatibleVersion of the
 * base class. A lost connection leads back to TryToConnect until Disconnect is called.
 */
using System.Net;
using System.Net.Sockets;
using Trevano.Core;
using Trevano.Utils;
using Zorvex.Network.ArenaClient.Corran.Messages;
using Zorvex.Network.ArenaClient.Corran.Presentation;

namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>Keeps the one TCP connection to the arena server. Requests still waiting when the state changes end with it.</summary>
public sealed class CorranClient : ACorranClient
{
    /// <summary>
    /// Null while there is no established connection, which is how SendoutMessage knows that it
    /// can't write.
    /// </summary>
    private PresentationMessageClient? _messageClient;

    public override void Connect(IPEndPoint serverEndPoint, CorranClientConfiguration configuration)
    {
        base.Connect(serverEndPoint, configuration);
        TryToConnect(isPauseDue: false);
    }

    public override void Disconnect()
    {
        // Removed first, so that the closing connection can't report a loss and start a new
        // attempt.
        RemoveMessageClient();
        base.Disconnect();
    }

    public override void SendRequest(IRequest request, RequestResponder? responder)
    {
        var command = StateMachine.Execute<SendRequestCommand>(this, request, responder);
        // A command that ends in a fault leads to Unanswered; success needs nothing more here.
        command.AsyncToken.AddResponder(new Responder<StateCommand>(_ => { }, _ => responder?.Unanswered?.Invoke()));
    }

    public override void SendoutMessage(IMessage message, MessageListener? listener = null)
    {
        // Without a connection the listener hears of the fault at once, before this method
        // returns.
        if (_messageClient is not { } messageClient)
        {
            listener?.Fault?.Invoke(message);
            return;
        }
        messageClient.SendoutMessage(message).AddResponder(new Responder<StateCommand>(OnFinished, OnFinished));

        void OnFinished(StateCommand sending)
        {
            // what became of a message doesn't matter to the next connection
            if (messageClient == _messageClient) (sending.FinishedWithSuccess ? listener?.Success : listener?.Fault)?.Invoke(message);
        }
    }

    /// <summary>Without a pause, a server that hangs up instead of letting anybody in would be called many times a second.</summary>
    private void OnConnectionLost() => TryToConnect(isPauseDue: State != CorranClientState.Connected);

    /// <summary>
    /// The pause is skipped for Connect and after losing a link that was Connected; a loss during
    /// the handshake brings one.
    /// </summary>
    private void TryToConnect(bool isPauseDue)
    {
        RemoveMessageClient();
        StateMachine.ApplyState<ConnectingState>(this, new ConnectingListener(OnConnectionEstablished), isPauseDue);
        State = CorranClientState.Connecting;
    }

    private void RemoveMessageClient()
    {
        if (_messageClient is null) return;
        // The handlers go before the object is destroyed, so nothing it raises while ending
        // reaches this client.
        _messageClient.ConnectionLost -= OnConnectionLost;
        _messageClient.MessageReceived -= OnMessageReceived;
        _messageClient.Host.Destroy();
        _messageClient = null;
    }

    private void OnConnectionEstablished(Socket socket)
    {
        RemoveMessageClient();
        _messageClient = Host.AddChildComponent<PresentationMessageClient>();
        // Attached before Init hands over the socket, so that no message or loss raised from then
        // on is missed.
        _messageClient.ConnectionLost += OnConnectionLost;
        _messageClient.MessageReceived += OnMessageReceived;
        _messageClient.Init(socket, Configuration);
        StateMachine.ApplyState<InitializingState>(this, new InitializingListener(OnInitialized, OnIncompatibleVersion));
        State = CorranClientState.Initializing;
    }
}
