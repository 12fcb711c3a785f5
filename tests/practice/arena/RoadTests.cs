/*
 * Takes one game through its life as an operator's tablet would: creation, setup, a step back,
 * play, pause, a set score and the end. Ask sends the requests, StepUntil moves the arena's time
 * on and checks the states passed through, MovePlayer alters the line-up before setup, and
 * AssertEnd checks the closing messages. They share one tablet whose queue of news is used up as
 * it is read, so a step moved elsewhere may miss its message or swallow that of another.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.Json.Nodes;
using System.Threading.Tasks;
using Practice.Arena;
using Practice.Arena.State;
using Xunit;

namespace Practice.Tests.Arena;

/// <summary>The operator's way from the choice of a game to its scoreboard.</summary>
public sealed class RoadTests
{
    /// <summary>
    /// Members without the outer braces, as TestTablet.Ask takes them. The line breaks are for
    /// reading only and must be removed before sending, because a message is one line.
    /// SteeringTests sends the same members with another button index.
    /// </summary>
    internal const string Create = """
        "GameTypeId":"team-battle","ActiveDeckId":1,"Duration":60,"ScoreToWinEnabled":false,"ScoreToWin":0,"NightMode":false,"KidsMode":false,
        "FriendlyFire":false,"Lives":101,"MaxHealth":100,"StartingArmor":0,"AutoRespawn":true,"Volume":2,"RankedWeapon":false,"UnlimitedAmmo":false,
        "PrimaryWeaponTypeId":"gun-4","SecondaryWeaponTypeId":"","MeleeWeaponTypeId":"","AbilityLeftButtonWeaponTypeId":"",
        "AbilityModeButtonWeaponTypeId":"","AbilityRightButtonWeaponTypeId":"","AvailableWeaponTypeIds":[],"ActivationButtonIndex":0
        """;

    [Fact]
    public async Task A_game_runs_from_its_creation_to_its_results()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);

        Assert.Null((await Ask(tablet, "CREATE_GAME", Create))["Error"]);
        var created = (await tablet.News("GAME_CREATED"))["Game"]!;
        // A ready-made member, reused by the requests below that concern this game.
        var game = $"\"GameId\":\"{created["Id"]}\"";
        Assert.Equal("Initiating", (string?)created["State"]);
        await Ask(tablet, "SUBSCRIBE_TO_GAME_EVENTS", game);
        await StepUntil(arena, tablet, "Initiated");

        // Done while the game is Initiated, before SETUP_GAME.
        await MovePlayer(tablet, game, (string)created["Teams"]![0]!["Id"]!);

        await Ask(tablet, "SETUP_GAME", game);
        await StepUntil(arena, tablet, "Setup", "Ready");
        // Goes back once from Ready, so that setup is also tried on a game that has been through
        // it before.
        await Ask(tablet, "REINITIATE_GAME", game);
        await StepUntil(arena, tablet, "Reinitiating", "Initiated");
        await Ask(tablet, "SETUP_GAME", game);
        await StepUntil(arena, tablet, "Setup", "Ready");
        await Ask(tablet, "START_GAME", game);
        var playing = await StepUntil(arena, tablet, "Starting", "Playing");
        Assert.True((bool)playing["IsGameStarted"]!);
        // The game is looked at as it was told at the change to Playing, so no playing time has
        // passed although StepUntil moved the arena on by two seconds.
        Assert.Equal(0, (double)playing["Time"]!["ElapsedPlayingTime"]!);
        Assert.Equal(14, Players(playing).Count(player => (string?)player["State"] == "Playing"));

        arena.Step(30);
        await tablet.NewsUntil(
            news => (string?)news["Type"] == "PLAYER_CHANGED" && (int)news["Player"]!["PlayerSessions"]![0]!["Kills"]! > 0);
        await Ask(tablet, "PAUSE_GAME", game);
        await StepUntil(arena, tablet, "Pausing", "Paused");
        // Read straight from the world, as the value to find again after the pause. The 100
        // seconds stepped next would show up in the resumed time if the play clock ran on.
        var paused = arena.Ask(world => world.Games.Active!.PlayTime.Now);
        arena.Step(100);
        await Ask(tablet, "UNPAUSE_GAME", game);
        var resumed = await StepUntil(arena, tablet, "Resuming", "Playing");
        Assert.Equal(paused, (double)resumed["Time"]!["ElapsedPlayingTime"]!);

        // Gives the second team a lead that ordinary play will not reach, which also settles the
        // winner that AssertEnd is told to expect.
        await Ask(tablet, "SET_TEAMS_SCORE", $$"""{{game}},"TeamIdToScore":{"{{created["Teams"]![1]!["Id"]}}":9999}""");
        // Scores from the play itself may still be waiting in the queue. The bound of 5000 passes
        // over them and stops at the set one.
        Assert.Equal(
            9999, (int)(await tablet.NewsUntil(
                news => (string?)news["Type"] == "TEAM_SCORE_CHANGED" && (int)news["Score"]! > 5000))[^1]["Score"]!);

        await Ask(tablet, "END_GAME", game);
        arena.Step(2);
        await AssertEnd(tablet, (string)created["Teams"]![1]!["Id"]!);
        Assert.Empty(arena.Breaches);
    }

    /// <summary>What a tablet needs in this order: the end, the results, the players back in their deck, the new session.</summary>
    private static async Task AssertEnd(TestTablet tablet, string winner)
    {
        var news = await tablet.NewsUntil(last => (string?)last["Type"] == "GAME_STATISTIC_UPLOADED");
        string[] expected = ["GAME_STATE_CHANGED", "GAME_STATE_CHANGED", "GAME_OVER_RESULTS",
            "PLAYER_ADDED_TO_POOL", "SESSION_CHANGED", "GAME_STATISTIC_UPLOADED"];
        // Several players return to the pool, but the expected list names that message once. Only
        // the one at index 3 is kept: two state changes, the results, three returns, the session
        // and the upload make indexes 0 to 7, and 4 and 5 are dropped. A first return that came
        // before the results would break the match.
        Assert.Equal(expected, news.Select(item => (string)item["Type"]!).Where(expected.Contains)
            .Where((type, index) => type != "PLAYER_ADDED_TO_POOL" || index == 3));

        // The last state change carries the finished game, medals included.
        var over = news.Last(item => (string?)item["Type"] == "GAME_STATE_CHANGED")["Game"]!;
        Assert.Equal("GameOver", (string?)over["State"]);
        Assert.Contains(Players(over),
            player => player["PlayerSessions"]![0]!["Medals"]!.AsArray().Any(medal => (int)medal!["TypeId"]! == Medals.MostValuable));
        var results = news.Single(item => (string?)item["Type"] == "GAME_OVER_RESULTS");
        Assert.Equal("TeamsWin", (string?)results["ResultType"]);
        Assert.Equal(winner, (string?)results["WinTeamIds"]![0]);

        Assert.Null((await tablet.Ask("GET_ACTIVE_GAME"))["Game"]);
        Assert.Equal((string?)over["Id"], (string?)(await tablet.Ask("GET_PREVIOUS_GAME"))["Game"]!["Id"]);
        // More than the 14 who were playing, so the previous session also holds people who did not
        // take part.
        Assert.True((await tablet.Ask("GET_PREVIOUS_SESSION"))["Players"]!.AsArray().Count > 14);
    }

    /// <summary>Takes a player of the second deck, who has no gun, into the game and arms him.</summary>
    private static async Task MovePlayer(TestTablet tablet, string game, string teamId)
    {
        // The pool is keyed by deck number, written as text. Deck 1 is the one the game was
        // created with, and it is empty by now.
        var pool = (await tablet.Ask("GET_PLAYERS_IN_POOL"))["Players"]!;
        Assert.Empty(pool["1"]!.AsArray());
        var player = (int)pool["2"]![0]!["Profile"]!["Id"]!;

        // One request with a part that fails: upsell package 99 is counted as a failed assignment,
        // while the move to the team and the gun still take effect, as the news below shows.
        var answer = await tablet.Ask("MANAGE_PLAYERS", $$"""
            {{game}},"PlayersToRemoveFromGame":[],"PlayerIdAddedToTeamId":{"{{player}}":"{{teamId}}"},"PlayerIdMovedToTeamId":{},
            "PlayersToRemoveFromPool":[],"PlayerIdAddedToDeckId":{},"PlayerIdMovedToDeckId":{},
            "PlayerIdToAssignedUpsellPackageId":{"{{player}}":99},"PlayerIdToAssignedGunId":{"{{player}}":12}
            """.ReplaceLineEndings(""));
        Assert.Equal(1, (int)answer["FailedPlayersToChangeUpsellAssignment"]!);

        var news = await tablet.NewsUntil(last => (string?)last["Type"] == "GUN_ATTACHED_TO_PLAYER");
        // The order counts: out of the pool, into the game, then the gun. Messages about boxes may
        // come in between and are left out.
        Assert.Equal(
            ["PLAYER_REMOVED_FROM_POOL", "PLAYER_ADDED_TO_GAME", "EQPT_DEVICE_ASSIGNMENT_CHANGED", "GUN_ATTACHED_TO_PLAYER"],
            news.Select(item => (string)item["Type"]!).Where(type => type != "UBOX_ASSIGNED_TO_ACCESSORY"));
    }

    /// <summary>
    /// Hides the test tablet's own Ask to strip line breaks and to stop at a Fault. An answer
    /// without a ResultCode passes.
    /// </summary>
    private static async Task<JsonObject> Ask(TestTablet tablet, string type, string members)
    {
        var answer = await tablet.Ask(type, members.ReplaceLineEndings(""));
        Assert.NotEqual("Fault", (string?)answer["ResultCode"]);
        return answer;
    }

    /// <summary>Lets two seconds pass and gives the game as it was told with the last of the states.</summary>
    private static async Task<JsonNode> StepUntil(PracticeArena arena, TestTablet tablet, params string[] states)
    {
        arena.Step(2);
        var news = await tablet.NewsUntil(
            last => (string?)last["Type"] == "GAME_STATE_CHANGED" && (string?)last["Game"]!["State"] == states[^1]);
        var told = news.Where(item => (string?)item["Type"] == "GAME_STATE_CHANGED").ToList();
        // Compares the whole run of state changes since the last read, so a state that is skipped,
        // repeated or added fails as surely as a wrong last one.
        Assert.Equal(states, told.Select(item => (string)item["Game"]!["State"]!));
        return told[^1]["Game"]!;
    }

    /// <summary>
    /// Flattens the teams of a game, as JSON, into one row of players.
    /// </summary>
    private static IEnumerable<JsonNode> Players(JsonNode game) =>
        game["Teams"]!.AsArray().SelectMany(team => team!["Players"]!.AsArray()).Select(player => player!);
}
