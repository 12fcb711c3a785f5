using System;
using System.Net;
using System.Text;

namespace Zorvex.Network.RestClient;

/// <summary>How an exchange with a server ended.</summary>
public enum ResponseStatus
{
    None,
    Completed,
    Error,
    TimedOut,
    Aborted,
}

/// <summary>What came back of a request, or why nothing did.</summary>
public sealed class RestResponse(RestRequest request)
{
    public RestRequest Request { get; } = request;

    /// <summary>The token that the request showed, be it its own or the client's.</summary>
    internal string? SentToken { get; init; }

    public ResponseStatus ResponseStatus { get; init; }
    public HttpStatusCode StatusCode { get; init; }
    public string StatusDescription { get; init; } = "";
    public Uri? ResponseUri { get; init; }
    public byte[] RawBytes { get; init; } = [];
    public string? CharSet { get; init; }
    public string? ErrorMessage { get; init; }
    public Exception? ErrorException { get; init; }

    public long ContentLength => RawBytes.Length;

    public string Content => field ??= Decode();

    private string Decode()
    {
        var text = EncodingOf(CharSet).GetString(RawBytes);
        return text.StartsWith('\uFEFF') ? text[1..] : text;
    }

    private static Encoding EncodingOf(string? charSet)
    {
        try
        {
            return charSet is { Length: > 0 } ? Encoding.GetEncoding(charSet.Trim('"')) : Encoding.UTF8;
        }
        catch (Exception exception) when (exception is ArgumentException or NotSupportedException)
        {
            return Encoding.UTF8; // a name that nobody knows, or one given up as unsafe
        }
    }
}
