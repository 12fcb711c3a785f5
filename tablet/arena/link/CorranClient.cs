using System;
using System.Net;
using System.Net.Sockets;
using Engine;
using Trevano.Core;
using Trevano.Utils;
using Zorvex.Network.ArenaClient.Corran.Messages;
using Zorvex.Network.ArenaClient.Corran.Presentation;

namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>
/// Keeps the one connection to the arena server: the server leads through the handshake, this side answers.
/// Requests still waiting when the state changes end with it.
/// </summary>
public sealed class CorranClient : TrvBehaviour, IStateMachineContainer, ICorranClient
{
    private readonly StateMachine _stateMachine;
    private PresentationMessageClient? _messageClient;
    private MessageSerializer _serializer = null!;

    public CorranClient() => _stateMachine = new StateMachine(this);

    public event Action? StateChanged;
    public event Action<Report>? NotificationReceived;
    internal event Action<Report>? RequestReceived;
    internal event Action<Report>? ResponseReceived;

    public IPEndPoint ServerEndPoint { get; private set; } = null!;
    public CorranClientConfiguration Configuration { get; private set; } = null!;
    public IncompatibleVersionInformation? IncompatibleVersionInfo { get; private set; }

    public CorranClientState State
    {
        get;
        private set
        {
            if (field == value) return;
            field = value;
            StateChanged?.Invoke();
        }
    }

    SceneObject IStateMachineContainer.HostObject => Host;

    void IStateMachineContainer.Next(StateCommand previousState) { }

    public void Connect(IPEndPoint serverEndPoint, CorranClientConfiguration configuration)
    {
        Configuration = configuration;
        _serializer = new MessageSerializer(configuration.ProducerTypes);
        IncompatibleVersionInfo = null;
        ServerEndPoint = serverEndPoint;
        TryToConnect();
    }

    public void Disconnect()
    {
        RemoveMessageClient();
        IncompatibleVersionInfo = null;
        _stateMachine.ApplyState<DisconnectedState>();
        State = CorranClientState.Disconnected;
    }

    public void SendRequest(IRequest request, RequestResponder responder)
    {
        var command = _stateMachine.Execute<SendRequestCommand>(this, request, responder);
        command.AsyncToken.AddResponder(new Responder<StateCommand>(_ => { }, _ => responder.Unanswered?.Invoke()));
    }

    /// <summary>Writes a message that expects no response.</summary>
    internal void SendoutMessage(IMessage message, MessageListener? listener = null)
    {
        if (_messageClient is not { } messageClient)
        {
            listener?.Fault?.Invoke(message);
            return;
        }
        messageClient.SendoutMessage(message, isWritten =>
        {
            // what became of a message doesn't matter to the next connection
            if (messageClient == _messageClient) (isWritten ? listener?.Success : listener?.Fault)?.Invoke(message);
        });
    }

    private void TryToConnect()
    {
        RemoveMessageClient();
        _stateMachine.ApplyState<ConnectingState>(this, new ConnectingListener(OnConnectionEstablished));
        State = CorranClientState.Connecting;
    }

    private void RemoveMessageClient()
    {
        if (_messageClient is null) return;
        _messageClient.ConnectionLost -= TryToConnect;
        _messageClient.MessageReceived -= OnMessageReceived;
        _messageClient.Host.Destroy();
        _messageClient = null;
    }

    private void OnConnectionEstablished(Socket socket)
    {
        RemoveMessageClient();
        _messageClient = Host.AddChildComponent<PresentationMessageClient>();
        _messageClient.ConnectionLost += TryToConnect;
        _messageClient.MessageReceived += OnMessageReceived;
        _messageClient.Init(socket, Configuration, _serializer);
        _stateMachine.ApplyState<InitializingState>(this, new InitializingListener(OnInitialized, OnIncompatibleVersion));
        State = CorranClientState.Initializing;
    }

    private void OnInitialized()
    {
        _stateMachine.ApplyState<ConnectedState>();
        State = CorranClientState.Connected;
    }

    private void OnIncompatibleVersion(IncompatibleVersionInformation information)
    {
        IncompatibleVersionInfo = information;
        _stateMachine.ApplyState<IncompatibleVersionState>();
        State = CorranClientState.Incompatible;
    }

    private void OnMessageReceived(Report report)
    {
        switch (report.Message.GroupType)
        {
            case MessageGroupType.Notification:
                NotificationReceived?.Invoke(report);
                break;
            case MessageGroupType.Response:
                ResponseReceived?.Invoke(report);
                break;
            case MessageGroupType.Request:
                // answered here, so that no change of state ever leaves the server without an answer
                if (report.Message is CommonRequest { Type: CommonRequestType.PING } ping)
                    SendoutMessage(new PongResponse { Id = ping.Id });
                RequestReceived?.Invoke(report);
                break;
        }
    }
}
