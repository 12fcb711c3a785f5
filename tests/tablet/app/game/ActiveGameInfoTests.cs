/*
 * Checks how an arena's game record is turned into ActiveGameInfo, and what teams, players, clocks
 * and sessions are then read from it. Read builds the object from a record made by GameRecords and
 * hands it the present Clock.RealTime. The constructor puts a manual time behind the static Clock
 * and Dispose takes it away again, so a test moves time by hand. The remaining theories need no
 * game and check kills to deaths, the parts of the player list and the scoreboard settings as
 * plain tables.
 */
using System;
using System.Linq;
using Engine;
using Trevano.Utils;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using static Vorbelkantis.Tests.App.GameRecords;
using static Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.JoinedPlayerInGameStateDto;

namespace Vorbelkantis.Tests.App;

public sealed class ActiveGameInfoTests : IDisposable
{
    private readonly ManualTime _time = new();

    /// <summary>
    /// Clock is static, so the code under test sees this time without being handed it. xUnit makes
    /// a new instance for each test case, which gives each its own ManualTime.
    /// </summary>
    public ActiveGameInfoTests() => Clock.Source = _time;

    public void Dispose() => Clock.Reset();

    /// <summary>
    /// Must be called before _time.Advance: only seconds that pass after it count as time since the
    /// record.
    /// </summary>
    private static ActiveGameInfo Read(ActiveGameDto game) => new(game, Clock.RealTime);

    [Fact]
    public void Hidden_teams_are_left_out_with_their_players()
    {
        var hidden = Team("spectators", Player(2));
        hidden.Hidden = true;
        var game = Read(Game("g", GameStateDto.Ready, Team("red", Player(1)), hidden, Team("blue", Player(4), Player(3))));

        Assert.Equal(["red", "blue"], game.Teams.Select(team => team.Id));
        // Players keep the order of the teams and of each team's record, not that of their ids:
        // blue was given 4 before 3.
        Assert.Equal([1, 4, 3], game.Ids());
        Assert.Equal("blue", game.FindPlayer(3)!.TeamId);
        Assert.Null(game.FindPlayer(2));
    }

    [Fact]
    public void Missing_lists_count_as_empty_but_odd_players_and_buttons_fail()
    {
        var game = Game("g", GameStateDto.Ready, Team("red"));
        (game.Buttons, game.Teams[0].Players) = (null!, null!);
        Assert.Empty(Read(game).Players);

        // The players are still null, which was accepted above, so it is the button type that
        // makes this read fail.
        game.Buttons = [new ManualScoringButtonDto { Type = (ButtonTypeDto)7 }];
        Assert.Throws<UnexpectedEnumValueException<ButtonTypeDto>>(() => Read(game));
        var withoutSession = new JoinedPlayerDto { Profile = Profile(5) };
        Assert.Throws<ArgumentException>(() => Read(Game("g", GameStateDto.Ready, Team("red", withoutSession))));
    }

    [Fact]
    public void A_guest_has_no_progress_and_no_picture()
    {
        var guest = new JoinedPlayerDto { Profile = new GuestArenaProfileDto { Id = 1 }, PlayerSessions = [new PlayerSessionDto()] };
        var game = Read(Game("g", GameStateDto.Ready, Team("red", guest, Player(2))));

        Assert.Equal((PlayerKind.Guest, 0, null), (game.Players[0].PlayerKind, game.Players[0].Level, game.Players[0].AvatarUrl));
        Assert.Equal(
            (PlayerKind.Velkan, 3, "https://pictures/1"), (game.Players[1].PlayerKind, game.Players[1].Level, game.Players[1].AvatarUrl));
    }

    /// <summary>
    /// With 0 deaths the kills themselves are the result, and negative deaths give 0. Otherwise the
    /// quotient is rounded to two places, halves to the even digit: 1/8 = 0.125 becomes 0.12 and
    /// 3/8 = 0.375 becomes 0.38.
    /// </summary>
    [Theory]
    [InlineData(7, 3, 2.33f)]
    [InlineData(5, 0, 5)]
    [InlineData(0, 4, 0)]
    [InlineData(3, -1, 0)]
    [InlineData(1, 8, 0.12f)]
    [InlineData(3, 8, 0.38f)]
    public void Kills_to_deaths(int kills, int deaths, float expected) =>
        Assert.Equal(expected, PlayerService.CalculateKillsToDeath(kills, deaths));

    /// <summary>
    /// Restoring and Disconnected give way to the previous state. If that is Disconnected too, the
    /// state of the game decides: ManualEnd gives Finishing, Resuming gives Resuming, and Ready
    /// gives Unknown.
    /// </summary>
    [Theory]
    [InlineData(Ready, Unknown, GameStateDto.Playing, Ready)]
    [InlineData(Restoring, Playing, GameStateDto.Paused, Playing)]
    [InlineData(Restoring, Disconnected, GameStateDto.ManualEnd, Finishing)]
    [InlineData(Disconnected, Disconnected, GameStateDto.Resuming, Resuming)]
    [InlineData(Disconnected, Disconnected, GameStateDto.Ready, Unknown)]
    public void A_lost_gun_does_not_hide_what_the_player_does(
        JoinedPlayerInGameStateDto current, JoinedPlayerInGameStateDto previous, GameStateDto game, JoinedPlayerInGameStateDto expected)
    {
        var player = Read(Game("g", game, Team("red", Player(1)))).Players[0];
        (player.CurrentState, player.PreviousState) = (current, previous);
        Assert.Equal(expected, player.GetCurrentState());
    }

