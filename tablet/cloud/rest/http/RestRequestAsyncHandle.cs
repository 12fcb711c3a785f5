using System;
using System.Threading;

namespace Zorvex.Network.RestClient;

/// <summary>A request on its way, which can still be called off.</summary>
public sealed class RestRequestAsyncHandle(Uri? requestUri)
{
    private readonly CancellationTokenSource _abort = new();

    public Uri? RequestUri { get; } = requestUri;

    internal CancellationToken Aborted => _abort.Token;

    public void Abort() => _abort.Cancel();
}
