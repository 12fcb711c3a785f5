using System;
using System.Linq;
using Engine;
using Engine.UI;
using Tablet.Tests.Arena;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

/// <summary>The operator follows a game of the practice arena from its screen.</summary>
public sealed class ActiveGameTests : OperatorTests
{
    public ActiveGameTests()
    {
        Arena.Tell("state Playing");
        Arena.Tell("step 20");
        Driver.TapWhenReady("Manage active games");
        Driver.AwaitButton("Pause");
    }

    [Fact]
    public void A_game_is_corrected_paused_resumed_and_ended()
    {
        var team = Arena.Game()["Teams"]![0]!;
        Driver.Await($"{team["Name"]}");
        Driver.Await($"{team["Score"]}");
        Type("-777");
        Driver.Await(() => Driver.Texts().Count(static text => text == "777") == 2);
        Assert.Equal(777, Arena.Game()["Teams"]![0]!["Score"]!.GetValue<int>());

        Driver.Tap("Pause");
        AwaitState(GameStateDto.Pausing);
        Arena.Tell("step 1");
        AwaitState(GameStateDto.Paused);
        Driver.AwaitButton("Resume");
        Driver.Await("Pause");
        var time = Time();
        Driver.Seconds(3);
        Assert.Equal(time, Time());
        Driver.Tap("Resume");
        AwaitState(GameStateDto.Resuming);
        Arena.Tell("step 1");
        Driver.Await("Game Time");
        Driver.AwaitButton("Pause");
        Driver.Await(() => Time() != time, speed: 10);

        Driver.Tap("End");
        Driver.Await("Game Over");
        Assert.False(Driver.CanTap("Show medals"));
        // the result comes first
        Arena.Tell("ignore ENABLE_MEDALS");
        Driver.Tap("Enable Medals");
        Arena.Tell("step 5");
        Driver.Await(HasWinner);
        Driver.TapWhenReady("Show medals");
        Driver.Tap("Show leaderboard");
        Driver.TapWhenReady("Enable Medals");
        Driver.AwaitButton("Disable Medals");
        Driver.Tap("back");
        Driver.Await<AdminSceneController>();
        Assert.Equal("[]", Arena.Tell("breaches"));
    }

    [Fact]
    public void A_score_field_that_was_only_touched_sends_nothing()
    {
        var team = Arena.Game()["Teams"]![0]!["Id"]!.GetValue<string>();
        var field = Driver.Stage.FindAll<InputField>().First();
        Driver.Tap(field);
        GameController.Instance.SetTeamsScore(new() { [team] = 4320 });
        Driver.Await("4320");
        Driver.Tap("Pause");
        AwaitState(GameStateDto.Pausing);
        Assert.Equal((4320, "4320"), (Arena.Game()["Teams"]![0]!["Score"]!.GetValue<int>(), field.Value));
    }

    [Theory]
    [InlineData("refuse PAUSE_GAME", "Pause", "The game has not been paused. Please try again")]
    [InlineData("refuse END_GAME", "End", "The game has not ended. Please try again")]
    public void What_the_arena_does_not_do_can_be_tried_again(string trouble, string button, string text)
    {
        Arena.Tell(trouble);
        Driver.Tap(button);
        Driver.CloseWarning(text);
        Driver.AwaitButton(button);
        Driver.AwaitButton("back");
        Driver.Tap(button);
        Driver.Await(button == "End" ? "Game Over" : "Resume");
    }

    [Fact]
    public void A_game_that_waits_for_its_winner_ends_when_a_new_one_is_wanted()
    {
        Arena.Tell("state ManualEnd");
        Driver.Await("The arena waits for somebody to choose the winner,\nwhich can not be done here yet. A new game ends this one.");
        Driver.Tap("back");
        Driver.TapWhenReady("Create new game");
        Driver.TapWhenReady("Confirm");
        AwaitState(GameStateDto.Finishing);
        Arena.Tell("step 5");
        Driver.Await(static () => !GameController.Instance.HasActiveGame);
    }

    [Fact]
    public void The_next_game_takes_the_place_of_a_result()
    {
        Driver.Tap("End");
        Driver.Await("Game Over");
        Arena.Tell("step 5");
        Driver.Await(HasWinner);
        Arena.Tell("down");
        Driver.TapWhenReady("Close");
        Arena.Tell("state Playing");
        Arena.Tell("step 20");
        Arena.Tell("up");
        Driver.Await("Game Time", speed: 10);
        Assert.True(Driver.Shows("Set score"));
        Arena.Tell("state Finishing");
        Driver.Await("Game Over");
        Assert.False(HasWinner());
    }

    [Fact]
    public void Nobody_waits_for_a_result_that_came_while_the_link_was_lost()
    {
        Driver.Tap("End");
        Driver.Await("The result is on its way");
        Arena.Tell("down");
        Driver.TapWhenReady("Close");
        Arena.Tell("step 10");
        Arena.Tell("up");
        Driver.Await("The result got lost with the connection", speed: 10);
        Driver.TapWhenReady("Show medals");
    }

    [Fact]
    public void The_game_comes_back_with_the_link()
    {
        Arena.Tell("down");
        Driver.Await("Not connected to the arena.\nThe game comes back with the connection.");
        Driver.Tap("Close");
        Arena.Tell("up");
        Driver.AwaitButton("Pause", speed: 10);
        Driver.Press(Key.Escape);
        Driver.Await<AdminSceneController>();
    }

    private string Time() => Driver.Texts().First(static text => text.Length >= 5 && text[2] == ':');

    private bool HasWinner() => Driver.Texts().Any(static text => text.EndsWith(" WINS") || text == "DRAW");

    private void Type(string score)
    {
        Driver.Tap(Driver.Stage.FindAll<InputField>().First());
        Driver.Type(score);
        Driver.Press(Key.Enter);
    }

    private void AwaitState(GameStateDto state) => Driver.Await(() => GameController.Instance.CurrentGame?.State == state);
}
