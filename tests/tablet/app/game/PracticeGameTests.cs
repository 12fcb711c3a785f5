/*
 * Drives a real game in the practice arena and checks that the application's picture of it equals
 * the arena's own. Follow shows a screen, activates the controller and puts the arena's game into
 * a state; Step lets the arena's time pass. Both end in AwaitAgreement, which waits for the state
 * and then compares two texts, one made from the application's objects and one from the arena's
 * JSON. The Describe methods must therefore print the same fields in the same order.
 */
using System.Collections.Concurrent;
using System.Linq;
using System.Text.Json.Nodes;
using Trevano;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;

namespace Vorbelkantis.Tests.App;

/// <summary>The application follows a real game of the practice arena, which tells how the game stands.</summary>
public sealed class PracticeGameTests : PracticeTest
{
    public PracticeGameTests()
    {
        AddEmptyScreen<FollowedScreen>();
        StartApplication();
    }

    private static IGameController Game => GameController.Instance;

    [Fact]
    public void The_tablet_and_the_arena_agree_on_every_state_of_a_game()
    {
        Follow("Initiated");
        Game.SetupGame();
        AwaitAgreement("Setup");
        Game.ReinitGame();
        AwaitAgreement("Reinitiating");
        // Reinitiating ends with the passing of arena time and leads back to Initiated, so the
        // game has to be set up a second time before it can become Ready.
        Step(1, "Initiated");
        Game.SetupGame();
        AwaitAgreement("Setup");
        Step(2, "Ready");
        Game.StartGame();
        AwaitAgreement("Starting");
        Step(2, "Playing");

        // The test needs a player with a gun, since First throws if there is none; the id is kept
        // to break and restore that gun's link.
        var gun = Game.CurrentGame!.Players.First(player => player.Gun is not null).Gun!.Id;
        // Five steps of 4 make 20 seconds of play, with the whole game compared after each, so a
        // difference shows near the moment it arises.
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
        // GameOver still leaves a current game, though no longer an active one; one more second
        // takes it away on both sides, and its winners are then read from PreviousGame.
        Await(() => Game.CurrentGame is null);
        Assert.Equal("null", Arena.Tell("game"));
        Assert.True(Game.PreviousGame!.WinTeamIds is not null || Game.PreviousGame.WinPlayerIds is not null);
        AssertNoBreaches();
    }

    [Fact]
    public void What_happened_while_the_link_was_down_is_made_up_for()
    {
        Follow("Playing");
        Arena.Tell("down");
        // The tablet must have noticed the loss before the arena plays on, or part of the 20
        // seconds could still reach it as ordinary news.
        Await(() => !AppModel.Instance.CorranConnection.IsOnline);
        Arena.Tell("step 20");
        Arena.Tell("up");
        Await(() => AppModel.Instance.CorranConnection.IsOnline, speed: 20);
        AwaitAgreement("Playing");
        Step(5, "Playing");
    }

