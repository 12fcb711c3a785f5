using System;
using System.Net;
using System.Threading.Tasks;
using Practice;

namespace Vorbelkantis.Tests;

/// <summary>A web server on a free port of this machine, for as long as a test runs.</summary>
internal abstract class LocalWebHost : IDisposable
{
    private readonly ReservedPort _port = new();
    private readonly HttpListener _listener = new();

    protected LocalWebHost()
    {
        Address = $"http://127.0.0.1:{_port.Number}/";
        _listener.Prefixes.Add(Address);
        _listener.Start();
        Task.Run(Serve);
    }

    /// <summary>Ends with a slash.</summary>
    public string Address { get; }

    public virtual void Dispose()
    {
        _listener.Close();
        _port.Dispose();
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
