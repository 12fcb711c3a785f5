using System;
using System.Collections.Generic;
using System.Linq;
using System.Net;
using System.Net.Sockets;
using System.Threading;
using Engine;
using Trevano;
using Trevano.Core;
using Trevano.Logs.Events;
using Xunit;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Messages;

namespace Tablet.Tests.Arena.Link;

/// <summary>A link on a stage that is stepped by hand, with a server at the other end.</summary>
internal sealed class LinkDriver : IDisposable, ITimeoutRegister, IMainThread
{
    private readonly StageDriver _driver = new();
    private readonly TrvMainThreadDispatcher _dispatcher;

    public LinkDriver()
    {
        Logger.RecordRegistered += record => Log.AddRaised(record.Record, (record as ExceptionRecordRegisteredEvent)?.Exception);
        _driver.DescribeMore = Log.Describe;
        // whether a connection that ends does so in an exception depends on who is sending at that moment
        Log.Allow(nameof(SocketException));
        _dispatcher = SceneObject.OnStage("Owner").Add<TrvMainThreadDispatcher>();
        Client = SceneObject.OnStage("Link").Add<CorranClient>();
        Client.StateChanged += () => States.Add(Client.State);
        Client.NotificationReceived += report => Notifications.Add(report);
    }

    public TestServer Server { get; } = new();
    public CorranClient Client { get; }
    public List<CorranClientState> States { get; } = [];
    public List<Report> Notifications { get; } = [];
    public TestLog Log { get; } = new();

    public void Connect(IPEndPoint? server = null) => Client.Connect(server ?? Server.EndPoint, new CorranClientConfiguration(
        ArenaClientTypeDto.CorranCustomer, "6.1.40", 63, [MessageProducer.Corran], this, this, 14, 5, true,
        CorranClientSerializationType.TrevanoLibJson));

    /// <summary>Connects for the first time, or waits until the client has come back, and lets the server accept it.</summary>
    public void Open()
    {
        if (Client.State == CorranClientState.Disconnected) Connect();
        Until(() => Client.State == CorranClientState.Initializing && Server.Connections == States.Count(state => state == Client.State));
        Ask("CONNECTED");
        while (!Hear().Contains("CONNECTED")) { }
        Until(() => Client.State == CorranClientState.Connected);
    }

    public void Ask(string type, string id = "q1") =>
        Server.Send($$"""{"Id":"{{id}}","Type":"{{type}}","GroupType":"Request"}""");

    /// <summary>The next text that the server hears.</summary>
    public string Hear()
    {
        var text = "";
        Until(() => Server.Heard.TryDequeue(out text!));
        return text;
    }

    /// <inheritdoc cref="StageDriver.Await"/>
    public void Until(Func<bool> condition) => _driver.Await(condition);

    /// <inheritdoc cref="RealTime.Breathe"/>
    public void Breathe() => _driver.Breathe();

    /// <summary>Lets the sockets work while the main thread is held.</summary>
    public static void WaitFor(Func<bool> condition) =>
        Assert.True(SpinWait.SpinUntil(condition, TimeSpan.FromSeconds(5)), "What the test waits for never came.");

    /// <summary>Moves the stage's clock, without time for the sockets.</summary>
    public void Seconds(double seconds) => _driver.Seconds(seconds);

    /// <summary>Lets time pass in which the main thread is held.</summary>
    public void Hold(double seconds) => _driver.Time.Advance(seconds);

    public void ExecuteInMainThread(Action action) => _dispatcher.Enqueue(action);

    public bool TryGetTimeout(string requestType, out float timeout)
    {
        timeout = 60;
        return requestType == "GET_ALL_WEAPONS";
    }

    public void Dispose()
    {
        _driver.Dispose();
        Server.Dispose();
        Log.Verify();
    }
}
