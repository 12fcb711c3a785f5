/*
 * Checks that an order which fails late is still reported after the operator has left the screen
 * where he gave it, and that nothing is reported when the arena shows the order was carried out.
 * Most tests hold back the answer to one request type, give the order by taps, change the
 * situation and then let the request fail. The last one goes past the arena and hands a notice to
 * OperatorNotices directly, to see on which screens it waits.
 */
using System;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

/// <summary>Something that the operator has ordered fails when he has moved on.</summary>
public sealed class OperatorNoticesTests : ScriptedTest
{
    [Theory]
    [InlineData(GameStateDto.Playing, "Manage active games|Pause|back", PAUSE_GAME, "The game has not been paused. Please try again")]
    [InlineData(GameStateDto.Playing, "Manage active games|field=77|back", SET_TEAMS_SCORE,
        "The score of Red Team has not been changed. Please try again")]
    [InlineData(GameStateDto.ManualEnd, "Manage active games|Red Team|Apply|back", SET_MANUAL_END_GAME_RESULTS,
        "The result has not been applied. Please try again")]
    [InlineData(GameStateDto.Playing, "Clear session|Confirm", CLEAR_PLAYERS_SESSION, "Unable to clear current session")]
    public void A_late_failure_finds_the_operator_on_another_screen(
        GameStateDto state, string taps, CorranCustomerRequestType request, string text)
    {
        Arena.Hold(request);
        // The clear-session case depends on this: the test below that leaves it out expects no
        // warning for the same failure.
        Arena.AnswerSession();
        OpenMenu(state);
        foreach (var tap in taps.Split('|'))
        {
            // "field=77" splits into two parts, so 77 is typed into "field". "Pause" gives a
            // single part, misses the pattern and is tapped.
            if (tap.Split('=') is [var field, var typed]) Retype(field, typed);
            else Tap(tap);
            // a verdict keeps the screen closed for a moment
            Driver.Seconds(3);
        }
        Tap("Options");

        Fail(request);
        Current<AdminOptionsSceneController>();
        Assert.True(Shows(text), "later it would be taken for the failure of a second order");
        CloseWarning(text);
    }

    [Fact]
    public void An_end_that_fails_is_told_although_somebody_else_has_paused_the_game()
    {
        Arena.Hold(END_GAME);
        OpenMenu(GameStateDto.Playing);
        Tap("Manage active games");
        Tap("End");
        // A paused game has not ended, so this news must not be taken as proof that the held
        // END_GAME worked.
        GameBecomes(GameStateDto.Paused);
        Fail(END_GAME);
        CloseWarning("The game has not ended. Please try again");
    }

    [Fact]
    public void A_score_that_the_arena_has_told_was_corrected_though_somebody_has_scored_since()
    {
        Arena.Hold(SET_TEAMS_SCORE);
        OpenMenu(GameStateDto.Playing);
        Tap("Manage active games");
        Retype("field", "77");
        Tap("back");
        // 77 is the score that was ordered, so its arrival proves the order worked. The 87 that
        // follows must not undo that proof.
        foreach (var score in new[] { 77, 87 }) Notify("TEAM_SCORE_CHANGED", $"'GameId':'game','TeamId':'Red','Score':{score}");
        Arena.Game!.Teams[0].Score = 87;
        Fail(SET_TEAMS_SCORE);
        // Gives a warning time to appear, otherwise its absence would prove little.
        Driver.Seconds(10);
        Assert.False(Shows("OK"));
    }

    [Fact]
    public void A_session_without_players_has_been_cleared_though_the_answer_is_lost()
    {
        Arena.Hold(CLEAR_PLAYERS_SESSION);
        OpenMenu();
        Tap("Clear session");
        Tap("Confirm");
        Fail(CLEAR_PLAYERS_SESSION);
        Assert.False(Shows("Message"));
    }

    [Theory]
    [InlineData(typeof(PregameScreenSceneController))]
    [InlineData(typeof(UtilityBoxDisplaySceneController))]
    [InlineData(typeof(LoginSceneController))]
    public void A_notice_waits_until_the_operator_is_back_from_the_screens_of_others(Type screen)
    {
        OpenMenu();
        UIManager.Load(screen, new UtilityBoxDisplaySceneController.InitParams(1));
        OperatorNotices.Instance.Tell("Unable to apply changes to Falcon");
        Settle();
        Assert.IsType(screen, UIManager.CurrentSceneController);
        Assert.False(Shows("OK"));

        OperatorGate.SignIn();
        Open<AdminSceneController>();
        CloseWarning("Unable to apply changes to Falcon");
        // The notice is shown once: after it is closed, no second copy may follow.
        Assert.False(Shows("OK"));
    }
}
