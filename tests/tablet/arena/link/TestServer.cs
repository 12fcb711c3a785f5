/*
 * Listens on a loopback TCP port from construction on and plays the remote side of a link. A
 * background loop accepts clients, and a reading loop for each of them unwraps and decompresses
 * what arrives and queues it as ASCII text in Heard. Sending goes the other way: text is
 * compressed, wrapped and written to the newest connection, so a client must have been accepted
 * before Send, SendBytes or Close is called.
 */
using System;
using System.Collections.Concurrent;
using System.IO;
using System.Linq;
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Threading.Tasks;
using Zorvex.Network.ArenaClient.Corran.Transport;

namespace Tablet.Tests.Arena.Link;

/// <summary>The far end of a link: says what a test tells it to and keeps what it hears.</summary>
internal sealed class TestServer : IDisposable
{
    private readonly TcpListener _listener;
    private readonly ConcurrentQueue<TcpClient> _accepted = new();
    private TcpClient? _connection;

    public TestServer(int port = 0)
    {
        _listener = new TcpListener(IPAddress.Loopback, port);
        _listener.Start();
        // Read after Start, because with port 0 the system picks the real port number only when
        // the socket is bound.
        EndPoint = (IPEndPoint)_listener.LocalEndpoint;
        _ = AcceptAsync();
    }

    public IPEndPoint EndPoint { get; }
    public int Connections { get; private set; }

    /// <summary>How many connections the other side has closed.</summary>
    public int Ends { get; private set; }
    public ConcurrentQueue<string> Heard { get; } = new();

    public void Send(params string[] texts) => SendBytes(texts.SelectMany(text => Frame(text + "\r\n")).ToArray());

    public void SendBytes(params byte[] bytes) => _connection!.GetStream().Write(bytes);

    public void Close() => _connection!.Close();

    public static byte[] Frame(string text) =>
        PacketProtocol.WrapMessage(CompressionService.CompressToBytes(Encoding.ASCII.GetBytes(text)));

    public void Dispose()
    {
        _listener.Stop();
        foreach (var client in _accepted) client.Dispose();
    }

    private async Task AcceptAsync()
    {
        try
        {
            while (true)
            {
                var client = await _listener.AcceptTcpClientAsync();
                // Kept so that Dispose also reaches connections that a newer one has replaced in
                // _connection.
                _accepted.Enqueue(client);
                _connection = client;
                Connections++;
                _ = ListenAsync(client.GetStream());
            }
        }
        catch (SocketException)
        {
            // the test is over
        }
    }

    private async Task ListenAsync(NetworkStream stream)
    {
        var reader = new PacketProtocol(0)
        {
            MessageArrived = payload => Heard.Enqueue(Encoding.ASCII.GetString(CompressionService.DecompressFromBytes(payload))),
        };
        var buffer = new byte[4096];
        try
        {
            // A read of zero bytes means the other side closed in an orderly way, and only that
            // raises Ends. A broken connection or a Close on this side throws and goes to the
            // catch.
            for (int count; (count = await stream.ReadAsync(buffer)) > 0;) reader.DataReceived(buffer.AsSpan(0, count));
            Ends++;
        }
        catch (Exception exception) when (exception is IOException or ObjectDisposedException)
        {
            // either side hung up
        }
    }
}
