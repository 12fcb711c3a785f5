/*
 * Checks how the game controller follows an arena's game: what it asks for, what it does with
 * answers and notifications, and when it lets go. A test activates the controller on a followed
 * screen or uses Follow, plays the arena by hand with Reply, Fail and Notify, and then reads
 * CurrentGame, PreviousGame and the requests left in Arena. The controller asks for the previous
 * and the active game, then subscribes and asks for the active game once more; if the subscription
 * fails, it goes on asking for the game instead. Arena.TakeRequests empties the list it returns,
 * so a later check covers only what came after.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Vorbelkantis.Tests.App.GameRecords;
using static Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.GameStateDto;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.App;

public sealed class GameControllerTests : ServiceTest
{
    /// <summary>
    /// The flag of each ChangedGame event, in order. Tests clear it after Follow to count only what
    /// their own steps cause.
    /// </summary>
    private readonly List<bool> _changes = [];

    public GameControllerTests() => Controller.ChangedGame.Add(_changes.Add);

    private static ActiveGameDto Joined(string id, GameStateDto state) => Game(id, state, Team("red", Player(1)));

    private void Change(ActiveGameDto game) => Notify(new GameStateChangedNotification(game));

    private void Connection(CorranClientState state)
    {
        // The commit passes the new state on, and Settle lets the controller react before the test
        // continues.
        AppModel.Instance.CorranConnection.State = state;
        AppModel.Instance.CorranConnection.SetChangedAndCommit();
        Settle();
    }

    private void TellWinner() =>
        Notify(new GameOverResultsNotification { GameId = "g", ResultType = GameOverResultTypeDto.TeamsWin, WinTeamIds = ["red"] });

    /// <summary>The subscription fails, and the game is asked for instead.</summary>
    private void AnswerUnconfirmed(ActiveGameDto? game)
    {
        Fail(SUBSCRIBE_TO_GAME_EVENTS);
        Reply(GET_ACTIVE_GAME, game);
        // The pause has to run out here so that the next subscription is under way, because the
        // next call begins by failing it.
        Driver.Seconds(RepeatedRequest.SecondsOfPause);
    }

    /// <summary>The arena has just said so: the state for it has not begun.</summary>
    private void HearThatThereIsNoGame()
    {
        Show<FollowedScreen>();
        Controller.Activate();
        Settle();
        Reply(GET_PREVIOUS_GAME, game: null);
        // Arena.Reply is used in place of Reply, with no Settle after it, so the caller's next
        // step comes before the controller has acted on the answer.
        Arena.Reply(GET_ACTIVE_GAME, "");
    }

    [Fact]
    public void Activation_asks_for_both_games_and_follows_the_current_one()
    {
        var states = new List<GameControllerState>();
        Controller.ControllerStateChanged.Add(states.Add);
        Show<FollowedScreen>();
        Controller.Activate();
        // The second call must not start a second round: states holds Activating and Activated
        // once each.
        Controller.Activate();
        Settle();
        Reply(GET_PREVIOUS_GAME, Joined("old", GameOver));
        Reply(GET_ACTIVE_GAME, Joined("new", Ready));

        Assert.Equal(("old", "new"), (Controller.PreviousGame!.GameId, Controller.CurrentGame!.GameId));
        Assert.Equal("SUBSCRIBE_TO_GAME_EVENTS GET_ACTIVE_GAME", Arena.TakeRequests());
        Assert.Equal([GameControllerState.Activating, GameControllerState.Activated], states);
        Controller.Activate();
        Assert.Equal("", Arena.TakeRequests());
    }

    [Fact]
    public void What_is_not_answered_is_asked_again_as_long_as_the_link_stands()
    {
        Show<FollowedScreen>();
        Controller.Activate();
        Settle();
        // Neither failure raises ChangedGame or ends the activation. Both requests come again
        // after the pause, and their answers may then arrive in the other order.
        Fail(GET_PREVIOUS_GAME);
        Fail(GET_ACTIVE_GAME);
        Assert.Empty(_changes);

        Driver.Seconds(RepeatedRequest.SecondsOfPause);
        Reply(GET_ACTIVE_GAME, Joined("g", Playing));
        Reply(GET_PREVIOUS_GAME, Joined("old", GameOver));
        Assert.Equal(("old", "g"), (Controller.PreviousGame!.GameId, Controller.CurrentGame!.GameId));

        Reply(GET_ACTIVE_GAME, Joined("g", Playing));
        // the game goes on although the arena is too slow to confirm the subscription
        Fail(SUBSCRIBE_TO_GAME_EVENTS);
        Reply(GET_ACTIVE_GAME, Joined("g", Paused));
        Assert.Equal(Paused, Controller.CurrentGame!.State);
        Driver.Seconds(RepeatedRequest.SecondsOfPause);
        // The confirmed subscription asks for the game once more. That request fails, and the lost
        // link stops its repetition, while the game already followed is kept.
        Reply(SUBSCRIBE_TO_GAME_EVENTS, "'ResultCode':'Success'");
        Fail(GET_ACTIVE_GAME);
        Connection(CorranClientState.Disconnected);
        Driver.Seconds(RepeatedRequest.SecondsOfPause);
        Assert.Equal(("", true), (Arena.TakeRequests(), Controller.HasActiveGame));
    }

    [Fact]
    public void Leaving_the_screens_of_games_lets_go_of_the_game_once()
    {
        Follow(Joined("g", Ready));
        _changes.Clear();
        Show<FollowedScreen>();
        Assert.Empty(_changes);

        Show<OtherScreen>();
        // The controller is already deactivated by now, so there is one event and one
        // unsubscription, not two.
        Show<OtherScreen>();
        Assert.Equal((GameControllerState.Deactivated, null), (Controller.State, Controller.CurrentGame));
        Assert.Equal([true], _changes);
        Assert.Equal("UNSUBSCRIBE_FORM_GAME_EVENTS", Arena.TakeRequests());

        Notify(new GameCreatedNotification { Game = Game("g2", Initiating) });
        Assert.Null(Controller.CurrentGame);
    }

    [Fact]
    public void A_state_change_is_told_before_the_game_is_replaced_by_its_record()
    {
        var first = Follow(Joined("g", Ready));
        var news = new List<string>();
        // True means that listeners still find the old object in CurrentGame while they are told
        // the new state.
        Controller.ChangedGameState.Add(state => news.Add($"{state} {ReferenceEquals(first, Controller.CurrentGame)}"));
        Controller.ChangedGame.Add(isReplaced => news.Add($"changed {isReplaced}"));

        Change(Joined("g", Playing));
        Assert.Equal(["Playing True", "changed True"], news);
        Assert.Null(Controller.PreviousGame);

        // without players it counts as the same
        Change(Game("g", Playing));
        Assert.Equal("changed False", news[^1]);
        Assert.Empty(Controller.CurrentGame!.Players);
    }

    [Fact]
    public void A_game_becomes_the_previous_one_only_when_the_arena_is_done_with_it()
    {
        Follow(Joined("old", Playing));
        // The created game displaces old, which becomes the previous one. Later records of g leave
        // it there, and so does leaving the screens, as g was still being played.
        Notify(new GameCreatedNotification { Game = Joined("g", Ready) });
        foreach (var state in new[] { Playing, Paused, Playing })
        {
            Change(Joined("g", state));
            Assert.Equal("old", Controller.PreviousGame!.GameId);
        }

        Show<OtherScreen>();
        Assert.Equal((null, "old"), (Controller.CurrentGame, Controller.PreviousGame!.GameId));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void The_game_clock_takes_no_notice_of_a_corrected_date(int hours)
    {
        var time = Follow(Joined("g", Playing)).TimeInfo;
        Driver.Seconds(30);
        var played = time.CalculateCurrentGameDuration();
        // The date jumps an hour either way while real time runs on, so only the 5 seconds that
        // follow may show in the duration.
        Driver.Time.CorrectDate(TimeSpan.FromHours(hours));
        Driver.Seconds(5);
        Assert.Equal(played + 5, time.CalculateCurrentGameDuration(), tolerance: 0.1);
    }

    [Fact]
    public void The_winners_are_known_when_the_results_arrive_and_the_game_is_cleared_after()
    {
        var game = Follow(Joined("g", Finishing));
        List<string>? winners = null;
        // The handler reads CurrentGame itself, so it would fail if the game were cleared before
        // the event.
        Controller.GameResultsReceived.Add(() => winners = Controller.CurrentGame!.WinTeamIds);

        // A result type that is not known leaves the game current; only the proper result moves it
        // to PreviousGame.
        Notify(new GameOverResultsNotification { GameId = "g", ResultType = (GameOverResultTypeDto)9 });
        Assert.Same(game, Controller.CurrentGame);
        TellWinner();
        Assert.Equal(["red"], winners);
        Assert.Equal((null, game), (Controller.CurrentGame, Controller.PreviousGame));

        // A late record of the finished game must not bring it back.
        Change(Joined("g", GameOver));
        Assert.Null(Controller.CurrentGame);
    }

    [Fact]
    public void The_end_of_a_game_that_nobody_heard_is_known_when_the_link_is_back()
    {
        Follow(Joined("g", Playing));
        Connection(CorranClientState.Disconnected);
        Connection(CorranClientState.Connected);
        // No notification of the end came through, so the answers have to tell it: the same id
        // arrives as the previous game, and nothing as the active one.
        Reply(GET_PREVIOUS_GAME, Joined("g", GameOver));
        Reply(GET_ACTIVE_GAME, game: null);
        Assert.Equal((null, GameOver), (Controller.CurrentGame, Controller.PreviousGame!.State));
    }

    /// <summary>
    /// PreviousGame is what the arena names, not what was followed last. The game called dead is
    /// dropped whether the arena answers older or nothing, and whether or not another game is
    /// current.
    /// </summary>
    [Theory]
    [InlineData("older", null)]
    [InlineData(null, null)]
    [InlineData("older", "next")]
    public void A_game_that_the_arena_has_forgotten_does_not_become_the_previous_one(string? previous, string? current)
    {
        Follow(Joined("dead", Playing));
        Connection(CorranClientState.Disconnected);
        Connection(CorranClientState.Connected);
        Reply(GET_PREVIOUS_GAME, previous is null ? null : Joined(previous, GameOver));
        Reply(GET_ACTIVE_GAME, current is null ? null : Joined(current, Ready));
        Assert.Equal((previous, current), (Controller.PreviousGame?.GameId, Controller.CurrentGame?.GameId));
    }

    [Fact]
    public void An_order_that_is_answered_after_a_step_back_keeps_nobody_waiting()
    {
        Follow(Joined("g", Initiated));
        Controller.SetupGame();
        // The game reaches Setup and steps back before the order is answered, so the order has had
        // its effect and the late answer starts no wait. The second order has not moved the game
        // yet, so its answer leaves seconds to wait.
        Change(Joined("g", Setup));
        Change(Joined("g", Initiated));
        Reply(SETUP_GAME, "");
        Assert.Equal(0, Controller.SecondsToMoveOn);

        Controller.SetupGame();
        Reply(SETUP_GAME, "");
        Assert.True(Controller.SecondsToMoveOn > 0);
    }

    [Fact]
    public void A_result_that_was_told_stays_with_each_later_record_of_the_game()
    {
        Follow(Joined("g", Finishing));
        TellWinner();
        // Joined sets no winner, so red can only come from the result told before.
        Notify(new GameCreatedNotification { Game = Joined("g", GameOver) });
        Assert.Equal(["red"], Controller.CurrentGame!.WinTeamIds!);
        Change(Joined("g", GameOver));
        Assert.Equal(["red"], Controller.FinishedGame!.WinTeamIds!);
    }

    [Fact]
    public void A_later_game_with_the_same_id_has_a_result_of_its_own()
    {
        Follow(Joined("g", Finishing));
        TellWinner();
        // Initiating marks a new game under the old id. Its later records, even GameOver, stay
        // without a result, while the previous game keeps its own.
        foreach (var state in new[] { Initiating, Playing, GameOver })
        {
            Notify(new GameCreatedNotification { Game = Joined("g", state) });
            Assert.Equal((false, true), (Controller.CurrentGame!.HasResult, Controller.PreviousGame!.HasResult));
        }
    }

    /// <summary>Each record makes the screens begin anew.</summary>
    [Fact]
    public void A_record_from_an_arena_that_does_not_confirm_counts_when_it_has_something_new()
    {
        var game = Game("g", Playing, Team("red", Player(1), Player(2)), Team("blue", Player(3)));
        game.Teams[1].Hidden = true;
        Follow(game);
        // These two notifications bring the score of 5 and the departure of player 2, so the
        // record that repeats them is nothing new.
        Notify(new TeamScoreChangedNotification { GameId = "g", TeamId = "red", Score = 5 });
        Notify(new PlayerRemovedFromGameNotification { GameId = "g", PlayerId = 2 });
        _changes.Clear();

        var red = game.Teams[0];
        red.Score = 5;
        red.Players = [Player(1)];
        AnswerUnconfirmed(game);
        Assert.Empty(_changes);

        // The steps build on one another, and each changes a single thing: team score, player
        // score, gun, deaths, a player more, a player fewer, state. The score of 1 is repeated
        // with the gun and the deaths so that it does not change as well.
        Action[] news =
        [
            () => red.Score = 6,
            () => red.Players = [Player(1, score: 1)],
            () => red.Players = [Player(1, gun: 7, score: 1)],
            () => red.Players[0].PlayerSessions[0] = new PlayerSessionDto { Score = 1, Deaths = 1 },
            () => red.Players = [.. red.Players, Player(4)],
            () => red.Players = [Player(4)],
            () => game.State = Paused,
        ];
        foreach (var (index, change) in news.Index())
        {
            change();
            // The first answer must raise one event and the second, with the same content, none;
            // hence one more per step.
            AnswerUnconfirmed(game);
            AnswerUnconfirmed(game);
            Assert.Equal(index + 1, _changes.Count);
        }

        AnswerUnconfirmed(Joined("next", Ready));
        Assert.Equal("next", Controller.CurrentGame!.GameId);
    }

    [Fact]
    public void An_arena_that_does_not_confirm_may_tell_the_result_after_it_has_let_go_of_the_game()
    {
        Follow(Joined("g", Playing));
        Change(Joined("g", GameOver));
        // The empty answer comes before the result, yet the result must still find its game and
        // stay with it as the previous one.
        AnswerUnconfirmed(null);
        TellWinner();
        Assert.Equal((null, true), (Controller.CurrentGame, Controller.PreviousGame!.HasResult));

        // an arena that keeps the finished game would only bring it back
        Arena.TakeRequests();
        Fail(SUBSCRIBE_TO_GAME_EVENTS);
        Assert.Equal("", Arena.TakeRequests());
    }

    [Fact]
    public void A_game_whose_result_never_comes_is_let_go_in_the_end()
    {
        Follow(Joined("g", Playing));
        AnswerUnconfirmed(Joined("g", GameOver));
        // No result comes in these ten seconds, and the empty answer then clears the game without
        // one.
        Driver.Seconds(10);
        AnswerUnconfirmed(null);
        Assert.Null(Controller.CurrentGame);
    }

    [Fact]
    public void A_game_created_between_two_states_is_followed()
    {
        HearThatThereIsNoGame();
        // Nothing has settled since the empty answer, so this reaches the controller between two
        // states and must not be lost.
        Notify(new GameCreatedNotification { Game = Game("g", Initiating) });
        Assert.Equal("g", Controller.CurrentGame?.GameId);
    }

    [Fact]
    public void A_screen_that_fails_over_the_news_does_not_keep_the_next_game_away()
    {
        Log.Expect("a screen's fault");
        // Throws at each ChangedGame. The fault is expected in the log, and the controller must
        // still follow the game created next.
        Controller.ChangedGame.Add(_ => throw new InvalidOperationException("a screen's fault"));
        HearThatThereIsNoGame();
        Settle();
        Notify(new GameCreatedNotification { Game = Game("g", Initiating) });
        Assert.Equal("g", Controller.CurrentGame?.GameId);
    }

    [Fact]
    public void A_link_that_comes_between_two_states_makes_it_ask_again()
    {
        Connection(CorranClientState.Connecting);
        HearThatThereIsNoGame();
        // The link arrives before the controller has settled on the empty answer. It must start
        // over with GET_PREVIOUS_GAME and not take that answer as final.
        Connection(CorranClientState.Connected);
        Settle();
        Assert.Equal("GET_PREVIOUS_GAME", Arena.TakeRequests());
    }

    [Fact]
    public void Only_a_link_that_was_lost_makes_it_ask_again()
    {
        // Set without a commit, so the controller begins with a link that already stands.
        // Connected told again asks nothing, nor does the loss alone; only the return after a loss
        // starts a round, and one more Connected does not start a second.
        AppModel.Instance.CorranConnection.State = CorranClientState.Connected;
        Follow(Joined("g", Playing));
        Connection(CorranClientState.Connected);
        Connection(CorranClientState.Disconnected);
        Assert.Equal("", Arena.TakeRequests());
        Connection(CorranClientState.Connected);
        Connection(CorranClientState.Connected);
        Assert.Equal("UNSUBSCRIBE_FORM_GAME_EVENTS GET_PREVIOUS_GAME", Arena.TakeRequests());
        Assert.Equal("g", Controller.CurrentGame!.GameId);
    }

    [Fact]
    public void Back_from_the_background_it_asks_for_the_game_and_follows_the_answer()
    {
        Follow(Joined("g", Playing));
        // Coming back drops the subscription and asks for the active game only, not the previous
        // one. The answer is a different game, which is then subscribed to.
        Driver.Stage.Pause(true);
        Driver.Stage.Pause(false);
        Reply(GET_ACTIVE_GAME, Joined("next", Ready));
        Assert.Equal("next", Controller.CurrentGame!.GameId);
        Assert.Equal("UNSUBSCRIBE_FORM_GAME_EVENTS SUBSCRIBE_TO_GAME_EVENTS GET_ACTIVE_GAME", Arena.TakeRequests());
    }

    [Fact]
    public void A_record_that_makes_no_sense_is_logged_and_the_next_one_counts()
    {
        Log.Expect("record can not be used");
        // The player has no PlayerSessions, which ActiveGameInfo refuses. Both requests still
        // count as answered, so activation completes without a current game.
        var odd = Game("g", Ready, Team("red", new JoinedPlayerDto { Profile = Profile(1) }));
        Show<FollowedScreen>();
        Controller.Activate();
        Settle();
        Reply(GET_PREVIOUS_GAME, odd);
        Reply(GET_ACTIVE_GAME, odd);
        Assert.Equal((GameControllerState.Activated, null), (Controller.State, Controller.CurrentGame));

        Notify(new TeamScoreChangedNotification { GameId = "g", TeamId = "red", Score = 1 });
        Change(Joined("g", Starting));
        var sound = Controller.CurrentGame;
        Assert.Equal(Starting, sound!.State);

        // An unusable record of the same game leaves the sound one in place, whereas the unusable
        // record of a newly created game, further down, leaves no current game.
        Change(odd);
        Assert.Same(sound, Controller.CurrentGame);

        var others = 0;
        CorranGateway.Instance.Games.GameNotificationReceived.Add(_ => others++);
        Notify(new PlayerAddedToGameNotification { GameId = "g", Player = odd.Teams[0].Players[0], NewTeamId = "red" });
        Assert.Equal(1, others);
        Notify(new GameCreatedNotification { Game = Game("other", Ready, odd.Teams[0]) });
        Assert.Null(Controller.CurrentGame);
    }

    [Fact]
    public void Each_operation_is_one_request_for_the_game_it_concerns()
    {
        // With no game to concern, an operation throws and does not send a request.
        Assert.Throws<InvalidOperationException>(Controller.Pause);
        Assert.Throws<InvalidOperationException>(Controller.ShowCorranMedals);

        Follow(Joined("g", Playing));
        // A finished game whose result has not been told is still current, so the operations can
        // name it.
        Change(Joined("g", GameOver));
        AppCache.Instance.Admin = new AdminCache { CashedGameSettings = new() };
        Controller.ReinitGame();
        Controller.SetupGame();
        Controller.StartGame();
        Controller.EndGame();
        Controller.Pause();
        Controller.UnPause();
        Controller.ShowCorranMedals();
        Controller.ShowCorranLeaderboard();
        Controller.ManualEndGame("red", []);
        Controller.ManualPlayerEndGame([1]);
        Controller.SetTeamsScore([]);
        Controller.StartGameForPlayers([1]);
        Controller.ResetPlayers([1]);
        Assert.Null(AppCache.Instance.Admin.CashedGameSettings);
        // Has to come before TakeRequests, which empties the list.
        Assert.All(Arena.Requests.OfType<GameRequest>(), static request => Assert.Equal("g", request.GameId));
        Assert.Equal("REINITIATE_GAME SETUP_GAME START_GAME END_GAME PAUSE_GAME UNPAUSE_GAME SHOW_CORRAN_MEDALS "
            + "SHOW_CORRAN_LEADERBOARD SET_MANUAL_END_GAME_RESULTS SET_MANUAL_PLAYER_END_GAME_RESULTS SET_TEAMS_SCORE "
            + "START_DEFERRED_GAME_FOR_PLAYERS RESET_PLAYERS_IN_GAME", Arena.TakeRequests());
    }

    [UISceneName("Other")]
    private sealed class OtherScreen : UISceneController;
}
