using System;
using System.Collections.Generic;
using System.IO;
using System.Net;
using System.Net.Http;
using System.Runtime.CompilerServices;
using System.Text.Json;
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

    private static readonly JsonBodySerializer WithEnumNames = new(new JsonMapper(CreateDefaultSerializerSettings()));
    private static readonly JsonBodySerializer WithEnumNumbers =
        new(new JsonMapper(CreateDefaultSerializerSettings() with { AreEnumsNumbers = true }));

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

    public virtual void Logout()
    {
        RestClient.Logouts++;
        RestClient.RemoveDefaultHeader(KAuthorizationDefaultHeader);
    }

    public static RestRequest CreateRestRequest(string resource, HttpMethod method, bool setEnumAsString = true) =>
        SetDefaultSettings(new RestRequest(resource, method), setEnumAsString);

    public static RestRequest SetDefaultSettings(RestRequest request, bool setEnumAsString)
    {
        request.JsonSerializer = setEnumAsString ? WithEnumNames : WithEnumNumbers;
        return request;
    }

    public static JsonDialect CreateDefaultSerializerSettings() => JsonDialect.Cloud;

    /// <summary>Reads the file at once, so that a missing one fails before anything is sent.</summary>
    public static RestRequest AddFileToRequest(RestRequest request, string uploadingFilePath, string name)
    {
        var fileName = Path.GetFileName(uploadingFilePath);
        return AddBytesToRequest(request, File.ReadAllBytes(uploadingFilePath), name, fileName, MimeTypes.GetMimeType(fileName));
    }

    public static RestRequest AddImageToRequest(RestRequest request, byte[] bytes, string name) =>
        AddBytesToRequest(request, bytes, name, "image.png", "image/png");

    public static RestRequest AddBytesToRequest(RestRequest request, byte[] bytes, string name, string fileName, string contentType) =>
        request.AddFile(new RequestFile(name, bytes, fileName, contentType));

    /// <summary>Whether calls still show this token, and not that of a later sign-in.</summary>
    public bool IsAuthorizedWith(string? accessToken) =>
        RestClient.DefaultHeaders.GetValueOrDefault(KAuthorizationDefaultHeader) == FormatToken(accessToken);

    /// <summary>Shows the token of a successful grant from now on.</summary>
    public void SetAccessToken(IWebServiceResult<WebCallEmptyRequest, GetAccessTokenResponse, WebCallEmptyFault> result)
    {
        if (result is { IsSuccessful: true, Response: { } token })
            SetAccessToken(token.AccessToken);
    }

    public void SetAccessToken(string? accessToken) => RestClient.SetDefaultHeader(KAuthorizationDefaultHeader, FormatToken(accessToken));

    /// <summary>Asks for a token, which is in use when the caller's own listeners run.</summary>
    protected IWebCall<GetAccessTokenResponse> SignIn(
        string grantType, string clientId, string clientSecret,
        (string Name, string Value)[] credentials, [CallerMemberName] string callerName = "")
    {
        var call = RequestToken(grantType, clientId, clientSecret, credentials, callerName);
        var logouts = RestClient.Logouts;
        call.AddListener(result =>
        {
            if (RestClient.Logouts == logouts)
                SetAccessToken(result);
        });
        return call;
    }

    protected IWebCall<GetAccessTokenResponse> RequestToken(
        string grantType, string clientId, string clientSecret,
        (string Name, string Value)[] credentials, [CallerMemberName] string callerName = "")
    {
        return new TokenCall(RestClient.RestClientService.Logger, Send);

        IWebCall<GetAccessTokenResponse> Send(Action<HttpRequestMessage>? beforeSending)
        {
            var request = new RestRequest(TokenRoute, HttpMethod.Post) { BeforeSending = beforeSending }.AddField("grant_type", grantType);
            foreach (var (name, value) in credentials)
                request.AddField(name, value);
            request.AddField("client_id", clientId).AddField("client_secret", clientSecret);
            return RestClient.ExecuteWebCall(request, ReadToken, callerName);
        }
    }

    protected static RestRequest Get(string route) => CreateRestRequest(route, HttpMethod.Get);
    protected static RestRequest Post(string route) => CreateRestRequest(route, HttpMethod.Post);
    protected static RestRequest Put(string route) => CreateRestRequest(route, HttpMethod.Put);
    protected static RestRequest Delete(string route) => CreateRestRequest(route, HttpMethod.Delete);

    /// <summary>Starts a call that is named after the endpoint method.</summary>
    protected IWebCall Call(
        RestRequest restRequest, HttpStatusCode success = HttpStatusCode.OK, [CallerMemberName] string callerName = "") =>
        RestClient.ExecuteWebCall(restRequest, [success], callerName);

    protected IWebCall<TResponse> Call<TResponse>(
        RestRequest restRequest, HttpStatusCode success = HttpStatusCode.OK, [CallerMemberName] string callerName = "") =>
        RestClient.ExecuteWebCall<TResponse>(restRequest, [success], callerName);

    protected IWebCall<TRequest, TResponse> Call<TRequest, TResponse>(
        TRequest request, RestRequest restRequest, HttpStatusCode success = HttpStatusCode.OK, [CallerMemberName] string callerName = "") =>
        Call<TRequest, TResponse>(request, restRequest, [success], callerName);

    protected IWebCall<TRequest, TResponse> Call<TRequest, TResponse>(
        TRequest request, RestRequest restRequest, HttpStatusCode[] successes, [CallerMemberName] string callerName = "") =>
        RestClient.ExecuteWebCall<TRequest, TResponse>(restRequest, request, successes, callerName);

    /// <summary>Starts a call of which only the outcome counts.</summary>
    protected IWebCall<TRequest, WebCallEmptyResponse> CallWithoutAnswer<TRequest>(
        TRequest request, RestRequest restRequest, [CallerMemberName] string callerName = "") =>
        RestClient.ExecuteWebCallWithoutAnswer(restRequest, request, callerName);

    /// <summary>Starts a call that brings a file back.</summary>
    protected IWebCall<TRequest, byte[]> CallForBytes<TRequest>(
        TRequest request, RestRequest restRequest, [CallerMemberName] string callerName = "") =>
        RestClient.ExecuteWebCallWithByteArrayResponse(restRequest, request, callerName);

    /// <summary>Taken for a success, an answer without a token would leave the caller with that of whoever signed in before.</summary>
    private static GetAccessTokenResponse ReadToken(RestResponse response) =>
        response.DeserializeContent<GetAccessTokenResponse>() is { } grant && !string.IsNullOrWhiteSpace(grant.AccessToken)
            ? grant
            : throw new JsonException("The answer to a sign-in holds no access token");

    internal static string FormatToken(string? accessToken) => string.Format(KAuthorizationDefaultHeaderFormat, accessToken);
}
