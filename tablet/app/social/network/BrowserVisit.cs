using System;
using System.Collections.Specialized;
using System.Net;
using System.Security.Cryptography;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using Engine;

namespace Zorvex.CorranCustomer;

/// <summary>One page shown in the system's browser, which comes back to an address on this machine when the user is done.</summary>
internal sealed class BrowserVisit : IDisposable
{
    private static readonly byte[] Goodbye =
        Encoding.UTF8.GetBytes("<!doctype html><title>Done</title><p>Done. You can close this page and go back to the application.");

    private readonly HttpListener _listener = new();
    private volatile string? _waitsFor;
    private volatile bool _isOver;

    public BrowserVisit(int port)
    {
        ReturnAddress = $"http://localhost:{port}/";
        _listener.Prefixes.Add(ReturnAddress);
        _listener.Start();
    }

    public string ReturnAddress { get; }

    /// <summary>Has to come back as "state": other pages can call the return address too.</summary>
    public string State { get; } = RandomNumberGenerator.GetHexString(32);

    /// <summary>Returns what the page came back with; cancelled when the visit is disposed of. Call it on the main thread.</summary>
    public async Task<NameValueCollection> Show(string address, CancellationToken end)
    {
        if (!Device.Links.Open(address)) throw new InvalidOperationException("The browser can not be opened.");

        _waitsFor = address;
        try
        {
            return await WaitForReturn(end);
        }
        catch (Exception exception) when (_isOver && exception is HttpListenerException or ObjectDisposedException)
        {
            throw new OperationCanceledException();
        }
        finally
        {
            _waitsFor = null;
        }
    }

    /// <summary>For a user who closed the page. False when none is waited for.</summary>
    public bool ShowAgain() => _waitsFor is { } address && Device.Links.Open(address);

    public void Dispose()
    {
        _isOver = true;
        _listener.Close();
    }

    private async Task<NameValueCollection> WaitForReturn(CancellationToken end)
    {
        while (true)
        {
            var call = await _listener.GetContextAsync().WaitAsync(end);
            var isOurs = call.Request.QueryString["state"] == State;
            Answer(call.Response, isOurs);
            if (isOurs) return call.Request.QueryString;
        }
    }

    private static void Answer(HttpListenerResponse response, bool isOurs)
    {
        try
        {
            response.StatusCode = isOurs ? 200 : 400;
            response.ContentType = "text/html; charset=utf-8";
            response.Close(isOurs ? Goodbye : [], willBlock: true);
        }
        catch (Exception exception) when (exception is HttpListenerException or ObjectDisposedException)
        {
            // the caller has gone already, or the listener itself has turned him away (a POST without a length)
        }
    }
}
