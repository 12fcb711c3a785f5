using System;
using System.Net;
using System.Net.Sockets;

namespace Practice;

/// <summary>
/// A port of this machine for somebody who listens there later or now and then. Without it the system gives the port to any
/// connection that goes out meanwhile.
/// </summary>
public sealed class ReservedPort : IDisposable
{
    // it is bound but never listens, which leaves its owner free to
    private readonly Socket _socket = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);

    /// <param name="number">0 takes a free one.</param>
    public ReservedPort(int number = 0) => _socket.Bind(new IPEndPoint(IPAddress.Loopback, number));

    public int Number => ((IPEndPoint)_socket.LocalEndPoint!).Port;

    public void Dispose() => _socket.Dispose();
}
