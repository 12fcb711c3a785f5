using System;
using System.Linq;
using Engine;
using Tablet.Tests.Arena;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

/// <summary>The operator puts a game of the practice arena on the scoreboard.</summary>
public sealed class ScoreboardTests : OperatorTests
{
    public ScoreboardTests()
    {
        Arena.Tell("state Playing");
        Arena.Tell("step 40");
        // each change of its state opens the scoreboard's screen anew
        Driver.Await(() => GameController.Instance.CurrentGame?.State == GameStateDto.Playing);
        Driver.TapWhenReady("Scoreboards");
        Driver.AwaitButton("Start");
    }

    private static ActiveGameInfo Game => ScoreboardBrowserUIManager.Instance.Game!;

    [Fact]
    public void Players_are_ranked_while_the_game_goes_on_and_after_it()
    {
        var loaded = 0;
        ScoreboardBrowserUIManager.Instance.ScoreboardLoaded.Add(() => loaded++);
        Driver.Tap("Players");
        Driver.Tap("Start");
        Driver.Await<PlayersScoreboardSceneController>();
        AwaitRanking();
        Arena.Tell("step 60");
        AwaitRanking();
        Driver.Await(() => loaded > 0);

        GameController.Instance.EndGame();
        Driver.Await(() => Game.State.IsFinished());
        Arena.Tell("step 5");
        Driver.Await(() => GameController.Instance.CurrentGame is null);
        AwaitRanking();
        Driver.Press(Key.Escape);
        Driver.Await<ScoreboardManageSceneController>();
        Driver.AwaitButton("Start");
        Driver.Tap("back");
        Driver.Await<AdminSceneController>();
        Driver.AwaitButton("Scoreboards");
        Assert.Equal("[]", Arena.Tell("breaches"));
    }

    [Fact]
    public void The_scoreboard_goes_on_when_the_link_is_back()
    {
        const string lost = "Connection to Corran lost. The scoreboard goes on as soon as it is back.";
        Driver.Tap("Start");
        Driver.Await<PlayersScoreboardSceneController>();
        Arena.Tell("down");
        Driver.Await(lost);
        Arena.Tell("up");
        Driver.Await(() => !Driver.Shows(lost), speed: 10);
        AwaitRanking();
    }

    private void AwaitRanking() => Driver.Await(() =>
    {
        var texts = Driver.Texts();
        return Game.Teams.Take(2).All(team =>
        {
            var players = Game.Players.Where(player => player.TeamId == team.Id).ToDictionary(static player => player.Nickname, static player => player.Score);
            var scores = texts.Where(players.ContainsKey).Select(name => players[name]).ToList();
            return scores.Count == Math.Min(players.Count, 8) && scores.SequenceEqual(scores.OrderDescending());
        });
    });
}
