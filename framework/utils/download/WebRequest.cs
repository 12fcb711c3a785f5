using System;
using System.IO;
using System.Net.Http;
using System.Threading;
using System.Threading.Tasks;
using Engine;

namespace Trevano.Utils;

/// <summary>Fetches what lies at an address, also of a local file, while the main thread looks in once a frame.</summary>
public sealed class WebRequest : IDisposable
{
    private static readonly HttpClient Client = new();

    private readonly CancellationTokenSource _cancellation = new();
    private readonly Task<byte[]> _fetch;

    public WebRequest(string url) => _fetch = Task.Run(() => Fetch(new Uri(url), _cancellation.Token));

    public bool IsDone => _fetch.IsCompleted;

    /// <summary>Empty when all went well.</summary>
    public string Error => _fetch.IsCompletedSuccessfully ? "" : _fetch.Exception?.GetBaseException().Message ?? "Cancelled";

    /// <summary>Only of a request that is done and has no error.</summary>
    public byte[] Bytes => _fetch.Result;

    /// <summary>None when the bytes are no picture.</summary>
    public Texture? DecodeTexture() => Texture.Decode(Bytes);

    public void Dispose()
    {
        _cancellation.Cancel();
        _cancellation.Dispose();
    }

    private static Task<byte[]> Fetch(Uri address, CancellationToken cancellation) => address.IsFile
        ? File.ReadAllBytesAsync(address.LocalPath, cancellation)
        : Client.GetByteArrayAsync(address, cancellation);
}
