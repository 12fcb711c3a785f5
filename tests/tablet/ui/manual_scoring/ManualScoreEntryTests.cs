/*
 * Exercises the two ways a score changes: the buttons of the entry page, which count at once and
 * can be undone, and corrections behind the password, which count with Apply. Tests open the entry
 * page with OpenEntry or Score, or call Unlock before typing into a stepper. They then compare the
 * page, the ranking and the team totals, and the sound requests that the arena received.
 */
using System.Globalization;
using System.Linq;
using Engine;
using Engine.UI;
using Xunit;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.ManualScoring;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

/// <summary>How scores get into a game scored by hand, and how they are corrected.</summary>
public sealed class ManualScoreEntryTests : ManualScoringTest
{
    private static AddScoreView Entry => Current<ManualScoringGameController>().addScoreView;
    private static string CurrentPlayer => $"{Entry.playerName.Value}: {Entry.playerScore.Value}";

    [Fact]
    public void Buttons_score_down_to_zero_and_Undo_takes_back_what_really_changed()
    {
        Play(Relay());
        // Takes out what starting the game has sent, so that the sounds of the buttons alone are
        // compared below.
        Arena.TakeRequests();
        // The first -5 finds a score of 0 and changes nothing, then 10 - 5 leaves 5. Only the 10
        // and the horn are heard; penalties are silent.
        Score("Player 2", "-5", "10", "-5", "Horn");
        Assert.Equal("1 Player 2 5, 2 Player 1 0", Ranking);
        Assert.Equal(["point", "horn"], Arena.Requests.Select(static request => ((PlayManualScoringSoundRequest)request).SoundName));

        LinkGoesDown();
        OpenEntry("Player 2");
        PressButtons("Horn");
        // Undo reaches back to the opening of the page and no further, and a horn is nothing to
        // undo.
        Assert.False(CanTap("Undo"));
        // From 5 the buttons give 0, 0 and 10. The second -5 took nothing, so the real change is
        // +5 and one Undo returns to 5; summing the labels would give 0 and leave 10.
        PressButtons("-5", "-5", "10");
        Assert.Equal(("Player 2: 10", "10"), (CurrentPlayer, Entry.teamScore.Value));
        Tap("Undo");
        Assert.Equal(("Player 2: 5", "5", false), (CurrentPlayer, Entry.teamScore.Value, CanTap("Undo")));
    }

    [Fact]
    public void A_penalty_is_written_as_large_where_another_sign_means_minus()
    {
        // Swedish writes the minus as a character other than the hyphen. The culture is set before
        // the game starts, so that the buttons are made under it.
        CultureInfo.CurrentCulture = new CultureInfo("sv-SE");
        Play(Relay());
        OpenEntry("Player 1");

        Assert.All(["10", "-5"], static score => Assert.Equal(TextStyle.DisplayL, ButtonOf(score).Label!.Style));
    }

    [Fact]
    public void The_turn_goes_through_the_own_team_then_the_others_and_the_game_ends_after_the_last()
    {
        var type = Relay(teams: 4);
        var (rules, teams) = (type.ScoreSettings, type.TeamSettingsDto.Teams);
        (rules.AutoSwitchEnabled, rules.AutoSwitchAmount, rules.ScoreToWinEnabled, rules.ScoreToWin) = (true, 2, true, 40);
        (teams[0].StartingPlayers, teams[1].StartingPlayers, teams[3].StartingPlayers) = (1, 0, 1);
        Play(type);
        Tap("Green Geckos");
        Arena.TakeRequests();

        OpenEntry("Player 3");
        // From Player 3 the turn wraps to Player 2 in the same team, then goes on from the first
        // team and skips the empty one. The horn does not count towards the two scores of a turn.
        // Green Geckos reach 40 after Player 2, yet the others still get their turn.
        foreach (var number in (int[])[3, 2, 1, 4])
        {
            Assert.Equal(($"Player {number}: 0", false), (CurrentPlayer, CanTap("Undo")));
            PressButtons("10", "Horn", "10");
        }

        Assert.True(Shows("Green Geckos WINS"));
        Assert.Equal(12, Arena.Count(PLAY_MANUAL_SCORING_SOUND_REQUEST));
    }

    [Fact]
    public void One_player_is_corrected_behind_the_password_and_the_back_key_closes_one_thing_at_a_time()
    {
        Play(Relay());
        OpenEntry("Player 2");
        PressButtons("10");
        Tap("Edit score");
        Driver.Type("guess");
        Tap("Confirm");
        Assert.True(Shows("Wrong password"));
        // Closes the password prompt alone; the entry page beneath still has its Undo.
        Press(Key.Escape);
        Assert.True(CanTap("Undo"));

        Unlock();
        Assert.False(CanTap("Horn"));
        TypeScore(Entry.editScore, "99");
        // Drops the typed 99 and stays on the entry page.
        Press(Key.Escape);
        Assert.Equal("Player 2: 10", CurrentPlayer);

        Unlock();
        TapAll(Icon.Minus.Name, "Apply");
        // An applied correction ends what could be undone, so the next Undo returns to 9 and not
        // to 0.
        Assert.Equal(("Player 2: 9", false), (CurrentPlayer, CanTap("Undo")));
        PressButtons("10");
        Tap("Undo");
        Press(Key.Escape);
        Assert.Equal("1 Player 2 9, 2 Player 1 0", Ranking);
    }

    [Theory]
    [InlineData("Apply", "0 7 1 0")]
    [InlineData("Cancel", "10 0 0 0")]
    public void The_whole_list_is_corrected_over_several_teams(string button, string scores)
    {
        Play(Relay());
        Score("Player 1", "10");
        Unlock();
        // A lone minus sign is no number and counts as 0.
        TypeScore(RowOf("Player 1").Stepper, "-");
        TypeScore(RowOf("Player 2").Stepper, "7");
        // The plus gives Player 3 a point in the other team, and the button is pressed after
        // returning to the first, so Apply and Cancel must cover teams that are not on show.
        TapAll("Blue Herons", Icon.Plus.Name, "Red Foxes", button);

        Assert.Equal(scores, string.Join(" ", Game.Players.Select(static player => player.Score)));
        Assert.Equal(button == "Apply" ? "1 Player 2 7, 2 Player 1 0" : "1 Player 1 10, 2 Player 2 0", Ranking);
        Assert.Equal($"{Game.Players[0].Score + Game.Players[1].Score}", View.selectedTeamView.scoreText.Value);
    }

    [Fact]
    public void Scores_and_totals_stop_at_the_largest_number()
    {
        Play(Relay());
        Unlock();
        // Larger than an int can hold, so it becomes int.MaxValue; further points to the player or
        // the team total must not overflow into negative numbers.
        TypeScore(RowOf("Player 1").Stepper, "9999999999");
        TapAll(Icon.Plus.Name, "Apply");
        Score("Player 1", "10");
        Score("Player 2", "10");

        Assert.Equal((int.MaxValue, int.MaxValue), (Game.Players[0].Score, Game.Teams[0].Score));
    }

    [Fact]
    public void Two_fingers_open_one_page()
    {
        Play(Relay());
        Driver.TapTogether("add score", "Edit team");
        Settle();

        // Undo belongs to the entry page and Save to the team editor, so exactly one of them may
        // be open.
        Assert.NotEqual(Shows("Undo"), Shows("Save"));
    }
}
