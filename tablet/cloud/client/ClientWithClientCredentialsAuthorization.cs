using Zorvex.Network.Cloud.Domain;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

/// <summary>Signs in as the program itself rather than as a person.</summary>
public abstract class ClientWithClientCredentialsAuthorization : ClientWithAuthorization
{
    protected ClientWithClientCredentialsAuthorization(GlobalServerConfig serverConfig, IRestClientService service)
        : base(serverConfig, service) { }

    protected ClientWithClientCredentialsAuthorization(ClientWithAuthorization client) : base(client) { }

    public abstract string ClientId { get; }
    public abstract string ClientSecret { get; }

    public virtual IWebCall<GetAccessTokenResponse> Authorize() => SignIn("client_credentials", ClientId, ClientSecret, []);

    /// <summary>Brings a token for single calls, with which nobody is signed in.</summary>
    internal IWebCall<GetAccessTokenResponse> RequestToken() => RequestToken("client_credentials", ClientId, ClientSecret, []);
}
