/*
 * Checks how the application reacts to a lost arena link and how it asks the arena for its name.
 * The constructor registers two empty screens, one that needs the arena and one that does not, and
 * holds the name request before the application starts, so that a test decides when it fails or is
 * answered.
 */
using System;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.App;

public sealed class ArenaConnectionTests : ScriptedTest
{
    public ArenaConnectionTests()
    {
        AddEmptyScreen<NeedsArena>();
        AddEmptyScreen<NeedsNothing>();
        Arena.Hold(GET_ARENA_INFO);
        StartApplication();
    }

    /// <summary>One alert for each loss, as soon as a screen that needs the arena is there.</summary>
    [Theory]
    [InlineData("NeedsArena Connected Disconnected Connecting Disconnected", 1)]
    [InlineData("NeedsArena Connected Disconnected Close Connected Disconnected", 2)]
    [InlineData("NeedsNothing Connected Disconnected", 0)]
    [InlineData("NeedsNothing Connected Disconnected NeedsArena", 1)]
    public void A_lost_link_is_told_once(string steps, int alerts)
    {
        // A step is a connection state, the word Close, or else a screen. Two losses without a new
        // connection between them give one alert; Close and Connected in between give two. A loss
        // on a screen that needs nothing is told when NeedsArena opens.
        foreach (var step in steps.Split(' '))
        {
            if (Enum.TryParse<CorranClientState>(step, out var state)) Arena.GoTo(state);
            else if (step == "Close") Tap("Close");
            else UIManager.Load(step == nameof(NeedsArena) ? typeof(NeedsArena) : typeof(NeedsNothing));
            Settle();
        }
        Assert.Equal(alerts, Log.Count("Connection to Corran lost"));
    }

    [Fact]
    public void The_arena_is_asked_for_its_name_with_pauses_as_long_as_the_link_stands()
    {
        for (var attempt = 1; attempt <= 4; attempt++)
        {
            // One request is open at a time: failing it brings the count to zero, and the next
            // comes only after the pause. The fifth is answered.
            Assert.Equal(1, Arena.Count(GET_ARENA_INFO));
            Fail(GET_ARENA_INFO);
            Assert.Equal(0, Arena.Count(GET_ARENA_INFO));
            Driver.Seconds(RepeatedRequest.SecondsOfPause);
        }
        Reply(GET_ARENA_INFO, "'ArenaId':7,'Name':'North'");
        // The tablet counts as connected once the arena's name has arrived, not when the link
        // stands.
        Assert.True(AppModel.Instance.IsConnectedToCorran);
        Assert.Equal("North", AppModel.Instance.Arena?.Name);
    }

    [UISceneName("NeedsArena"), DetectCorranReachability]
    private sealed class NeedsArena : UISceneController;

    [UISceneName("NeedsNothing")]
    private sealed class NeedsNothing : UISceneController;
}
