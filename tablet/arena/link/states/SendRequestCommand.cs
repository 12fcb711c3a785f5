using System;
using Trevano;
using Zorvex.Network.ArenaClient.Corran.Messages;

namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>Writes a request and waits for the response with its id.</summary>
public sealed class SendRequestCommand : ACorranClientCommand
{
    private IRequest _outMessage = null!;
    private RequestResponder _responder = null!;
    private double _timeout;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _outMessage = (IRequest)args[1]!;
        // the socket is open already, but the server takes no request yet, and the handshake's end would drop the wait for its answer
        if (Client.State == CorranClientState.Initializing)
        {
            (args[2] as RequestResponder)?.fault?.Invoke(RequestFault.SendFailed);
            FinishCommand(false);
            return;
        }
        if (args[2] is not RequestResponder responder)
        {
            Client.SendoutMessage(_outMessage);
            FinishCommand(true);
            return;
        }
        _responder = responder;
        Client.ResponseReceived += OnResponseReceived;
        AtRelease(() => Client.ResponseReceived -= OnResponseReceived);
        Client.SendoutMessage(_outMessage, new MessageListener(_ => OnWritten(), _ => Fail(RequestFault.SendFailed)));
        if (!IsRunning) return;
        // a server that takes no more bytes must not keep the caller waiting either
        _timeout = GetTimeout();
        ScheduleUpdate(_timeout, false);
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        Fail(RequestFault.Timeout);
    }

    private double GetTimeout()
    {
        try
        {
            if (Client.Configuration.TimeoutRegister.TryGetTimeout(_outMessage.TypeName, out var timeout)) return timeout;
        }
        catch (Exception exception)
        {
            // the request is on its way already, so its response is still worth waiting for
            Logger.LogException(CorranClientLogChannel.CorranClient_Timeout, exception,
                "Unable to init custom timeout for response of request: {0}", _outMessage);
        }
        return Client.Configuration.ResponseTimeout;
    }

    private void OnWritten()
    {
        if (IsRunning) ScheduleUpdate(_timeout, false);
    }

    private void OnResponseReceived(Report report)
    {
        if (!IsRunning || ((IResponse)report.Message).Id != _outMessage.Id) return;
        // first, because a caller who then gives up the link would end the request a second time
        FinishCommand(true);
        _responder.response(report);
    }

    private void Fail(RequestFault fault)
    {
        if (!IsRunning) return;
        _responder.fault?.Invoke(fault);
        FinishCommand(false);
    }
}
