/*
 * Makes the callback-based REST call awaitable and turns its response into a SocialAnswer. Send
 * waits for the callback, Read cuts out the secret before anything is parsed or kept, and ErrorOf
 * decides whether the answer counts as a success.
 */
using System;
using System.Net.Http;
using System.Text.Json;
using System.Threading;
using System.Threading.Tasks;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer;

/// <summary>Sends requests to the social network's graph and reads its answers.</summary>
internal sealed class GraphClient : AbstractRestClient
{
    private static readonly HttpMessageInvoker Http = NewHttp(followsRedirects: false);

    public GraphClient(string address) : base(address, Http) => Timeout = 60_000;

    /// <param name="secret">Is cut out of the answer: errors may quote it, and answers are logged.</param>
    public async Task<SocialAnswer> Send(RestRequest request, string secret, CancellationToken end)
    {
        var response = new TaskCompletionSource<RestResponse>();
        var handle = ExecuteAsync(request, (answer, _) => response.SetResult(answer));
        // Cancelling only aborts the request; the wait below still ends through the callback.
        using var abortion = end.Register(handle.Abort);
        return Read(await response.Task, secret);
    }

    private static SocialAnswer Read(RestResponse response, string secret)
    {
        // The secret must not be empty, because Replace throws on an empty search text.
        var text = response.Content.Replace(secret, "...", StringComparison.Ordinal);
        var data = Parse(text);
        return new SocialAnswer { RawText = text, Data = data, Error = ErrorOf(response, data) };
    }

    private static string ErrorOf(RestResponse response, JsonElement data)
    {
        // The most telling error wins: a 404 without a message in its body becomes the status code
        // and description, while a 200 whose body is no JSON counts as unreadable.
        if ((response.ErrorMessage ?? data.TextAt("error", "message")) is { } error) return error;
        if ((int)response.StatusCode is < 200 or > 299) return $"{(int)response.StatusCode} {response.StatusDescription}";
        return data.ValueKind == JsonValueKind.Undefined ? "The answer can not be read." : "";
    }

    private static JsonElement Parse(string text)
    {
        try
        {
            return JsonElement.Parse(text);
        }
        catch (JsonException)
        {
            // The default element has the kind Undefined, which ErrorOf recognises.
            return default;
        }
    }
}
