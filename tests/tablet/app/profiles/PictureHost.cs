using System.Collections.Concurrent;
using System.Net;
using System.Threading.Tasks;
using Engine;

namespace Vorbelkantis.Tests.App;

/// <summary>A file host with a picture of 4 x 2 pixels under every address; it can be told to wait or to refuse.</summary>
internal sealed class PictureHost : LocalWebHost
{
    private TaskCompletionSource _opened = Opened();

    public static byte[] Picture { get; } = Draw();

    public int Status { get; set; } = 200;
    public byte[] Body { get; set; } = Picture;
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

    public override void Dispose()
    {
        IsOpen = true;
        base.Dispose();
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

    protected override async Task Answer(HttpListenerContext call)
    {
        Requests.Enqueue(call.Request.Url!.AbsolutePath.Trim('/'));
        await _opened.Task;
        call.Response.StatusCode = Status;
        if (Status == 200) call.Response.OutputStream.Write(Body);
        call.Response.Close();
    }
}
