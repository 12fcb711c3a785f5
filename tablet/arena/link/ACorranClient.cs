/*
 * Holds the link's public state and turns what happens below it into events. A derived class opens
 * the connection and reports back through OnInitialized, OnIncompatibleVersion and
 * OnMessageReceived. State changes go in a fixed order: first the data, then the command of the
 * state machine, and last State, whose setter tells the listeners.
 */
using System.Net;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Messages;

namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>
/// The states and events of a link, whatever carries its messages: the server leads through the handshake, this side answers.
/// </summary>
public abstract class ACorranClient : TrvBehaviour, IStateMachineContainer, ICorranClient
{
    protected ACorranClient() => StateMachine = new StateMachine(this);

    internal delegate void ResponseReceivedEventDelegate(Report report);

    public event EventDelegates.StateChangedEventDelegate? StateChanged;
    public event EventDelegates.NotificationReceivedEventDelegate? NotificationReceived;
    public event EventDelegates.RequestReceivedEventDelegate? RequestReceived;
    internal event ResponseReceivedEventDelegate? ResponseReceived;

    /// <summary>
    /// Null until the first Connect, as is Configuration.
    /// </summary>
    public IPEndPoint ServerEndPoint { get; private set; } = null!;
    public CorranClientConfiguration Configuration { get; private set; } = null!;
    public IncompatibleVersionInformation? IncompatibleVersionInfo { get; private set; }

    public CorranClientState State
    {
        get;
        protected set
        {
            // Setting the same value again is silent, so repeated attempts while Connecting raise
            // one event. The field is written before the event, so that handlers read the new
            // state.
            if (field == value) return;
            field = value;
            StateChanged?.Invoke();
        }
    }

    protected StateMachine StateMachine { get; }

    SceneObject IStateMachineContainer.HostObject => Host;

    /// <summary>
    /// Empty because a finished command doesn't choose its successor; the methods of the client
    /// apply the next state.
    /// </summary>
    void IStateMachineContainer.Next(StateCommand previousState) { }

    /// <summary>
    /// Stores the data without connecting. An override calls this first, since its own steps read
    /// the configuration, and then starts the attempt.
    /// </summary>
    public virtual void Connect(IPEndPoint serverEndPoint, CorranClientConfiguration configuration)
    {
        Configuration = configuration;
        IncompatibleVersionInfo = null;
        ServerEndPoint = serverEndPoint;
    }

    public virtual void Disconnect()
    {
        IncompatibleVersionInfo = null;
        StateMachine.ApplyState<DisconnectedState>();
        State = CorranClientState.Disconnected;
    }

    /// <summary>Writes a message that expects no response.</summary>
    public abstract void SendoutMessage(IMessage message, MessageListener? listener = null);

    public abstract void SendRequest(IRequest request, RequestResponder? responder);

    protected override void HandleStart()
    {
        base.HandleStart();
        Host.Name = GetType().Name;
    }

    protected void OnInitialized()
    {
        StateMachine.ApplyState<ConnectedState>(this);
        State = CorranClientState.Connected;
    }

    protected void OnIncompatibleVersion(IncompatibleVersionInformation information)
    {
        // Set before State changes, so a handler of StateChanged can already read which versions
        // the server supports. It stays until the next Connect or Disconnect.
        IncompatibleVersionInfo = information;
        StateMachine.ApplyState<IncompatibleVersionState>(this);
        State = CorranClientState.Incompatible;
    }

    /// <summary>
    /// Sorts a message by its group into one event. A ping is answered under its own id before
    /// RequestReceived is raised, and listeners still get to see it.
    /// </summary>
    protected void OnMessageReceived(Report report)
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
                // answered here: a command of the state would start frames later, and miss what comes in between
                if (report.Message is CommonRequest { Type: CommonRequestType.PING } ping)
                    SendoutMessage(new PongResponse { Id = ping.Id });
                RequestReceived?.Invoke(report);
                break;
        }
    }
}
