using System.Net.Http;

namespace Zorvex.Network.RestClient;

/// <summary>Calls the cloud's REST interface. A redirect is refused: the call may carry a password.</summary>
public sealed class WebRestClient(string baseUrl, IRestClientService service, HttpMessageInvoker http) : AbstractRestClient(baseUrl, http)
{
    private static readonly HttpMessageInvoker Http = NewHttp(followsRedirects: false);

    public WebRestClient(string baseUrl, IRestClientService service) : this(baseUrl, service, Http) { }

    public IRestClientService RestClientService { get; } = service;

    /// <summary>How often its token was given up; a grant that was asked for before that is void.</summary>
    internal int Logouts { get; set; }
}
