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
    /// <summary>Ports that a server on the internet answers or refuses; both show that it is there.</summary>
    private static readonly int[] KnockingPorts = [443, 80];

    public bool IsConnected => NetworkState.IsAvailable;

    public Task<IPHostEntry> Find(string host) => Task.Run(() => Dns.GetHostEntryAsync(host));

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
            return await Knock(address, limit);
        }
    });

    /// <summary>Tries to connect; a refusal is an answer too.</summary>
    public static async Task<TimeSpan?> Knock(IPAddress address, TimeSpan limit, params int[] ports)
    {
        using var end = new CancellationTokenSource(limit);
        var start = Stopwatch.GetTimestamp();
        var knocks = Array.ConvertAll(ports.Length > 0 ? ports : KnockingPorts, port => Answers(address, port, end.Token));
        await foreach (var knock in Task.WhenEach(knocks))
        {
            if (!await knock) continue;
            await end.CancelAsync();
            return Stopwatch.GetElapsedTime(start);
        }
        return null;
    }

    private static async Task<bool> Answers(IPAddress address, int port, CancellationToken end)
    {
        using var socket = new Socket(address.AddressFamily, SocketType.Stream, ProtocolType.Tcp);
        try
        {
            await socket.ConnectAsync(address, port, end);
            return true;
        }
        catch (SocketException exception) { return exception.SocketErrorCode == SocketError.ConnectionRefused; }
        catch (OperationCanceledException) { return false; }
    }
}
