using System.Net.Http;

namespace Zorvex.Network.RestClient;

/// <summary>Moves whole files; their full addresses take the place of a base address.</summary>
public sealed class TransferFilesRestClient(IClientService service, HttpMessageInvoker http) : AbstractRestClient("", http)
{
    private static readonly HttpMessageInvoker Http = NewHttp(followsRedirects: true);

    public TransferFilesRestClient(IClientService service) : this(service, Http) { }

    public IClientService ClientService { get; } = service;
}

public interface ITransferFileRequest;

/// <summary>A file's full address, and where the caller keeps his copy of it.</summary>
public sealed record DownloadFileRequest(string ResourceToken, string? SavedPath) : RecordWithSecret, ITransferFileRequest;

public sealed record UploadFileRequest(string UploadUrl, string ContentType, byte[] Content) : RecordWithSecret, ITransferFileRequest;
