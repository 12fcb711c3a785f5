/*
 * Tests CorranGateway and the client adapter below it against a scripted arena, which records the
 * requests and answers only when a test tells it to. The constructor sets the server address and
 * client version, and Start then activates the gateway and lets the connection settle. From there
 * a test calls gateway operations and inspects Arena.Requests, or plays the server through Reply,
 * Fail, Ask and Notify and checks what the listeners heard. LastRequest and Operate serve the
 * table-driven tests: one shortens a sent request to comparable text, the other starts an
 * operation by name and notes how it ended.
 */
using System;
using System.Collections.Generic;
using System.Net;
using Trevano.Core;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Tablet.Tests.Arena.Gateway;

public sealed class CorranGatewayTests : ScriptedTest
{
    /// <summary>
    /// xUnit builds a new instance for each test and each theory row, so these static adapter
    /// settings are put back every time, even after a test has replaced FindServer.
    /// </summary>
    public CorranGatewayTests()
    {
        // Requests stay open from here on, so that a test decides itself how and when a call ends.
        Arena.HoldAll();
        // FindServer is a delegate and is asked when an address is needed; a test can still
        // replace it before the gateway is first used.
        CorranClientAdapter.FindServer = () => new IPEndPoint(IPAddress.Loopback, 27012);
        CorranClientAdapter.ClientVersion = "6.1.40";
    }

    private static CorranGateway Gateway => CorranGateway.Instance;

    /// <summary>
    /// Kept out of the constructor because the test without a link must replace FindServer before
    /// anything connects. After Settle the adapter is Connected and requests can be sent.
    /// </summary>
    private void Start()
    {
        Gateway.Activate();
        Settle();
    }

    /// <summary>
    /// No Connect is called here: activation alone has to ask FindServer for the address and open
    /// the link with the complete configuration.
    /// </summary>
    [Fact]
    public void Connects_to_the_saved_server_by_itself()
    {
        Start();

        var timeouts = Arena.Configuration!.TimeoutRegister;
        Assert.Equal(27012, Arena.Address!.Port);
        // One tuple compares the four settings together, so a failure shows them side by side.
        Assert.Equal(("6.1.40", 63, 14, 5f), (Arena.Configuration.ClientVersion, Arena.Configuration.ProtocolVersion,
            Arena.Configuration.ConnectionIdleTimeout, Arena.Configuration.ResponseTimeout));
        // Timeouts are registered per request type. GET_ARMORIES_INFO has 60 of its own, while
        // GET_ARENA_INFO has no entry beside the general ResponseTimeout of 5.
        Assert.True(timeouts.TryGetTimeout("GET_ARMORIES_INFO", out var timeout) && timeout == 60);
        Assert.False(timeouts.TryGetTimeout("GET_ARENA_INFO", out _));
        Assert.Equal(CorranClientState.Connected, CorranClientAdapter.Instance.State);
    }

    [Fact]
    public void The_adapter_passes_the_servers_requests_on_once_however_often_it_connected()
    {
        Start();
        var heard = new List<Report>();
        // The listener is added once, between the two connections, so hearing a request twice
        // could only come from the adapter itself.
        CorranClientAdapter.Instance.RequestReceived.Add(heard.Add);
        // The second connection goes to another port. An adapter that subscribed again for each
        // connection and kept the old subscription would pass the same PING on twice.
        CorranClientAdapter.Instance.Connect(new IPEndPoint(IPAddress.Loopback, 27013));

        Arena.Ask("PING");

        Assert.Single(heard);
    }