    [Fact]
    public void The_best_session_is_a_finished_one_until_the_player_has_finished()
    {
        PlayerSessionDto Session(int score, int streak, long? finished) =>
            new() { Score = score, MaxConsecutiveKills = streak, FinishedTimeInTicks = finished };
        // Three finished sessions score 50. A streak of 2 leaves two of them, and the one finished
        // at 1 wins over the one finished at 2. The 90 has no finish time, so it is passed over
        // until the state is Ended, though player.Score shows it at once.
        var first = Session(50, 2, 1);
        var record = new JoinedPlayerDto
        {
            Profile = Profile(1),
            State = Playing,
            PlayerSessions = [Session(50, 1, 1), first, Session(50, 2, 2), Session(90, 0, null)],
        };
        var player = Read(Game("g", GameStateDto.Playing, Team("red", record))).Players[0];

        Assert.Equal(90, player.Score);
        Assert.Same(first, player.GetBestSession());
        player.CurrentState = Ended;
        Assert.Equal(90, player.GetBestSession()!.Score);
    }

    /// <summary>
    /// GameRecords sets a start delay of 10. With 4 seconds of it gone, 20 more make 24: the delay
    /// stops at 10, and the other 14 count as playing time.
    /// </summary>
    [Theory]
    [InlineData(4, 0, 3, 7, 3, 0)]
    [InlineData(4, 0, 20, 10, 0, 14)]
    [InlineData(10, 0, 15, 10, 0, 15)]
    [InlineData(10, 30, 5, 10, 0, 35)]
    public void The_clock_runs_on_between_two_records(
        double elapsedDelay, double elapsedPlaying, double secondsAgo, double delay, double remaining, double duration)
    {
        var record = Game("g", GameStateDto.Starting);
        record.Time = new GameTimeDto { ElapsedStartDelay = elapsedDelay, ElapsedPlayingTime = elapsedPlaying };
        var time = Read(record).TimeInfo;
        _time.Advance(secondsAgo);
        Assert.Equal((delay, remaining, duration),
            (time.CalculateCurrentStartDelay(), time.CalculateRemaningStartDelay(), time.CalculateCurrentGameDuration()));
    }

    /// <summary>
    /// Of 600 seconds, 300 played and 60 more passed leave 240; 580 and 60 would leave -40, shown
    /// as 0. Paused and GameOver leave the 60 out, so 300 remain.
    /// </summary>
    [Theory]
    [InlineData(GameStateDto.Playing, 300, 240)]
    [InlineData(GameStateDto.Playing, 580, 0)]
    [InlineData(GameStateDto.Paused, 300, 300)]
    [InlineData(GameStateDto.GameOver, 300, 300)]
    public void A_clock_stands_unless_the_game_is_played(GameStateDto state, double played, int shown)
    {
        var record = Game("g", state);
        record.Time = new GameTimeDto { ElapsedPlayingTime = played };
        var game = Read(record);
        _time.Advance(60);
        Assert.Equal(shown, game.CalculateShownTime());
    }

    /// <summary>
    /// Without a team, or in the state Unknown, a player is on deck. Ready depends on the launch
    /// flag: deferred without it, in the game with it.
    /// </summary>
    [Theory]
    [InlineData(null, Playing, false, "deck")]
    [InlineData("red", Unknown, false, "deck")]
    [InlineData("red", Ready, false, "deferred")]
    [InlineData("red", Ready, true, "game")]
    [InlineData("red", Playing, false, "game")]
    [InlineData("red", Ended, true, "finished")]
    public void Each_player_stands_in_one_part_of_the_list(string? team, JoinedPlayerInGameStateDto state, bool launched, string part)
    {
        var player = new PlayerProxy(Profile(1), team) { PlayerInGameState = state, IsLaunchedOnDevice = launched };
        var parts = new[]
        {
            player.IsOnDeckFilter() ? "deck" : "", player.IsInGameFilter() ? "game" : "",
            player.IsFinishedFilter() ? "finished" : "", player.IsDeferredFilter() ? "deferred" : "",
        };
        // Joining all four answers also catches a player who is in two parts or in none.
        Assert.Equal(part, string.Concat(parts));
    }

    /// <summary>
    /// Each letter is one check, in the order of the body, and a dash means false.
    /// </summary>
    [Theory]
    [InlineData(ScoreboardType.TotalTeamScore, "--s---")]
    [InlineData(ScoreboardType.PlayersScore, "--s--a")]
    [InlineData(ScoreboardType.OnGameLeaderBoard, "d----a")]
    [InlineData(ScoreboardType.Medals, "d-----")]
    [InlineData(ScoreboardType.SquadScore, "-is---")]
    [InlineData(ScoreboardType.OnSessionLeaderBoard, "d--tva")]
    [InlineData(ScoreboardType.DailyLeaderBoard, "d--tva")]
    [InlineData(ScoreboardType.WeeklyLeaderBoard, "-i-tva")]
    [InlineData(ScoreboardType.MonthlyLeaderBoard, "-i-tva")]
    [InlineData((ScoreboardType)9, "------")]
    public void Scoreboards_offer_their_settings(ScoreboardType type, string settings) => Assert.Equal(settings, string.Concat(
        type.IsPreviousGameSettingDisable() ? "d" : "-", type.IsPreviousGameSettingIgnoreAndDisable() ? "i" : "-",
        type.CanSelectTeamSettings() ? "s" : "-", type.IsTimeOffAndDisable() ? "t" : "-",
        type.IsVSPreGameScreenOffAndDisable() ? "v" : "-", type.IsAutoScrollEnabled() ? "a" : "-"));
}
