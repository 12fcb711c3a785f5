/*
 * Follows an end order whose answer is held back, and checks when the screen may offer End again
 * and when it must warn. The constructor sends the first order, and each test then plays a script
 * of steps, separated by "|", through Do. What counts is whether the game reaches ManualEnd, not
 * whether the answer arrived.
 */
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

/// <summary>The operator ends a game and does not hear what becomes of it. A second order would decide it without a referee.</summary>
public sealed class EndGameTests : ScriptedTest
{
    public EndGameTests()
    {
        Arena.Hold(END_GAME);
        OpenMenu(GameStateDto.Playing);
        Tap("Manage active games");
        Tap("End");
        // Takes the first END_GAME out of the record, so later counts cover only repeated orders:
        // 0 means none.
        Arena.TakeRequests();
    }

    [Theory]
    [InlineData("no answer")]
    [InlineData("no answer|pause")]
    [InlineData("outage|Close")]
    [InlineData("outage|Close|back|Manage active games")]
    [InlineData("no answer|back|Options|back|Manage active games")]
    [InlineData("no answer|back|Create new game|Confirm")]
    public void A_late_end_is_ordered_once(string meanwhile)
    {
        Do(meanwhile);
        // On the menu there is no End to tap; on any other screen it must stay locked while the
        // first order may still take effect.
        Assert.True(UIManager.CurrentSceneController is AdminSceneController || !CanTap("End"));
        GameBecomes(GameStateDto.ManualEnd);
        Driver.Seconds(10);
        Assert.True(Shows("Select winner") && !Shows("OK"));
        Assert.Equal(0, Arena.Count(END_GAME));
    }

    /// <summary>
    /// The game never leaves Playing here, so the operator is warned and may order again. If
    /// another game has taken its place, the order no longer concerns it: no warning, and End works
    /// at once.
    /// </summary>
    [Theory]
    [InlineData("no answer", true)]
    [InlineData("outage|Close", true)]
    [InlineData("silence|no answer", true)]
    [InlineData("another game|outage|OK|Close", false)]
    public void An_end_that_got_lost_can_be_ordered_again(string meanwhile, bool isTold)
    {
        Do(meanwhile);
        if (isTold) CloseWarning("The game has not ended. Please try again", speed: 5);
        Tap("End");
        Assert.Equal(1, Arena.Count(END_GAME));
    }

    [Theory]
    [InlineData("answer")]
    [InlineData("no answer")]
    public void An_end_that_no_screen_has_followed_is_not_taken_for_a_failure(string answer)
    {
        // Leaving for Options means that no game screen sees the state change, so waiting 30
        // seconds must not produce a late warning.
        Do(answer + "|back|Options");
        GameBecomes(GameStateDto.ManualEnd);
        Driver.Seconds(30);
        Assert.False(Shows("OK"));
    }

    /// <summary>
    /// Steps run from left to right, and a word without a case of its own is tapped as a button
    /// label.
    /// </summary>
    private void Do(string steps)
    {
        foreach (var step in steps.Split('|'))
        {
            switch (step)
            {
                case "answer":
                    Reply(END_GAME, "");
                    Driver.Seconds(6);
                    break;
                case "no answer":
                    Driver.Seconds(5);
                    Fail(END_GAME);
                    Driver.Seconds(1);
                    break;
                case "silence":
                    Arena.Ignore(GET_ACTIVE_GAME);
                    break;
                case "outage":
                    LinkGoesDown();
                    LinkComesBack();
                    break;
                case "pause":
                    GameBecomes(GameStateDto.Paused);
                    break;
                case "another game":
                    // Only the id is changed and nothing is announced, so an outage has to follow
                    // for the screen to notice the other game.
                    Arena.Game!.Id = "next";
                    break;
                default:
                    Tap(step);
                    break;
            }
        }
    }
}
