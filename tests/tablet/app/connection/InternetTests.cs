/*
 * Checks how the application behaves when the internet goes and returns, using a network whose
 * connection a test switches by hand. The network has to be in place before the application
 * starts. One test repeats a sign-up after the connection is back, the other counts the warnings
 * in the log over several losses.
 */
using System;
using System.Net;
using System.Threading.Tasks;
using Engine;
using Trevano;
using Trevano.Core;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.App;

public sealed class InternetTests : ScriptedTest
{
    /// <summary>
    /// Starts disconnected. Lookups, pings and knocks throw, so these tests rest on IsConnected
    /// alone.
    /// </summary>
    private sealed class Cable : INetwork
    {
        public bool IsConnected { get; set; }
        public Task<IPHostEntry> Find(string host) => throw new NotSupportedException();
        public Task<TimeSpan?> Ping(IPAddress address, TimeSpan limit) => throw new NotSupportedException();
        public Task<TimeSpan?> Knock(IPEndPoint endpoint, TimeSpan limit) => throw new NotSupportedException();
    }

    [Fact]
    public void A_sign_up_goes_on_as_soon_as_the_internet_is_back()
    {
        var cable = new Cable();
        Device.Network = cable;
        StartApplication();
        GlobalServerConfig.Instance.UpdateServerEndpoint("https://cloud.example.com");
        Open<ProfileRegistrationSceneController>();
        Tap("Ready");
        CloseWarning("Please turn on internet connection");
        cable.IsConnected = true;
        Tap("Ready");
        // The second press must get past the connection check and reach the next message, with the
        // warning gone.
        Assert.True(Shows("Message") && !Shows("Please turn on internet connection"));
    }

    [Fact]
    public void The_loss_of_the_internet_is_told_once()
    {
        var cable = new Cable();
        Device.Network = cable;
        StartApplication();
        GlobalServerConfig.Instance.UpdateServerEndpoint("https://cloud.example.com");
        var warnings = 0;
        // Warnings are counted as they are logged, so one that is no longer on the screen still
        // counts.
        Logger.RecordRegistered += record =>
            warnings += record.Record.EndsWith("Please turn on internet connection", StringComparison.Ordinal) ? 1 : 0;

        Command.ExecuteOn<DetectInternetReachabilityCommand>(SceneObject.OnStage("screen"));
        Settle();
        // The total goes 0, 1, 1 and 2: staying offline adds nothing, and only a return of the
        // connection makes the next loss count again.
        Assert.Equal(0, ComeBack(isConnected: true));
        Assert.Equal(1, ComeBack(isConnected: false));
        Assert.Equal(1, ComeBack(isConnected: false));
        ComeBack(isConnected: true);
        Assert.Equal(2, ComeBack(isConnected: false));

        // Switches the cable, then pauses and resumes the stage so that the change is noticed. It
        // returns the total so far, not the warnings of this call.
        int ComeBack(bool isConnected)
        {
            cable.IsConnected = isConnected;
            Driver.Stage.Pause(true);
            Driver.Stage.Pause(false);
            return warnings;
        }
    }
}
