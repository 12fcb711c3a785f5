/*
 * Plays hand-scored games through their whole course: pausing, running out of time, reaching the
 * score to win, editing teams and naming a winner. A test takes a game type from Relay, changes
 * its rules, and only then starts it with Play or PlayWithManualWin, since the rules are handed
 * over with the type. Scores mostly go in through the entry page or the steppers, and the outcome
 * is read from the result text and from Ranking. The helpers that tap, type and read the lists
 * come from ManualScoringTest.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Xunit;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

/// <summary>The course of a game scored by hand: its clock, its teams, its end.</summary>
public sealed class ManualGameTests : ManualScoringTest
{
    [Fact]
    public void The_pause_stops_the_clock_and_time_running_out_drops_what_is_being_typed()
    {
        var type = Relay();
        type.GameDuration = 5;
        Play(type);
        Score("Player 1", "10");
        Tap("Pause");
        var time = View.gameTimeText.Value;
        // Six seconds are more than the whole game of five, so a clock that still ran would have
        // ended it here.
        Driver.Seconds(6);
        Assert.Equal((time, false, true), (View.gameTimeText.Value, Shows("Player 1"), View.teamsSummaryContainer.Active));

        Unlock();
        Tap("Cancel");
        // Giving up the correction returns to the paused game, where the players stay hidden until
        // Resume.
        Assert.False(Shows("Player 1"));
        Tap("Resume");
        Unlock();
        // The 50 is typed but not applied, so the game ends with Player 2 still at 0.
        TypeScore(RowOf("Player 2").Stepper, "50");
        Assert.False(Game.IsEnded);
        Driver.Seconds(5);

        Tap("Leaderboard");
        Assert.Equal(("1 Player 1 10, 2 Player 2 0", false), (Ranking, Shows("score")));
    }

    [Theory]
    [InlineData("add score")]
    [InlineData("Edit team", "Add Velkan")]
    [InlineData("add score", "Edit score")]
    public void The_result_takes_the_place_of_whatever_is_open(params string[] taps)
    {
        var type = Relay();
        type.GameDuration = 3;
        Play(type);
        TapAll(taps);

        Driver.Seconds(3);

        // Compares all texts on screen at once, so a leftover of the entry page, the team editor
        // or the password prompt would show up as an extra word.
        Assert.Equal("Manual scoring Exit DRAW Red Foxes 0 Blue Herons 0 Leaderboard", string.Join(" ", Driver.Texts()));
    }

    [Fact]
    public void Nothing_final_comes_where_a_page_that_closes_by_itself_had_a_control()
    {
        // Pages can close by themselves when time runs out or the turn ends, and a finger already
        // on its way then lands on what appears beneath. So the places of the controls are
        // collected page by page, and End, Set draw and Exit must not overlap those that came
        // before them.
        PlayWithManualWin(Relay());
        var (game, end) = (PlacesOfControls(), View.endGameButton.Rect.WorldRect);
        OpenEntry("Player 1");
        var entry = PlacesOfControls();
        TapAll("back", "Edit team");
        List<Rect> before = [.. game, .. entry, .. PlacesOfControls()];
        TapAll("Cancel", "End");
        var draw = View.setDrawButton.Rect.WorldRect;
        Tap("Set draw");

        Assert.DoesNotContain(entry, end.Overlaps);
        Assert.DoesNotContain(before, draw.Overlaps);
        Assert.DoesNotContain(before, View.exitButton.Rect.WorldRect.Overlaps);

        List<Rect> PlacesOfControls() => Driver.Stage.FindAll<Selectable>().ConvertAll(static control => control.Rect.WorldRect);
    }

    /// <summary>
    /// Equal best scores are a draw between teams, as with 4, 9, 9, but in free for all those
    /// players win together, as with 10, 10, 4; it is a draw there only when everybody is equal.
    /// Rows without scores have no players.
    /// </summary>
    [Theory]
    [InlineData(3, 1, "Red Foxes WINS", 9, 4, 4)]
    [InlineData(3, 1, "DRAW", 4, 9, 9)]
    [InlineData(0, 3, "Player 2 WINS", 4, 10, 4)]
    [InlineData(0, 3, "Player 1, Player 2 WIN", 10, 10, 4)]
    [InlineData(0, 3, "DRAW", 10, 10, 10)]
    [InlineData(0, 0, "DRAW")]
    [InlineData(1, 0, "DRAW")]
    public void The_scores_decide(int teams, int players, string result, params int[] scores)
    {
        Play(Relay(teams, players));
        foreach (var (player, score) in Game.Players.Zip(scores)) player.Score = score;
        // The scores were written straight into the players, so the team totals are brought up to
        // date before End compares them.
        Game.Teams.ForEach(static team => team.UpdateScore());

        Tap("End");

        Assert.Equal(result, View.endGameText.Value);
    }

    /// <summary>
    /// With two teams both players are in one team: 10 and 10 make the 20 needed, 10 and 9 do not.
    /// In free for all 10 and 19 are not added up, so the game goes on until one player has 20.
    /// </summary>
    [Theory]
    [InlineData(2, "10", true)]
    [InlineData(2, "9", false)]
    [InlineData(0, "19", false)]
    [InlineData(0, "20", true)]
    public void The_score_to_win_counts_for_a_team_and_in_free_for_all_for_a_player(int teams, string second, bool ends)
    {
        var type = Relay(teams);
        (type.GameDurationEnabled, type.ScoreSettings.ScoreToWinEnabled, type.ScoreSettings.ScoreToWin) = (false, true, 20);
        Play(type);
        Score("Player 1", "10");
        Assert.True(Shows("unlimited"));

        Unlock();
        TypeScore(RowOf("Player 2").Stepper, second);
        Tap("Apply");

        Assert.Equal(ends, Shows("Exit"));
    }

    [Fact]
    public void Two_teams_of_one_colour_keep_their_own_scores_and_rankings()
    {
        var type = Relay();
        // Gives the second team the colour of the first, so anything that told teams apart by
        // colour would mix up their scores.
        type.TeamSettingsDto.Teams[1].Color = ColorTypeDto.Red;
        Play(type);
        Tap("Blue Herons");
        Score("Player 4", "10");
        TapAll("Red Foxes", "End");
        Assert.True(Shows("Blue Herons WINS"));

        Tap("Leaderboard");
        Assert.Equal(("1 Player 4 10, 2 Player 3 0", false), (Ranking, Shows("add score")));
        Tap("Red Foxes");
        Assert.Equal("1 Player 1 0, 2 Player 2 0", Ranking);
        // Goes back from the leaderboard to the result, not out of the game.
        Press(Key.Escape);
        Assert.True(Shows("Blue Herons WINS"));
        Tap("Exit");
        Await<ManualScoringGameCreationController>();
    }

    [Fact]
    public void A_double_tap_counts_twice_only_on_what_keeps_its_meaning()
    {
        OpenSetUp(Relay());
        // The second tap of each pair falls on whatever the first one brought up. Create, the team
        // and the add button must act once, while the score button keeps its meaning and counts 10
        // twice.
        DoubleTap("Create");
        DoubleTap("Blue Herons");
        DoubleTap(RowOf("Player 4").AddScoreButton.Host);
        DoubleTap("10");
        Press(Key.Escape);
        Assert.Equal("1 Player 4 20, 2 Player 3 0", Ranking);

        Unlock();
        // The last child of the stepper raises the score by one, so two taps make 2.
        DoubleTap(RowOf("Player 3").Stepper.Host.Children[^1]);
        Tap("Apply");
        Assert.Equal("1 Player 4 20, 2 Player 3 2", Ranking);

        // the row that moves up is the same one, bound to the next player
        Tap("Edit team");
        DoubleTap(Icon.Trash.Name);
        Tap("Save");
        DoubleTap("Pause");
        // One of two players is left, so the second tap on the bin removed nobody, and the second
        // tap on Pause did not resume.
        Assert.Equal((1, true), (Game.SelectedTeam!.Players.Count, Game.IsPaused));
    }

    [Fact]
    public void A_team_is_edited_during_the_game_and_its_players_keep_their_scores()
    {
        Play(Relay());
        Score("Player 1", "10", "10");
        Score("Player 2", "10");
        TapAll("Edit team", Icon.Trash.Name);
        // Leaves the editor without saving, so the removed player is back with his 20.
        Press(Key.Escape);
        Assert.Equal("1 Player 1 20, 2 Player 2 10", Ranking);

        // This Save only closes the choice of Velkans; the one after the name is typed saves the
        // team.
        TapAll("Edit team", Icon.Trash.Name, "Add player", "Add Velkan", "Nightjar", "Save");
        Retype("team name", "Wolves");
        Tap("Save");
        Score("Nightjar", "10", "-5");

        Assert.Equal("1 Player 2 10, 2 Nightjar 5, 3 Player 5 0", Ranking);
        // The 20 of the removed Player 1 leave the total with him: 10 of Player 2 and 10 - 5 of
        // Nightjar make 15.
        Assert.Equal(("Wolves", "15"), (View.selectedTeamView.nameText.Value, View.selectedTeamView.scoreText.Value));
    }

    [Theory]
    [InlineData("Pause")]
    [InlineData("End")]
    [InlineData("End", "Set draw")]
    public void The_back_key_asks_before_a_game_is_dropped(params string[] taps)
    {
        PlayWithManualWin(Relay());
        TapAll(taps);
        Press(Key.Escape);
        Tap("Cancel");
        Assert.True(Shows("Red Foxes"));

        // Back asks again after a Cancel; Leave ends in the set-up, from where another back
        // reaches the menu without a question.
        Press(Key.Escape);
        Tap("Leave");
        Await<ManualScoringGameCreationController>();
        Press(Key.Escape);
        Await<AdminSceneController>();
    }

    [Fact]
    public void The_winning_team_is_the_one_that_is_ticked()
    {
        PlayWithManualWin(Relay());
        // Red Foxes lead by 10, so the win of Blue Herons can only come from the tick.
        Score("Player 1", "10");
        TapAll("End", "Red Foxes");
        Assert.True(Shows("Red Foxes will be the Winner"));
        Tap("Red Foxes");
        Assert.Equal((false, false), (Shows("Red Foxes will be the Winner"), CanTap("Apply")));

        // Ticking a second team takes the tick from the first, so one team wins.
        TapAll("Red Foxes", "Blue Herons", "Apply");

        Assert.True(Shows("Blue Herons WINS"));
    }

    /// <summary>
    /// In free for all several players may be ticked, and ticking everybody makes a draw. In the
    /// last case the third tap takes the tick from Player 1 again.
    /// </summary>
    [Theory]
    [InlineData(2, "DRAW", "Set draw")]
    [InlineData(0, "DRAW", "Player 1", "Player 2", "Apply")]
    [InlineData(0, "Player 2 WINS", "Player 1", "Player 2", "Player 1", "Apply")]
    public void The_operator_decides(int teams, string result, params string[] taps)
    {
        PlayWithManualWin(Relay(teams));
        Tap("End");
        Assert.False(CanTap("Apply"));

        TapAll(taps);

        Assert.True(Shows(result));
        Tap("Leaderboard");
        Assert.Equal("1 Player 1 0, 2 Player 2 0", Ranking);
    }

    [Fact]
    public void Nobody_is_chosen_in_a_game_without_players()
    {
        PlayWithManualWin(Relay(players: 0));
        Tap("End");

        // With nobody to tick, End leads straight to the draw.
        Assert.True(Shows("DRAW"));
    }

    [Fact]
    public void A_tick_stays_with_its_player_when_the_list_is_scrolled()
    {
        PlayWithManualWin(Relay(teams: 0, players: 40, places: 40));
        TapAll("End", "Player 1");

        View.PlayersScrollRectAdapter.List.ScrollTo(39);
        Settle();

        // The rows are used again for other players while scrolling, so a tick kept in the row
        // instead of with the player would appear here on a wrong one.
        Assert.DoesNotContain(Rows, static row => row.Toggle.IsOn);
        TapAll("Player 40", "Apply");
        Assert.True(Shows("Player 1, Player 40 WIN"));
    }

    private void PlayWithManualWin(ManualScoringGameTypeDto type)
    {
        type.ScoreSettings.ManualWinEnabled = true;
        Play(type);
    }
}
