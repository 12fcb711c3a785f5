using System;
using System.Collections.Generic;
using System.Linq;
using System.Net;
using Engine;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Vorbelkantis.UI.Gallery;

/// <summary>
/// The scripted arena server of samples and tests. A request gets its scripted answer in the next frame, ends unanswered if there is
/// none, or waits if its type is held. "Members" are those of a JSON object, with ' for ".
/// </summary>
public sealed class SampleArena : ICorranClient
{
    private static readonly MessageSerializer Serializer = new(MessageProducer.Corran);

    private readonly HashSet<CorranCustomerRequestType> _heldTypes = [];
    private readonly List<Call> _held = [];

    public event EventDelegates.StateChangedEventDelegate? StateChanged;
    public event EventDelegates.NotificationReceivedEventDelegate? NotificationReceived;
    public event EventDelegates.RequestReceivedEventDelegate? RequestReceived;

    public Dictionary<CorranCustomerRequestType, Func<CorranCustomerRequest, CorranCustomerResponse>> Answers { get; } = [];

    /// <summary>What was asked, oldest first, without what was taken or ended by hand.</summary>
    public List<CorranCustomerRequest> Requests { get; } = [];

    public ActiveGameDto? Game { get; set; }

    /// <summary>What comes of the tablet's attempts to connect.</summary>
    public CorranClientState StateWhenCalled { get; set; } = CorranClientState.Connected;

    /// <summary>Where the tablet last connected to.</summary>
    public IPEndPoint? Address { get; private set; }
    public CorranClientConfiguration? Configuration { get; private set; }
    public CorranClientState State { get; private set; }
    public IncompatibleVersionInformation? IncompatibleVersionInfo =>
        State == CorranClientState.Incompatible ? new IncompatibleVersionInformation(64, "6.2.0") : null;

    /// <summary>Answers with these members from now on.</summary>
    public void Answer(CorranCustomerRequestType type, string members) => Answers[type] = _ => ReadResponse(type, members);

    /// <summary>Answers with success, or with an empty response, from now on.</summary>
    public void Accept(params CorranCustomerRequestType[] types)
    {
        foreach (var type in types) Answer(type, "");
    }

    /// <summary>Says from now on that an operation was not done.</summary>
    public void Refuse(CorranCustomerRequestType type)
    {
        if (ReadResponse(type, "") is not OperationResponse) throw new ArgumentException($"{type} is refused by members of its own.");
        Answer(type, "'ResultCode':'Fault'");
    }

    /// <summary>Lets such requests end at once as if timed out, from now on.</summary>
    public void Ignore(CorranCustomerRequestType type) => Answers.Remove(type);

    /// <summary>Keeps such requests waiting for a <see cref="Reply(CorranCustomerRequestType)"/> or <see cref="Fail"/>.</summary>
    public void Hold(params CorranCustomerRequestType[] types) => _heldTypes.UnionWith(types);

    public void HoldAll() => Hold(Enum.GetValues<CorranCustomerRequestType>());

    /// <summary>Gives a held request its scripted answer.</summary>
    public void Reply(CorranCustomerRequestType type) => End(TakeHeld(type));

    public void Reply(CorranCustomerRequestType type, string members) => Reply(type, ReadResponse(type, members));

    public void Reply(CorranCustomerRequestType type, CorranCustomerResponse response) =>
        TakeHeld(type).Responder.response(new Report(response, Clock.RealTime));

    /// <summary>Ends a held request as if timed out.</summary>
    public void Fail(CorranCustomerRequestType type) => TakeHeld(type).Responder.Unanswered?.Invoke();

    public void Notify(CorranCutomerNotification notification) => NotificationReceived?.Invoke(new Report(notification, Clock.RealTime));

    public void Notify(string type, string members = "") => Notify((CorranCutomerNotification)Read("Notification", type, members));

    /// <summary>Sends a request of the server's own, such as "PING".</summary>
    public void Ask(string type) => RequestReceived?.Invoke(new Report(Read("Request", type, ""), Clock.RealTime));

    /// <summary>Puts the game into a state and tells the tablet.</summary>
    public void GameBecomes(GameStateDto state)
    {
        var game = Game ?? throw new InvalidOperationException("The arena has no game.");
        (game.State, game.IsGameStarted) = (state, state >= GameStateDto.Playing);
        Notify(new GameStateChangedNotification(game));
    }

    /// <summary>The link comes or goes; held requests end with it.</summary>
    public void GoTo(CorranClientState state)
    {
        if (state != State)
        {
            foreach (var call in _held) Stage.Post(() => call.Responder.Unanswered?.Invoke());
            _held.Clear();
        }
        State = state;
        StateChanged?.Invoke();
    }

    public int Count(CorranCustomerRequestType type) => Requests.Count(request => request.Type == type);

    public T Last<T>() where T : CorranCustomerRequest =>
        Requests.OfType<T>().LastOrDefault() ?? throw new InvalidOperationException($"The arena got no {typeof(T).Name}.");

    /// <summary>Empties <see cref="Requests"/> and gives their types, with spaces between.</summary>
    public string TakeRequests()
    {
        var types = string.Join(" ", Requests.Select(static request => request.Type));
        Requests.Clear();
        return types;
    }

    void ICorranClient.Connect(IPEndPoint serverEndPoint, CorranClientConfiguration configuration)
    {
        (Address, Configuration) = (serverEndPoint, configuration);
        GoTo(StateWhenCalled);
    }

    public void Disconnect() => GoTo(CorranClientState.Disconnected);

    void ICorranClient.SendRequest(IRequest request, RequestResponder? responder)
    {
        responder ??= new RequestResponder(static _ => { }, null);
        if (State != CorranClientState.Connected)
        {
            Stage.Post(() => responder.Unanswered?.Invoke());
            return;
        }

        var call = new Call((CorranCustomerRequest)request, responder);
        Requests.Add(call.Request);
        if (_heldTypes.Contains(call.Request.Type)) _held.Add(call);
        else Stage.Post(() => End(call));
    }

    private void End(Call call)
    {
        if (Answers.TryGetValue(call.Request.Type, out var answer))
        {
            call.Responder.response(new Report(answer(call.Request), Clock.RealTime));
            return;
        }

        Log.Info($"The scripted arena has no answer to {call.Request.Type}");
        call.Responder.Unanswered?.Invoke();
    }

    /// <summary>The oldest one among <see cref="Requests"/>, else the newest of those that were taken from there.</summary>
    private Call TakeHeld(CorranCustomerRequestType type)
    {
        var calls = _held.FindAll(call => call.Request.Type == type);
        var taken = calls.Find(call => Requests.Contains(call.Request)) ?? calls.LastOrDefault()
            ?? throw new InvalidOperationException($"No {type} is held.");
        _held.Remove(taken);
        Requests.Remove(taken.Request);
        return taken;
    }

    public static CorranCustomerResponse ReadResponse(CorranCustomerRequestType type, string members) =>
        (CorranCustomerResponse)Read("Response", $"{type}", members);

    private static IMessage Read(string group, string type, string members) =>
        Serializer.Deserialize($"{{'Type':'{type}','GroupType':'{group}'{(members == "" ? "" : ",")}{members}}}".Replace('\'', '"'))!;

    private sealed record Call(CorranCustomerRequest Request, RequestResponder Responder);
}
