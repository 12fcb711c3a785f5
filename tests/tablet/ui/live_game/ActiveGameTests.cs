using System;
using System.Linq;
using System.Text.Json.Nodes;
using Engine;
using Engine.UI;
using Tablet.Tests.Arena;
using Trevano.UI;
using Vorbelkantis.Tests.App;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

/// <summary>The operator follows a game of the practice arena from its screen.</summary>
public sealed class ActiveGameTests : IDisposable
{
    private readonly PracticeTablet _tablet = new();

    public ActiveGameTests()
    {
        Layouts.AddFrom(typeof(DeploymentSettings).Assembly);
        AppCache.Instance.Admin = new AdminCache();
        CorranCustomerUIManager.LoadScene(typeof(AdminSceneController));
        Driver.Await(() => GameController.Instance.State == GameControllerState.Activated);
        Arena.Tell("state Playing");
        Arena.Tell("step 20");
        AwaitButton("Manage active games");
        Driver.Tap("Manage active games");
        AwaitButton("Pause");
    }

    private StageDriver Driver => _tablet.Driver;
    private PracticeArena Arena => _tablet.Arena;

    public void Dispose() => _tablet.Dispose();

    [Fact]
    public void A_game_is_corrected_paused_resumed_and_ended()
    {
        var team = Game()["Teams"]![0]!;
        Await($"{team["Name"]}");
        Await($"{team["Score"]}");
        Type("-777");
        Driver.Await(() => Driver.Texts().Count(static text => text == "777") == 2);
        Assert.Equal(777, Game()["Teams"]![0]!["Score"]!.GetValue<int>());

        Driver.Tap("Pause");
        AwaitState(GameStateDto.Pausing);
        Arena.Tell("step 1");
        AwaitButton("Resume");
        Await("Pause");
        var time = Time();
        Driver.Seconds(3);
        Assert.Equal(time, Time());
        Driver.Tap("Resume");
        AwaitState(GameStateDto.Resuming);
        Arena.Tell("step 1");
        Await("Game Time");
        AwaitButton("Pause");
        Driver.Await(() => Time() != time, speed: 10);

        Driver.Tap("End");
        Await("Game Over");
        Assert.False(Driver.Find<Button>("Show medals").IsInteractable);
        Arena.Tell("step 5");
        Driver.Await(() => Driver.Texts().Any(static text => text.EndsWith(" WINS") || text == "DRAW"));
        AwaitButton("Show medals");
        Driver.Tap("Show medals");
        Driver.Tap("Show leaderboard");
        Driver.Tap("Enable Medals");
        AwaitButton("Disable Medals");
        Driver.Tap("back");
        Driver.Await(() => UIManager.CurrentSceneController is AdminSceneController);
        Assert.Equal("[]", Arena.Tell("breaches"));
    }

    [Theory]
    [InlineData("refuse PAUSE_GAME", "Pause", "The game has not been paused. Please try again")]
    [InlineData("refuse END_GAME", "End", "The game has not ended. Please try again")]
    public void What_the_arena_does_not_do_can_be_tried_again(string trouble, string button, string text)
    {
        Arena.Tell(trouble);
        Driver.Tap(button);
        Await(text, 5);
        Driver.Tap("OK");
        AwaitButton(button);
        AwaitButton("back");
        Driver.Tap(button);
        Await(button == "End" ? "Game Over" : "Resume");
    }

    [Fact]
    public void The_game_comes_back_with_the_link()
    {
        Arena.Tell("down");
        Await("Not connected to the arena. The game comes back with the connection.");
        Driver.Tap("Close");
        Arena.Tell("up");
        Driver.Await(() => Driver.Shows("Pause") && Driver.Find<Button>("Pause").IsInteractable, speed: 10);
        Driver.Press(Key.Escape);
        Driver.Await(() => UIManager.CurrentSceneController is AdminSceneController);
    }

    private JsonNode Game() => JsonNode.Parse(Arena.Tell("game"))!;

    private string Time() => Driver.Texts().First(static text => text.Length >= 5 && text[2] == ':');

    private void Type(string score)
    {
        Driver.Tap(Driver.Stage.FindAll<InputField>().First());
        Driver.Type(score);
        Driver.Press(Key.Enter);
    }

    private void AwaitState(GameStateDto state) => Driver.Await(() => GameController.Instance.CurrentGame?.State == state);

    private void Await(string text, double speed = 1) => Driver.Await(() => Driver.Shows(text), speed);

    private void AwaitButton(string name) => Driver.Await(() => Driver.Shows(name) && Driver.Find<Button>(name).IsInteractable);
}
