using System.Net.Http;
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
        SignIn("password", ClientId, ClientSecret, [("username", login), ("password", password)]);

    public virtual bool ClearCached(string segment) => RestClient.RestClientService.Cache.Clear(segment);

    public virtual void ClearAllCached() => RestClient.RestClientService.Cache.ClearAll();

    public virtual IWebCall<AccountAccessInfo> GetAccountAccessInfo() => RestClient.ExecuteWebCall<AccountAccessInfo>(
        CreateRestRequest("/api/v1/user/account/access-info", HttpMethod.Get), nameof(GetAccountAccessInfo));
}