    /// <summary>
    /// Pairs each operation with the request it must send, written as LastRequest shortens it.
    /// Names, values and member order all count. ManagePlayers, for example, takes the players
    /// leaving the pool, [1], before those leaving the game, [2], but the request writes the game's
    /// first; CreateGame takes the buttons as left, right, mode and writes left, mode, right.
    /// Distinct values in such rows reveal swapped arguments. Type names are compared letter for
    /// letter, so UNSUBSCRIBE_FORM_GAME_EVENTS stands as the request type spells it. A new
    /// operation needs a row here.
    /// </summary>
    [Fact]
    public void Each_operation_sends_its_request()
    {
        Start();
        var (arena, games, pool) = (Gateway.Arena, Gateway.Games, Gateway.PlayersPool);
        var (accounts, boxes) = (Gateway.Accounts, Gateway.UBoxDisplay);
        // Shared by many rows, which rely on it staying unchanged; two ids also show that the
        // order in a list is kept.
        List<int> ids = [7, 8];
        // Used for both score requests, where the key becomes a member name: {'t':5}.
        var scores = new Dictionary<string, int> { ["t"] = 5 };
        var weapons = new List<string> { "w" };

        (Func<IAsyncCall> Operation, string Request)[] expected =
        [
            (() => arena.GetArenaInfo(), "GET_ARENA_INFO"),
            (() => arena.IsAdministrator(3), "GET_IS_ADMINISTRATOR,'AccountId':3"),
            (() => arena.AuthorizeAsAdministrator("code"), "AUTHORIZE_AS_ADMIN,'AuthCode':'code'"),
            (() => arena.ClearPlayersSession(), "CLEAR_PLAYERS_SESSION"),
            (() => arena.GetPlayersInArena(), "GET_PLAYERS_IN_ARENA"),
            (() => arena.MakeSelectedGunFlash(4), "MAKE_GUN_FLASH,'GunId':4"),
            (() => arena.GetArmoriesInfo(), "GET_ARMORIES_INFO"),
            (() => arena.GetBattleCoinsBalance(), "GET_BATTLE_COINS_BALANCE"),
            (() => arena.GetUpsellPackages(), "GET_UPSELL_PACKAGES"),
            (() => arena.GetUpsellPackageAssigningInfo(), "GET_UPSELL_ASSIGNING_INFO"),
            (() => arena.AssignUpsellPackage(7, 2), "ASSIGN_UPSELL_PACKAGE,'PlayerId':7,'UpsellPackageId':2"),
            (() => arena.DeassignUpsellPackage(7), "DEASSIGN_UPSELL_PACKAGE,'PlayerId':7"),
            (() => arena.LoadArenaLeaderboardSummary(), "GET_LEADERBOARD_SUMMARY"),
            (() => arena.GetDateLeaderboardData(30, 60, new DateTime(2026, 3, 5), DateLeaderboardRequestTypeDto.Weekly),
                "GET_DATE_LEADERBOARD_DATA,'Limit':30,'Offset':60,'PeriodEnd':'2026-03-05T00:00:00.000Z','LeaderboardType':'Weekly'"),
            (() => arena.GetLastSessionPlayers(), "GET_PREVIOUS_SESSION"),
            (() => arena.GetAllWeapons(), "GET_ALL_WEAPONS"),

            (() => games.GetGameConfigurations(), "GET_GAME_CONFIGURATIONS"),
            (() => games.GetManualScoringConfigurations(), "GET_MANUAL_SCORING_CONFIGURATIONS"),
            (() => games.PlayManualScoringSound("horn"), "PLAY_MANUAL_SCORING_SOUND_REQUEST,'SoundName':'horn'"),
            (() => games.CreateGame("type", 2, 600, true, 50, true, false, true, 3, 100, 20, false, 1, true, false,
                    "primary", "secondary", "melee", "left", "right", "mode", weapons, 4),
                "CREATE_GAME,'GameTypeId':'type','ActiveDeckId':2,'Duration':600,'ScoreToWinEnabled':true,'ScoreToWin':50,"
                + "'NightMode':true,'KidsMode':false,'FriendlyFire':true,'Lives':3,'MaxHealth':100,'StartingArmor':20,"
                + "'AutoRespawn':false,'Volume':1,'RankedWeapon':true,'UnlimitedAmmo':false,'PrimaryWeaponTypeId':'primary',"
                + "'SecondaryWeaponTypeId':'secondary','MeleeWeaponTypeId':'melee','AbilityLeftButtonWeaponTypeId':'left',"
                + "'AbilityModeButtonWeaponTypeId':'mode','AbilityRightButtonWeaponTypeId':'right',"
                + "'AvailableWeaponTypeIds':['w'],'ActivationButtonIndex':4"),
            (() => games.SetupGame("g"), "SETUP_GAME,'GameId':'g'"),
            (() => games.ReinitiateGame("g"), "REINITIATE_GAME,'GameId':'g'"),
            (() => games.StartGame("g"), "START_GAME,'GameId':'g'"),
            (() => games.EndGame("g"), "END_GAME,'GameId':'g'"),
            (() => games.Pause("g"), "PAUSE_GAME,'GameId':'g'"),
            (() => games.UnPause("g"), "UNPAUSE_GAME,'GameId':'g'"),
            (() => games.ShowCorranMedals("g"), "SHOW_CORRAN_MEDALS,'GameId':'g'"),
            (() => games.ShowCorranLeaderboard("g"), "SHOW_CORRAN_LEADERBOARD,'GameId':'g'"),
            (() => games.SetManualEndGameResults("g", "t", scores),
                "SET_MANUAL_END_GAME_RESULTS,'WinTeamId':'t','TeamIdToScore':{'t':5},'GameId':'g'"),
            (() => games.SetManualPlayerEndGameResults("g", [7]), "SET_MANUAL_PLAYER_END_GAME_RESULTS,'WinnerIds':[7],'GameId':'g'"),
            (() => games.SubscribeToGameNotifications("g"), "SUBSCRIBE_TO_GAME_EVENTS,'GameId':'g'"),
            (() => games.UnsubscribeFromGameNotifications("g"), "UNSUBSCRIBE_FORM_GAME_EVENTS,'GameId':'g'"),
            (() => games.SetTeamsScore("g", scores), "SET_TEAMS_SCORE,'TeamIdToScore':{'t':5},'GameId':'g'"),
            (() => games.EnableCorranMedalsScreen(true), "ENABLE_MEDALS,'EnableMedals':true"),
            (() => games.GetActiveGame(), "GET_ACTIVE_GAME"),
            (() => games.GetPreviousGame(), "GET_PREVIOUS_GAME"),
            (() => games.ChangePlayerTeam(7, "g", "t"), "CHANGE_PLAYER_TEAM,'PlayerId':7,'NewTeamId':'t','GameId':'g'"),
            (() => games.AddPlayerToTeam(7, "g", "t"), "ADD_PLAYER_TO_TEAM,'PlayerId':7,'TeamId':'t','GameId':'g'"),
            (() => games.StartDeferredGameForPlayers("g", ids), "START_DEFERRED_GAME_FOR_PLAYERS,'PlayerIds':[7,8],'GameId':'g'"),
            (() => games.ResetPlayers("g", ids), "RESET_PLAYERS_IN_GAME,'PlayerIds':[7,8],'GameId':'g'"),
            (() => games.GetPlayerEntitiesData(ids, GameExistenceSign.Previous),
                "GET_PLAYER_ENTITY_DATA,'GameExistenceSign':'Previous','PlayersId':[7,8]"),
            (() => games.PlayerStartGame(7), "START_PLAYER_GAME,'PlayerId':7"),
            (() => games.PlayerEndGame(7), "END_PLAYER_GAME,'PlayerId':7"),
            (() => games.PlayerKill(7), "KILL_PLAYER,'PlayerId':7"),
            (() => games.PlayerRespawn(7), "RESPAWN_PLAYER,'PlayerId':7"),
            (() => games.PlayerReset(7), "RESET_PLAYER_GAME,'PlayerId':7"),
            (() => games.PlayerBan(7), "BAN_PLAYER,'PlayerId':7"),
            (() => games.PlayerReturnInGame(7), "RETURN_PLAYER_IN_GAME,'PlayerId':7"),
            (() => games.SubscribeToPlayerChangeNotifications(ids), "SUBSCRIBE_TO_PLAYER_CHANGE_EVENTS,'PlayersId':[7,8]"),
            (() => games.UnsubscribeFromPlayerChangeNotifications(ids), "UNSUBSCRIBE_FORM_PLAYER_CHANGE_EVENTS,'PlayersId':[7,8]"),
            (() => games.ChangePlayerData(7, new PlayerPropertiesDto { Health = 9 }),
                "SET_PLAYER_DATA,'Properties':{'Lives':null,'Health':9,'Ammo':null,'Magazines':null,'Kills':null,'Deaths':null,"
                + "'Streak':null,'LongestStreaks':null,'Score':null,'WeaponSettings':null,'AssignedGun':null},'PlayerId':7"),
            (() => games.ZorvexButtonClicked(null, "horn", 2, ButtonTypeDto.Sound),
                "ZORVEX_BUTTON_CLICKED,'TeamColor':null,'SoundName':'horn','Score':2,'ButtonType':'Sound'"),
            (() => games.GetGameWeapons("g"), "GET_ACTIVE_GAME_WEAPONS,'GameId':'g'"),
            (() => games.GetGameLobbySettings("type"), "GET_GAME_LOBBY_SETTINGS,'GameTypeId':'type'"),

            (() => pool.GetPlayersInPool(), "GET_PLAYERS_IN_POOL"),
            (() => pool.DeletePlayersFromPool(ids), "REMOVE_PLAYERS_FROM_POOL,'PlayerIds':[7,8]"),
            (() => pool.ManagePlayers("g", [1], [2], new() { [3] = 4 }, new() { [5] = 6 }, new() { [7] = "t" },
                    new() { [8] = new() { OldTeam = "a", NewTeam = null } }, new() { [9] = null }, new() { [10] = 11 }),
                "MANAGE_PLAYERS,'GameId':'g','PlayersToRemoveFromGame':[2],'PlayerIdAddedToTeamId':{'7':'t'},"
                + "'PlayerIdMovedToTeamId':{'8':{'OldTeam':'a','NewTeam':null}},'PlayersToRemoveFromPool':[1],"
                + "'PlayerIdAddedToDeckId':{'3':4},'PlayerIdMovedToDeckId':{'5':6},"
                + "'PlayerIdToAssignedUpsellPackageId':{'9':null},'PlayerIdToAssignedGunId':{'10':11}"),
            (() => pool.ManageOnDeckPlayers([1], new() { [3] = 4 }, new() { [5] = 6 }, new() { [9] = null }, new() { [10] = 11 }),
                "MANAGE_ONDECK_PLAYERS,'PlayersToRemoveFromPool':[1],'PlayerIdAddedToDeckId':{'3':4},'PlayerIdMovedToDeckId':{'5':6},"
                + "'PlayerIdToAssignedUpsellPackageId':{'9':null},'PlayerIdToAssignedGunId':{'10':11}"),
            (() => pool.EnterPlayerToArena(7, 2), "ENTER_PLAYER_TO_ARENA,'PlayerId':7,'DeckId':2"),
            (() => pool.AddPlayersToPool(ids, 2), "ADD_PLAYERS_TO_POOL,'PlayerIds':[7,8],'DeckId':2"),
            (() => pool.DistributeGunsInDeck(2, ["a"]), "DISTRIBUTE_GUNS_IN_DECK,'DeckId':2,'ArmoryIds':['a']"),
            (() => pool.ChangePlayersAvatar(7), "CHANGE_PLAYERS_AVATAR,'PlayerId':7"),

            (() => accounts.GetPlayerProfile(7), "GET_PLAYER_PROFILE,'PlayerId':7"),
            (() => accounts.GetPlayerRegistration(7), "GET_PLAYER_REGISTRATION,'PlayerId':7"),

            (() => boxes.GetRegisteredUBoxDevices(), "GET_REGISTERED_UBOX_DEVICES"),
            (() => boxes.GetUBoxDisplayData(3), "GET_UBOX_DISPLAY_DATA,'DeviceId':3"),
            (() => boxes.UseAccessory("a", "g"), "USE_ACCESSORY,'AccessoryId':'a','GameId':'g'"),
            (() => boxes.SimulateAccessoryInput("a", "g", true), "SIMULATE_ACCESSORY_INPUT,'Pressed':true,'AccessoryId':'a','GameId':'g'"),
            (() => boxes.SubscribeToUBoxEvents(3), "SUBSCRIBE_TO_UBOX_EVENTS,'DeviceId':3"),
            (() => boxes.UnsubscribeFromUBoxEvents(3), "UNSUBSCRIBE_FROM_UBOX_EVENTS,'DeviceId':3"),
        ];

        // Assert.All runs through the whole table and gathers the failures, so one wrong row does
        // not hide the next.
        Assert.All(expected, row =>
        {
            // The returned call is dropped without a listener: the request has to go out when the
            // operation is called, not when someone begins to listen.
            row.Operation();
            // Relies on the operation having sent its request last, so an operation that sends
            // nothing is caught by the previous row's text.
            Assert.Equal(row.Request, LastRequest());
        });
    }

