using System;
using System.Linq;
using System.Xml;

namespace Vorbelkantis;

/// <summary>Tells the web addresses that passwords and tokens may be sent to.</summary>
public static class SafeAddress
{
    /// <summary>By https, or to this machine. Blanks and line breaks around the address do no harm.</summary>
    public static bool IsSafe(string address) =>
        address.All(XmlConvert.IsXmlChar) // it could not be saved otherwise
        && !address.Trim().Any(char.IsControl)
        && Uri.TryCreate(address, UriKind.Absolute, out var uri)
        && (uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback);
}
