/*
 * Checks the lists of players that an operator sees: the pool, a game that is being prepared, a
 * running game, and lists to select from. A list is built from pool or game records, ApplySort
 * decides which rows show and in which order, and notifications then change it in place. Names and
 * Ids read the visible rows through Count and GetValue, whereas Values gives the players held,
 * also before the first ApplySort. Lists that follow the arena do so until they are disposed.
 */
using System.Collections.Generic;
using System.Linq;
using Trevano.Core;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Vorbelkantis.Tests.App.GameRecords;
using static Zorvex.CorranCustomer.AdminUsersFilterType;
using static Zorvex.CorranCustomer.AdminUsersSortType;
using static Zorvex.CorranCustomer.OnDeckUsersFilterType;
using PlayerState = Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.JoinedPlayerInGameStateDto;

namespace Vorbelkantis.Tests.App;

public sealed class PlayerListTests : ServiceTest
{
    /// <summary>
    /// One counter observes both a list and one of its rows, so a test has to zero it before it
    /// counts.
    /// </summary>
    private readonly Counter _redraws = new();

    private sealed class Counter : IObserver
    {
        public int Count { get; set; }
        public void OnObjectChanged(Observable observable) => Count++;
    }

    /// <summary>
    /// Crab, player 1, waits on both decks, so a list must merge him into one row that is found
    /// under either deck. Each read builds fresh records, which keeps lists from sharing them.
    /// </summary>
    private static Dictionary<int, List<PlayerInPoolDto>> Pool => new()
    {
        [2] = [Waiting(1, "Crab"), Waiting(2, "Bob")],
        [1] = [Waiting(3, "abby"), Waiting(1, "Crab")],
    };

    private static string Names(AdminUsersProxy list) =>
        string.Join(" ", Enumerable.Range(0, list.Count).Select(i => list.GetValue<PlayerProxyWithUpsells>(i)!.Nickname));

    private static string Ids(AdminUsersProxy list) =>
        string.Join(" ", Enumerable.Range(0, list.Count).Select(i => list.GetValue<PlayerProxy>(i)!.Id));

    [Fact]
    public void The_pool_is_searched_filtered_and_sorted()
    {
        var list = new AdminSortedUsersProxy(1, Pool);
        // Nothing is visible until ApplySort has run for the first time.
        Assert.Equal(0, list.Count);
        list.ApplySort("", All, OnDeck1, Nickname);
        // Case does not count in the order: by character code "abby" would come last, after
        // "Crab".
        Assert.Equal("abby Bob Crab", Names(list));
        list.ApplySort("ab", All, OnDeck1, Nickname);
        Assert.Equal("abby Crab", Names(list));
        list.ApplySort("", OnDeck, OnDeck2, Nickname);
        Assert.Equal("Bob Crab", Names(list));
        // Everyone in the pool stands on a deck, so Deferred finds nobody.
        list.ApplySort("", Deferred, OnDeck2, Nickname);
        Assert.Equal("", Names(list));
    }

    [Fact]
    public void Package_holders_that_are_loaded_again_reach_an_open_list()
    {
        AppController.Instance.Admin.Activate();
        Holders("{'PlayerId':1,'UpsellPackageId':5},{'PlayerId':2,'UpsellPackageId':5}");
        using var list = new AdminSortedUsersProxy(1, Pool);

        // The connection is lost and restored, with each state published to its observers, before
        // the holders are answered a second time.
        foreach (var state in new[] { CorranClientState.Disconnected, CorranClientState.Connected })
        {
            AppModel.Instance.CorranConnection.State = state;
            AppModel.Instance.CorranConnection.SetChangedAndCommit();
        }
        Holders("{'PlayerId':2,'UpsellPackageId':6},{'PlayerId':3,'UpsellPackageId':5}");

        // The second answer replaces the first as a whole: player 1 is missing from it and loses
        // package 5, player 2 goes from 5 to 6, and player 3 gains 5.
        Assert.Equal([null, 6, 5], list.Values.OrderBy(player => player.Id).Select(player => player.UpsellPackageId));

        void Holders(string holders) =>
            Reply(CorranCustomerRequestType.GET_UPSELL_ASSIGNING_INFO, $"'PackagesAssigningInfo':[{holders}]");
    }