    /// <summary>
    /// Each row names an operation, the type and payload of the response, and the one end expected.
    /// Pause respects a ResultCode of Fault, but Deassign ends as done with the same code. A
    /// response of another type is a fault, as when Pause gets GET_ACTIVE_GAME. A null game is a
    /// proper answer and not a fault. The Scoring row shows that a response of the right type can
    /// still end in a fault because of its content.
    /// </summary>
    [Theory]
    [InlineData("Pause", "PAUSE_GAME", "'ResultCode':'Success'", "done")]
    [InlineData("Pause", "PAUSE_GAME", "'ResultCode':'Fault'", "fault")]
    [InlineData("Pause", "GET_ACTIVE_GAME", "", "fault")]
    [InlineData("Deassign", "DEASSIGN_UPSELL_PACKAGE", "'ResultCode':'Fault'", "done")]
    [InlineData("IsAdministrator", "GET_IS_ADMINISTRATOR", "'Confirmed':false", "False")]
    [InlineData("IsAdministrator", "GET_ARENA_INFO", "", "fault")]
    [InlineData("GetActiveGame", "GET_ACTIVE_GAME", "'Game':null", "no game")]
    [InlineData("Scoring", "GET_MANUAL_SCORING_CONFIGURATIONS", "'GameTypes':[{'Id':'x'}]", "fault")]
    public void A_response_ends_its_call(string operation, string type, string payload, string expected)
    {
        // Allowed only in rows that end in a fault, so the rows that end well get no such
        // allowance.
        if (expected == "fault") Log.Allow("Unable to use the response");
        Start();
        var ends = new List<string>();
        // Must come before the reply, which is addressed to the newest request.
        Operate(operation, ends);

        // The reply goes out under the type of the request that was sent, while its body is built
        // from the row's type. That is how a response of the wrong kind can reach a waiting call.
        Arena.Reply(Arena.Requests[^1].Type, SampleArena.ReadResponse(Enum.Parse<CorranCustomerRequestType>(type), payload));

        // Checked without running a frame, so the call must end within Reply itself. The list must
        // hold exactly one entry; a second end would fail too.
        Assert.Equal([expected], ends);
    }

