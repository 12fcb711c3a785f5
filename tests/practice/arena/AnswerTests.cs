/*
 * Sends requests to a practice arena through a test tablet and checks the answers, the news and
 * the breaches that the arena records. The main test walks through the Requests table within one
 * running game, so its rows build on the ones above them. The other tests cover moves that
 * contradict the arena's state, the operator's verdict on a game, and signing in. StartGame brings
 * a fresh arena into a game and gives the player id that takes the place of $player in the tables.
 * Tests move arena time on with Step instead of waiting for it.
 */
using System;
using System.Linq;
using System.Threading.Tasks;
using Practice.Arena;
using Practice.Arena.State;
using Practice.Arena.Wire;
using Xunit;

namespace Practice.Tests.Arena;

public sealed class AnswerTests
{
    /// <summary>
    /// Fragments of JSON without the outer braces, to be joined into the members of a request. The
    /// ids are fixed, which works because each test has its own arena and the one game it creates
    /// there is game-2.
    /// </summary>
    private const string Game = "\"GameId\":\"game-2\"", Team = "game-2-team-2", Box = "\"AccessoryId\":\"game-2-box-201\"";

    /// <summary>
    /// All these collections are empty, so a request with this text moves nobody. It is shared by
    /// MANAGE_PLAYERS and MANAGE_ONDECK_PLAYERS, and one test below puts an entry into it by text
    /// replacement, which depends on the exact spelling.
    /// </summary>
    private const string Pool = """
        "PlayersToRemoveFromPool":[],"PlayerIdAddedToDeckId":{},"PlayerIdMovedToDeckId":{},"PlayerIdToAssignedUpsellPackageId":{},"PlayerIdToAssignedGunId":{}
        """;

    /// <summary>
    /// Member names parted by spaces. The main test splits them and compares them in order, so a
    /// reordered answer fails as well as a missing member.
    /// </summary>
    private const string Managed = "FailedPlayersToChangeUpsellAssignment FailedAssignmentNotEnoughBattleCoins";
    private const string Lobby =
        "ScoreToWinEnabled ScoreToWin NightMode KidsMode FriendlyFire Lives MaxHealth StartingArmor MaxArmor AutoRespawn " +
        "Volume RankedWeapon " +
        "UnlimitedAmmo PrimaryWeaponTypeId SecondaryWeaponTypeId MeleeWeaponTypeId AbilityLeftButtonWeaponTypeId " +
        "AbilityModeButtonWeaponTypeId " +
        "AbilityRightButtonWeaponTypeId AvailableWeaponTypeIds";

