using System;
using System.Linq;
using Engine;
using Engine.UI;
using Tablet.Tests.Arena;
using Trevano.UI;
using Vorbelkantis.Tests.App;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

/// <summary>The operator puts a game of the practice arena on the scoreboard.</summary>
public sealed class ScoreboardTests : IDisposable
{
    private readonly PracticeTablet _tablet = new();

    public ScoreboardTests()
    {
        Layouts.AddFrom(typeof(DeploymentSettings).Assembly);
        AppCache.Instance.Admin = new AdminCache();
        CorranCustomerUIManager.LoadScene(typeof(AdminSceneController));
        Driver.Await(() => GameController.Instance.State == GameControllerState.Activated);
        Arena.Tell("state Playing");
        Arena.Tell("step 40");
        // each change of its state opens the scoreboard's screen anew
        Driver.Await(() => GameController.Instance.CurrentGame?.State == GameStateDto.Playing);
        AwaitButton("Scoreboards");
        Driver.Tap("Scoreboards");
        AwaitButton("Start");
    }

    private StageDriver Driver => _tablet.Driver;
    private PracticeArena Arena => _tablet.Arena;
    private static ActiveGameInfo Game => ScoreboardBrowserUIManager.Instance.Game!;

    public void Dispose() => _tablet.Dispose();

    [Fact]
    public void Players_are_ranked_while_the_game_goes_on_and_after_it()
    {
        var loaded = 0;
        ScoreboardBrowserUIManager.Instance.ScoreboardLoaded += () => loaded++;
        Driver.Tap("Players");
        Driver.Tap("Start");
        Await<PlayersScoreboardSceneController>();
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
        Await<ScoreboardManageSceneController>();
        AwaitButton("Start");
        Driver.Tap("back");
        Await<AdminSceneController>();
        AwaitButton("Scoreboards");
        Assert.Equal("[]", Arena.Tell("breaches"));
    }

    [Fact]
    public void The_scoreboard_goes_on_when_the_link_is_back()
    {
        const string lost = "Connection to Corran lost. The scoreboard goes on as soon as it is back.";
        Driver.Tap("Start");
        Await<PlayersScoreboardSceneController>();
        Arena.Tell("down");
        Driver.Await(() => Driver.Shows(lost));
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

    private void Await<T>() where T : UISceneController => Driver.Await(() => UIManager.CurrentSceneController is T);

    private void AwaitButton(string name) => Driver.Await(() => Driver.Shows(name) && Driver.Find<Button>(name).IsInteractable);
}
