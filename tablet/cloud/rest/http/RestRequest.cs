using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Net.Http;
using System.Text;
using Trevano.Data.Serialization;

namespace Zorvex.Network.RestClient;

public enum RequestParameterKind
{
    /// <summary>In the address of GET and DELETE, in the form of the other methods.</summary>
    Field,

    /// <summary>Replaces its name in curly brackets in the resource.</summary>
    UrlSegment,
    Header,
}

public sealed record RequestParameter(string Name, string Value, RequestParameterKind Kind) : RecordWithSecret;

public sealed record RequestFile(string Name, byte[] Content, string FileName, string ContentType);

public sealed record RequestBody(byte[] Content, string ContentType, string? Text) : RecordWithSecret;

/// <summary>One HTTP request as an endpoint method describes it.</summary>
public sealed class RestRequest(string resource, HttpMethod method)
{
    private readonly List<RequestParameter> _parameters = [];
    private readonly List<RequestFile> _files = [];

    public string Resource { get; } = resource;
    public HttpMethod Method { get; } = method;
    public IReadOnlyList<RequestParameter> Parameters => _parameters;
    public IReadOnlyList<RequestFile> Files => _files;
    public RequestBody? Body { get; private set; }

    /// <summary>Writes the records given to <see cref="AddJsonBody"/>.</summary>
    public JsonBodySerializer JsonSerializer { get; set; } = new();

    /// <summary>Milliseconds; with 0 the client's time-out holds.</summary>
    public int Timeout { get; set; }

    /// <summary>
    /// Finishes the request on a worker thread, right before it goes out: for what takes longer than the main thread has time.
    /// </summary>
    public Action<HttpRequestMessage>? BeforeSending { get; init; }

    public RestRequest AddField(string name, object? value) => Add(name, value, RequestParameterKind.Field);

    /// <summary>Leaves out an empty value or text.</summary>
    public RestRequest AddFieldWhenSet(string name, object? value) => value is null or "" ? this : AddField(name, value);

    public RestRequest AddUrlSegment(string name, object? value) => Add(name, value, RequestParameterKind.UrlSegment);

    public RestRequest AddHeader(string name, string value)
    {
        _parameters.RemoveAll(parameter => parameter.Kind == RequestParameterKind.Header && parameter.Name == name);
        return Add(name, value, RequestParameterKind.Header);
    }

    public RestRequest AddFile(RequestFile file)
    {
        _files.Add(file);
        return this;
    }

    public RestRequest AddJsonBody(object body)
    {
        var text = JsonSerializer.Serialize(body);
        Body = new RequestBody(Encoding.UTF8.GetBytes(text), JsonSerializer.ContentType, text);
        return this;
    }

    public RestRequest AddRawBody(byte[] content, string contentType)
    {
        Body = new RequestBody(content, contentType, Text: null);
        return this;
    }

    public IEnumerable<RequestParameter> ParametersOf(RequestParameterKind kind) =>
        _parameters.Where(parameter => parameter.Kind == kind);

    private RestRequest Add(string name, object? value, RequestParameterKind kind)
    {
        _parameters.Add(new RequestParameter(name, TextOf(value), kind));
        return this;
    }

    private static string TextOf(object? value) => value switch
    {
        DateTime date => date.ToUniversalTime().ToString(JsonDialect.IsoDateTimeFormat, CultureInfo.InvariantCulture),
        double number => ((decimal)number).ToString(CultureInfo.InvariantCulture), // never with an exponent
        _ => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "",
    };
}
