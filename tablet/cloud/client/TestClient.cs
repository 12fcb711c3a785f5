using System.Net.Http;
using Zorvex.Network.Cloud.Domain;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

/// <summary>Calls nothing but its bare address.</summary>
public sealed class TestClient(GlobalServerConfig serverConfig, IRestClientService service) : GlobalServerClient(serverConfig, service)
{
    public IWebCall<SkyScannerRestResponse> TestSkyScannerCall() => Call<SkyScannerRestResponse>(new RestRequest("", HttpMethod.Get));
}
