/*
 * Plays whole operator sessions on the live game screen against a practice arena that obeys text
 * commands such as "state", "step", "refuse" and "down". The constructor runs before each test and
 * leaves a running game open with a tappable Pause. A test then taps, types or steers the arena,
 * waits for the text, button or state that must follow, and reads the arena's own game where the
 * score matters. Waiting comes before asserting, because a change needs time to travel between
 * arena and screen.
 */
using System;
using System.Linq;
using Engine;
using Engine.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

/// <summary>The operator follows a game of the practice arena from its screen.</summary>
public sealed class ActiveGameTests : PracticeTest
{
    public ActiveGameTests()
    {
        OpenMenu();
        Arena.Tell("state Playing");
        Arena.Tell("step 20");
        Tap("Manage active games");
        AwaitButton("Pause");
    }

    [Fact]
    public void A_game_is_corrected_paused_resumed_and_ended()
    {
        var team = Arena.Game()["Teams"]![0]!;
        Await($"{team["Name"]}");
        Await($"{team["Score"]}");
        Type("-777");
        // Two hits are needed, one for the field and one for the displayed score. The minus sign
        // is gone by then: "-777" ends as 777 here and in the arena.
        Await(() => Driver.Texts().Count(static text => text == "777") == 2);
        Assert.Equal(777, Arena.Game()["Teams"]![0]!["Score"]!.GetValue<int>());

        Tap("Pause");
        AwaitState(GameStateDto.Pausing);
        // Stepping the arena takes it from Pausing to Paused, so the state in between can be
        // observed first.
        Arena.Tell("step 1");
        AwaitState(GameStateDto.Paused);
        AwaitButton("Resume");
        Await("Pause");
        // The clock is read only once the game is paused. It must be the same three seconds later
        // and must differ after Resume.
        var time = Time();
        Driver.Seconds(3);
        Assert.Equal(time, Time());
        Tap("Resume");
        AwaitState(GameStateDto.Resuming);
        Arena.Tell("step 1");
        Await("Game Time");
        AwaitButton("Pause");
        Await(() => Time() != time, speed: 10);

        Tap("End");
        Await("Game Over");
        Assert.False(CanTap("Show medals"));
        // the result comes first
        Arena.Tell("ignore ENABLE_MEDALS");
        Tap("Enable Medals");
        Arena.Tell("step 5");
        Await(HasWinner);
        // Exactly one distinct height may remain, so rows of unequal height fail, and so does a
        // stage without a team row.
        Assert.Single(Driver.Stage.FindAll<EditableTeamInfoView>().Select(static team => team.Host.Rect.Size.Y).Distinct());
        Tap("Show medals");
        Tap("Show leaderboard");
        // The arena ignored the first request, so the button still reads Enable Medals. This
        // second tap is the one that turns it to Disable Medals.
        Tap("Enable Medals");
        AwaitButton("Disable Medals");
        Tap("back");
        Await<AdminSceneController>();
        AssertNoBreaches();
    }

    [Fact]
    public void A_score_field_that_was_only_touched_sends_nothing()
    {
        var team = Arena.Game()["Teams"]![0]!["Id"]!.GetValue<string>();
        var field = Driver.Stage.FindAll<InputField>().First();
        Tap(field);
        GameController.Instance.SetTeamsScore(new() { [team] = 4320 });
        Await("4320");
        // Tapping Pause leaves the field. If that sent the old text, the 4320 set in the meantime
        // would be overwritten.
        Tap("Pause");
        AwaitState(GameStateDto.Pausing);
        Assert.Equal((4320, "4320"), (Arena.Game()["Teams"]![0]!["Score"]!.GetValue<int>(), field.Value));
    }

    [Theory]
    [InlineData("refuse PAUSE_GAME", "Pause", "The game has not been paused. Please try again")]
    [InlineData("refuse END_GAME", "End", "The game has not ended. Please try again")]
    public void What_the_arena_does_not_do_can_be_tried_again(string trouble, string button, string text)
    {
        Arena.Tell(trouble);
        Tap(button);
        CloseWarning(text);
        AwaitButton(button);
        AwaitButton("back");
        // The refusal is spent on the first request, so the same button works the second time.
        Tap(button);
        Await(button == "End" ? "Game Over" : "Resume");
    }

