using System;
using System.Net;
using Engine;
using Trevano.Core;
using Trevano.Utils;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Messages;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>
/// The application's one owner of the link to the arena server. It connects by itself to the server that
/// <see cref="FindServer"/> names.
/// </summary>
public sealed class CorranClientAdapter : Singleton<CorranClientAdapter>, IMainThread
{
    public const int ProtocolVersion = 63;
    private const int ConnectionIdleTimeout = 14;
    private const float ResponseTimeout = 5;
    private const float LongResponseTimeout = 60;

    private ICorranClient? _client;
    private TrvMainThreadDispatcher _mainThreadDispatcher = null!;

    static CorranClientAdapter()
    {
        ResetSettings();
        Statics.OnReset(ResetSettings);
    }

    /// <summary>Gives the address of the server to begin with; the application sets it before the first use.</summary>
    public static Func<IPEndPoint?> FindServer { get; set; } = null!;

    /// <summary>What the server gets to know of this version.</summary>
    public static string ClientVersion { get; set; } = null!;

    /// <summary>Makes the link on an object of the adapter; tests put one without a server in its place.</summary>
    public static Func<SceneObject, ICorranClient> MakeClient { get; set; } = null!;

    public Signal StateChanged { get; } = new();
    public Signal<Report> NotificationReceived { get; } = new();
    public Signal<Report> RequestReceived { get; } = new();

    public CorranClientState State => _client?.State ?? CorranClientState.Disconnected;

    public IncompatibleVersionInformation? IncompatibleVersionInfo => _client?.IncompatibleVersionInfo;

    public void Connect(IPEndPoint serverEndPoint)
    {
        _client ??= CreateClient();
        _client.Connect(serverEndPoint, new CorranClientConfiguration(
            ArenaClientTypeDto.CorranCustomer, ClientVersion, ProtocolVersion, [MessageProducer.Corran], this, CreateTimeoutRegister(),
            ConnectionIdleTimeout, ResponseTimeout, ContentCompressed: true, CorranClientSerializationType.TrevanoLibJson));
    }

    public void Disconnect() => _client?.Disconnect();

    /// <summary>The responder is told in a later frame, also when there is no link.</summary>
    public void SendRequest(CorranCustomerRequest request, RequestResponder? responder)
    {
        if (_client is not null) _client.SendRequest(request, responder);
        else Stage.Post(() => responder?.Unanswered?.Invoke());
    }

    /// <summary>Raises a notification as if the server had sent it.</summary>
    public void FireNotification(CorranCutomerNotification notification) =>
        OnNotificationReceived(new Report(notification, Clock.RealTime));

    public void ExecuteInMainThread(Action action) => _mainThreadDispatcher.Enqueue(action);

    protected override void Init()
    {
        base.Init();
        _mainThreadDispatcher = Host.Add<TrvMainThreadDispatcher>();
    }

    protected override void OnStart()
    {
        base.OnStart();
        Host.Name = nameof(CorranClientAdapter);
        if (FindServer() is { } server) Connect(server);
    }

    private static void ResetSettings()
    {
        FindServer = static () => null;
        ClientVersion = "";
        MakeClient = static host => host.AddChildComponent<CorranClient>();
    }

    private static CorranClientTimeoutRegisterImpl CreateTimeoutRegister()
    {
        var register = new CorranClientTimeoutRegisterImpl();
        register.Add(nameof(CorranCustomerRequestType.GET_PLAYERS_IN_ARENA), LongResponseTimeout);
        register.Add(nameof(CorranCustomerRequestType.GET_ARMORIES_INFO), LongResponseTimeout);
        register.Add(nameof(CorranCustomerRequestType.GET_ALL_WEAPONS), LongResponseTimeout);
        return register;
    }

    private ICorranClient CreateClient()
    {
        var client = MakeClient(Host);
        client.StateChanged += StateChanged.Raise;
        client.NotificationReceived += OnNotificationReceived;
        client.RequestReceived += RequestReceived.Raise;
        return client;
    }

    private void OnNotificationReceived(Report report) => NotificationReceived.Raise(report);
}
