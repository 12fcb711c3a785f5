/*
 * Drives CorranGateway against a practice arena that listens at Arena.Address and obeys text
 * commands sent with Arena.Tell. The constructor points the client adapter at that address and
 * then activates the gateway, so a test starts by waiting for the Connected state. Get and Do turn
 * the listener-based calls into plain results by running Driver until the call has ended. On that
 * base the tests play a whole game, restart the server with another protocol version, and send
 * requests while the link is disturbed at random.
 */
using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Engine;
using Trevano;
using Trevano.Core;
using Xunit;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Tablet.Tests.Arena;

/// <summary>The gateway and the practice arena, each with its own reading of the protocol.</summary>
public sealed class PracticeArenaTests : PracticeTest
{
    /// <summary>
    /// Log records with "Unable to" in them. The whole-game test requires it to stay empty; the
    /// stress test provokes such records and does not look here.
    /// </summary>
    private readonly ConcurrentQueue<string> _unreadable = new();

    /// <summary>
    /// The order matters: the log is watched before anything can be received, and the address and
    /// version are set before Activate, which begins connecting.
    /// </summary>
    public PracticeArenaTests()
    {
        Logger.RecordRegistered += record =>
        {
            if (record.Record.Contains("Unable to")) _unreadable.Enqueue(record.Record);
        };
        CorranClientAdapter.FindServer = () => Arena.Address;
        CorranClientAdapter.ClientVersion = "6.1.40";
        Gateway.Activate();
    }

    private static CorranGateway Gateway => CorranGateway.Instance;

    /// <summary>
    /// Returns at once if the state already holds, so a test that wants to see a change must wait
    /// for the state in between as well.
    /// </summary>
    private void AwaitState(CorranClientState state) => Driver.Await(() => CorranClientAdapter.Instance.State == state);

    /// <summary>
    /// Counts faults beside results, so a refused call ends the wait and then fails in
    /// Assert.Single instead of hanging. It counts entries and not values, so a null result is
    /// still a result.
    /// </summary>
    private T Get<T>(AsyncCall<T> call)
    {
        var results = new List<T>();
        var faults = 0;
        call.AddListener(new AsyncListener<T>(results.Add, () => faults++));
        Driver.Await(() => results.Count + faults > 0);
        return Assert.Single(results);
    }

    /// <summary>
    /// Either end stops the wait; a fault is kept as false and fails the assertion.
    /// </summary>
    private void Do(EmptyAsyncCall call)
    {
        var ends = new List<bool>();
        call.AddListener(new EmptyAsyncListener(() => ends.Add(true), () => ends.Add(false)));
        Driver.Await(() => ends.Count > 0);
        Assert.True(ends[0]);
    }

    [Fact]
    public void Both_sides_understand_each_other_through_a_whole_game()
    {
        AwaitState(CorranClientState.Connected);
        var (arena, games, pool) = (Gateway.Arena, Gateway.Games, Gateway.PlayersPool);
        var news = new List<GameNotification>();
        games.GameNotificationReceived.Add(news.Add);
        // The new game's id is taken from this notification, because the response to CreateGame is
        // checked only for an error.
        ActiveGameDto? created = null;
        games.GameCreated.Add(notification => created = notification.Game);

        Assert.NotEqual("", Get(arena.GetArenaInfo()).Name);
        Assert.NotEmpty(Get(arena.GetPlayersInArena()));
        Assert.NotEmpty(Get(arena.GetArmoriesInfo()).SelectMany(armory => armory.GunInfos));
        Assert.NotEmpty(Get(arena.GetAllWeapons()).MeleeWeaponTypes);
        Assert.NotEmpty(Get(arena.GetUpsellPackages()));
        Assert.NotEmpty(Get(arena.GetLastSessionPlayers()));
        Assert.NotEqual(0, Get(arena.GetBattleCoinsBalance()).AvailableBalance);
        Assert.Equal(3, Get(arena.LoadArenaLeaderboardSummary()).LeaderboardTypeToPeriodStartAt.Count);
        Assert.NotEmpty(Get(arena.GetDateLeaderboardData(30, 0, Clock.UtcNow, DateLeaderboardRequestTypeDto.Weekly)).PlayersData);
        Assert.NotEmpty(Get(Gateway.UBoxDisplay.GetRegisteredUBoxDevices()));
        Assert.NotNull(Get(games.GetPreviousGame()));
        // The content of these two answers is left open; Get fails by itself if one ends in a
        // fault.
        Get(games.GetManualScoringConfigurations());
        Get(arena.GetUpsellPackageAssigningInfo());

        var type = Get(games.GetGameConfigurations()).GameTypes[0].Id;
        var lobby = Get(games.GetGameLobbySettings(type));
        var deck = Get(pool.GetPlayersInPool()).First(deck => deck.Value.Count > 1).Key;
        Do(pool.DistributeGunsInDeck(deck, Get(arena.GetArmoriesInfo()).Select(armory => armory.Id).ToList()));
        // The lobby settings go back as the server gave them. Of the fixed arguments, 60 is the
        // Duration, false and 0 leave the score to win disabled, and the last 0 is the
        // ActivationButtonIndex.
        Assert.Null(Get(games.CreateGame(type, deck, 60, false, 0, lobby.NightMode, lobby.KidsMode, lobby.FriendlyFire, lobby.Lives,
            lobby.MaxHealth, lobby.StartingArmor, lobby.AutoRespawn, lobby.Volume, lobby.RankedWeapon, lobby.UnlimitedAmmo,
            lobby.PrimaryWeaponTypeId, lobby.SecondaryWeaponTypeId, lobby.MeleeWeaponTypeId, lobby.AbilityLeftButtonWeaponTypeId,
            lobby.AbilityRightButtonWeaponTypeId, lobby.AbilityModeButtonWeaponTypeId, lobby.AvailableWeaponTypeIds, 0)).Error);
        // The notification is waited for separately, as it need not have arrived together with the
        // response.
        Driver.Await(() => created is not null);
        var game = created!.Id;
        Do(games.SubscribeToGameNotifications(game));
        var player = Get(games.GetActiveGame()).Message!.Teams.SelectMany(team => team.Players).First().Profile.Id;
        Do(games.SubscribeToPlayerChangeNotifications([player]));
        Assert.Equal(player, Get(games.GetPlayerEntitiesData([player], GameExistenceSign.Current)).Single().MainInfo.Id);
        Get(games.GetGameWeapons(game));

        Arena.Tell("step 5");
        Assert.Null(Get(games.SetupGame(game)).Error);
        Arena.Tell("step 5");
        Assert.Null(Get(games.StartGame(game)).Error);
        // Ten steps of 10 make 100, against the Duration of 60 given to CreateGame.
        for (var i = 0; i < 10; i++) Arena.Tell("step 10");
        Driver.Await(() => news.Any(notification => notification is GameOverResultsNotification));

        Assert.Contains(news, notification => notification is TeamScoreChangedNotification);
        Assert.Contains(news, notification => notification is PlayerChangedNotification);
        Assert.Null(Get(games.GetActiveGame()).Message);
        // Asks both sides: the arena for the breaches it noted, the tablet for messages it could
        // not read.
        Assert.Equal("[]", Arena.Tell("breaches"));
        Assert.Empty(_unreadable);
    }