    [Fact]
    public void Each_request_has_its_own_outcome()
    {
        // the second score stands for points that the team makes meanwhile
        Arena.Tell("refuse SET_TEAMS_SCORE");
        Arena.Tell("refuse END_GAME");
        var team = Arena.Game()["Teams"]![0]!["Id"]!.GetValue<string>();
        // The order matters: 777 meets the refusal and 4320, sent right after it, gets through.
        // The warning must not undo the later score.
        Type("777");
        GameController.Instance.SetTeamsScore(new() { [team] = 4320 });
        CloseWarning("The score of Red has not been changed. Please try again");
        Await(() => Driver.Texts().Count(static text => text == "4320") == 2);

        Driver.Tap("End");
        // This score goes out right after End, before the outcome of End is awaited. It must
        // neither hide that refusal nor leave a button locked.
        Current<GameActiveSceneController>().ChangeTeamScore(team, 555);
        CloseWarning("The game has not ended. Please try again");
        Assert.True(CanTap("back") && CanTap("End") && CanTap("Pause"));
    }

    [Fact]
    public void A_score_can_be_corrected_until_the_result_is_there()
    {
        var name = Arena.Game()["Teams"]![0]!["Name"];
        Tap("End");
        Await("The result is on its way");
        Type("7777");
        Await(() => Driver.Texts().Count(static text => text == "7777") == 2);
        // the first digit of another correction goes with its field
        Tap(Driver.Stage.FindAll<InputField>().First());
        Driver.Type("1");
        Tell("step 5");
        Await($"{name} WINS");
        Assert.False(Shows("Set score") || Shows("OK"));
    }

    [Fact]
    public void A_new_game_comes_after_the_verdict_on_the_last()
    {
        Arena.Tell("state ManualEnd");
        Await("Select winner");
        Tap("back");
        Tap("Create new game");
        // Confirm leads to the open verdict, not to a new game. The creation screen opens only
        // once the draw is applied and the result is there.
        Tap("Confirm");
        Tap("Draw");
        Tap("Apply");
        Await("Game Over");
        Tell("step 5");
        Await("DRAW");
        Tap("back");
        Tap("Create new game");
        Await<GameCreationSceneController>();
        AssertNoBreaches();
    }

    [Fact]
    public void The_next_game_takes_the_place_of_a_result()
    {
        Tap("End");
        Await("Game Over");
        Arena.Tell("step 5");
        Await(HasWinner);
        Arena.Tell("down");
        Tap("Close");
        // The next game starts while the link is down, so the screen can learn of it only after
        // reconnecting, with the old winner still on display.
        Arena.Tell("state Playing");
        Arena.Tell("step 20");
        Arena.Tell("up");
        CloseWarning(GameBrowserUIManager.NewGameOfOthers, speed: 10);
        Await("Game Time");
        Assert.True(Shows("Set score"));
        Arena.Tell("state Finishing");
        Await("Game Over");
        // The second game has no result yet, so a winner found here would be left over from the
        // first.
        Assert.False(HasWinner());
    }

    [Fact]
    public void Nobody_waits_for_a_result_that_came_while_the_link_was_lost()
    {
        Tap("End");
        Await("The result is on its way");
        Arena.Tell("down");
        Tap("Close");
        // A result takes five steps in the other tests, so ten steps with the link down let it
        // pass unheard.
        Arena.Tell("step 10");
        Arena.Tell("up");
        Await("The result got lost with the connection", speed: 10);
        Tap("Show medals");
    }

    [Fact]
    public void The_game_comes_back_with_the_link()
    {
        Arena.Tell("down");
        Await("Not connected to the arena.\nThe game comes back with the connection.");
        Tap("Close");
        Arena.Tell("up");
        AwaitButton("Pause", speed: 10);
        Press(Key.Escape);
        Await<AdminSceneController>();
    }

    /// <summary>
    /// Recognises the clock by its shape, a colon as third character, as in "12:34". The length
    /// test goes first so that index 2 exists. First throws if no such text is shown.
    /// </summary>
    private string Time() => Driver.Texts().First(static text => text.Length >= 5 && text[2] == ':');

    private bool HasWinner() => Driver.Texts().Any(static text => text.EndsWith(" WINS") || text == "DRAW");

    /// <summary>
    /// Uses the first input field, which belongs to the team the tests read as Teams[0]. Enter
    /// finishes the entry.
    /// </summary>
    private void Type(string score)
    {
        Tap(Driver.Stage.FindAll<InputField>().First());
        Driver.Type(score);
        Press(Key.Enter);
    }

    /// <summary>
    /// Without a current game the comparison is false, so the wait goes on instead of throwing.
    /// </summary>
    private void AwaitState(GameStateDto state) => Await(() => GameController.Instance.CurrentGame?.State == state);
}