    [Fact]
    public void News_without_sense_are_logged_and_the_game_goes_on()
    {
        Log.Expect("record can not be used");
        Log.Expect("Unable to deserialize message");
        Follow("Playing");
        var id = Game.CurrentGame!.GameId;
        // Records may be added on one thread while the wait below reads them, which this queue
        // allows and a plain list does not.
        var log = new ConcurrentQueue<string>();
        Logger.RecordRegistered += record => log.Enqueue(record.Record);
        string[] news =
        [
            "GAME_STATE_CHANGED 'Game':null",
            $"GAME_STATE_CHANGED 'Game':{{'Id':'{id}','State':'Exploded'}}",
            $"GAME_STATE_CHANGED 'Game':{{'Id':'{id}','State':'Playing','Teams':null}}",
            "PLAYER_ADDED_TO_GAME 'Player':null,'NewTeamId':'nobody'",
            "PLAYER_CHANGED 'Player':{'Profile':null}",
            "GAME_OVER_RESULTS 'ResultType':'Riot'",
            "TEAM_SCORE_CHANGED 'TeamId':null",
            "GAME_DEVICE_STATE_CHANGED 'DeviceId':12345",
        ];
        foreach (var line in news)
        {
            // Without clearing, the record left by the previous line would satisfy the wait at
            // once and the present line would go unchecked.
            log.Clear();
            // The first space parts the type from the content, and limiting the second split to
            // two pieces keeps later spaces. "GAME_OVER_RESULTS 'ResultType':'Riot'" gives the
            // type GAME_OVER_RESULTS and the content "ResultType":"Riot".
            var (type, content) = (line.Split(' ')[0], line.Split(' ', 2)[1].Replace('\'', '"'));
            // With two dollar signs, double braces insert a value and single ones remain as JSON.
            Arena.Tell($$"""send {"Type":"{{type}}","GroupType":"Notification",{{content}},"GameId":"{{id}}"}""");
            Await(() => log.Any(record => record.Contains("Unable") || record.Contains("can not")));
            // A good step after each bad message shows that neither the link nor the followed game
            // was harmed by it.
            Step(1, "Playing");
        }

        Arena.Tell("state Paused");
        AwaitAgreement("Paused");
    }

    private void Follow(string state)
    {
        UIManager.Load(typeof(FollowedScreen));
        Game.Activate();
        // The state is told only once the controller is activated, so that the change finds it
        // already following.
        Await(() => Game.State == GameControllerState.Activated);
        Arena.Tell($"state {state}");
        AwaitAgreement(state);
    }

    private void Step(double seconds, string state)
    {
        Arena.Tell($"step {seconds}");
        AwaitAgreement(state);
    }

    private void AwaitAgreement(string state)
    {
        // While there is no current game the left side is null, which equals no state name, so the
        // wait simply goes on.
        Await(() => Game.CurrentGame?.State.ToString() == state);
        // The arena's text is fetched first and the tablet's is made after AwaitArena, so the
        // tablet has had its time to catch up with what is expected.
        var expected = Describe(JsonNode.Parse(Arena.Tell("game"))!);
        AwaitArena();
        Assert.Equal(expected, Describe(Game.CurrentGame!));
    }

    /// <summary>
    /// Players are ordered by id here and in the JSON version, so their order within a team does
    /// not matter, whereas the order of the teams does. A missing gun prints as empty text on both
    /// sides.
    /// </summary>
    private static string Describe(ActiveGameInfo game) => string.Join("\n",
    [
        $"{game.GameId} {game.Name} {game.State} {game.IsGameStarted}",
        .. game.Teams.Select(team => $"{team.Id} {team.Color} {team.Score}"),
        .. game.Players.OrderBy(player => player.Id).Select(player =>
            $"{player.Id} {player.Nickname} {player.TeamId} {player.CurrentState} {player.PreviousState} {player.Gun?.Id} "
            + $"{player.Gun?.State} "
            + $"{player.Score} {player.Kills}/{player.Deaths} {player.IsLaunchedOnDevice}"),
    ]);

    private static string Describe(JsonNode game)
    {
        // Hidden teams are left out together with their players, because the application's game
        // does not list them.
        var teams = game["Teams"]!.AsArray().Where(team => !team!["Hidden"]!.GetValue<bool>()).ToList();
        // Flags are read as bool because JSON would print "true" where C# prints "True". Ids are
        // read as int for the ordering, so 9 comes before 10.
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
        // The last session is the one that counts for score, kills and deaths; a player without
        // sessions would make this line throw.
        var (profile, session) = (player["Profile"]!, player["PlayerSessions"]!.AsArray()[^1]!);
        return $"{profile["Id"]} {profile["Nickname"]} {team["Id"]} {player["State"]} {player["PreviousState"]} {player["Gun"]?["Id"]} "
            + $"{player["Gun"]?["State"]} {session["Score"]} {session["Kills"]}/{session["Deaths"]} "
            + $"{player["IsLaunchedOnDevice"]!.GetValue<bool>()}";
    }
}
