using System;
using System.Net;

namespace Zorvex.Network.RestClient;

/// <summary>Starts transfers of whole files.</summary>
public static class TransferFilesRestClientExtensions
{
    public static IWebCall<DownloadFileRequest, byte[]> ExecuteWebCallWithRawBytesResponse(
        this TransferFilesRestClient client, RestRequest restRequest, DownloadFileRequest request) =>
        client.Transfer<DownloadFileRequest, byte[]>(restRequest, request, [HttpStatusCode.OK], response => response.RawBytes);

    public static IWebCall<TRequest, TResponse> ExecuteWebCall<TRequest, TResponse>(
        this TransferFilesRestClient client, RestRequest restRequest, TRequest request) where TRequest : ITransferFileRequest =>
        client.ExecuteWebCall<TRequest, TResponse>(restRequest, request, [HttpStatusCode.OK]);

    public static IWebCall<TRequest, TResponse> ExecuteWebCall<TRequest, TResponse>(
        this TransferFilesRestClient client, RestRequest restRequest, TRequest request, HttpStatusCode[] successStatusCodes)
        where TRequest : ITransferFileRequest =>
        client.Transfer(restRequest, request, successStatusCodes, response => response.DeserializeContent<TResponse>());

    private static WebCall<TRequest, TResponse> Transfer<TRequest, TResponse>(
        this TransferFilesRestClient client, RestRequest restRequest, TRequest request, HttpStatusCode[] successStatusCodes,
        Func<RestResponse, TResponse?> readAnswer)
    {
        var webCall = new WebCall<TRequest, TResponse>(client.ClientService.Logger);
        new WebExchange<TRequest, TResponse, WebCallEmptyFault>(client, client.ClientService)
        {
            RestRequest = restRequest,
            Request = request,
            WebCall = webCall,
            SuccessStatusCodes = successStatusCodes,
            ReadAnswer = readAnswer,
            Describe = CallLog.LogTransferedFile,
        }.Start();
        return webCall;
    }
}
