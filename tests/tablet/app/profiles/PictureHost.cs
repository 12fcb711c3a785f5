using System;
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;
using Engine;

namespace Vorbelkantis.Tests.App;

/// <summary>A file host with a picture of 4 x 2 pixels under every address; it can be told to wait or to refuse.</summary>
internal sealed class PictureHost : IDisposable
{
    private readonly HttpListener _listener = new();
    private TaskCompletionSource _opened = Opened();

    public PictureHost()
    {
        using (var probe = new TcpListener(IPAddress.Loopback, 0))
        {
            probe.Start();
            Address = $"http://127.0.0.1:{((IPEndPoint)probe.LocalEndpoint).Port}/";
        }
        _listener.Prefixes.Add(Address);
        _listener.Start();
        Task.Run(Serve);
    }

    public static byte[] Picture { get; } = Draw();

    public string Address { get; }
    public int Status { get; set; } = 200;
    public ConcurrentQueue<string> Requests { get; } = new();

    /// <summary>Lets the answers out, or holds them back.</summary>
    public bool IsOpen
    {
        set
        {
            if (value) _opened.TrySetResult();
            else _opened = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        }
    }

    public void Dispose()
    {
        IsOpen = true;
        _listener.Close();
    }

    private static TaskCompletionSource Opened()
    {
        var opened = new TaskCompletionSource();
        opened.SetResult();
        return opened;
    }

    private static byte[] Draw()
    {
        using var texture = new Texture(4, 2);
        return texture.EncodePng();
    }

    private async Task Serve()
    {
        while (_listener.IsListening)
        {
            HttpListenerContext call;
            try { call = await _listener.GetContextAsync(); }
            catch (Exception) when (!_listener.IsListening) { return; }
            Requests.Enqueue(call.Request.Url!.AbsolutePath.Trim('/'));
            _ = Answer(call);
        }
    }

    private async Task Answer(HttpListenerContext call)
    {
        await _opened.Task;
        call.Response.StatusCode = Status;
        if (Status == 200) call.Response.OutputStream.Write(Picture);
        call.Response.Close();
    }
}
