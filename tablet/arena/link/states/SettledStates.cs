using Trevano;
using Trevano.Core;

namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>Requests and notifications flow.</summary>
public sealed class ConnectedState() : SettledState("Connected");

/// <summary>The server refused this version; who stays connected need not ask again every second.</summary>
public sealed class IncompatibleVersionState() : SettledState("Incompatible Version");

/// <summary>Nobody wants a connection.</summary>
public sealed class DisconnectedState() : SettledState("Disconnected");

/// <summary>A state of the link in which there is nothing to do but wait.</summary>
public abstract class SettledState(string name) : StateCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Logger.Log(CorranClientLogChannel.CorranClient, name);
    }
}
