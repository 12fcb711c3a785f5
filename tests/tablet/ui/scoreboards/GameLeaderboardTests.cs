/*
 * Checks the leaderboard of one game by what is on the screen: the order and places of the rows,
 * the session that each row shows, the scrolling and the changes during play. The tests build a
 * game with the helpers of the base class, show it, and read the rows back from the top as place,
 * name and score. The continuous game is then changed by notifications, and the rows are read
 * again.
 */
using System.Linq;
using Engine.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

public sealed class GameLeaderboardTests : BoardTest
{
    private const JoinedPlayerInGameStateDto Ended = JoinedPlayerInGameStateDto.Ended, Playing = JoinedPlayerInGameStateDto.Playing;

    private static string Count => Current<LeaderboardScoreboardSceneController>().View.PlayersCount.Value;

    /// <summary>Place, name and score of each row, from the top.</summary>
    private string Rows => string.Join(", ", Driver.Stage.FindAll<LeaderbordPlayerItemView>()
        .OrderByDescending(static row => row.Rect.WorldRect.Top)
        .Select(static row => row.Host.GetAllInChildren<Text>())
        .Select(static texts => $"{texts[0].Value} {texts[1].Value} {texts[^1].Value}"));

    /// <summary>
    /// Places are dense: G and F share 1 and E follows as 2. E leads the fives with 4 kills for one
    /// death; D, C and A are level there, so the streak puts D first and the accuracy puts C before
    /// A. B has the most kills but comes last, as his 6 to 2 is the same ratio as A's with one more
    /// death.
    /// </summary>
    [Fact]
    public void Only_equal_results_share_a_position()
    {
        Show(ScoreboardType.OnGameLeaderBoard, Game(GameStateDto.GameOver,
        [
            Player('A', Ended, new PlayerSessionDto { Score = 5, Kills = 3, Deaths = 1 }),
            Player('B', Ended, new PlayerSessionDto { Score = 5, Kills = 6, Deaths = 2 }),
            Player('C', Ended, new PlayerSessionDto { Score = 5, Kills = 3, Deaths = 1, Accuracy = 9 }),
            Player('D', Ended, new PlayerSessionDto { Score = 5, Kills = 3, Deaths = 1, MaxConsecutiveKills = 2 }),
            Player('E', Ended, new PlayerSessionDto { Score = 5, Kills = 4, Deaths = 1 }),
            Player('G', Ended, new PlayerSessionDto { Score = 9 }),
            Player('F', Ended, new PlayerSessionDto { Score = 9 }),
            Player('H', Ended, new PlayerSessionDto { Deaths = 2 }),
            Player('I', Ended, new PlayerSessionDto { Deaths = 1 }),
            Player('J', Ended, new PlayerSessionDto { Deaths = 2 }),
        ]));
        Assert.Equal("1 G 9, 1 F 9, 2 E 5, 3 D 5, 4 C 5, 5 A 5, 6 B 5, 7 I 0, 8 H 0, 8 J 0", Rows);
    }

    /// <summary>
    /// A is ranked by his last session, 50, and not by his earlier 99. The small letter gives w a
    /// negative id, and his row shows 80 while the game still holds the 10 of his last session.
    /// </summary>
    [Fact]
    public void A_local_player_is_ranked_by_the_session_that_his_row_shows_and_the_game_keeps_its_own_figures()
    {
        Show(ScoreboardType.OnGameLeaderBoard, Game(GameStateDto.GameOver,
        [
            Player('A', Ended, new() { Score = 99 }, new() { Score = 50 }),
            Player('w', Ended, new() { Score = 80 }, new() { Score = 10 }),
        ]));
        Assert.Equal("1 w 80, 2 A 50", Rows);
        Assert.Equal(10, GameController.Instance.CurrentGame!.FindPlayer(-'w')!.Score);
    }

    /// <summary>
    /// Thirteen rows fit. Without scrolling 20 players are cut to 13 rows, though the count still
    /// says 20; with it all 20 are listed and the list moves. Thirteen players have nothing to
    /// scroll to, so the list stays still even when scrolling is on.
    /// </summary>
    [Theory]
    [InlineData(20, false, 13, false)]
    [InlineData(20, true, 20, true)]
    [InlineData(13, true, 13, false)]
    public void A_long_list_ends_with_the_screen_or_moves_to_its_end_and_back(int players, bool isScrolled, int rows, bool moves)
    {
        Scoreboard.ShowAutoScroll = isScrolled;
        Show(ScoreboardType.OnGameLeaderBoard, SampleLiveGame.Make(GameStateDto.GameOver, teams: 1, players));
        var list = Driver.Stage.Find<RecyclingList>()!;
        Assert.Equal((rows, $"{players}"), (list.Count, Count));
        // The list rests for the first second and a half and has to start within the second after
        // it.
        Assert.False(Driver.Seconds(1.5, until: () => list.Velocity.Y > 0));
        Assert.Equal(moves, Driver.Seconds(1, until: () => list.Velocity.Y > 0));
        if (!moves) return;
        Assert.True(Driver.Seconds(9, until: () => list.NormalizedPosition.Y == 1));
        Assert.True(Driver.Seconds(3, until: () => list.NormalizedPosition.Y == 0));
    }

    [Fact]
    public void The_number_of_players_ends_above_the_end_of_the_rows_when_there_is_no_clock()
    {
        Show(ScoreboardType.OnGameLeaderBoard, SampleLiveGame.Make(GameStateDto.GameOver));
        var (count, list) = (Current<LeaderboardScoreboardSceneController>().View.PlayersCount, Driver.Stage.Find<RecyclingList>()!);
        Assert.Equal(list.Rect.WorldRect.Right, count.Rect.WorldRect.Right);
    }

    [Fact]
    public void A_continuous_game_has_the_five_best_over_the_latest_and_changes_when_somebody_finishes()
    {
        static JoinedPlayerDto Finished(char letter, int score, long at) =>
            Player(letter, Ended, new PlayerSessionDto { Score = score, FinishedTimeInTicks = at });

        // F is in his second session and is listed, while H, still in his only one, is left out
        // despite his 999.
        var game = Game(GameStateDto.Playing,
        [
            .. "ABCDE".Select(static (letter, i) => Finished(letter, 90 - i, at: i)),
            Player('F', Playing, new() { Score = 1, FinishedTimeInTicks = 1 }, new() { Score = 40 }),
            Finished('G', 30, at: 10),
            Player('H', Playing, new PlayerSessionDto { Score = 999 }),
        ]);
        game.Settings = SampleLiveGame.Settings(isContinuous: true);
        Show(ScoreboardType.OnGameLeaderBoard, game);
        const string best = "1 A 90, 2 B 89, 3 C 88, 4 D 87, 5 E 86";
        // A change of a player who is still playing does not redraw the rows, so F keeps 40 here.
        // Below the best five the latest to finish stands first, with his place in the whole
        // ranking: G is 7 but above F, who is 6.
        Notify(new PlayerChangedNotification { GameId = "game", Player = Player('F', Playing, new(), new() { Score = 41 }) });
        Assert.Equal(($"{best}, 7 G 30, 6 F 40", "7"), (Rows, Count));

        // H finishes last and goes on top of the latest. This redraw also brings in the 41 that F
        // got before.
        Notify(new PlayerChangedNotification { GameId = "game", Player = Finished('H', 20, at: 11) });
        Assert.Equal(($"{best}, 8 H 20, 7 G 30, 6 F 41", "8"), (Rows, Count));
    }
}
