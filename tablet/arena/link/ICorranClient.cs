using System;
using System.Net;
using Zorvex.Network.ArenaClient.Corran.Messages;

namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>The link to an arena server, used on the main thread only.</summary>
public interface ICorranClient
{
    /// <summary>Connects, and connects again after every loss, until told to <see cref="Disconnect"/>.</summary>
    void Connect(IPEndPoint serverEndPoint, CorranClientConfiguration configuration);

    void Disconnect();

    void SendRequest(IRequest request, RequestResponder responder);

    CorranClientState State { get; }

    /// <summary>What the server said when it last refused this version.</summary>
    IncompatibleVersionInformation? IncompatibleVersionInfo { get; }

    event Action? StateChanged;
    event Action<Report>? NotificationReceived;
}
