using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Net;
using System.Net.Http;
using System.Text.Json;

namespace Zorvex.Network.RestClient;

/// <summary>Finds out what a response means for the call it answers.</summary>
public static class RestResponseExtensions
{
    /// <summary>Null when the response is a success.</summary>
    public static IWebCallError<TFault>? BuildError<TFault>(this RestResponse response, IReadOnlyCollection<HttpStatusCode> successCodes)
        where TFault : class
    {
        if (response.ResponseStatus != ResponseStatus.Completed)
            return new WebCallError<TFault>(BuildErrorStatus(response), response.ErrorMessage, response.ErrorException, null);
        if (successCodes.Contains(response.StatusCode))
            return null;

        return new WebCallError<TFault>(
            GetErrorStatusByHttpStatus(response.StatusCode), response.ErrorMessage,
            response.ErrorException, TryReadFault<TFault>(response));
    }

    /// <summary>The answer in the body; a body without text is no answer, which only some types can express.</summary>
    public static T? DeserializeContent<T>(this RestResponse response)
    {
        if (string.IsNullOrWhiteSpace(response.Content))
            return default(T) is null ? default : throw new JsonException($"The answer is empty and holds no {typeof(T).Name}");
        if (typeof(T) == typeof(string))
            return (T)(object)response.Content;
        // where no data is expected, any will do
        var type = typeof(T) == typeof(WebCallEmptyResponse) ? typeof(object) : typeof(T);
        return WebSerializer.DeserializeJson(response.Content, type) is T answer ? answer : default;
    }

    public static WebServerErrorStatus GetErrorStatusByHttpStatus(HttpStatusCode code) => code switch
    {
        HttpStatusCode.Unauthorized => WebServerErrorStatus.Unauthorized,
        HttpStatusCode.RequestTimeout or HttpStatusCode.GatewayTimeout => WebServerErrorStatus.TimedOut,
        _ => WebServerErrorStatus.ServiceFault,
    };

    private static WebServerErrorStatus BuildErrorStatus(RestResponse response) =>
        response.ResponseStatus == ResponseStatus.Error ? GetErrorStatusByFailure(response) : response.ResponseStatus.GetErrorStatus();

    private static WebServerErrorStatus GetErrorStatusByFailure(RestResponse response) => FailureOf(response.ErrorException) switch
    {
        HttpRequestError.ConnectionError => WebServerErrorStatus.NetworkUnreachable,
        // without a secure connection nothing was sent: whoever answered there is not the server
        HttpRequestError.SecureConnectionError or HttpRequestError.NameResolutionError or HttpRequestError.ResponseEnded
            or HttpRequestError.InvalidResponse or HttpRequestError.HttpProtocolError => WebServerErrorStatus.ServerUnreachable,
        _ when response.StatusCode == HttpStatusCode.Unauthorized => WebServerErrorStatus.Unauthorized,
        _ when response.StatusCode == HttpStatusCode.ServiceUnavailable => WebServerErrorStatus.ServerUnreachable,
        _ => WebServerErrorStatus.Error,
    };

    private static HttpRequestError? FailureOf(Exception? exception) => exception switch
    {
        HttpIOException broken => broken.HttpRequestError,
        HttpRequestException { HttpRequestError: not HttpRequestError.Unknown } failed => failed.HttpRequestError,
        IOException => HttpRequestError.ResponseEnded, // the connection broke
        { InnerException: { } inner } => FailureOf(inner),
        _ => null,
    };

    private static TFault? TryReadFault<TFault>(RestResponse response) where TFault : class
    {
        try
        {
            return response.DeserializeContent<TFault>();
        }
        catch (JsonException)
        {
            return null; // the status alone has to explain the failure
        }
    }
}
