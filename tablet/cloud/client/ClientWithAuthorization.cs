using System.IO;
using System.Net.Http;
using System.Runtime.CompilerServices;
using Trevano.Data.Serialization;
using Zorvex.Network.Cloud.Domain;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

public interface IClientWithAuthorization : IServerClient
{
    string Endpoint { get; set; }
    bool IsAuthorized { get; }
    void Logout();
}

/// <summary>
/// A client that shows a token. Clients made from one another share their address, headers and services:
/// who signs in with one of them signs in with all.
/// </summary>
public abstract class ClientWithAuthorization(WebRestClient restClient) : ServerClient(restClient), IClientWithAuthorization
{
    public const string KAuthorizationDefaultHeader = "Authorization";
    public const string KAuthorizationDefaultHeaderFormat = "Bearer {0}";

    private const string TokenRoute = "/oauth/token";

    private static readonly JsonBodySerializer s_withEnumNames = new(new JsonMapper(JsonDialect.Cloud));
    private static readonly JsonBodySerializer s_withEnumNumbers = new(new JsonMapper(JsonDialect.Cloud with { AreEnumsNumbers = true }));

    protected ClientWithAuthorization(GlobalServerConfig serverConfig, IRestClientService service)
        : this(new WebRestClient(serverConfig.EndPointUrl, service) { Timeout = serverConfig.RequestTimeout * 1000 }) { }

    protected ClientWithAuthorization(ClientWithAuthorization client) : this(client.RestClient) { }

    public override WebRestClient RestClient { get; } = restClient;

    public virtual string Endpoint
    {
        get => RestClient.BaseUrl;
        set => RestClient.BaseUrl = value;
    }

    public virtual bool IsAuthorized => RestClient.DefaultHeaders.ContainsKey(KAuthorizationDefaultHeader);

    public virtual void Logout() => RestClient.RemoveDefaultHeader(KAuthorizationDefaultHeader);

    public static RestRequest CreateRestRequest(string resource, HttpMethod method, bool setEnumAsString = true) =>
        new(resource, method) { JsonSerializer = setEnumAsString ? s_withEnumNames : s_withEnumNumbers };

    /// <summary>Reads the file at once, so that a missing one fails before anything is sent.</summary>
    public static void AddFileToRequest(RestRequest request, string uploadingFilePath, string name)
    {
        var fileName = Path.GetFileName(uploadingFilePath);
        AddBytesToRequest(request, File.ReadAllBytes(uploadingFilePath), name, fileName, MimeTypes.GetMimeType(fileName));
    }

    public static void AddImageToRequest(RestRequest request, byte[] bytes, string name) =>
        AddBytesToRequest(request, bytes, name, "image.png", "image/png");

    public static void AddBytesToRequest(RestRequest request, byte[] bytes, string name, string fileName, string contentType) =>
        request.AddFile(new RequestFile(name, bytes, fileName, contentType));

    /// <summary>Shows the token of a successful grant from now on.</summary>
    public void SetAccessToken(IWebServiceResult<WebCallEmptyRequest, GetAccessTokenResponse, WebCallEmptyFault> result)
    {
        if (result is { IsSuccessful: true, Response: { } token })
            RestClient.SetDefaultHeader(KAuthorizationDefaultHeader, string.Format(KAuthorizationDefaultHeaderFormat, token.AccessToken));
    }

    /// <summary>Asks for a token, which is in use when the caller's own listeners run.</summary>
    protected IWebCall<GetAccessTokenResponse> SignIn(
        string grantType, string clientId, string clientSecret, (string Name, string Value)[] credentials, [CallerMemberName] string callerName = "")
    {
        var call = RequestToken(grantType, clientId, clientSecret, credentials, callerName);
        call.AddListener(SetAccessToken);
        return call;
    }

    protected IWebCall<GetAccessTokenResponse> RequestToken(
        string grantType, string clientId, string clientSecret, (string Name, string Value)[] credentials, string callerName)
    {
        var request = CreateRestRequest(TokenRoute, HttpMethod.Post).AddField("grant_type", grantType);
        foreach (var (name, value) in credentials)
            request.AddField(name, value);
        request.AddField("client_id", clientId).AddField("client_secret", clientSecret);
        return RestClient.ExecuteWebCall<GetAccessTokenResponse>(request, callerName);
    }
}
