using System.Net;
using Zorvex.Network.ArenaClient.Corran.Messages;

namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>The link to an arena server, used on the main thread only.</summary>
public interface ICorranClient
{
    /// <summary>Connects, and connects again after every loss, until told to <see cref="Disconnect"/>.</summary>
    void Connect(IPEndPoint serverEndPoint, CorranClientConfiguration configuration);

    void Disconnect();

    /// <summary>Without a responder the request is only written.</summary>
    void SendRequest(IRequest request, RequestResponder? responder);

    CorranClientState State { get; }

    /// <summary>What the server said when it last refused this version.</summary>
    IncompatibleVersionInformation? IncompatibleVersionInfo { get; }

    event EventDelegates.StateChangedEventDelegate? StateChanged;
    event EventDelegates.NotificationReceivedEventDelegate? NotificationReceived;

    /// <summary>Every request of the server, also those that the link answers by itself.</summary>
    event EventDelegates.RequestReceivedEventDelegate? RequestReceived;
}
