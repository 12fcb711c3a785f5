/*
 * Walks the operator through naming a winner by hand, by team or, in a game with a single winner,
 * by player. Show opens the menu on a given game and waits for the winner's panel; the tests then
 * tick rows or correct scores, tap Apply and read the request that was sent. GameBecomes and a
 * results notification play the arena's part afterwards, and a result that differs from the sent
 * choice has to raise a warning. Teams and Players search the stage at each read, so they give the
 * rows of that moment.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

/// <summary>The operator names the winner of a game that the arena does not decide.</summary>
public sealed class ManualEndTests : ScriptedTest
{
    private const string VerdictFault = "The result has not been applied. Please try again";
    private const string DecidedByOthers = "Somebody else has decided the game. Your choice does not count";

    public ManualEndTests() => Arena.Accept(SET_MANUAL_END_GAME_RESULTS, SET_MANUAL_PLAYER_END_GAME_RESULTS);

    private List<ManualEndTeamInfoView> Teams => Driver.Stage.FindAll<ManualEndTeamInfoView>();
    private List<AdminPlayerListItem> Players => Driver.Stage.FindAll<AdminPlayerListItem>();

    [Fact]
    public void One_team_or_a_draw_is_chosen_and_the_result_marks_the_winner()
    {
        Show(SampleLiveGame.Make(GameStateDto.ManualEnd));
        Assert.True(Shows("Select winner") && Shows("Select the Winning Team"));
        Assert.False(CanTap("Apply"));
        // A second tap on Red keeps the tick, so teams do not toggle, and a draw clears it. The
        // ids of the ticked teams are joined, so two ticks at once would read RedBlue and fail.
        foreach (var (tap, text, ticked) in new[]
        {
            ("Red Team", "Red Team will be the Winner", "Red"), ("Red Team", "Red Team will be the Winner", "Red"),
            ("Blue Team", "Blue Team will be the Winner", "Blue"), ("Draw", "Draw result", ""),
        })
        {
            Tap(tap);
            Assert.True(Shows(text), text);
            Assert.Equal(ticked,
                string.Concat(Teams.Where(static team => team.TglSelected.IsOn).Select(static team => team.Model!.TeamId)));
        }

        Tap("Apply");
        Assert.Equal("Draw", Arena.Last<SetManualEndGameResultsRequest>().WinTeamId);
        // The accepted request does not free the screen; the next state of the game does. The
        // result then names Blue where a draw was sent, hence the warning.
        Assert.True(UIManager.IsShowedBlocker);
        GameBecomes(GameStateDto.GameOver);
        Assert.False(UIManager.IsShowedBlocker);
        Notify(new GameOverResultsNotification { GameId = "game", ResultType = GameOverResultTypeDto.TeamsWin, WinTeamIds = ["Blue"] });
        CloseWarning(DecidedByOthers);
        Assert.True(Shows("Blue Team WINS"));
        Assert.Equal([false, true], Driver.Stage.FindAll<TeamInfoView>().Select(static team => team.ImgTrophy.Host.Active));
        Assert.False(CanTap("Post the result"), "the settings hold no application id");
    }

    [Fact]
    public void An_operator_who_has_moved_on_learns_that_somebody_else_has_decided_the_game()
    {
        Show(SampleLiveGame.Make(GameStateDto.ManualEnd));
        Tap("Red Team");
        Tap("Apply");
        GameBecomes(GameStateDto.Finishing);
        Tap("back");
        Current<AdminSceneController>();
        Notify(new GameOverResultsNotification { GameId = "game", ResultType = GameOverResultTypeDto.TeamsWin, WinTeamIds = ["Blue"] });
        CloseWarning(DecidedByOthers);
    }

    [Fact]
    public void A_draw_has_no_winners_though_its_result_names_the_teams()
    {
        Show(SampleLiveGame.Make(GameStateDto.ManualEnd));
        Tap("Draw");
        Tap("Apply");
        GameBecomes(GameStateDto.GameOver);
        // The result lists both teams, so the comparison with the operator's choice has to go by
        // its type. Going by the ids would report that somebody else had decided.
        Notify(new GameOverResultsNotification { GameId = "game", ResultType = GameOverResultTypeDto.Draw, WinTeamIds = ["Red", "Blue"] });
        Assert.False(Shows("OK"), "nobody else has decided it");
        Assert.True(Shows("DRAW"));
    }

    [Theory]
    [InlineData("-30", -30)]
    [InlineData("", 1900)]
    [InlineData("-", 1900)]
    public void A_corrected_score_outlasts_the_live_one_and_a_field_without_a_number_does_not(string typed, int sent)
    {
        Show(SampleLiveGame.Make(GameStateDto.ManualEnd));
        Tap("Blue Team");
        Type(Teams[0].InptScore.Field, "77");
        Press(Key.Enter);
        // The red score was corrected to 77, which hides the live 1900. If the next text is no
        // number, the correction ends and 1900 is sent. Blue was not touched and follows the live
        // 1500.
        Notify("TEAM_SCORE_CHANGED", "'GameId':'game','TeamId':'Red','Score':1900");
        Notify("TEAM_SCORE_CHANGED", "'GameId':'game','TeamId':'Blue','Score':1500");
        Assert.Equal("77", Teams[0].TxtScore.Value);

        // Apply itself ends the editing
        Type(Teams[0].InptScore.Field, typed);
        Tap("Apply");

        var verdict = Arena.Last<SetManualEndGameResultsRequest>();
        Assert.Equal(("Blue", sent, 1500), (verdict.WinTeamId, verdict.TeamIdToScore["Red"], verdict.TeamIdToScore["Blue"]));
        Assert.Equal(0, Arena.Count(SET_TEAMS_SCORE));
    }

    [Fact]
    public void A_verdict_that_fails_is_told_and_can_be_sent_again()
    {
        Show(SampleLiveGame.Make(GameStateDto.ManualEnd));
        Arena.Refuse(SET_MANUAL_END_GAME_RESULTS);
        Tap("Red Team");
        Tap("Apply");
        CloseWarning(VerdictFault);

        Arena.Hold(SET_MANUAL_END_GAME_RESULTS);
        Tap("Apply");
        Assert.True(UIManager.IsShowedBlocker);
        // The screen is freed after a while though the answer is still out, and a failure that
        // arrives later is told all the same.
        Driver.Seconds(3);
        Assert.False(UIManager.IsShowedBlocker);
        Fail(SET_MANUAL_END_GAME_RESULTS);
        CloseWarning(VerdictFault);
        Assert.True(Shows("Red Team will be the Winner"));
    }

    [Fact]
    public void Any_number_of_teams_can_be_chosen_from()
    {
        var game = SampleLiveGame.Make(GameStateDto.ManualEnd, teams: 6);
        game.Teams.Add(new TeamDto { Id = "Seventh", Name = "Seventh", Color = ColorTypeDto.All });
        Show(game);
        Tap("Seventh");
        Tap("Apply");
        Assert.Equal(7, Arena.Last<SetManualEndGameResultsRequest>().TeamIdToScore.Count);
    }

    /// <summary>
    /// Rows 0, 1 and 2 are Nightjar, Pixelfox and Quillon with ids 1, 2 and 3. Taps on 2, 1, 0, 1
    /// tick all three and untick Pixelfox, which leaves 1 and 3, in row order and not in tap order.
    /// With everybody ticked the text is Draw, yet the three ids are sent.
    /// </summary>
    [Theory]
    [InlineData(new[] { 1 }, "PIXELFOX WINS", new[] { 2 })]
    [InlineData(new[] { 2, 1, 0, 1 }, "NIGHTJAR, QUILLON WIN", new[] { 1, 3 })]
    [InlineData(new[] { 2, 1, 0 }, "Draw", new[] { 1, 2, 3 })]
    public void Ticked_players_of_the_game_win_in_the_order_of_their_rows(int[] taps, string text, int[] sent)
    {
        ShowPlayers();
        var latecomer = new VelkanArenaProfileDto { Id = 99, Nickname = "Latecomer" };
        Notify(new PlayerAddedToPoolNotification { DeckId = 1, Player = new() { Profile = latecomer } });
        foreach (var row in taps) Tap(Players[row].playerListItem.goToggleSelect);
        Assert.False(Shows("Latecomer"));
        Assert.Equal(text, Driver.Stage.Find<GameActivePanelManualPlayerEndView>()!.TxtWinner.Value);
        Tap("Apply");
        Assert.Equal(sent, Arena.Last<SetManualPlayerEndGameResultsRequest>().WinnerIds);

        // The result names the same winners in reverse, which must not pass for somebody else's
        // decision.
        GameBecomes(GameStateDto.GameOver);
        Notify(new GameOverResultsNotification
        {
            GameId = "game",
            ResultType = GameOverResultTypeDto.SinglePlayerWin,
            WinPlayerIds = [.. sent.Reverse()],
        });
        Assert.False(Shows("OK"), "nobody else has decided it");
    }

    [Fact]
    public void The_players_stand_in_the_order_of_their_names()
    {
        var game = SampleLiveGame.Make(GameStateDto.ManualEnd, playersInTeam: 0, isSingleWinner: true);
        // Index hands out ids 0 to 3, and the remainder puts raven and Ibex into the first team,
        // the two guests into the second. The list has to mix the teams and compare numbers as
        // numbers, for plain text order would put Guest 10 before Guest 9.
        foreach (var (id, name) in new[] { "raven", "Guest 10", "Ibex", "Guest 9" }.Index())
            game.Teams[id % 2].Players.Add(new()
            {
                Profile = new VelkanArenaProfileDto { Id = id, Nickname = name },
                PlayerSessions = [new()],
            });
        Show(game);
        Assert.Equal(["Guest 9", "Guest 10", "Ibex", "raven"], Players.Select(static row => row.Model!.Nickname));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_verdict_takes_a_tap_at_once_though_the_arena_repeats_the_record_of_the_game(bool isSingleWinner)
    {
        Show(SampleLiveGame.Make(GameStateDto.ManualEnd, isSingleWinner: isSingleWinner));
        Driver.Seconds(1);
        GameBecomes(GameStateDto.ManualEnd);
        // Taps the spot straight after the repeated record, which must neither block the panel nor
        // make it miss the tap.
        Driver.TapAt(Driver.MiddleOf(Driver.Find("Draw")));
        Assert.True(CanTap("Apply"));
    }

    [Fact]
    public void Who_leaves_the_game_during_the_verdict_does_not_win_it()
    {
        ShowPlayers();
        Tap("Quillon");
        Tap("Nightjar");
        // Two were ticked, so the text has to shrink to one name, and id 3 must be gone from the
        // request.
        Notify(new PlayerRemovedFromGameNotification { GameId = "game", PlayerId = 3 });
        Assert.True(Shows("NIGHTJAR WINS") && !Shows("Quillon"));
        Tap("Apply");
        Assert.Equal([1], Arena.Last<SetManualPlayerEndGameResultsRequest>().WinnerIds);
    }

    [Fact]
    public void Players_share_a_draw_only_when_the_operator_says_so()
    {
        ShowPlayers();
        Assert.True(Shows("Select the Winning Player"));
        Assert.False(CanTap("Apply"));
        Tap("Quillon");
        Assert.True(Shows("QUILLON WINS"));
        // Unticking the last player leaves no choice at all, not a draw. A draw takes its own
        // button, which clears the ticks and is sent as an empty list of winners.
        Tap("Quillon");
        Assert.False(CanTap("Apply"));

        Tap("Quillon");
        Tap(Driver.Stage.Find<GameActivePanelManualPlayerEndView>()!.BtnDraw);
        Assert.DoesNotContain(Driver.Stage.FindAll<Toggle>(), static tick => tick.IsOn);
        Tap("Apply");
        Assert.Empty(Arena.Last<SetManualPlayerEndGameResultsRequest>().WinnerIds);
    }

    [Fact]
    public void A_verdict_lasts_through_an_outage_but_not_into_the_next_game()
    {
        Show(SampleLiveGame.Make(GameStateDto.ManualEnd));
        Type(Teams[0].InptScore.Field, "77");
        Tap("Blue Team");
        LinkGoesDown();
        Tap("Close");
        Tap("back");
        // Cancel stays on the panel, which must keep both the choice and the typed 77 over the
        // outage.
        Tap("Cancel");
        LinkComesBack();
        Tap("back");
        Tap("Cancel");
        Assert.True(Shows("Blue Team will be the Winner"));
        Tap("Apply");
        var verdict = Arena.Last<SetManualEndGameResultsRequest>();
        Assert.Equal(("Blue", 77), (verdict.WinTeamId, verdict.TeamIdToScore["Red"]));

        LinkGoesDown();
        Tap("Close");
        // A verdict belongs to one game: with another id after the outage, neither the choice nor
        // the score may come back.
        Arena.Game!.Id = "next";
        LinkComesBack();
        Assert.True(Shows("Select the Winning Team") && !Shows("77"));
    }

    [Fact]
    public void A_replaced_list_hears_no_more_news()
    {
        ShowPlayers();
        // Keeps the row's model itself, because Players would search the new screen. If the old
        // list still listened, the notification would change its team to Blue.
        var first = Players[0].Model!;
        GameBecomes(GameStateDto.Finishing);
        Notify(new PlayerTeamChangedNotification { GameId = "game", PlayerId = first.Id, NewTeamId = "Blue" });
        Assert.Equal("Red", first.TeamId);
    }

    [Fact]
    public void The_header_asks_for_no_winner_of_a_game_that_is_gone()
    {
        Show(SampleLiveGame.Make(GameStateDto.ManualEnd));
        LinkGoesDown();
        Arena.Game = null;
        LinkComesBack();
        Assert.True(Shows("There is no active game") && !Shows("Select winner"));
    }

    /// <summary>
    /// One team and a single winner bring up the list of players in place of the teams, with ids 1
    /// to 3 in the order of their names.
    /// </summary>
    private void ShowPlayers() => Show(SampleLiveGame.Make(GameStateDto.ManualEnd, teams: 1, playersInTeam: 3, isSingleWinner: true));

    /// <summary>
    /// Expects a game in ManualEnd, since the text it waits for belongs to that state.
    /// </summary>
    private void Show(ActiveGameDto game)
    {
        OpenMenu(game);
        Tap("Manage active games");
        Await("Select winner");
    }

    /// <summary>
    /// Delete empties the field first, so an empty text leaves it blank. The editing is not ended
    /// here: the caller presses Enter or taps something else.
    /// </summary>
    private void Type(InputField field, string text)
    {
        Tap(field);
        Press(Key.Delete);
        Driver.Type(text);
    }
}
