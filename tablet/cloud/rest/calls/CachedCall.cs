using System.Collections.Generic;
using System.Net.Http;

namespace Zorvex.Network.RestClient;

/// <summary>The place of one call in the response cache.</summary>
internal sealed class CachedCall<TRequest, TResponse, TFault>(WebRestClient client, RestRequest restRequest, CacheSegmentData segment)
{
    private readonly IRestClientService _service = client.RestClientService;
    private readonly string _key = GetCachedKey(client, restRequest);

    /// <summary>Null when the call is not one that may be cached.</summary>
    public static CachedCall<TRequest, TResponse, TFault>? Find(WebRestClient client, RestRequest restRequest, string callerName)
    {
        var service = client.RestClientService;
        if (service.CacheRegister.GetSegment(callerName) is not { } segment)
            return null;
        if (restRequest.Method == HttpMethod.Get)
            return new(client, restRequest, segment);

        service.Logger.Log($"Can not load web call from cache, REST not supported cache for method '{restRequest.Method}', only GET");
        return null;
    }

    public bool TryAnswer(WebCall<TRequest, TResponse, TFault> webCall)
    {
        var result = _service.Cache.Get<IWebServiceResult<TRequest, TResponse, TFault>>(_key, segment.SegmentName);
        if (result is null)
            return false;

        result.IsCache = true;
        _service.Logger.Log(CallLog.Masked(
            "Web call was loaded form cache. GET "
            + $"{client.BaseUrl}{restRequest.Resource}:\n{restRequest.JsonSerializer.Serialize(result.Response)}"));
        _service.RunOnMainThread(() => webCall.FireResult(result));
        return true;
    }

    public void Keep(IWebServiceResult<TRequest, TResponse, TFault> result)
    {
        if (result.IsSuccessful || !segment.OnlySuccessfulResponse)
            _service.Cache.Set(_key, result, segment.CacheLifeTime, segment.SegmentName);
    }

    /// <summary>Two accounts that ask the same question get different answers.</summary>
    private static string GetCachedKey(WebRestClient client, RestRequest restRequest) =>
        $"{client.BuildUri(restRequest)}\n{client.DefaultHeaders.GetValueOrDefault("Authorization")}";
}