    /// <summary>What is asked of a running game, and the members of the answer. OK stands for a success without more.</summary>
    private static readonly (string Type, string Members, string Answer)[] Requests =
    [
        ("GET_IS_ADMINISTRATOR", "\"AccountId\":7", "Confirmed"),
        ("GET_ARENA_INFO", "", "ArenaId Name"),
        ("GET_PLAYER_REGISTRATION", "\"PlayerId\":1001", "Registered"),
        ("GET_PLAYER_PROFILE", "\"PlayerId\":1001", "Level Experience MaxExperience Wins Loses Kills Deaths Accuracy Membership"),
        ("GET_PLAYER_ENTITY_DATA", "\"GameExistenceSign\":\"Current\",\"PlayersId\":[$player]", "Players"),
        ("REGISTER_PLAYER",
            "\"PlayerId\":1004,\"Nickname\":\"New\",\"FirstName\":\"Ida\",\"LastName\":null,\"IsMale\":false,\"Level\":1," +
            "\"Experience\":0,\"Wins\":0," +
            "\"Loses\":0,\"Kills\":0,\"Deaths\":0,\"Shots\":0,\"OutHits\":0,\"Membership\":true", ""),
        ("ENTER_PLAYER_TO_ARENA", "\"PlayerId\":1004,\"DeckId\":4", "OK"),
        ("ADD_PLAYERS_TO_POOL", "\"PlayerIds\":[1004],\"DeckId\":3", "OK"),
        ("ADD_PLAYER_TO_TEAM", $"\"PlayerId\":1004,\"TeamId\":\"{Team}\",{Game}", "OK"),
        ("CHANGE_PLAYER_TEAM", $"\"PlayerId\":$player,\"NewTeamId\":\"{Team}\",{Game}", "OK"),
        ("SUBSCRIBE_TO_PLAYER_CHANGE_EVENTS", "\"PlayersId\":[$player]", "OK"),
        ("KILL_PLAYER", "\"PlayerId\":$player", "OK"),
        ("RESPAWN_PLAYER", "\"PlayerId\":$player", "OK"),
        ("SET_PLAYER_DATA",
            "\"Properties\":{\"Lives\":5,\"Health\":null,\"Ammo\":null,\"Magazines\":null,\"Kills\":null,\"Deaths\":null,\"Streak\":null," +
            "\"LongestStreaks\":null,\"Score\":null,\"WeaponSettings\":null,\"AssignedGun\":null},\"PlayerId\":$player", "OK"),
        ("END_PLAYER_GAME", "\"PlayerId\":$player", "OK"),
        ("RETURN_PLAYER_IN_GAME", "\"PlayerId\":$player", "OK"),
        ("BAN_PLAYER", "\"PlayerId\":$player", "OK"),
        ("RESET_PLAYER_GAME", "\"PlayerId\":$player", "OK"),
        ("START_PLAYER_GAME", "\"PlayerId\":$player", "OK"),
        ("RESET_PLAYERS_IN_GAME", $"\"PlayerIds\":[$player],{Game}", "OK"),
        ("START_DEFERRED_GAME_FOR_PLAYERS", $"\"PlayerIds\":[],{Game}", "OK"),
        ("UNSUBSCRIBE_FORM_PLAYER_CHANGE_EVENTS", "\"PlayersId\":[$player]", "OK"),
        ("ENABLE_MEDALS", "\"EnableMedals\":true", "OK"),
        ("GET_PLAYERS_IN_POOL", "", "Players"),
        ("REMOVE_PLAYERS_FROM_POOL", "\"PlayerIds\":[101]", "OK"),
        ("MANAGE_PLAYERS",
            $"{Game},\"PlayersToRemoveFromGame\":[],\"PlayerIdAddedToTeamId\":{{}},\"PlayerIdMovedToTeamId\":{{}},{Pool}", Managed),
        ("MANAGE_ONDECK_PLAYERS", Pool, Managed),
        ("DISTRIBUTE_GUNS_IN_DECK", "\"DeckId\":2,\"ArmoryIds\":[\"armory-blue\"]", "OK"),
        ("GET_GAME_CONFIGURATIONS", "", "GameTypes GameCategories IsContainsActivePlayers"),
        ("GET_PLAYERS_IN_ARENA", "", "Players"),
        ("GET_ACTIVE_GAME", "", "Game"),
        ("GET_PREVIOUS_GAME", "", "Game"),
        ("GET_GAME_LOBBY_SETTINGS", "\"GameTypeId\":\"team-battle\"", Lobby),
        ("SUBSCRIBE_TO_GAME_EVENTS", Game, "OK"),
        ("UNSUBSCRIBE_FORM_GAME_EVENTS", Game, "OK"),
        ("SET_TEAMS_SCORE", $"\"TeamIdToScore\":{{\"{Team}\":-5}},{Game}", "OK"),
        ("GET_REGISTERED_UBOX_DEVICES", "", "ArmoryColorToDeviceIds"),
        ("GET_ACTIVE_GAME_WEAPONS", Game, "Weapons"),
        ("GET_UBOX_DISPLAY_DATA", "\"DeviceId\":201", "Data"),
        ("SUBSCRIBE_TO_UBOX_EVENTS", "\"DeviceId\":201", "OK"),
        ("USE_ACCESSORY", $"{Game},{Box}", "OK"),
        ("SIMULATE_ACCESSORY_INPUT", $"\"Pressed\":true,{Game},{Box}", "OK"),
        ("UNSUBSCRIBE_FROM_UBOX_EVENTS", "\"DeviceId\":201", "OK"),
        ("GET_BATTLE_COINS_BALANCE", "", "Balance"),
        ("ASSIGN_UPSELL_PACKAGE", "\"PlayerId\":$player,\"UpsellPackageId\":1", "AssigningStatus"),
        ("DEASSIGN_UPSELL_PACKAGE", "\"PlayerId\":$player", "OK"),
        ("GET_UPSELL_PACKAGES", "", "Packages"),
        ("GET_UPSELL_ASSIGNING_INFO", "", "PackagesAssigningInfo"),
        ("GET_ARMORIES_INFO", "", "ArmoryInfos"),
        ("MAKE_GUN_FLASH", "\"GunId\":1", "OK"),
        ("GET_PREVIOUS_SESSION", "", "Players"),
        ("CLEAR_PLAYERS_SESSION", "", ""),
        ("GET_LEADERBOARD_SUMMARY", "", "RenewalTime LeaderboardTypeToPeriodStartAt"),
        ("GET_DATE_LEADERBOARD_DATA",
            "\"Limit\":30,\"Offset\":60,\"PeriodEnd\":\"2024-03-01T04:00:00.000Z\",\"LeaderboardType\":\"Monthly\"", "PlayersData"),
        ("GET_MANUAL_SCORING_CONFIGURATIONS", "", "GameTypes"),
        ("PLAY_MANUAL_SCORING_SOUND_REQUEST", "\"SoundName\":\"horn\"", ""),
        ("GET_ALL_WEAPONS", "", "RegularWeaponTypes MeleeWeaponTypes AbilityWeaponTypes"),
        ("PAUSE_GAME", Game, "OK"),
        ("END_GAME", Game, "OK"),
    ];