    [Fact]
    public void Comes_back_with_the_server_and_says_when_versions_differ()
    {
        AwaitState(CorranClientState.Connected);
        Arena.Tell("down");
        // Proves that the loss was noticed before the server returns; the version is changed while
        // it is down, so the next connection meets 64 instead of the client's 63.
        AwaitState(CorranClientState.Connecting);
        Arena.Tell("protocol 64 6.2.0");
        Arena.Tell("up");
        Driver.Seconds(1);
        AwaitState(CorranClientState.Incompatible);
        Assert.Equal(new IncompatibleVersionInformation(64, "6.2.0"), CorranClientAdapter.Instance.IncompatibleVersionInfo);
    }

    [Fact]
    public void No_answer_is_lost_and_no_caller_left_waiting_whatever_goes_wrong()
    {
        Log.Allow("Unable to process received message");
        Log.Allow("Unable to deserialize message");
        string[] troubles =
        [
            "packing CutFrames", "packing JoinFrames", "packing CutLines", "packing JoinLines", "packing Whole",
            "damage Payload", "damage Truncated", "damage Length", "damage Text",
            "refuse", "ignore", "delay 0.05", "close", "close-after-send",
        ];
        // The fixed seed repeats the same order of troubles and pauses, though real timing still
        // varies.
        var chance = new Random(1);
        int asked = 0, answered = 0, refused = 0;

        // a longer run by hand shows leaks better
        var rounds = int.Parse(Environment.GetEnvironmentVariable("STRESS_ROUNDS") ?? "60", CultureInfo.InvariantCulture);
        for (var round = 0; round < rounds; round++)
        {
            Arena.Tell(troubles[chance.Next(troubles.Length)]);
            // Counting down from 0 to 4 through zero gives one to five requests a round.
            for (var i = chance.Next(5); i >= 0; i--)
            {
                asked++;
                // Sign adds 1 for a list with players and 0 for an empty one, so an empty answer
                // counts as lost in the final sum.
                Gateway.Arena.GetPlayersInArena().AddListener(new(players => answered += Math.Sign(players.Count), () => refused++));
            }
            Driver.Breathe(chance.Next(30));
            // About two rounds in three go on without waiting, so requests are also made while the
            // link is broken.
            if (chance.Next(3) == 0) Recover();
        }
        // Outlasts the response timeout of 5 and even the longer one of 60 that some requests
        // have, so no call is still open when the counts are compared.
        Driver.Seconds(61);
        Recover();

        Assert.Equal(asked, answered + refused);
        // Keeps the sum above from passing on refusals alone: 60 rounds need at least 16 answers.
        Assert.True(answered > rounds / 4, $"{answered} answers to {asked} requests");
        Assert.Equal("1", Arena.Tell("connections"));
        Assert.True(Driver.Stage.FindAll<Component>(includeInactive: true).Count < 30);

        // a spoiled length may leave the link waiting until it takes the server for dead
        void Recover() => Driver.Await(() => CorranClientAdapter.Instance.State == CorranClientState.Connected, speed: 20);
    }
}
