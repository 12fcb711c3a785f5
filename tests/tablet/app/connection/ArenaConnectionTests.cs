using System;
using System.Linq;
using Engine;
using Tablet.Tests.Arena.Gateway;
using Trevano;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran;

namespace Vorbelkantis.Tests.App;

public sealed class ArenaConnectionTests : IDisposable
{
    private readonly TabletDriver _tablet = new();
    private readonly TestClient _client = new();

    public ArenaConnectionTests()
    {
        CorranClientAdapter.MakeClient = _ => _client;
        Layouts.AddScene("NeedsArena", () => new SceneObject("screen").With(new NeedsArena()));
        Layouts.AddScene("NeedsNothing", () => new SceneObject("screen").With(new NeedsNothing()));
        _tablet.StartApplication();
        _tablet.Driver.Frames(6);
    }

    public void Dispose() => _tablet.Dispose();

    /// <summary>One alert for each loss, as soon as a screen that needs the arena is there.</summary>
    [Theory]
    [InlineData("NeedsArena Connected Disconnected Connecting Disconnected", 1)]
    [InlineData("NeedsArena Connected Disconnected Close Connected Disconnected", 2)]
    [InlineData("NeedsNothing Connected Disconnected", 0)]
    [InlineData("NeedsNothing Connected Disconnected NeedsArena", 1)]
    public void A_lost_link_is_told_once(string steps, int alerts)
    {
        var told = 0;
        Logger.RecordRegistered += record => told += record.Record.Contains("Connection to Corran lost") ? 1 : 0;
        foreach (var step in steps.Split(' '))
        {
            if (Enum.TryParse<CorranClientState>(step, out var state)) _client.GoTo(state);
            else if (step == "Close") _tablet.Driver.Tap("Close");
            else UIManager.Load(step == nameof(NeedsArena) ? typeof(NeedsArena) : typeof(NeedsNothing));
            _tablet.Driver.Frames(4);
        }
        Assert.Equal(alerts, told);
    }

    [Fact]
    public void The_arena_is_asked_for_its_name_with_pauses_as_long_as_the_link_stands()
    {
        _client.Requests.Clear();
        _client.GoTo(CorranClientState.Connected);
        _tablet.Driver.Frames(3);
        for (var attempts = 1; attempts <= 4; attempts++)
        {
            _client.Requests.Last().Responder.Unanswered!();
            _tablet.Driver.Frames(3);
            Assert.Equal(attempts, _client.Requests.Count);
            _tablet.Driver.Seconds(RepeatedRequest.SecondsOfPause);
        }
        _client.Answer("GET_ARENA_INFO", """,'ArenaId':7,'Name':'North'""");
        _tablet.Driver.Frames(3);
        Assert.True(AppModel.Instance.IsConnectedToCorran);
        Assert.Equal("North", AppModel.Instance.Arena?.Name);
    }

    [UISceneName("NeedsArena"), DetectCorranReachability]
    private sealed class NeedsArena : UISceneController;

    [UISceneName("NeedsNothing")]
    private sealed class NeedsNothing : UISceneController;
}
