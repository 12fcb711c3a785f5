/*
 * Opens a TCP listener on the loopback address while it is being built and holds it until it is
 * disposed.
 */
using System.Collections.Generic;
using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;

namespace Practice.Arena;

/// <summary>Listens for tablets.</summary>
public sealed class ArenaServer : IPracticeServer
{
    public const int UsualPort = 27012;

    private readonly TcpListener _listener;

    private ArenaServer(int port)
    {
        _listener = new TcpListener(IPAddress.Loopback, port);
        _listener.Start();
    }

    /// <summary>
    /// Read from the listener, so that port 0 shows the port the system chose.
    /// </summary>
    public IReadOnlyList<string> Addresses => [$"arena {_listener.LocalEndpoint}"];

    /// <summary>
    /// Listening begins before the task is returned; a port in use throws here at once.
    /// </summary>
    public static Task<IPracticeServer> Start(ServerOptions options) =>
        Task.FromResult<IPracticeServer>(new ArenaServer(options.Whole("port") ?? UsualPort));

    public ValueTask DisposeAsync()
    {
        _listener.Dispose();
        return ValueTask.CompletedTask;
    }
}
