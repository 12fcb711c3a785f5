using System.Text.Json;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

public static class WebServiceResultExtensions
{
    /// <summary>What the token endpoint said about a refusal; null when the body is no such answer.</summary>
    public static ErrorWithDescription? TryGetErrorWithDescription<TRequest, TResponse, TFault>(
        this IWebServiceResult<TRequest, TResponse, TFault> result)
    {
        try
        {
            return result.RestResponse.DeserializeContent<ErrorWithDescription>();
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
