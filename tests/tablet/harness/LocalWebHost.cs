using System;
using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;

namespace Vorbelkantis.Tests;

/// <summary>A web server on a free port of this machine, for as long as a test runs.</summary>
internal abstract class LocalWebHost : IDisposable
{
    private readonly HttpListener _listener = new();

    protected LocalWebHost()
    {
        Address = $"http://127.0.0.1:{FreePort()}/";
        _listener.Prefixes.Add(Address);
        _listener.Start();
        Task.Run(Serve);
    }

    /// <summary>Ends with a slash.</summary>
    public string Address { get; }

    public virtual void Dispose() => _listener.Close();

    public static int FreePort()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }

    protected abstract Task Answer(HttpListenerContext call);

    private async Task Serve()
    {
        while (_listener.IsListening)
        {
            HttpListenerContext call;
            try { call = await _listener.GetContextAsync(); }
            catch (Exception) when (!_listener.IsListening) { return; }
            _ = Answer(call);
        }
    }
}
