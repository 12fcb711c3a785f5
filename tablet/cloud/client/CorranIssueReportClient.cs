using System.Net;
using System.Text;
using Vorbelkantis;
using Zorvex.Network.Cloud.Domain;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

public interface ICorranIssueReportClient : IClientWithAuthorization
{
    IWebCall<GetAccessTokenResponse> Authorize();
    IWebCall<ReportIssueRequest, ReportIssueResponse> ReportAnIssue(ReportIssueRequest request);
}

/// <summary>Reports problems with an arena's installation.</summary>
public sealed class CorranIssueReportClient : ClientWithClientCredentialsAuthorization, ICorranIssueReportClient
{
    public CorranIssueReportClient(GlobalServerConfig serverConfig, IRestClientService service) : base(serverConfig, service) { }

    public CorranIssueReportClient(ClientWithAuthorization client) : base(client) { }

    public override string ClientId => "corranappclient";
    public override string ClientSecret => DeploymentSettings.Current.ClientSecret(ClientId);

    public IWebCall<ReportIssueRequest, ReportIssueResponse> ReportAnIssue(ReportIssueRequest request)
    {
        var restRequest = Post("/api/v1/corran/issue");
        if (request.Attachment is { } file)
            AddBytesToRequest(restRequest, file.Content, "file", file.FileName, file.ContentType);

        var serializer = restRequest.JsonSerializer;
        AddBytesToRequest(restRequest, Encoding.UTF8.GetBytes(serializer.Serialize(request.Model)), "json", "json", serializer.ContentType);
        return Call<ReportIssueRequest, ReportIssueResponse>(request, restRequest, HttpStatusCode.Created);
    }
}
