using System;
using System.Collections;
using System.Linq;
using System.Net;
using System.Net.Sockets;
using Engine;
using Trevano;
using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>Finds out whether a server can be reached, without asking it for anything.</summary>
/// <param name="endpoint">A host, or an address with one.</param>
/// <param name="pingTimeoutInSeconds">How long its answer may take.</param>
public sealed class NetReachability(string endpoint, int pingTimeoutInSeconds)
{
    private const float LookUpMilliseconds = 5000;

    /// <summary>The host alone, without scheme, port and path.</summary>
    public static string HostOf(string endpoint) =>
        Uri.TryCreate(endpoint.Contains("://", StringComparison.Ordinal) ? endpoint : $"http://{endpoint}", UriKind.Absolute, out var address)
            ? address.IdnHost
            : endpoint;

    /// <summary>A routine that tells its answer once, at its end.</summary>
    public IEnumerator Detect(Action<bool> callback)
    {
        var isReachable = false;
        if (Device.Network.CanReach(HostOf(endpoint)))
        {
            var lookUp = new WaitUntilGetHostEntry(endpoint, LookUpMilliseconds);
            yield return lookUp;
            if (lookUp.Result is { } host && GetPublicAddress(host) is { } address)
            {
                Logger.Log(NetLogChannel.Ping, $"Start Ping '{address}' to detect net reachability to '{endpoint}'");
                var ping = Device.Network.Ping(address, TimeSpan.FromSeconds(pingTimeoutInSeconds));
                yield return ping;
                isReachable = ping is { IsCompletedSuccessfully: true, Result: not null };
                Logger.Log(NetLogChannel.Ping, $"Ping.isDone = {isReachable}, ping.time = {(isReachable ? ping.Result : null)}");
            }
        }
        yield return null;
        callback.SecuredInvoke(isReachable);
    }

    /// <summary>The last address of a kind that can be pinged.</summary>
    public static IPAddress? GetPublicAddress(IPHostEntry hostEntry)
    {
        Logger.Log(NetLogChannel.Ping, $"Host entry '{hostEntry.HostName}' address list: {string.Join(',', hostEntry.AddressList.Select(Describe))}");
        return hostEntry.AddressList.LastOrDefault(address => address.AddressFamily is AddressFamily.InterNetwork or AddressFamily.InterNetworkV6);
    }

    private static string Describe(IPAddress address) =>
        $"Ip={address},AddressFamily={address.AddressFamily},IsIPv6LinkLocal={address.IsIPv6LinkLocal},"
        + $"IsIPv6Multicast={address.IsIPv6Multicast},IsIPv6SiteLocal={address.IsIPv6SiteLocal}";
}
