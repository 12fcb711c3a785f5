using System.Net;
using System.Net.Sockets;

namespace Vorbelkantis;

/// <summary>The address of an arena server as somebody typed it.</summary>
public static class ArenaIp
{
    /// <summary>
    /// The arena link speaks IPv4 only. To the parser "1" is an address and "010" an eight, but to nobody who types them.
    /// </summary>
    public static IPAddress? Parse(string text) =>
        IPAddress.TryParse(text, out var address) && address.AddressFamily == AddressFamily.InterNetwork && address.ToString() == text
            ? address
            : null;
}
