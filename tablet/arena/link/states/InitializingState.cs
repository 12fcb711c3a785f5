/*
 * Carries the link through the handshake, in which the server asks and this side answers with the
 * Id of the request. RTYPE is answered with the client's type and versions and leaves the state
 * running. CONNECTED and an incompatible version lead out of it, but the listener hears of them
 * only from the callback of the written answer.
 */
using System;
using Zorvex.Network.ArenaClient.Corran.Messages;

namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>Answers the server's questions until it accepts or refuses this version.</summary>
public sealed class InitializingState : ACorranClientState
{
    private InitializingListener _listener = null!;

    protected override string StartRecord => "Initializing";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _listener = (InitializingListener)args[1]!;
        Client.RequestReceived += OnRequestReceived;
        // Without this, the handler would go on answering handshake requests in later states.
        AtRelease(() => Client.RequestReceived -= OnRequestReceived);
    }

    private void OnRequestReceived(Report report)
    {
        // Other requests get no answer here.
        switch (report.Message)
        {
            case CommonRequest { Type: CommonRequestType.RTYPE } request:
                Client.SendoutMessage(new RTypeResponse
                {
                    Id = request.Id,
                    ClientType = Client.Configuration.ClientType,
                    ClientVersion = Client.Configuration.ClientVersion,
                    ProtocolVersion = Client.Configuration.ProtocolVersion,
                });
                break;
            case CommonRequest { Type: CommonRequestType.CONNECTED } request:
                Client.SendoutMessage(new EmptyCommonResponse(CommonResponseType.CONNECTED) { Id = request.Id },
                    new MessageListener(_ => End(_listener.Initialized)));
                break;
            case IncompatibleVersionRequest request:
                var versions = new IncompatibleVersionInformation(
                    request.SupportedProtocolVersion, request.SupportedClientVersion);
                Client.SendoutMessage(new EmptyCommonResponse(CommonResponseType.INCOMPATIBLE_VERSION) { Id = request.Id },
                    new MessageListener(_ => End(() => _listener.IncompatibleVersion(versions))));
                break;
        }
    }

    /// <summary>A server that repeats itself must not begin the next state again, which would end the requests made in it.</summary>
    private void End(Action tell)
    {
        // Two CONNECTED requests in a row lead to two callbacks: the first tells the listener, and
        // once that has ended this state, the second finds IsRunning false and does nothing.
        if (IsRunning) tell();
    }
}
