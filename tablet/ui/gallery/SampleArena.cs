using System;
using System.Collections.Generic;
using System.Net;
using Engine;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Messages;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Vorbelkantis.UI.Gallery;

/// <summary>An arena server for samples: it is there at once and gives each kind of request the answer it was told.</summary>
public sealed class SampleArena(CorranClientState stateWhenCalled) : ICorranClient
{
    public Dictionary<CorranCustomerRequestType, Func<CorranCustomerRequest, CorranCustomerResponse>> Answers { get; } = new()
    {
        [CorranCustomerRequestType.GET_ARENA_INFO] = request => new GetArenaInfoResponse { Id = request.Id, ArenaId = 1, Name = "Practice arena" },
    };

    public CorranClientState State { get; private set; }
    public IncompatibleVersionInformation? IncompatibleVersionInfo =>
        State == CorranClientState.Incompatible ? new IncompatibleVersionInformation(64, "6.2.0") : null;

    public event EventDelegates.StateChangedEventDelegate? StateChanged;
    public event EventDelegates.NotificationReceivedEventDelegate? NotificationReceived;

    /// <summary>This server never asks anything.</summary>
    public event EventDelegates.RequestReceivedEventDelegate? RequestReceived { add { } remove { } }

    public void Connect(IPEndPoint serverEndPoint, CorranClientConfiguration configuration) => GoTo(stateWhenCalled);

    public void Disconnect() => GoTo(CorranClientState.Disconnected);

    public void SendRequest(IRequest request, RequestResponder? responder)
    {
        if (responder is null) return;
        if (request is CorranCustomerRequest asked && Answers.TryGetValue(asked.Type, out var answer))
            Stage.Post(() => responder.response(new Report(answer(asked), Clock.Now)));
        else
            Stage.Post(() => responder.Unanswered?.Invoke());
    }

    public void Notify(CorranCutomerNotification notification) => NotificationReceived?.Invoke(new Report(notification, Clock.Now));

    private void GoTo(CorranClientState state)
    {
        State = state;
        StateChanged?.Invoke();
    }
}
