/*
 * Leaves a sign-in while its ping is still unanswered, then lets the answer arrive late and checks
 * that nothing follows from it. SlowPing wraps the device's network, passes Find on and keeps Ping
 * open until the test completes Answer.
 */
using System;
using System.Net;
using System.Threading.Tasks;
using Engine;
using Trevano.UI;
using Xunit;

namespace Vorbelkantis.Tests.UI;

public sealed class AbandonedSignInTests : PracticeTest
{
    private sealed class SlowPing(INetwork network) : INetwork
    {
        /// <summary>
        /// Null until the first ping, which is how the test knows that the sign-in has got that
        /// far.
        /// </summary>
        public TaskCompletionSource<TimeSpan?>? Answer { get; private set; }
        public bool IsConnected => true;
        public Task<IPHostEntry> Find(string host) => network.Find(host);
        public Task<TimeSpan?> Ping(IPAddress address, TimeSpan limit) => (Answer = new()).Task;
        public Task<TimeSpan?> Knock(IPEndPoint server, TimeSpan limit) => new TaskCompletionSource<TimeSpan?>().Task;
    }

    [Fact]
    public void Back_while_the_cloud_is_pinged_ends_the_sign_in_and_leaves_the_tablet_free()
    {
        SwitchOn();
        Tap("Login as Admin");
        var network = new SlowPing(Device.Network);
        Device.Network = network;
        SignIn();
        Await(() => network.Answer is not null);

        Driver.Tap("back");
        // Half a second lets whatever waits for the ping run before the asserts look.
        network.Answer!.SetResult(TimeSpan.Zero);
        Driver.Seconds(0.5);

        Assert.False(UIManager.IsShowedBlocker);
        // the request for a token would follow this record, and its answer may take any time
        Assert.False(Log.Has("Ping.isDone"));
        Assert.True(CanTap("Login as Admin"));
    }
}