    /// <summary>As the server would see it, without its envelope.</summary>
    private string LastRequest()
    {
        // A serializer of its own writes the request again, so the check covers the text as well
        // as the record.
        var text = new MessageSerializer().Serialize(Arena.Requests[^1]);
        // The marker "Request" is 9 characters long with its quotes, so the slice starts right
        // behind it and leaves out the closing brace. From
        // ...,"GroupType":"Request","AccountId":3} remains ,"AccountId":3, which becomes
        // GET_IS_ADMINISTRATOR,'AccountId':3. This works because the changing Id is written before
        // GroupType and the request's own members after it. Single quotes spare the table its
        // escapes.
        return Arena.Requests[^1].Type + text[(text.IndexOf("\"Request\"", StringComparison.Ordinal) + 9)..^1].Replace('"', '\'');
    }

    /// <summary>
    /// Theory rows can carry only constants, so operations are chosen by name. Each end adds one
    /// word to the list: done, fault or the value as text. A name without a case starts nothing and
    /// leaves the list as it was.
    /// </summary>
    private static void Operate(string operation, List<string> ends)
    {
        void Fault() => ends.Add("fault");
        // Formats the value as text, so a false answer arrives as "False", which the theory row
        // expects.
        void Value<T>(T value) => ends.Add($"{value}");
        // Serves the calls that return no value; they differ only in done and fault.
        var done = new EmptyAsyncListener(() => ends.Add("done"), Fault);
        switch (operation)
        {
            case "Pause": Gateway.Games.Pause("g").AddListener(done); break;
            case "Deassign": Gateway.Arena.DeassignUpsellPackage(7).AddListener(done); break;
            case "IsAdministrator": Gateway.Arena.IsAdministrator(7).AddListener(new(Value, Fault)); break;
            case "GetActiveGame":
                // The report itself is present even without a game, so its Message is examined to
                // tell "no game" from a fault.
                Gateway.Games.GetActiveGame().AddListener(new(
                    report => ends.Add(report.Message is null ? "no game" : "game"), Fault));
                break;
            case "Scoring": Gateway.Games.GetManualScoringConfigurations().AddListener(new(Value, Fault)); break;
        }
    }

