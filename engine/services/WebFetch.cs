using System;
using System.IO;
using System.Net.Http;
using System.Threading;
using System.Threading.Tasks;

namespace Engine;

/// <summary>Gets what stands at an http or file address. A routine can wait for it; others look at it once a frame.</summary>
public sealed class WebFetch : Wait, IDisposable
{
    /// <summary>Answers are held in memory; a longer one fails.</summary>
    public const int MostBytes = 32 << 20;

    private static readonly HttpClient Client = new()
    {
        Timeout = TimeSpan.FromSeconds(60),
        MaxResponseContentBufferSize = MostBytes,
        DefaultRequestHeaders = { UserAgent = { UserAgent.Name }, Accept = { new("*/*") } },
    };

    private readonly CancellationTokenSource _end = new();
    private volatile bool _isDone;

    /// <param name="address">An http, https or file address.</param>
    /// <param name="asPicture">Decodes the answer, away from the main thread.</param>
    public WebFetch(string address, bool asPicture = false)
    {
        Address = address;
        Task.Run(() => Run(asPicture));
    }

    public string Address { get; }
    public bool IsDone => _isDone;
    public override bool IsOver => _isDone;

    /// <summary>Empty when all went well.</summary>
    public string Error { get; private set; } = "";
    public byte[] Bytes { get; private set; } = [];
    /// <summary>The bytes as UTF-8, or as their byte-order mark says, without that mark.</summary>
    public string Text => new StreamReader(new MemoryStream(Bytes)).ReadToEnd();
    /// <summary>The caller's from now on; disposing of the fetch leaves it alone.</summary>
    public Texture? Picture { get; private set; }

    private async Task Run(bool asPicture)
    {
        try
        {
            var address = new Uri(Address);
            Bytes = address.IsFile ? await File.ReadAllBytesAsync(address.LocalPath, _end.Token) : await Download(address);
            if (asPicture && (Picture = Texture.Decode(Bytes)) is null) Error = "The answer is no picture that can be read.";
        }
        catch (Exception exception)
        {
            Error = exception is OperationCanceledException && !_end.IsCancellationRequested
                ? "The answer took too long."
                : WebFailure.Explain(exception);
        }
        _isDone = true;
        Stage.Wake();
    }

    private async Task<byte[]> Download(Uri address)
    {
        using var answer = await Client.GetAsync(address, _end.Token);
        if (!answer.IsSuccessStatusCode) throw new HttpRequestException($"{(int)answer.StatusCode} {answer.ReasonPhrase}");
        return await answer.Content.ReadAsByteArrayAsync(_end.Token);
    }

    /// <summary>Gives up what is still under way.</summary>
    public void Dispose() => _end.Cancel();
}
