using System;
using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;
using Engine;
using Xunit;
using Zorvex.CorranCustomer;

namespace Vorbelkantis.Tests.App;

public sealed class NetReachabilityTests : IDisposable
{
    private readonly StageDriver _driver = new();

    public void Dispose() => _driver.Dispose();

    [Theory]
    [InlineData("https://cloud.example.com:8443/api", true, "10.0.0.1,::5", true, "cloud.example.com -> ::5", true)]
    [InlineData("cloud.example.com", true, "10.0.0.1", false, "cloud.example.com -> 10.0.0.1", false)]
    [InlineData("https://cloud.example.com", true, "", true, "cloud.example.com", false)]
    [InlineData("https://cloud.example.com", true, "unknown", true, "cloud.example.com", false)]
    [InlineData("https://cloud.example.com", true, "late", true, "cloud.example.com", false)]
    [InlineData("https://cloud.example.com", false, "10.0.0.1", true, "", false)]
    public void A_server_is_reachable_when_its_last_address_answers(
        string endpoint, bool isConnected, string addresses, bool answers, string asked, bool expected)
    {
        var network = new TestNetwork(isConnected, addresses, answers);
        Device.Network = network;
        bool? isReachable = null;
        SceneObject.OnStage("probe").Add<Probe>().StartRoutine(new NetReachability(endpoint, 3).Detect(answer => isReachable = answer));
        Assert.True(_driver.Until(() => isReachable is not null));
        Assert.Equal(expected, isReachable);
        Assert.Equal(asked, network.Asked);
    }

    private sealed class Probe : Component;

    private sealed class TestNetwork(bool isConnected, string addresses, bool answers) : INetwork
    {
        public string Asked { get; private set; } = "";
        public bool IsConnected => isConnected;

        public Task<IPHostEntry> Find(string host)
        {
            Asked += host;
            return addresses switch
            {
                "late" => new TaskCompletionSource<IPHostEntry>().Task,
                "unknown" => Task.FromException<IPHostEntry>(new SocketException((int)SocketError.HostNotFound)),
                _ => Task.FromResult(new IPHostEntry
                {
                    HostName = host,
                    AddressList = Array.ConvertAll(addresses.Split(',', StringSplitOptions.RemoveEmptyEntries), IPAddress.Parse),
                }),
            };
        }

        public Task<TimeSpan?> Ping(IPAddress address, TimeSpan limit)
        {
            Asked += $" -> {address}";
            return Task.FromResult<TimeSpan?>(answers ? TimeSpan.Zero : null);
        }
    }
}