    [Fact]
    public void The_pool_is_followed_until_the_list_is_disposed()
    {
        AppController.Instance.Admin.Activate();
        var list = new AdminSortedUsersProxy(1, Pool);
        list.ApplySort("", All, OnDeck1, Nickname);
        list.AddObserver(_redraws);

        // The package is assigned before player 4 is in the pool, so it must be remembered and
        // given to his row when he comes.
        Notify(new UpsellPackageAssignedNotification { PlayerId = 4, UpsellPackageId = 9 });
        Notify(new PlayerAddedToPoolNotification { Player = Waiting(4, "Dan", gun: 7), DeckId = 0 });
        var dan = list.Values.Last();
        // Deck 0 in the notification means no deck, which the row shows as null. The newcomer is
        // the last of Values, on which the read above relies.
        Assert.Equal(("abby Bob Crab Dan", null, 9, 7), (Names(list), dan.DeckId, dan.UpsellPackageId, dan.AssignedGunIdForPlayerInPool));

        dan.AddObserver(_redraws);
        // From here on the counter must rise by exactly one for each piece of news about gun 7,
        // which is Dan's: first its armory, then its connection.
        _redraws.Count = 0;
        Notify(new ArmoryAddedNotification { Armory = new ArmoryInfoDto { Id = "a", GunInfos = [new GunInfoDto { Id = 7 }] } });
        Assert.Equal(1, _redraws.Count);
        Notify(new EquipmentDeviceConnectionChangedNotification { DeviceId = 7, Connected = true });
        Assert.Equal(2, _redraws.Count);
        // The record carries no gun, and that takes the assigned one away.
        Notify(new GunAssignmentChangedInPoolNotification { Player = Waiting(4) });
        Assert.Null(dan.AssignedGunIdForPlayerInPool);
        Notify(new UpsellPackageDeassignedNotification { PlayerId = 4 });
        Assert.Null(dan.UpsellPackageId);

        Notify(new PlayerRemovedFromPoolNotification { PlayerId = 2 });
        Assert.Equal("abby Crab Dan", Names(list));
        // After the disposal the list keeps its last rows, so the removal of player 1 no longer
        // shows.
        list.Dispose();
        Notify(new PlayerRemovedFromPoolNotification { PlayerId = 1 });
        Assert.Equal("abby Crab Dan", Names(list));
    }

    [Fact]
    public void A_newcomer_stands_in_order_also_where_all_others_have_just_got_a_team()
    {
        using var list = new AdminSortedUsersProxy(1, Pool);
        list.ApplySort("", OnDeck, OnDeck2, Nickname);
        Assert.Equal("Bob Crab", Names(list));
        // Values also holds abby of the other deck, so all three get a team. KeepRow lets Bob and
        // Crab stay visible under the OnDeck filter although they now have one, and Cid must still
        // find his place between them.
        foreach (var player in list.Values)
        {
            player.TeamId = "red";
            list.KeepRow(player);
        }

        Notify(new PlayerAddedToPoolNotification { Player = Waiting(4, "Cid"), DeckId = 2 });
        Assert.Equal("Bob Cid Crab", Names(list));
    }

