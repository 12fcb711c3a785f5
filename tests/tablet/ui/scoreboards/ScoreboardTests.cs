/*
 * Plays a game in the practice arena and watches the players' scoreboard during it, after its end
 * and across a lost link. The constructor brings each test to the scoreboard set-up with a running
 * game, and the tests start from there. Commands to the arena take effect some time later, so each
 * step waits for a visible or stored result before the next one.
 */
using System;
using System.Linq;
using Engine;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

/// <summary>The operator puts a game of the practice arena on the scoreboard.</summary>
public sealed class ScoreboardTests : PracticeTest
{
    public ScoreboardTests()
    {
        OpenMenu();
        Arena.Tell("state Playing");
        Arena.Tell("step 40");
        // each change of its state opens the scoreboard's screen anew
        Await(() => GameController.Instance.CurrentGame?.State == GameStateDto.Playing);
        Tap("Scoreboards");
        AwaitButton("Start");
    }

    /// <summary>
    /// Null until a game is on the scoreboard, so it is read after the constructor has opened the
    /// set-up.
    /// </summary>
    private static ActiveGameInfo Game => ScoreboardBrowserUIManager.Instance.Game!;

    [Fact]
    public void Players_are_ranked_while_the_game_goes_on_and_after_it()
    {
        var loaded = 0;
        // Added before Start, so that the loading of the board can not be missed.
        ScoreboardBrowserUIManager.Instance.ScoreboardLoaded.Add(() => loaded++);
        Tap("Players");
        Tap("Start");
        Await<PlayersScoreboardSceneController>();
        AwaitRanking();
        Arena.Tell("step 60");
        AwaitRanking();
        Await(() => loaded > 0);

        GameController.Instance.EndGame();
        Await(() => Game.State.IsFinished());
        Arena.Tell("step 5");
        // The controller has dropped the game by now, but the board must still rank its players,
        // because it keeps the finished game itself.
        Await(() => GameController.Instance.CurrentGame is null);
        AwaitRanking();
        Press(Key.Escape);
        Await<ScoreboardManageSceneController>();
        AwaitButton("Start");
        Tap("back");
        Await<AdminSceneController>();
        AwaitButton("Scoreboards");
        AssertNoBreaches();
    }

    [Fact]
    public void The_scoreboard_goes_on_when_the_link_is_back()
    {
        const string lost = "Connection to Corran lost. The scoreboard goes on as soon as it is back.";
        Tap("Players");
        Tap("Start");
        Await<PlayersScoreboardSceneController>();
        // The notice must be seen before the link returns, otherwise its absence later would prove
        // nothing.
        Arena.Tell("down");
        Await(lost);
        Arena.Tell("up");
        Await(() => !Shows(lost), speed: 10);
        AwaitRanking();
    }

    /// <summary>
    /// Looks up the score of each nickname on screen, in the order of the texts, for the first two
    /// teams. A team of ten must show eight names; 50, 50, 30 passes and 30, 50 does not. Equal
    /// scores may stand in any order. Nicknames must be unique within a team, or ToDictionary
    /// throws.
    /// </summary>
    private void AwaitRanking() => Await(() =>
    {
        var texts = Driver.Texts();
        return Game.Teams.Take(2).All(team =>
        {
            var players = Game.Players.Where(player => player.TeamId == team.Id)
                .ToDictionary(static player => player.Nickname, static player => player.Score);
            var scores = texts.Where(players.ContainsKey).Select(name => players[name]).ToList();
            return scores.Count == Math.Min(players.Count, 8) && scores.SequenceEqual(scores.OrderDescending());
        });
    });
}
