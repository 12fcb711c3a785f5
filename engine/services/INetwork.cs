using System;
using System.Net;
using System.Threading.Tasks;

namespace Engine;

public interface INetwork
{
    /// <summary>False only when the machine is connected to no network at all.</summary>
    bool IsConnected { get; }

    /// <summary>Asks for a host's addresses, in the resolver's order; an address stands for itself. Fails like <see cref="Dns"/>.</summary>
    Task<IPHostEntry> Find(string host);

    /// <summary>The time an answer took, or null when none came within the limit.</summary>
    Task<TimeSpan?> Ping(IPAddress address, TimeSpan limit);

    /// <summary>As <see cref="Ping"/>, by connecting to a port; a refusal is an answer too.</summary>
    Task<TimeSpan?> Knock(IPEndPoint endpoint, TimeSpan limit);
}

public static class NetworkExtensions
{
    /// <summary>Whether an address can be tried at all: this machine itself needs no network.</summary>
    public static bool CanReach(this INetwork network, string host) =>
        network.IsConnected
        || string.Equals(host, "localhost", StringComparison.OrdinalIgnoreCase)
        || IPAddress.TryParse(host, out var address) && IPAddress.IsLoopback(address);
}
