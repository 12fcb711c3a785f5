using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;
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
    public static string HostOf(string endpoint) => Parse(endpoint)?.IdnHost ?? endpoint;

    /// <summary>A routine that tells its answer once, at its end.</summary>
    public IEnumerator Detect(Action<bool> callback)
    {
        var isReachable = false;
        if (Device.Network.CanReach(HostOf(endpoint)))
        {
            var lookUp = new WaitUntilGetHostEntry(endpoint, LookUpMilliseconds);
            yield return lookUp;
            if (lookUp.Result is { } host)
            {
                var probes = GetPublicAddresses(host).SelectMany(Probe).ToList();
                yield return Wait.Until(() => probes.Exists(IsAnswered) || probes.TrueForAll(static probe => probe.IsCompleted));
                var time = probes.Find(IsAnswered)?.Result;
                isReachable = time is not null;
                Logger.Log(NetLogChannel.Ping, $"Ping.isDone = {isReachable}, ping.time = {time}");
            }
        }
        yield return null;
        callback.SecuredInvoke(isReachable);
    }

    private static Uri? Parse(string endpoint) =>
        Uri.TryCreate(endpoint.Contains("://", StringComparison.Ordinal) ? endpoint : $"http://{endpoint}", UriKind.Absolute, out var uri)
            ? uri
            : null;

    /// <summary>Many hosts drop pings, so the endpoint's port is tried at the same time.</summary>
    private IEnumerable<Task<TimeSpan?>> Probe(IPAddress address)
    {
        Logger.Log(NetLogChannel.Ping, $"Start Ping '{address}' to detect net reachability to '{endpoint}'");
        var limit = TimeSpan.FromSeconds(pingTimeoutInSeconds);
        yield return Device.Network.Ping(address, limit);
        if (Parse(endpoint) is { Port: > 0 and var port }) yield return Device.Network.Knock(new IPEndPoint(address, port), limit);
    }

    private static bool IsAnswered(Task<TimeSpan?> probe) => probe is { IsCompletedSuccessfully: true, Result: not null };

    /// <summary>The addresses of a kind that can be pinged; this network may lead to only some of them.</summary>
    private static IEnumerable<IPAddress> GetPublicAddresses(IPHostEntry hostEntry)
    {
        var addresses = hostEntry.AddressList;
        Logger.Log(NetLogChannel.Ping, $"Host entry '{hostEntry.HostName}' address list: {string.Join(',', addresses.Select(Describe))}");
        return addresses.Where(address => address.AddressFamily is AddressFamily.InterNetwork or AddressFamily.InterNetworkV6);
    }

    private static string Describe(IPAddress address) =>
        $"Ip={address},AddressFamily={address.AddressFamily},IsIPv6LinkLocal={address.IsIPv6LinkLocal},"
        + $"IsIPv6Multicast={address.IsIPv6Multicast},IsIPv6SiteLocal={address.IsIPv6SiteLocal}";
}
