/*
 * Asks the device every second whether the server's address can be reached, and tells the
 * transport listener when it can't. The check doesn't finish the command, so reports go on with
 * each failed check until the command is released.
 */
using Engine;
using Trevano;
using Trevano.Core;

namespace Zorvex.Network.ArenaClient.Corran.Transport;

/// <summary>Reports the loss of the network that leads to the server, which a socket is slow to notice.</summary>
public sealed class DetectNetworkConnectionCommand : StateCommand
{
    private const double SecondsBetweenChecks = 1;

    private TransportMessageListener _messageListener = null!;
    private string _ipAddress = "";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _messageListener = (TransportMessageListener)args[0]!;
        _ipAddress = (string)args[1]!;
        ScheduleUpdate(SecondsBetweenChecks, true);
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        CheckNetwork();
    }

    protected override void OnApplicationResumed()
    {
        base.OnApplicationResumed();
        // The network may have changed during the pause, so this doesn't wait for the next tick.
        CheckNetwork();
    }

    private void CheckNetwork()
    {
        if (Device.Network.CanReach(_ipAddress)) return;
        Logger.LogWarning(CorranClientLogChannel.CorranClient, "Network is unreachable.");
        _messageListener.ConnectionLost();
    }
}
