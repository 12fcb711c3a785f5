using System;
using System.Net;
using System.Net.Http;
using System.Text.RegularExpressions;
using Engine;
using Xunit;

namespace Vorbelkantis.Tests;

/// <summary>The operator's browser: it keeps the page that the tablet opens until the test follows one of its links.</summary>
public sealed class PracticeBrowser : ILinks, IDisposable
{
    private readonly HttpClient _http = new();
    private string? _address;

    public bool IsOpen => _address is not null;

    public bool Open(string address)
    {
        _address = address;
        return true;
    }

    public void Follow(string label)
    {
        var page = _http.GetStringAsync(_address).GetAwaiter().GetResult();
        var link = Regex.Match(page, $"""<a href="([^"]*)">{label}</a>""");
        Assert.True(link.Success, $"No link {label} in {page}");
        _address = null;
        // not waited for: the tablet may need a frame to answer
        _ = _http.GetAsync(WebUtility.HtmlDecode(link.Groups[1].Value));
    }

    public byte[] Download(string address) => _http.GetByteArrayAsync(address).GetAwaiter().GetResult();

    public void Dispose() => _http.Dispose();
}
