using System.Collections.Generic;
using Vorbelkantis;
using Zorvex.Network.Cloud.Domain;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

public interface IGlobalServerClient : IClientWithAuthorization
{
    ICacheRegister CacheRegister { get; }
    IWebCall<GetAccessTokenResponse> Authorize(string login, string password);
    bool ClearCached(string segment);
    void ClearAllCached();
    IWebCall<AccountAccessInfo> GetAccountAccessInfo();
}

/// <summary>Signs people in with login and password, and tells who they are.</summary>
public class GlobalServerClient : ClientWithAuthorization, IGlobalServerClient
{
    public GlobalServerClient(GlobalServerConfig serverConfig, IRestClientService service) : base(serverConfig, service) { }

    public GlobalServerClient(ClientWithAuthorization client) : base(client) { }

    public GlobalServerClient(WebRestClient restClient) : base(restClient) { }

    public virtual ICacheRegister CacheRegister => RestClient.RestClientService.CacheRegister;
    public virtual string ClientId => "corranterminalbyuserclient";
    public virtual string ClientSecret => DeploymentSettings.Current.ClientSecret(ClientId);

    public virtual IWebCall<GetAccessTokenResponse> Authorize(string login, string password) =>
        SignIn("password", ClientId, ClientSecret, Credentials(login, password));

    /// <summary>Signs in again with a new token, unless somebody else has signed in before it comes.</summary>
    public IWebCall<GetAccessTokenResponse> Renew(string login, string password)
    {
        var old = RestClient.DefaultHeaders.GetValueOrDefault(KAuthorizationDefaultHeader);
        var call = RequestToken("password", ClientId, ClientSecret, Credentials(login, password));
        call.AddListener(result =>
        {
            if (RestClient.DefaultHeaders.GetValueOrDefault(KAuthorizationDefaultHeader) == old)
                SetAccessToken(result);
        });
        return call;
    }

    public virtual bool ClearCached(string segment) => RestClient.RestClientService.Cache.Clear(segment);

    public virtual void ClearAllCached() => RestClient.RestClientService.Cache.ClearAll();

    public virtual IWebCall<AccountAccessInfo> GetAccountAccessInfo() =>
        Call<AccountAccessInfo>(Get("/api/v1/user/account/access-info"));

    private static (string Name, string Value)[] Credentials(string login, string password) =>
        [("username", login), ("password", password)];
}
