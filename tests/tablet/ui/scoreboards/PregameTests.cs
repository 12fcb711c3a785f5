/*
 * Checks what a board shows while no game is being played: the announcement of a coming game, or a
 * line that says it is waiting. Each test shows a board for a game in a chosen state and compares
 * the texts on the screen in their order. Changes then come as the arena would send them, by a new
 * game, a new state or a lost link.
 */
using System.Linq;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

public sealed class PregameTests : BoardTest
{
    /// <summary>
    /// With the pregame screen off, the Ready game has to open the board's own scene and not an
    /// announcement. The squad is needed for SquadScore.
    /// </summary>
    [Theory]
    [InlineData(ScoreboardType.TotalTeamScore)]
    [InlineData(ScoreboardType.PlayersScore)]
    [InlineData(ScoreboardType.Medals)]
    [InlineData(ScoreboardType.OnGameLeaderBoard)]
    [InlineData(ScoreboardType.SquadScore)]
    public void A_board_waits_for_the_next_game_when_the_arena_comes_back_without_any(ScoreboardType type)
    {
        (Scoreboard.ShowPregameScreen, Scoreboard.Squad) = (false, new SquadScoreboardModel([1]));
        Show(type, SampleLiveGame.Make(GameStateDto.Playing));
        LinkGoesDown();
        Arena.Game = null;
        LinkComesBack();
        Assert.Equal(["Waiting for the game"], Driver.Texts());

        Notify(new GameCreatedNotification { Game = Arena.Game = SampleLiveGame.Make(GameStateDto.Ready) });
        Await(() => UIManager.CurrentSceneController?.GetType() == type.ScreenOf());
    }

    /// <summary>
    /// The duration is in seconds: 600 is 10:00, 3725 is 01:02:05 with an hour in front, and 0 is
    /// unlimited. Without a score to win both of its lines are missing, and VS stands only between
    /// teams, so one team has none.
    /// </summary>
    [Theory]
    [InlineData(2, 600, 2500, "Red Team|Blue Team|VS|SCORE TO WIN:|2500|TIME: 10:00")]
    [InlineData(3, 0, null, "Red Team|Blue Team|VS|Green Team|VS|TIME: UNLIMITED")]
    [InlineData(1, 3725, null, "Red Team|TIME: 01:02:05")]
    public void A_game_is_announced_until_it_plays(int teams, int duration, int? scoreToWin, string texts)
    {
        var game = SampleLiveGame.Make(GameStateDto.Ready, teams);
        (game.Objective, game.Settings) = ("Win", SampleLiveGame.Settings(duration, scoreToWin));
        Show(ScoreboardType.TotalTeamScore, game);
        Assert.Equal($"Team Battle|Win|{texts}", string.Join('|', Driver.Texts()));

        GameBecomes(GameStateDto.Playing);
        Await<TotalTeamScoreboardSceneController>();
    }

    [Fact]
    public void A_long_objective_is_shown_whole()
    {
        var game = SampleLiveGame.Make(GameStateDto.Ready);
        // Twenty times 15 characters make an objective of 300.
        game.Objective = string.Concat(Enumerable.Repeat("Hold the hill. ", 20));
        Show(ScoreboardType.TotalTeamScore, game);

        Assert.False(Current<PregameScreenSceneController>().View.DescriptionText.IsCut);
    }

    [Fact]
    public void A_game_that_is_over_is_not_announced_to_a_new_session()
    {
        Show(ScoreboardType.OnSessionLeaderBoard, SampleLiveGame.Make(GameStateDto.GameOver));
        Assert.Equal(["Waiting for the game"], Driver.Texts());
    }

    [Fact]
    public void Another_game_takes_the_place_of_the_one_announced()
    {
        // Three teams give way to one, so names left over from the first game would show up in the
        // texts.
        Show(ScoreboardType.TotalTeamScore, SampleLiveGame.Make(GameStateDto.Initiated, teams: 3));
        var next = Arena.Game = SampleLiveGame.Make(GameStateDto.Initiated, teams: 1);
        (next.Id, next.Name) = ("next", "Night Raid");
        Notify(new GameCreatedNotification { Game = next });
        // The last text is left out, so the comparison covers the name and the team alone.
        Assert.Equal(["Night Raid", "Red Team"], Driver.Texts().SkipLast(1));
    }
}
