/*
 * Stores requests instead of sending them, so that a test can play the server's part. Answer runs
 * the responder of a stored request, while Notify and Ask raise the events for messages that the
 * server starts by itself. What is handed in passes through MessageSerializer, so listeners get
 * typed messages and not text.
 */
using System;
using System.Collections.Generic;
using System.Net;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Messages;

namespace Tablet.Tests.Arena.Gateway;

/// <summary>A link without a server: keeps the requests and hands in what a test has the server say.</summary>
internal sealed class TestClient : ICorranClient
{
    private readonly MessageSerializer _serializer = new(MessageProducer.Corran);

    public List<(IRequest Request, RequestResponder Responder)> Requests { get; } = [];
    public IPEndPoint? Server { get; private set; }
    public CorranClientConfiguration Configuration { get; private set; } = null!;
    public CorranClientState State { get; private set; }
    public IncompatibleVersionInformation? IncompatibleVersionInfo => null;

    public event EventDelegates.StateChangedEventDelegate? StateChanged;
    public event EventDelegates.NotificationReceivedEventDelegate? NotificationReceived;
    public event EventDelegates.RequestReceivedEventDelegate? RequestReceived;

    public void Connect(IPEndPoint serverEndPoint, CorranClientConfiguration configuration)
    {
        (Server, Configuration) = (serverEndPoint, configuration);
        // Skips the handshake; endpoint and configuration are stored first, so listeners of
        // StateChanged can already read them.
        GoTo(CorranClientState.Connected);
    }

    public void Disconnect() => GoTo(CorranClientState.Disconnected);

    public void GoTo(CorranClientState state)
    {
        State = state;
        StateChanged?.Invoke();
    }

    /// <summary>
    /// A missing responder is stored as null, so Answer suits only requests that were sent with
    /// one.
    /// </summary>
    public void SendRequest(IRequest request, RequestResponder? responder) => Requests.Add((request, responder!));

    /// <summary>The last request as the server would see it, without its envelope.</summary>
    public string LastRequest()
    {
        var text = _serializer.Serialize(Requests[^1].Request);
        // Cut at its quotes, {"Id":"x","Type":"PING" has PING as piece 7, which relies on Id and
        // Type being written first.
        var type = text.Split('"')[7];
        // Skips the nine characters of "Request" with its quotes and drops the closing brace, so
        // fields follow the type as in PING,'Name':'a'.
        return type + text[(text.IndexOf("\"Request\"", StringComparison.Ordinal) + 9)..^1].Replace('"', '\'');
    }

    /// <summary>
    /// The payload is set right behind the group type, so unless empty it must begin with a comma.
    /// </summary>
    public void Answer(string type, string payload) => Answer(Requests[^1].Responder, type, payload);

    public void Answer(RequestResponder responder, string type, string payload) =>
        responder.response(Read($$"""{"Type":"{{type}}","GroupType":"Response"{{payload}}}"""));

    public void Notify(string type, string payload = "") =>
        NotificationReceived?.Invoke(Read($$"""{"Type":"{{type}}","GroupType":"Notification"{{payload}}}"""));

    public void Ask(string type) => RequestReceived?.Invoke(Read($$"""{"Type":"{{type}}","GroupType":"Request"}"""));

    /// <summary>
    /// Tests write single quotes for double ones, so a payload cannot contain an apostrophe.
    /// </summary>
    private Report Read(string text) => new(_serializer.Deserialize(text.Replace('\'', '"'))!, new DateTime(2026, 3, 5));
}
