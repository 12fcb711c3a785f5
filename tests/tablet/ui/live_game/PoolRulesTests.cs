/*
 * Runs the pool screen against an arena whose answers, silences, failures and notifications are
 * scripted by the tests. The constructor has pool requests answered from _pool, and a test that
 * needs other players or replies arranges them before OpenPool, which triggers the first load.
 * Later edits of _pool stay unknown to the screen until it loads again, which is how news during
 * an outage is staged. Results are read from the nicknames on show, from the pending changes in
 * Model.Result or from the last request the arena received.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Trevano.Core;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.CorranCustomer.UI.OnDeckUsers.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

/// <summary>What the pool screen does when the arena is late, silent or has news of its own.</summary>
public sealed class PoolRulesTests : ScriptedTest
{
    /// <summary>
    /// Keys are deck ids. Player 1 stands in both decks, yet the tests expect him in deck 1 alone,
    /// so deck 2 lists just "Jordan (JJ)". Sorting by nickname gives Dan, Player 2, Player 10,
    /// while first names give Ann, Bo, Cy, that is Player 10, Dan, Player 2, so the two orders can
    /// be told apart.
    /// </summary>
    private readonly Dictionary<int, List<PlayerInPoolDto>> _pool = new()
    {
        [1] = [Waiting(1, "Player 10", "Ann", gun: 41), Waiting(2, "Player 2", "Cy"), Waiting(3, "Dan", "Bo", gun: 42)],
        [2] = [Waiting(4, "Jordan (JJ)", "Di"), Waiting(1, "Player 10", "Ann")],
    };

    /// <summary>
    /// The lambda reads _pool when a request arrives, so a list replaced or extended after
    /// construction is what the next load gets.
    /// </summary>
    public PoolRulesTests() =>
        Arena.Answers[GET_PLAYERS_IN_POOL] = request => new GetPlayersInPoolResponse { Id = request.Id, Players = _pool };

    private static OnDeckUsersSceneController Screen => Current<OnDeckUsersSceneController>();
    private static OnDeckUsersSceneModel Model => Screen.Model!;
    private static OnDeckUsersSceneMainSubview View => Screen.View.MainSubview;

    /// <summary>
    /// The row list can hold inactive rows, which are dropped, and the sibling index puts the rest
    /// in the order of display. The query runs anew at every use.
    /// </summary>
    private static IEnumerable<OnDeckPlayerListItem> Rows => View.LstUsers.RowList.Cast<OnDeckPlayerListItem>()
        .Where(static row => row.Host.Active).OrderBy(static row => row.Host.SiblingIndex);

    private static string Listed => string.Join(", ", Rows.Select(static row => row.playerListItem.txtNickname.Value));

    /// <summary>
    /// The cases fix how the text is read. "AN" ignores case and looks at nicknames, for it finds
    /// Dan but not Player 10, whose first name is Ann. "^p" works as a pattern for the beginning.
    /// "(" is no valid pattern and is taken literally: nothing matches in deck 1, but "Jordan (JJ)"
    /// does in deck 2.
    /// </summary>
    [Theory]
    [InlineData("", "Dan, Player 2, Player 10", false)]
    [InlineData("AN", "Dan", false)]
    [InlineData("^p", "Player 2, Player 10", true)]
    [InlineData("(", "", false)]
    public void The_search_narrows_every_deck(string search, string listed, bool isSecondDeckEmpty)
    {
        OpenPool();
        Retype("Search", search);

        Assert.Equal(listed, Listed);
        Assert.True(Shows($"Players: {Rows.Count()}"));
        // The second deck's tab must show the effect of the search while the first deck is still
        // on show.
        Assert.Equal(isSecondDeckEmpty, View.OnDeckTabs[1].Sign!.Color == OnDeckUsersSceneMainSubview.EmptyTabColor);
        Tap("On Deck 2");
        Assert.Equal(isSecondDeckEmpty ? "" : "Jordan (JJ)", Listed);
    }

    [Fact]
    public void Cancel_loads_the_pool_anew_and_keeps_search_and_order()
    {
        OpenPool();
        Choose("Velkan", "First Name");
        Retype("Search", "player");
        Delete("Player 2");
        Tap("Cancel");
        AwaitPool();

        // By nickname Player 2 would come first; Player 10 leads because the order by first name,
        // Ann before Cy, has survived the reload. Player 2 is back since his deletion was still
        // pending.
        Assert.Equal("Player 10, Player 2", Listed);
        // Loading a second time must not add the sort options to the list again.
        Assert.Equal(3, View.DrpSort.Options.Count);
        Assert.False(CanTap("Apply"));
        Assert.Equal(0, Arena.Count(MANAGE_ONDECK_PLAYERS));
    }

    [Fact]
    public void A_newcomer_who_slides_under_the_finger_is_not_tapped()
    {
        OpenPool();
        // The spot is measured before the newcomer arrives. Abe sorts ahead of Dan, so the press
        // begins on Dan's row and the release falls on Abe's, and neither may open the details
        // with their Proceed button.
        var place = Driver.MiddleOf(Rows.First().Host);
        Driver.PressAt(place);
        Notify(new PlayerAddedToPoolNotification { Player = Waiting(9, "Abe", "Al"), DeckId = 1 });
        Driver.Release(place);
        Settle();

        Assert.StartsWith("Abe", Listed);
        Assert.False(Shows("Proceed"));
    }

    [Fact]
    public void A_selection_ends_with_its_bulk_edit_also_for_rows_out_of_sight()
    {
        // Sixty players are more than the list shows at once, so "Select all" also has to reach
        // players without a visible row.
        _pool[1] = [.. Enumerable.Range(1, 60).Select(static id => Waiting(id, $"Player {id}", ""))];
        OpenPool();
        Tap("Bulk edit");
        Tap("Select all");
        Tap("Move to");
        // Deck 1 is on show and therefore not offered as a target.
        Assert.Equal([2, 3, 4], Driver.Stage.FindAll<ButtonWithId>().Select(static deck => deck.Id));
        // Escape closes the choice of decks but leaves the bulk edit and its selection, so Delete
        // can still be tapped. Cancel then ends both.
        Press(Key.Escape);
        Assert.True(CanTap("Delete"));
        Tap("Cancel");

        Tap("Bulk edit");
        Assert.False(CanTap("Delete"));
        Tap(Row("Player 3").playerListItem.goToggleSelect);
        Tap("Delete");
        // A tick left over from the first bulk edit, even on a row out of sight, would appear here
        // beside player 3.
        Assert.Equal([3], Model.Result.PlayersRemovedFromPool);
    }

    [Fact]
    public void The_decks_are_sorted_once_for_all_players_of_a_bulk_edit()
    {
        OpenPool();
        Tap("Bulk edit");
        Tap("Select all");
        var news = 0;
        // Listening starts after the selection, so the count covers the deletion alone: three
        // players go, and one notice is expected for them together.
        new Lifetime().Listen(Model.UsersProxy, () => news++);
        Tap("Delete");

        Assert.Equal((0, 1), (Rows.Count(), news));
    }

    [Fact]
    public void Another_deck_is_shown_from_its_top()
    {
        _pool[1] = [.. Enumerable.Range(1, 60).Select(static id => Waiting(id, $"One {id}", ""))];
        _pool[2] = [.. Enumerable.Range(61, 60).Select(static id => Waiting(id, $"Two {id}", ""))];
        OpenPool();
        Driver.Wheel(View.LstUsers.Host, -30);
        Settle();
        // The comma belongs to the check: "One 1" without it would also match "One 10".
        Assert.DoesNotContain("One 1,", Listed);

        Tap("On Deck 2");
        Assert.StartsWith("Two 61,", Listed);
    }

    [Fact]
    public void Newcomers_are_sent_as_added_and_those_of_the_pool_as_moved()
    {
        // A held request stays unanswered, so the screen remains in the middle of applying while
        // the test inspects what was sent.
        Arena.Hold(MANAGE_ONDECK_PLAYERS);
        OpenPool();
        Model.AddPlayerFromArena(Waiting(9, "Newcomer", "").Profile.ConvertToArenaInfo(), 4);
        Model.AddPlayerToPool(Find(2), 3);
        Tap("Apply");

        var sent = Arena.Last<ManageOnDeckPlayersRequest>();
        // Player 9 was not in the pool and counts as added, while player 2 came from deck 1 and
        // counts as moved; neither may appear in the other's dictionary.
        Assert.Equal(new Dictionary<int, int> { [9] = 4 }, sent.PlayerIdAddedToDeckId);
        Assert.Equal(new Dictionary<int, int> { [2] = 3 }, sent.PlayerIdMovedToDeckId);
    }

    /// <summary>
    /// Package 7 and gun 43 are pending when player 2 is deleted. The request must carry his
    /// removal alone, without assignments for someone leaving the pool.
    /// </summary>
    [Fact]
    public void A_deleted_player_takes_his_pending_package_and_gun_with_him()
    {
        Arena.Hold(MANAGE_ONDECK_PLAYERS);
        OpenPool();
        Model.ChangeUpsellAssignment(Find(2), 7);
        Model.ChangeGunAssignment(Find(2), 43);
        Delete("Player 2");
        Tap("Apply");

        var sent = Arena.Last<ManageOnDeckPlayersRequest>();
        Assert.Equal([2], sent.PlayersToRemoveFromPool);
        Assert.Empty(sent.PlayerIdToAssignedUpsellPackageId);
        Assert.Empty(sent.PlayerIdToAssignedGunId);
    }

    /// <summary>
    /// Player 2 has three pending changes: deck 3, gun 43 and package 7. Each notification settles
    /// its own kind. His arrival in deck 2 cancels the move but leaves gun 43, then gun 44 replaces
    /// 43, and the package alone keeps Apply enabled until his removal from the pool drops that
    /// too.
    /// </summary>
    [Fact]
    public void The_arena_s_word_replaces_a_pending_change_of_its_kind()
    {
        OpenPool();
        Model.AddPlayerToPool(Find(2), 3);
        Model.ChangeGunAssignment(Find(2), 43);
        Model.ChangeUpsellAssignment(Find(2), 7);

        Notify(new PlayerAddedToPoolNotification { Player = _pool[1][1], DeckId = 2 });
        Tap("On Deck 2");
        Assert.Equal("43", Row("Player 2").playerListItem.txtGunId.Value);
        // The notification names deck 1, yet his row is still found in deck 2, so news about a gun
        // does not move the player.
        Notify(new GunAssignmentChangedInPoolNotification { Player = Waiting(2, "Player 2", "Cy", gun: 44), DeckId = 1 });
        Assert.Equal("44", Row("Player 2").playerListItem.txtGunId.Value);
        Assert.True(CanTap("Apply"));

        Notify(new PlayerRemovedFromPoolNotification { PlayerId = 2 });
        Assert.Equal("Jordan (JJ)", Listed);
        Assert.False(CanTap("Apply"));
    }

    /// <summary>
    /// Player 1 starts with gun 41 and no package, and both detours lead back there. The model must
    /// compare with what the arena holds, not just record edits, or Apply would stay enabled.
    /// </summary>
    [Fact]
    public void Who_gets_back_what_he_had_is_not_changed()
    {
        OpenPool();
        foreach (var id in (int?[])[43, 41]) Model.ChangeGunAssignment(Find(1), id);
        foreach (var id in (int?[])[7, null]) Model.ChangeUpsellAssignment(Find(1), id);

        Assert.Empty(Model.UnassignedGunIds);
        Assert.False(CanTap("Apply"));
    }

    [Fact]
    public void A_package_that_gets_another_id_is_sent_with_that()
    {
        Arena.Answer(GET_UPSELL_PACKAGES, "'Packages':[{'Id':7,'Name':'Rookie','Upsells':[{'Name':'Ammo','Content':'x2'}]}]");
        OpenPool();
        Tap("Dan");
        Tap("Rookie");
        // The first renumbering meets a choice still open in the details, the second one a change
        // already pending after Proceed. The choice has to follow both, from 7 to 8 to 9.
        Renumber(7, 8);
        Tap("Proceed");
        Renumber(8, 9);

        Assert.Equal(new Dictionary<int, int?> { [3] = 9 }, Model.Result.PlayersUpsellsAssignment);
        Assert.Equal(9, Model.UsersProxy.Find(3)!.UpsellPackageId);

        void Renumber(int oldId, int id) => Notify(new UpsellPackageUpdatedNotification
        {
            OldPackageId = oldId,
            Package = new UpsellPackageDto { Id = id, Name = "Rookie" },
        });
    }

    /// <summary>
    /// Player 1 holds gun 41 in the arena, and 43 was merely a pending wish. Giving up both
    /// therefore frees 41 alone, until the arena reports it as player 3's.
    /// </summary>
    [Fact]
    public void A_gun_given_up_here_counts_as_free_until_the_arena_hands_it_out()
    {
        OpenPool();
        Model.ChangeGunAssignment(Find(1), 43);
        Model.ChangeGunAssignment(Find(1), null);
        Assert.Equal([41], Model.UnassignedGunIds);

        Notify(new GunAssignmentChangedInPoolNotification { Player = Waiting(3, "Dan", "Bo", gun: 41), DeckId = 1 });
        Assert.Empty(Model.UnassignedGunIds);
    }

    [Fact]
    public void While_Apply_is_under_way_no_edit_is_taken_and_its_failure_keeps_what_the_arena_has_not_done()
    {
        Arena.Hold(MANAGE_ONDECK_PLAYERS);
        OpenPool();
        Delete("Dan");
        Model.ChangeGunAssignment(Find(1), 43);
        Model.ChangeGunAssignment(Find(2), 44);
        Tap("Apply");
        // These attempts are made while the request is held; neither the tap on a row nor the
        // buttons may lead to an edit.
        Driver.Tap(Row("Player 2").playerListItem.selectPlayerButton);
        Press(Key.Escape);
        Assert.False(Shows("Proceed") || CanTap("Add more") || CanTap("Assign gun") || View.BtnBulk.IsInteractable);

        // The arena has carried out one of three changes before the failure: player 2 has gun 44.
        // The reload must find that wish fulfilled and drop it without a warning of loss, while
        // Dan's deletion and gun 43 for player 1 stay pending.
        _pool[1][1] = Waiting(2, "Player 2", "Cy", gun: 44);
        Fail(MANAGE_ONDECK_PLAYERS);
        CloseWarning("Unable to apply changes");
        AwaitPool();
        Assert.Equal("Player 2, Player 10", Listed);
        Assert.Equal([1], Model.Result.PlayersGunAssignment.Keys);
        Assert.False(Shows(PendingChanges.SomeChangesLost));
    }

    [Fact]
    public void Without_a_link_the_pool_waits_and_then_loads_by_itself_on_the_same_deck()
    {
        OpenPool();
        Tap("On Deck 2");
        LinkGoesDown();
        Driver.Seconds(0.2);
        Assert.True(Shows("No connection to corran") && View.BtnBack.IsInteractable);

        _pool[2].Add(Waiting(5, "Late", ""));
        // Requests made so far are taken away, so the count at the end covers the time after the
        // link's return and shows that the pool was loaded once.
        Arena.TakeRequests();
        LinkComesBack();
        AwaitPool();
        Assert.Equal("Jordan (JJ), Late", Listed);
        Assert.Equal(1, Arena.Count(GET_PLAYERS_IN_POOL));
    }

    [Fact]
    public void Changes_outlast_a_lost_link_and_Back_asks_before_it_drops_them()
    {
        OpenPool();
        Delete("Dan");
        LinkGoesDown();
        LinkComesBack();
        // Leaves time for the reload after the outage. Dan is still in _pool, so his absence from
        // the list shows that the pending deletion was put on top of the fresh data.
        Driver.Seconds(0.5);
        Assert.Equal("Player 2, Player 10", Listed);

        Press(Key.Escape);
        Await("You have unsaved changes that will be lost if you leave. Are you sure to proceed?");
        Tap("Confirm");
        Await<AdminSceneController>();
    }

    /// <summary>
    /// The wishes form a chain. Player 1 wants to swap 41 for 43, and player 2 wants the 41 this
    /// would free. Once the arena has given 43 to player 5, player 1 keeps 41 and both wishes fall.
    /// Player 3's change from 42 to 44 depends on neither and stays.
    /// </summary>
    [Fact]
    public void A_gun_that_was_handed_out_during_an_outage_is_promised_no_longer_nor_is_the_one_it_would_have_freed()
    {
        OpenPool();
        Model.ChangeGunAssignment(Find(1), 43);
        Model.ChangeGunAssignment(Find(2), 41);
        Model.ChangeGunAssignment(Find(3), 44);
        LinkGoesDown();
        _pool[2].Add(Waiting(5, "Late", "", gun: 43));
        LinkComesBack();
        CloseWarning(PendingChanges.SomeChangesLost);

        Assert.Equal([3], Model.Result.PlayersGunAssignment.Keys);
    }

    /// <summary>
    /// Package 7 was pending, but the arena now reports 8 for the player. Its assignment wins, the
    /// operator is warned once, and with nothing left to send Apply is disabled.
    /// </summary>
    [Fact]
    public void A_package_that_was_given_during_an_outage_replaces_the_chosen_one_with_a_word()
    {
        OpenPool();
        Model.ChangeUpsellAssignment(Find(2), 7);
        LinkGoesDown();
        Arena.Answer(GET_UPSELL_ASSIGNING_INFO, "'PackagesAssigningInfo':[{'PlayerId':2,'UpsellPackageId':8}]");
        LinkComesBack();
        CloseWarning(PendingChanges.SomeChangesLost);

        Assert.Equal(8, Model.UsersProxy.Find(2)!.UpsellPackageId);
        Assert.False(CanTap("Apply"));
    }

    [Fact]
    public void Who_has_given_up_his_changes_is_not_told_later_that_a_chosen_package_has_gone()
    {
        OpenPool();
        Model.ChangeUpsellAssignment(Find(2), 7);
        LinkGoesDown();
        // The package list is held back so that its answer arrives after the operator has left the
        // screen. It no longer contains the chosen package 7, which must not raise a message for
        // changes already given up.
        Arena.Hold(GET_UPSELL_PACKAGES);
        LinkComesBack();
        Tap("back");
        Tap("Confirm");
        Reply(GET_UPSELL_PACKAGES, "'Packages':[]");

        Assert.False(Shows("Message"));
    }

    [Fact]
    public void A_pool_that_cannot_be_loaded_leads_back_to_the_menu()
    {
        Arena.Ignore(GET_PLAYERS_IN_POOL);
        OpenMenu();
        Tap("Manage pool");
        CloseWarning("Can`t get players pool from corran");
        Await<AdminSceneController>();
    }

    [Fact]
    public void Add_more_catches_up_with_its_search_and_ticks_kept_and_newcomers_get_no_guns_before_Apply()
    {
        _pool.Clear();
        Arena.Answers[GET_PLAYERS_IN_ARENA] =
            request => new GetPlayersInArenaResponse { Id = request.Id, Players = [Waiting(9, "Newcomer", "").Profile] };
        OpenPool();
        // With this request unanswered the picker cannot finish loading. Once an answer is set,
        // the wait lasts slightly longer than the pause between repeated requests, so that the
        // next attempt gets it.
        Arena.Ignore(GET_ACTIVE_GAME);
        Tap("Add more");
        Assert.True(Shows("Loading..."));
        Arena.Answer(GET_ACTIVE_GAME, "");
        Driver.Seconds(RepeatedRequest.SecondsOfPause + 0.1);
        // The letter "e" occurs in both Newcomer and Late, so the player who turns up after the
        // outage passes the same search and can be awaited.
        Retype("Search", "e");
        Tap("Newcomer");

        LinkGoesDown();
        Arena.Answers[GET_PLAYERS_IN_ARENA] = request => new GetPlayersInArenaResponse
        {
            Id = request.Id,
            Players = [Waiting(8, "Late", "").Profile, Waiting(9, "Newcomer", "").Profile],
        };
        LinkComesBack();
        Await("Late");
        Assert.Equal("e", Screen.View.AddPlayersSubview.addPlayersComponent.View.SearchSortControl.SearchInput.Value);
        Tap("Add");
        Assert.True(Shows("Not Available"));

        Tap("Assign gun");
        // A newcomer whose addition is still pending does not count as a player who can be given a
        // gun.
        Assert.True(Shows("There is no players in On Deck, please add them and press Apply button first."));
    }

    /// <summary>
    /// Removal goes out as one request for players 1, 3 and 2 in the order of the dictionary.
    /// Additions are then grouped by target: 1 and 2 go to deck 2, and 3 follows to deck 4. A
    /// failed addition does not stop the next deck and still counts as a completed action, so the
    /// progress reaches its total.
    /// </summary>
    [Fact]
    public void A_move_in_steps_removes_everybody_and_then_fills_one_deck_after_the_other()
    {
        Arena.Accept(REMOVE_PLAYERS_FROM_POOL);
        Arena.Hold(ADD_PLAYERS_TO_POOL);
        OpenPool();
        var progress = Model.Progress = new ProgressInfo();
        var move = Screen.StateMachine.Execute<OnDeckMovePlayersInPoolCommand>(new Dictionary<int, int> { [1] = 2, [3] = 4, [2] = 2 });
        Settle();
        Assert.Equal([1, 3, 2], Arena.Last<RemovePlayersFromPoolRequest>().PlayerIds);
        Assert.Equal([1, 2], Arena.Last<AddPlayersToPoolRequest>().PlayerIds);

        Fail(ADD_PLAYERS_TO_POOL);
        Assert.Equal(4, Arena.Last<AddPlayersToPoolRequest>().DeckId);
        Reply(ADD_PLAYERS_TO_POOL, "");
        Assert.Equal((true, 4, 4), (move.FinishedWithSuccess, progress.TotalActions, progress.CompletedActions));
    }

    private static PlayerInPoolDto Waiting(int id, string nickname, string firstName, int? gun = null) => new()
    {
        Profile = new VelkanArenaProfileDto { Id = id, Nickname = nickname, FirstName = firstName, LastName = "" },
        AssignedGunId = gun,
    };

    /// <summary>
    /// Returns the current model's object for the player and must be called again after a reload;
    /// an unknown id gives null despite the exclamation mark.
    /// </summary>
    private static PlayerProxy Find(int playerId) => Model.UsersProxy.Find(playerId)!;

    /// <summary>
    /// Finds rows of the deck on show by their exact nickname; Single throws if there is none or
    /// more than one.
    /// </summary>
    private static OnDeckPlayerListItem Row(string nickname) => Rows.Single(row => row.Model!.Nickname == nickname);

    /// <summary>
    /// Comes after a test's changes to _pool or to the package answers, because the first load
    /// happens here.
    /// </summary>
    private void OpenPool()
    {
        OpenMenu();
        Tap("Manage pool");
        Await<OnDeckUsersSceneController>();
        AwaitPool();
    }

    private void AwaitPool()
    {
        Await(static () => Screen.StateMachine.State is OnDeckUsersSceneReadyState);
        Settle();
    }

    /// <summary>
    /// Works on the deck on show and leaves the deletion pending in the model; the arena hears of
    /// it with Apply.
    /// </summary>
    private void Delete(string nickname)
    {
        Tap("Bulk edit");
        Tap(Row(nickname).playerListItem.goToggleSelect);
        Tap("Delete");
    }
}
