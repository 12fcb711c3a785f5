using System;
using System.IO;
using System.Net.Http;
using Trevano.Utils;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

public interface ITransferFileClient : IServerClient
{
    string Endpoint { get; set; }
    IWebCall<DownloadFileRequest, byte[]> DownloadFile(DownloadFileRequest request, float timeout);
    IWebCall<UploadFileRequest, WebCallEmptyResponse> UploadToAmazonS3WithPresignedUrl(UploadFileRequest request);
}

/// <summary>Moves whole files from and to their full addresses.</summary>
public sealed class TransferFileClient(TransferFilesRestClient client) : ServerClient(client), ITransferFileClient
{
    private readonly TransferFilesRestClient _restClient = client;
    private readonly float _defaultTimeout;

    public TransferFileClient(IClientService service, float defaultTimeout) : this(new TransferFilesRestClient(service)) =>
        _defaultTimeout = defaultTimeout;

    public string Endpoint
    {
        get => _restClient.BaseUrl;
        set => _restClient.BaseUrl = value;
    }

    /// <summary>
    /// Brings the file, or status 304 when the copy at the request's path is still the same.
    /// The time-out is in seconds; 0 takes the usual one.
    /// </summary>
    public IWebCall<DownloadFileRequest, byte[]> DownloadFile(DownloadFileRequest request, float timeout)
    {
        var restRequest = new RestRequest("", HttpMethod.Get)
        {
            Timeout = (int)((timeout > 0 ? timeout : _defaultTimeout) * 1000),
            BeforeSending = message => NameCopy(message, request.SavedPath),
        };
        Endpoint = request.ResourceToken;
        return _restClient.ExecuteWebCallWithRawBytesResponse(restRequest, request);
    }

    public IWebCall<UploadFileRequest, WebCallEmptyResponse> UploadToAmazonS3WithPresignedUrl(UploadFileRequest request)
    {
        Endpoint = "";
        var restRequest = new RestRequest(request.UploadUrl, HttpMethod.Put).AddRawBody(request.Content, request.ContentType);
        return _restClient.ExecuteWebCall<UploadFileRequest, WebCallEmptyResponse>(restRequest, request);
    }

    /// <summary>The digest by which the file host knows a file, in lower-case hexadecimal digits.</summary>
    public static string GetMd5(string filepath) => FileUtils.GetMd5HashFromFile(filepath);

    private static void NameCopy(HttpRequestMessage message, string? path)
    {
        try
        {
            if (File.Exists(path))
                message.Headers.TryAddWithoutValidation("If-None-Match", GetMd5(path));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // a copy that can't be read is brought anew
        }
    }
}