    [Fact]
    public void A_game_is_followed_and_its_full_teams_are_known()
    {
        var game = Game("g", GameStateDto.Initiated, Team("red", Player(10, gun: 5)), Team("blue"));
        var list = new AdminSortedUsersProxy(1, game);
        list.AddPool(Pool);
        list.ApplySort("", InGame, OnDeck1, GunId);
        // One player leaves the red team open; the second, added below, fills it.
        Assert.True(list.Teams[0].IsAvailable);

        // For a moment player 1 is in the game and in the pool at once. His row must end up
        // without a deck and located in the game.
        Notify(new PlayerAddedToGameNotification { GameId = "g", Player = Player(1), NewTeamId = "red" });
        // the arena may tell of the two halves of a move in any order
        Notify(new PlayerRemovedFromPoolNotification { PlayerId = 1 });
        // In the order by gun, player 10 with gun 5 comes first and player 1 without a gun last.
        Assert.Equal(("10 1", false), (Ids(list), list.Teams[0].IsAvailable));
        var row = list.PlayersInTeam("red").First(player => player.Id == 1);
        Assert.Equal((null, PlayerProxy.PlayerLocation.InGame), (row.DeckId, row.Location));

        Notify(new GunAttachedToPlayerNotification { GameId = "g", PlayerId = 1, Gun = new DeviceDto { Id = 3 } });
        // News of another game must not touch this one: the gun stays, so its Broken state can be
        // read below. With gun 3 player 1 now stands before gun 5.
        Notify(new GunDetachedFromPlayerNotification { GameId = "other", PlayerId = 1 });
        Notify(new GameDeviceStateChangedNotification { GameId = "g", DeviceId = 3, NewState = DeviceStateDto.Broken });
        Assert.Equal(("1 10", DeviceStateDto.Broken), (Ids(list), row.Gun!.State));
        Notify(new PlayerStateChangedNotification { GameId = "g", PlayerId = 1, NewState = PlayerState.Playing });
        Notify(new PlayerTeamChangedNotification { GameId = "g", PlayerId = 1, NewTeamId = "blue" });
        Assert.Equal((PlayerState.Playing, "blue", true), (row.PlayerInGameState, row.TeamId, list.Teams[0].IsAvailable));
        // A changed record replaces state and gun, here by Ready and none, but it names no team,
        // so blue remains.
        Notify(new PlayerChangedNotification { GameId = "g", Player = Player(1) });
        Assert.Equal((PlayerState.Ready, "blue", null), (row.PlayerInGameState, row.TeamId, row.Gun));
        Notify(new PlayerRemovedFromGameNotification { GameId = "g", PlayerId = 1 });
        Assert.Equal("10", Ids(list));
    }

    [Fact]
    public void A_running_game_is_shown_in_parts_with_the_waiting_players()
    {
        // The three players stand for three cases: 10 keeps the state he was made with, 11 is set
        // to Playing and 12 to GameOver.
        var game = Follow(Game("g", GameStateDto.Playing, Team("red", Player(10), Player(11), Player(12))));
        (game.Players[1].CurrentState, game.Players[2].CurrentState) = (PlayerState.Playing, PlayerState.GameOver);
        var list = new GameSortedUsersProxy(1, game);
        list.AddUsers(Pool);

        string Show(AdminUsersFilterType filter, OnDeckUsersFilterType deck = OnDeck1)
        {
            list.ApplySort("", filter, deck, Nickname);
            return Ids(list);
        }

        // In a running game InGame means playing, Finished means game over, and player 10, who is
        // neither, counts as Deferred. Waiting players are again parted by deck and sorted by
        // name, so abby and Crab give "3 1".
        Assert.Equal(("3 1", "2", "11", "10", "12"), (Show(OnDeck), Show(OnDeck, OnDeck2), Show(InGame), Show(Deferred), Show(Finished)));
        // Under All the waiting players come first and those of the game follow, with the order by
        // name kept inside each part.
        Assert.Equal("3 2 1 10 11 12", Show(All));

        // the game's record tells nothing of hidden teams, so their players come and go
        Notify(new PlayerTeamChangedNotification { GameId = "g", PlayerId = 10, NewTeamId = "referees" });
        Assert.Equal("3 2 1 11 12", Show(All));
        // A list built now from the same game must leave him out too, not just the one that saw
        // him go.
        Assert.DoesNotContain(new GameSortedUsersProxy(1, game).Values, static player => player.Id == 10);
        // His return to a known team must bring the row back, so moving to a hidden team may not
        // lose him for good.
        Notify(new PlayerTeamChangedNotification { GameId = "g", PlayerId = 10, NewTeamId = "red" });
        Assert.Equal("3 2 1 10 11 12", Show(All));
    }

    [Fact]
    public void Players_to_select_from_have_a_box_and_copies_lose_their_tick()
    {
        var game = Follow(Game("g", GameStateDto.ManualEnd, Team("red", Player(10), Player(11))));
        var list = new GameUsersProxy(1, "g", game.Players, game.Teams);
        Assert.All(list.Values, player => Assert.False(player.IsSelected));
        // The teams of this list carry no limit on players, which shows as 0.
        Assert.Equal(0, list.Teams[0].MaxPlayers);

        // One row is ticked so that the copy has something to drop; it starts unticked but keeps
        // the team of each player.
        list.Values.First().IsSelected = true;
        var copy = new AdminDeleteUsersProxy(list);
        copy.ApplySort("", All, OnDeck1, Nickname);
        Assert.Equal("10 11", Ids(copy));
        Assert.All(copy.Values, player => Assert.Equal((false, "red"), (player.IsSelected, player.TeamId)));
    }
}