    /// <summary>Asked where they make sense: on the way to a game, at its end, or never answered at all.</summary>
    private static readonly string[] AskedElsewhere =
    [
        "AUTHORIZE_AS_ADMIN", "CREATE_GAME", "SETUP_GAME", "START_GAME", "REINITIATE_GAME", "UNPAUSE_GAME",
        "SET_MANUAL_END_GAME_RESULTS", "SET_MANUAL_PLAYER_END_GAME_RESULTS",
        "SHOW_CORRAN_MEDALS", "SHOW_CORRAN_LEADERBOARD", "ZORVEX_BUTTON_CLICKED", "CHANGE_PLAYERS_AVATAR",
    ];

    [Fact]
    public async Task Every_request_is_answered_from_the_state_of_the_arena()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);
        // The player's id is known only now, which is why the table holds $player in its place.
        var player = StartGame(arena);

        // Keeps the two lists complete. Both sides are sorted and keep their duplicates, so a type
        // has to be named here as often as Shapes names it: a new request type fails this line
        // until it gets a row above or a place in AskedElsewhere.
        Assert.Equal(Shapes.RequestTypes.Order(), Requests.Select(request => request.Type).Concat(AskedElsewhere).Order());
        // The order of the rows matters. Player 1004, for example, is registered, enters deck 4,
        // is put into deck 3 and only then joins a team; END_GAME stands last because the rows
        // before it need the running game.
        foreach (var (type, members, expected) in Requests)
        {
            var answer = await tablet.Ask(type, members.Replace("$player", $"{player}").ReplaceLineEndings(""));
            // Gives the arena a second and a half after each answer, so that what a request sets
            // going can move on before the next row.
            arena.Step(1.5);

            Assert.Equal(type, (string?)answer["Type"]);
            // An OK row checks the result code alone. Any other row lists the member names besides
            // the four common ones: "ArenaId Name" becomes two names, and an empty text becomes
            // none because empty entries are removed, so REGISTER_PLAYER may answer with nothing
            // but common members.
            if (expected == "OK")
                Assert.True((string?)answer["ResultCode"] == "Success", $"{type} fails");
            else
                Assert.Equal(expected.Split(' ', StringSplitOptions.RemoveEmptyEntries),
                    answer.Select(member => member.Key).Except(["Id", "Type", "GroupType", "Error"]));
        }

        // The rows also have to be acceptable to the arena: a request that gets its answer but is
        // noted as a breach fails here.
        Assert.Empty(arena.Breaches);
    }

    /// <summary>
    /// The player stands in the first team of the game. The first row adds him to a team as if he
    /// had none, the second claims that his old team is t; both must lead to the same complaint
    /// about OldTeam.
    /// </summary>
    [Theory]
    [InlineData(""" "PlayerIdAddedToTeamId":{"$player":"t"},"PlayerIdMovedToTeamId":{} """)]
    [InlineData(""" "PlayerIdAddedToTeamId":{},"PlayerIdMovedToTeamId":{"$player":{"OldTeam":"t","NewTeam":null}} """)]
    public async Task A_move_from_a_team_that_the_player_is_not_in_is_a_breach_and_carried_out(string moves)
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);
        var player = StartGame(arena);

        await tablet.Ask(
            "MANAGE_PLAYERS", $"{Game},\"PlayersToRemoveFromGame\":[],{moves.Replace("$player", $"{player}")},{Pool}".ReplaceLineEndings(""));

        // Single fails on none and on more than one, so the request may cause no further breach.
        Assert.Contains($"the OldTeam of player {player}", Assert.Single(arena.Breaches));
    }

    [Fact]
    public async Task A_move_to_a_deck_of_somebody_who_is_at_home_is_a_breach_and_carried_out()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);

        // Turns the empty PlayerIdMovedToDeckId into {"1030":2}. The search text starts at Moved,
        // so PlayerIdAddedToDeckId stays empty.
        await tablet.Ask(
            "MANAGE_ONDECK_PLAYERS", Pool.Replace("MovedToDeckId\":{", "MovedToDeckId\":{\"1030\":2").ReplaceLineEndings(""));

        Assert.Contains("player 1030 is moved", Assert.Single(arena.Breaches));
    }

    /// <summary>
    /// Two game types end in ManualEnd and wait for a verdict, one on teams and one on players. The
    /// word Draw in place of a team id gives the outcome Draw.
    /// </summary>
    [Theory]
    [InlineData("referee-decides", "SET_MANUAL_END_GAME_RESULTS",
        """ "WinTeamId":"game-2-team-1","TeamIdToScore":{"game-2-team-1":3} """, "TeamsWin")]
    [InlineData("referee-decides", "SET_MANUAL_END_GAME_RESULTS", """ "WinTeamId":"Draw","TeamIdToScore":{} """, "Draw")]
    [InlineData("talent-show", "SET_MANUAL_PLAYER_END_GAME_RESULTS", """ "WinnerIds":[1001] """, "SinglePlayerWin")]
    public async Task The_operator_decides_where_the_arena_cannot(string gameType, string request, string verdict, string outcome)
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);
        StartGame(arena, gameType);

        // Has to come before END_GAME, so that the tablet is already subscribed when the state
        // changes.
        await tablet.Ask("SUBSCRIBE_TO_GAME_EVENTS", Game);
        await tablet.Ask("END_GAME", Game);
        // The verdict is sent only after the arena has reported ManualEnd, the state in which it
        // waits for one.
        Assert.Equal("ManualEnd", (string?)(await tablet.News("GAME_STATE_CHANGED"))["Game"]!["State"]);
        Assert.Equal("Success", (string?)(await tablet.Ask(request, $"{verdict},{Game}"))["ResultCode"]);
        // The results are looked for after two more seconds of arena time, not straight after the
        // verdict.
        arena.Step(2);

        Assert.Equal(outcome, (string?)(await tablet.News("GAME_OVER_RESULTS"))["ResultType"]);
    }

    /// <summary>
    /// The codes belong to the pass phrase and salt set in the test; whoever changes either needs a
    /// new code for the first row. The second row begins like the first and then differs, the third
    /// is only a piece of that beginning. Rejected codes must still get an answer, with Fault as
    /// its result.
    /// </summary>
    [Theory]
    [InlineData("m9mom16g2cQ6/iSlneGbus7oRkhXRf/vEKqsshrlkoTUZGLR/24uLYawuNYSgN6l", "Success")]
    [InlineData("m9mom16g2cQ6/iSlneGbuveXP1TT1jBfNlK0QaUsQLFJ/a6SWpqt4qn0K2munkOv", "Fault")]
    [InlineData("m9mom16g2cQ6", "Fault")]
    [InlineData("operator", "Fault")]
    public async Task An_operator_signs_in_without_the_cloud(string code, string result)
    {
        await using var arena = new PracticeArena(
            new ArenaSettings { OfflinePassPhrase = "Sixteen4Letters0", CipherSalt = "Salt4Fourteen0" });
        await using var tablet = await TestTablet.Connect(arena);

        Assert.Equal(result, (string?)(await tablet.Ask("AUTHORIZE_AS_ADMIN", $"\"AuthCode\":\"{code}\""))["ResultCode"]);
    }

    /// <summary>Starts a game with the first deck and gives one of its players.</summary>
    private static int StartGame(PracticeArena arena, string gameType = "team-battle")
    {
        var type = GameTypes.Find(gameType)!;
        // Creating and forcing happen within one change, so the game goes to Playing without the
        // setup and start requests of a tablet.
        arena.Change(
            world => world.Games.Force(world.Games.Create(new GameSettings(type, type.Duration, type.Lobby), 1)!, GameState.Playing));
        // Eleven seconds of play pass, except for a type whose Duration is 0, which is handed over
        // at its very start.
        arena.Step(type.Duration == 0 ? 0 : 11);
        return arena.Ask(world => world.Games.Active!.Teams[0].Players[0].Id);
    }
}
