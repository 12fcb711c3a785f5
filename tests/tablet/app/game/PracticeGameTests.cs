using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.Json.Nodes;
using Engine;
using Tablet.Tests.Arena;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;

namespace Vorbelkantis.Tests.App;

/// <summary>The application follows a real game of the practice arena, which tells how the game stands.</summary>
public sealed class PracticeGameTests : IDisposable
{
    private readonly PracticeTablet _tablet = new();

    public PracticeGameTests() =>
        Layouts.AddScene("Followed", () => new SceneObject("screen").With(new GameTablet.FollowedScreen()));

    public void Dispose() => _tablet.Dispose();

    private static IGameController Game => GameController.Instance;

    private PracticeArena Arena => _tablet.Arena;

    private void Await(Func<bool> condition) => _tablet.Driver.Await(condition);

    [Fact]
    public void The_tablet_and_the_arena_agree_on_every_state_of_a_game()
    {
        UIManager.Load(typeof(GameTablet.FollowedScreen));
        Game.Activate();
        Await(() => Game.State == GameControllerState.Activated);
        Assert.False(Game.HasActiveGame);

        Arena.Tell("state Initiated");
        AwaitAgreement("Initiated");
        Game.SetupGame();
        AwaitAgreement("Setup");
        Game.ReinitGame();
        AwaitAgreement("Reinitiating");
        Step(1, "Initiated");
        Game.SetupGame();
        AwaitAgreement("Setup");
        Step(2, "Ready");
        Game.StartGame();
        AwaitAgreement("Starting");
        Step(2, "Playing");

        var gun = Game.CurrentGame!.Players.First(player => player.Gun is not null).Gun!.Id;
        for (var i = 0; i < 5; i++) Step(4, "Playing");
        Arena.Tell($"gun {gun} Disconnected");
        AwaitAgreement("Playing");
        Arena.Tell($"gun {gun} Connected");
        AwaitAgreement("Playing");
        Assert.Contains(Game.CurrentGame.Players, player => player.Kills > 0);

        Game.Pause();
        AwaitAgreement("Pausing");
        Step(1, "Paused");
        Game.UnPause();
        AwaitAgreement("Resuming");
        Step(1, "Playing");
        Game.EndGame();
        AwaitAgreement("Finishing");
        Step(1, "GameOver");
        Assert.False(Game.HasActiveGame);

        Arena.Tell("step 1");
        Await(() => Game.CurrentGame is null);
        Assert.Equal("null", Arena.Tell("game"));
        Assert.True(Game.PreviousGame!.WinTeamIds is not null || Game.PreviousGame.WinPlayerIds is not null);
        Assert.Equal("[]", Arena.Tell("breaches"));
    }

    private void Step(double seconds, string state)
    {
        Arena.Tell($"step {seconds}");
        AwaitAgreement(state);
    }

    private void AwaitAgreement(string state)
    {
        Await(() => Game.CurrentGame?.State.ToString() == state);
        var expected = Describe(JsonNode.Parse(Arena.Tell("game"))!);
        // the arena's time stands still, but its last words may be on their way
        var patience = 100;
        while (patience-- > 0 && Describe(Game.CurrentGame!) != expected) _tablet.Driver.Breathe(5);
        Assert.Equal(expected, Describe(Game.CurrentGame!));
    }

    private static string Describe(ActiveGameInfo game) => string.Join("\n",
    [
        $"{game.GameId} {game.Name} {game.State} {game.IsGameStarted}",
        .. game.Teams.Select(team => $"{team.Id} {team.Color} {team.Score}"),
        .. game.Players.OrderBy(player => player.Id).Select(player =>
            $"{player.Id} {player.Nickname} {player.TeamId} {player.CurrentState} {player.PreviousState} {player.Gun?.Id} {player.Gun?.State} "
            + $"{player.Score} {player.Kills}/{player.Deaths} {player.IsLaunchedOnDevice}"),
    ]);

    private static string Describe(JsonNode game)
    {
        var teams = game["Teams"]!.AsArray().Where(team => !team!["Hidden"]!.GetValue<bool>()).ToList();
        return string.Join("\n",
        [
            $"{game["Id"]} {game["Name"]} {game["State"]} {game["IsGameStarted"]!.GetValue<bool>()}",
            .. teams.Select(team => $"{team!["Id"]} {team["Color"]} {team["Score"]}"),
            .. teams.SelectMany(team => team!["Players"]!.AsArray(), (team, player) => (Team: team!, Player: player!))
                .OrderBy(row => row.Player["Profile"]!["Id"]!.GetValue<int>()).Select(row => Describe(row.Team, row.Player)),
        ]);
    }

    private static string Describe(JsonNode team, JsonNode player)
    {
        var (profile, session) = (player["Profile"]!, player["PlayerSessions"]!.AsArray()[^1]!);
        return $"{profile["Id"]} {profile["Nickname"]} {team["Id"]} {player["State"]} {player["PreviousState"]} {player["Gun"]?["Id"]} "
            + $"{player["Gun"]?["State"]} {session["Score"]} {session["Kills"]}/{session["Deaths"]} {player["IsLaunchedOnDevice"]!.GetValue<bool>()}";
    }
}
