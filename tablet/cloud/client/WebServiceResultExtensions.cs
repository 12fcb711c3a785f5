using System.Net;
using System.Text.Json;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

public static class WebServiceResultExtensions
{
    /// <summary>A gateway in front of the cloud has answered in its place.</summary>
    public static bool IsGatewayFault<TRequest, TResponse, TFault>(this IWebServiceResult<TRequest, TResponse, TFault> result) =>
        result.HttpStatus is HttpStatusCode.BadGateway or HttpStatusCode.ServiceUnavailable or HttpStatusCode.GatewayTimeout;

    /// <summary>The cloud itself has said no. After any other failure it may have done what it was asked for.</summary>
    public static bool IsRefused<TRequest, TResponse, TFault>(this IWebServiceResult<TRequest, TResponse, TFault> result) =>
        result.Error is { Status: WebServerErrorStatus.ServiceFault or WebServerErrorStatus.Unauthorized }
        && result.HttpStatus >= HttpStatusCode.MultipleChoices && !result.IsGatewayFault();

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
