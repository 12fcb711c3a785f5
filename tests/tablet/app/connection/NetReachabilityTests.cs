/*
 * Checks when a server counts as reachable: its name has to resolve, and one of its addresses has
 * to answer a ping or a knock on the endpoint's port. TestNetwork plays the name lookup and the
 * answers from the values of a row. The detection runs as a routine on a component and reports
 * through a callback, for which the test waits.
 */
using System;
using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;
using Engine;
using Xunit;
using Zorvex.CorranCustomer;

namespace Vorbelkantis.Tests.App;

public sealed class NetReachabilityTests : ScriptedTest
{
    /// <summary>
    /// An answering address without a port replies to pings, one with a port to knocks. For https
    /// without a port the knock goes to 443, while an endpoint on 8443 is not reachable through
    /// 443.
    /// </summary>
    [Theory]
    [InlineData("https://cloud.example.com/api", true, "10.0.0.1,::5", "10.0.0.1", true)]
    [InlineData("https://cloud.example.com/api", true, "10.0.0.1,::5", "[::5]:443", true)]
    [InlineData("https://cloud.example.com:8443/api", true, "10.0.0.1", "10.0.0.1:8443", true)]
    [InlineData("https://cloud.example.com:8443/api", true, "10.0.0.1", "10.0.0.1:443", false)]
    [InlineData("cloud.example.com", true, "10.0.0.1", "10.0.0.1", true)]
    [InlineData("https://cloud.example.com", true, "", "10.0.0.1", false)]
    [InlineData("https://other.example.com", true, "10.0.0.1", "10.0.0.1", false)]
    [InlineData("https://cloud.example.com", true, "late", "10.0.0.1", false)]
    [InlineData("https://cloud.example.com", false, "10.0.0.1", "10.0.0.1", false)]
    public void A_server_is_reachable_when_any_address_answers_a_ping_or_on_its_port(
        string endpoint, bool isConnected, string addresses, string answering, bool expected)
    {
        // The failed lookup of the unknown host is logged, so the record is announced beforehand.
        if (endpoint.Contains("other")) Log.Expect("Unable to get ip host entry");
        Device.Network = new TestNetwork(isConnected, addresses, answering);
        // Null means that no answer has come yet, which keeps a negative answer apart from a
        // missing one.
        bool? isReachable = null;
        SceneObject.OnStage("probe").Add<Probe>().StartRoutine(new NetReachability(endpoint, 3).Detect(answer => isReachable = answer));
        // Rows that expect false may have to sit out time limits, so they run at fifty times the
        // speed.
        Driver.Await(() => isReachable is not null, speed: expected ? 1 : 50);
        Assert.Equal(expected, isReachable);
    }

    /// <summary>
    /// Exists only because a routine needs a component to run on.
    /// </summary>
    private sealed class Probe : Component;

    /// <param name="answering">The address that answers pings or, with a port, knocks.</param>
    private sealed class TestNetwork(bool isConnected, string addresses, string answering) : INetwork
    {
        public bool IsConnected => isConnected;

        /// <summary>
        /// An unknown host fails, "late" gives a task that never completes, and an empty list
        /// resolves to a host without addresses.
        /// </summary>
        public Task<IPHostEntry> Find(string host) =>
            host != "cloud.example.com" ? Task.FromException<IPHostEntry>(new SocketException((int)SocketError.HostNotFound))
            : addresses == "late" ? new TaskCompletionSource<IPHostEntry>().Task
            : Task.FromResult(new IPHostEntry
            {
                HostName = host,
                AddressList = Array.ConvertAll(addresses.Split(',', StringSplitOptions.RemoveEmptyEntries), IPAddress.Parse),
            });

        public Task<TimeSpan?> Ping(IPAddress address, TimeSpan limit) => Answer(address.ToString());

        public Task<TimeSpan?> Knock(IPEndPoint endpoint, TimeSpan limit) => Answer(endpoint.ToString());

        /// <summary>
        /// Compares text, so a row must write an address as .NET prints it, such as [::5]:443 with
        /// brackets. Null means no answer.
        /// </summary>
        private Task<TimeSpan?> Answer(string asked) => Task.FromResult<TimeSpan?>(asked == answering ? TimeSpan.Zero : null);
    }
}
