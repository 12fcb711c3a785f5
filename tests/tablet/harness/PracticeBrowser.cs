using System;
using System.Collections.Specialized;
using System.Net;
using System.Net.Http;
using System.Text.RegularExpressions;
using System.Web;
using Engine;
using Xunit;

namespace Vorbelkantis.Tests;

/// <summary>The operator's browser: it keeps the page that the tablet opens until the test leaves it.</summary>
public sealed class PracticeBrowser : ILinks, IDisposable
{
    private readonly HttpClient _http = new();
    private string _address = "";

    public bool IsOpen { get; private set; }

    /// <summary>Of the page that was opened last.</summary>
    public NameValueCollection Query => QueryOf(_address);

    public bool Open(string address)
    {
        _address = address;
        return IsOpen = true;
    }

    public void Close() => IsOpen = false;

    /// <summary>Gives the query of the link.</summary>
    public NameValueCollection Follow(string label)
    {
        var page = _http.GetStringAsync(_address).GetAwaiter().GetResult();
        var link = Regex.Match(page, $"""<a href="([^"]*)">{label}</a>""");
        Assert.True(link.Success, $"No link {label} in {page}");
        var target = WebUtility.HtmlDecode(link.Groups[1].Value);
        LeaveFor(target);
        return QueryOf(target);
    }

    /// <summary>Goes back to the tablet with a query that no link of the page has.</summary>
    public void Return(string query) =>
        LeaveFor(Query["state"] is { } state ? $"{Query["redirect_uri"]}?state={state}&{query}" : $"{Query["redirect_uri"]}&{query}");

    public byte[] Download(string address) => _http.GetByteArrayAsync(address).GetAwaiter().GetResult();

    public void Dispose() => _http.Dispose();

    private static NameValueCollection QueryOf(string address) => HttpUtility.ParseQueryString(new Uri(address).Query);

    private void LeaveFor(string address)
    {
        Close();
        // not waited for: the tablet may need a frame to answer
        _ = _http.GetAsync(address);
    }
}
