/*
 * Works in two steps: BuildUri makes the address, and Build wraps it into a message with content
 * and headers. RestRequest keeps its parameters in one list, and their kind decides where each
 * goes: segments into the resource, headers onto the message, fields into the address or the form
 * depending on the method. Nothing is kept between calls. The content is made before the headers
 * are set, because SetHeader puts some of them on the content.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Net.Http;
using System.Net.Http.Headers;
using Engine;

namespace Zorvex.Network.RestClient;

/// <summary>Turns a described request into the one that is sent.</summary>
internal static class HttpRequestBuilder
{
    /// <summary>
    /// Escaping turns curly brackets in a segment's value into %7B and %7D, so a value put in early
    /// can not be taken for the placeholder of a later segment.
    /// </summary>
    public static string BuildUri(string baseUrl, RestRequest request)
    {
        var resource = request.Resource;
        foreach (var segment in request.ParametersOf(RequestParameterKind.UrlSegment))
            resource = resource.Replace($"{{{segment.Name}}}", Uri.EscapeDataString(segment.Value));

        var address = Join(baseUrl.Trim(), resource);
        if (!HasFieldsInAddress(request.Method))
            return address;

        var query = string.Join('&', request.ParametersOf(RequestParameterKind.Field)
            .Select(field => $"{Uri.EscapeDataString(field.Name)}={Uri.EscapeDataString(field.Value)}"));
        // A resource may bring a query of its own: "list?sort=up" with field page=2 becomes
        // "list?sort=up&page=2", while plain "list" becomes "list?page=2".
        return query.Length == 0 ? address : $"{address}{(address.Contains('?') ? '&' : '?')}{query}";
    }

    /// <summary>
    /// Throws UriFormatException when base address and resource do not form an absolute address;
    /// HttpRestClient.ExecuteAsync turns that into a failed response.
    /// </summary>
    public static HttpRequestMessage Build(string baseUrl, RestRequest request, IReadOnlyDictionary<string, string> defaultHeaders)
    {
        var message = new HttpRequestMessage(request.Method, new Uri(BuildUri(baseUrl, request), UriKind.Absolute))
        {
            Content = BuildContent(request),
        };
        message.Headers.UserAgent.Add(UserAgent.Name);
        message.Headers.Accept.ParseAdd("application/json, */*;q=0.8");
        // Defaults go first and the request's own headers after them: SetHeader replaces what is
        // there, so the request wins over the client, and both win over the User-Agent and Accept
        // set above.
        foreach (var (name, value) in defaultHeaders)
            SetHeader(message, name, value);
        foreach (var header in request.ParametersOf(RequestParameterKind.Header))
            SetHeader(message, header.Name, header.Value);
        return message;
    }

    /// <summary>
    /// Exactly one slash ends up between two non-empty parts. When either is empty nothing is
    /// added, so an empty base lets the resource be the whole address.
    /// </summary>
    private static string Join(string baseUrl, string resource) =>
        baseUrl.Length == 0 || resource.Length == 0 ? baseUrl + resource : $"{baseUrl.TrimEnd('/')}/{resource.TrimStart('/')}";

    private static bool HasFieldsInAddress(HttpMethod method) => method == HttpMethod.Get || method == HttpMethod.Delete;

    /// <summary>
    /// One source is chosen: a body comes before files and fields, files turn the fields into parts
    /// of a multipart form, and fields alone become a URL-encoded form. With none of them the
    /// message has no content.
    /// </summary>
    private static HttpContent? BuildContent(RestRequest request)
    {
        if (request.Body is { } body)
            return WithType(new ByteArrayContent(body.Content), body.ContentType);

        // GET and DELETE already carry their fields in the address, so they are not sent a second
        // time here.
        var fields = HasFieldsInAddress(request.Method) ? [] : request.ParametersOf(RequestParameterKind.Field).ToArray();
        if (request.Files.Count > 0)
            return BuildMultipart(fields, request.Files);
        return fields.Length > 0
            ? new FormUrlEncodedContent(fields.Select(field => KeyValuePair.Create(field.Name, field.Value)))
            : null;
    }

    private static MultipartFormDataContent BuildMultipart(RequestParameter[] fields, IReadOnlyList<RequestFile> files)
    {
        var parts = new MultipartFormDataContent();
        // in quotes, as the platform writes it, not every server can read it
        var boundary = parts.Headers.ContentType!.Parameters.Single();
        boundary.Value = boundary.Value!.Trim('"');
        foreach (var field in fields)
            parts.Add(Named(new StringContent(field.Value), field.Name));
        foreach (var file in files)
            parts.Add(Named(WithType(new ByteArrayContent(file.Content), file.ContentType), file.Name, file.FileName));
        return parts;
    }

    /// <summary>Names stand in quotes, as browsers send them: not every server reads them bare.</summary>
    private static HttpContent Named(HttpContent part, string name, string? fileName = null)
    {
        part.Headers.ContentDisposition = new ContentDispositionHeaderValue("form-data") { Name = $"\"{name}\"" };
        if (fileName is not null)
            part.Headers.ContentDisposition.FileName = $"\"{fileName}\"";
        return part;
    }

    private static HttpContent WithType(HttpContent content, string contentType)
    {
        // Added without validation, so a content type that the platform can not parse is passed on
        // as given instead of throwing.
        content.Headers.TryAddWithoutValidation("Content-Type", contentType);
        return content;
    }

    private static void SetHeader(HttpRequestMessage message, string name, string value)
    {
        // The platform keeps content headers apart and refuses them on the message itself.
        if (name.StartsWith("Content-", StringComparison.OrdinalIgnoreCase))
        {
            // such headers need a content to describe, be it an empty one
            message.Content ??= new ByteArrayContent([]);
            // Removed first because adding would put a second value beside the one BuildContent
            // may have set, such as its Content-Type.
            message.Content.Headers.Remove(name);
            message.Content.Headers.TryAddWithoutValidation(name, value);
            return;
        }

        message.Headers.Remove(name);
        message.Headers.TryAddWithoutValidation(name, value);
    }
}
