using System;
using System.Net;
using System.Net.Sockets;

namespace Trevano.Utils;

/// <summary>Asks sockets for their peer and whether it is still there.</summary>
public static class SocketExtentions
{
    private const int PollMicroseconds = 1000;

    public static string GetSafeIpAddress(this Socket? client)
    {
        try
        {
            if (client?.RemoteEndPoint is not IPEndPoint { Address: var address })
                return "Unknown";
            return (address.IsIPv4MappedToIPv6 ? address.MapToIPv4() : address).ToString();
        }
        catch (Exception exception) when (exception is SocketException or ObjectDisposedException)
        {
            return "Unknown";
        }
    }

    public static bool IsAvailableAndConnected(this Socket socket)
    {
        // a socket that is readable but has nothing to read was closed by its peer
        var isClosed = socket.Poll(PollMicroseconds, SelectMode.SelectRead) && socket.Available == 0;
        return !isClosed && socket.Connected;
    }
}
