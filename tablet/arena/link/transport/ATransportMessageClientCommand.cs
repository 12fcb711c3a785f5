using System.Net.Sockets;
using Trevano.Core;

namespace Zorvex.Network.ArenaClient.Corran.Transport;

/// <summary>Work on the socket, its first argument, of the transport layer on the same object.</summary>
public abstract class ATransportMessageClientCommand : StateCommand
{
    protected Socket Socket { get; private set; } = null!;
    protected TransportMessageClient Client { get; private set; } = null!;
    protected bool CompressionEnabled => Client.ContentCompressionEnabled;
    protected IMainThread MainThread => Client.MainThread;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Socket = (Socket)args[0]!;
        Client = Host.Get<TransportMessageClient>()!;
    }
}