    /// <summary>
    /// Covers two ways to get no response: first no server address at all, then a link on which the
    /// request fails. Both calls write to the same list, so the last assertion also shows that
    /// neither ended twice.
    /// </summary>
    [Fact]
    public void A_call_without_response_or_without_link_ends_with_a_fault()
    {
        var ends = new List<string>();
        // Replaced before the gateway is first used, and Start is not called, so there is no link
        // when the first operation is made.
        CorranClientAdapter.FindServer = () => null;
        Operate("Pause", ends);
        // The fault must not come from inside the call or AddListener, where the caller would
        // still be busy setting up; it arrives within the next two frames.
        Assert.Empty(ends);
        Driver.Frames(2);
        Assert.Equal(["fault"], ends);

        // Gives the address directly, past FindServer, which still returns null.
        CorranClientAdapter.Instance.Connect(new IPEndPoint(IPAddress.Loopback, 1));
        Operate("IsAdministrator", ends);
        // This fault comes at once, without a frame in between, because the request had really
        // been sent and was waiting.
        Arena.Fail(CorranCustomerRequestType.GET_IS_ADMINISTRATOR);
        Assert.Equal(["fault", "fault"], ends);
    }

    /// <summary>
    /// Adds a listener to the gateway's events and then sends one notification after another. Each
    /// listener writes its own wording, so the text shows which event fired and which values it
    /// carried.
    /// </summary>
    [Fact]
    public void News_reaches_whom_it_concerns()
    {
        // Announced before the throwing listener below is added, since its exception ends up in
        // the log instead of reaching the sender.
        Log.Expect("a listener's fault");
        Start();
        // Shared by the listeners and emptied before each row.
        var heard = new List<string>();
        var (arena, games, pool, boxes) = (Gateway.Arena, Gateway.Games, Gateway.PlayersPool, Gateway.UBoxDisplay);
        arena.BattleCoinsBalanceChanged.Add(balance => heard.Add($"balance {balance.AvailableBalance}"));
        arena.BattleCoinsBalanceAdded.Add(coins => heard.Add($"coins {coins}"));
        arena.UpsellPackageAssigned.Add((player, package) => heard.Add($"assigned {player} {package}"));
        arena.UpsellPackageDeassigned.Add(player => heard.Add($"deassigned {player}"));
        // The new package comes first and the old id second: Id 3 replacing 2 gives "updated 3 2".
        arena.UpsellPackageUpdated.Add((package, old) => heard.Add($"updated {package.Id} {old}"));
        arena.UpsellPackagesReseted.Add(packages => heard.Add($"packages {packages.Count}"));
        // Connection and assignment are separate events about the same kind of device, so the
        // wording names which one was heard.
        arena.EquipmentDeviceConnectionChanged.Add(
            device => heard.Add($"{device.DeviceType} {device.DeviceId} connected {device.Connected}"));
        arena.EquipmentDeviceAssignmentChanged.Add(
            device => heard.Add($"{device.DeviceType} {device.DeviceId} assigned {device.Assigned}"));
        arena.ArmoryAdded.Add(armory => heard.Add($"armory {armory.Id}"));
        arena.ArmoryRemoved.Add(id => heard.Add($"no armory {id}"));
        arena.ArmoryChanged.Add(armory => heard.Add($"armory {armory.ArmoryId} {armory.ArmoryName} {armory.ArmoryColor}"));
        // Only the number of guns is noted: 'Guns':[{},{}] gives "armory a guns 2". Empty objects
        // are enough, because missing members keep their records' own values.
        arena.ItemsAddedToArmory.Add((id, guns) => heard.Add($"armory {id} guns {guns.Count}"));
        arena.ArmoriesReloaded.Add(armories => heard.Add($"armories {armories.Count}"));
        // Stands before the listener that writes "session", which must still be called although
        // this one throws.
        arena.GameSessionChanged.Add(() => throw new InvalidOperationException("a listener's fault"));
        arena.GameSessionChanged.Add(() => heard.Add("session"));
        arena.GameStatisticUploaded.Add(() => heard.Add("statistic"));
        games.GameCreated.Add(created => heard.Add($"created {created.Game.Id}"));
        // Hears news of any game, without a subscription or a filter on the tablet's side: a score
        // change for the game "other" arrives as it is. GAME_CREATED, however, goes to GameCreated
        // alone, or its row would hear two entries.
        games.GameNotificationReceived.Add(game => heard.Add($"game {game.GameId} {game.Type}"));
        // Fed by PLAYER_ENTITY_CHANGED; PLAYER_STATE_CHANGED is news of a game and goes to the
        // listener above.
        games.PlayerChanged.Add(player => heard.Add($"player {player.PlayerId}"));
        // The three pool events need different wordings, since two of them carry only a DeckId in
        // their rows.
        pool.PlayerAddedToPool.Add(player => heard.Add($"waits on {player.DeckId}"));
        pool.PlayerRemovedFromPool.Add(player => heard.Add($"left {player.PlayerId}"));
        pool.GunAssignmentChanged.Add(player => heard.Add($"gun on {player.DeckId}"));
        boxes.EventOccured.Add(box => heard.Add($"box {box.AccessoryId}"));

        (string Type, string Payload, string Expected)[] news =
        [
            ("BATTLE_COINS_BALANCE_CHANGED", "'Balance':{'AvailableBalance':5}", "balance 5"),
            ("BATTLE_COINS_BALANCE_ADDED", "'BattleCoinsAdded':6", "coins 6"),
            ("UPSELL_PACKAGE_ASSIGNED", "'PlayerId':7,'UpsellPackageId':2", "assigned 7 2"),
            ("UPSELL_PACKAGE_DEASSIGNED", "'PlayerId':7", "deassigned 7"),
            ("UPSELL_PACKAGE_UPDATED", "'Package':{'Id':3},'OldPackageId':2", "updated 3 2"),
            ("UPSELL_PACKAGES_RESETED", "'Packages':[{}]", "packages 1"),
            ("EQPT_DEVICE_CONNECTION_CHANGED", "'DeviceId':12,'DeviceType':'Gun','Connected':true", "Gun 12 connected True"),
            ("EQPT_DEVICE_ASSIGNMENT_CHANGED", "'DeviceId':3,'DeviceType':'UBox','Assigned':true", "UBox 3 assigned True"),
            ("ARMORY_ADDED", "'Armory':{'Id':'a'}", "armory a"),
            ("ARMORY_REMOVED", "'ArmoryId':'a'", "no armory a"),
            ("ARMORY_CHANGED", "'ArmoryId':'a','ArmoryName':'North','ArmoryColor':'Green'", "armory a North Green"),
            ("ITEMS_ADDED_TO_ARMORY", "'ArmoryId':'a','Guns':[{},{}]", "armory a guns 2"),
            ("ARMORIES_RELOAD", "'Armories':[{}]", "armories 1"),
            ("SESSION_CHANGED", "", "session"),
            ("GAME_STATISTIC_UPLOADED", "", "statistic"),
            ("GAME_CREATED", "'Game':{'Id':'g'}", "created g"),
            ("TEAM_SCORE_CHANGED", "'GameId':'other'", "game other TEAM_SCORE_CHANGED"),
            ("PLAYER_STATE_CHANGED", "'GameId':'g'", "game g PLAYER_STATE_CHANGED"),
            ("PLAYER_ENTITY_CHANGED", "'PlayerId':7", "player 7"),
            ("PLAYER_ADDED_TO_POOL", "'DeckId':2", "waits on 2"),
            ("PLAYER_REMOVED_FROM_POOL", "'PlayerId':7", "left 7"),
            ("GUN_ASSIGNMENT_CHANGED_IN_POOL", "'DeckId':2", "gun on 2"),
            ("ACCESSORY_EVENT_OCCURRED", "'EventContainer':{'AccessoryId':'b'}", "box b"),
        ];

        Assert.All(news, row =>
        {
            // Without this the entries of earlier rows would remain and the exact comparison would
            // fail.
            heard.Clear();
            Arena.Notify(row.Type, row.Payload);
            // The whole list is compared right after Notify, so the event must fire at once,
            // exactly once, and no other listener may hear it.
            Assert.Equal([row.Expected], heard);
        });
    }
}
