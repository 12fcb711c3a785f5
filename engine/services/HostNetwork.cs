using System;
using System.Diagnostics;
using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using System.Threading;
using System.Threading.Tasks;

namespace Engine;

/// <summary>The network of the machine the program runs on.</summary>
public sealed class HostNetwork : INetwork
{
    public bool IsConnected => NetworkState.IsAvailable;

    // asking for a whole host entry would look up the name of a bare address, and fail where it has none
    public Task<IPHostEntry> Find(string host) =>
        Task.Run(async () => new IPHostEntry { HostName = host, AddressList = await Dns.GetHostAddressesAsync(host) });

    public Task<TimeSpan?> Ping(IPAddress address, TimeSpan limit) => Task.Run(async () =>
    {
        try
        {
            using var ping = new Ping();
            var reply = await ping.SendPingAsync(address, limit);
            return reply.Status == IPStatus.Success ? TimeSpan.FromMilliseconds(reply.RoundtripTime) : null;
        }
        catch (Exception exception) when (exception is PingException or PlatformNotSupportedException or SocketException)
        {
            // many systems keep ICMP from ordinary users
            return (TimeSpan?)null;
        }
    });

    public Task<TimeSpan?> Knock(IPEndPoint endpoint, TimeSpan limit) => Task.Run(async () =>
    {
        var start = Stopwatch.GetTimestamp();
        return await Answers(endpoint, limit) ? Stopwatch.GetElapsedTime(start) : (TimeSpan?)null;
    });

    private static async Task<bool> Answers(IPEndPoint endpoint, TimeSpan limit)
    {
        using var end = new CancellationTokenSource(limit);
        try
        {
            using var socket = new Socket(endpoint.AddressFamily, SocketType.Stream, ProtocolType.Tcp);
            await socket.ConnectAsync(endpoint, end.Token);
            return true;
        }
        catch (SocketException exception) { return exception.SocketErrorCode == SocketError.ConnectionRefused; }
        catch (OperationCanceledException) { return false; }
    }
}
