/*
 * Plays an operator's work on the pool screen from taps to outcome and compares the screen's
 * model, its rows or the arena's game with what should have come of it. The constructor opens the
 * pool through the menu and waits until it is ready, so a test starts with a loaded model. Edits
 * gather in that model as pending changes, and Apply sends them. Tests that look at a player after
 * a reload keep his id and look him up again, because Screen, Deck and Rows are evaluated anew at
 * every use.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.OnDeckUsers.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;

namespace Vorbelkantis.Tests.UI;

/// <summary>The operator manages the pool of the practice arena.</summary>
public sealed class PoolRoadTests : PracticeTest
{
    public PoolRoadTests()
    {
        OpenMenu();
        Tap("Manage pool");
        AwaitPool();
    }

    private static OnDeckUsersSceneController Screen => Current<OnDeckUsersSceneController>();
    private static List<PlayerProxyWithUpsells> Deck => Screen.Model!.CurrentOnDeckPlayers;

    private IEnumerable<OnDeckPlayerListItem> Rows => Driver.Stage.FindAll<OnDeckPlayerListItem>();

    [Fact]
    public void Newcomers_are_added_applied_and_given_guns()
    {
        Tap("On Deck 4");
        // The ids known before the guests arrive are subtracted from the deck later, which leaves
        // the newcomers without relying on their names or order.
        var known = Screen.Model!.UsersProxy.Values.Select(static player => player.Id).ToList();
        Tap("Add more");
        AwaitArena();
        Tap("Guests");
        Retype("number of guests", "3");
        Tap("Select");
        Tap("Add");
        var newcomers = Deck.Select(static player => player.Id).Except(known).ToList();
        // Distinct folds equal labels into one, so this checks that no newcomer shows anything
        // else; the later comparison with three labels also checks their number.
        Assert.Equal(["Not Available"], newcomers.Select(GunOf).Distinct());

        Apply();
        // GunOf reads rows on the stage, so deck 4 has to be on show before the newcomers' labels
        // can be found.
        Tap("On Deck 4");
        Assert.Equal(["No Gun", "No Gun", "No Gun"], newcomers.Select(GunOf));

        Tap("Assign gun");
        Tap("Yellow Rack");
        Tap("Assign");
        AwaitArena();
        // A label such as "No Gun" would make int.Parse throw, so a newcomer left without a gun
        // fails here too. Both ends of the range count.
        Assert.All(newcomers, id => Assert.InRange(int.Parse(GunOf(id)), 41, 48));
        AssertNoBreaches();
    }

    [Fact]
    public void A_whole_deck_gets_a_package_as_far_as_the_coins_go_and_is_moved()
    {
        // The ids are copied first because the move empties the deck on show.
        var players = Deck.Select(static player => player.Id).ToList();
        SelectAll();
        Tap("Upsells");
        Tap("Legend");
        Tap("Apply");
        SelectAll();
        Tap("Move to");
        Tap("On Deck 3");
        Assert.True(Shows("Players: 0") && Shows("No players"));

        Tap("Apply");
        // The coins pay for four packages. With ten players, for instance, six would be refused,
        // and both lines of the warning must name that same number.
        var refused = players.Count - 4;
        CloseWarning($"Unable to change upsell assignment for {refused} players\n"
            + $"Unable to assign upsell to {refused} players. Not enough battle coins");
        AwaitPool();
        var moved = players.ConvertAll(static id => Screen.Model!.UsersProxy.Find(id)!);
        // The move holds for the whole deck, including players who were refused the package.
        Assert.All(moved, static player => Assert.Equal(3, player.DeckId));
        Assert.Equal(4, moved.Count(static player => player.UpsellPackageId == 3));
        AssertNoBreaches();
    }

    [Fact]
    public void The_choices_in_a_player_s_details_reach_the_arena_with_Apply()
    {
        // Choosing deck 2 takes the player out of Deck, so his id must be read beforehand.
        var id = Deck[0].Id;
        Tap(Deck[0].Nickname);
        Tap("On Deck 2");
        Tap("Rookie");
        Tap("Assign gun");
        Tap("41");
        Tap("Assign");
        Tap("Proceed");
        Apply();

        var player = Screen.Model!.UsersProxy.Find(id)!;
        Assert.Equal((2, 1, 41), (player.DeckId, player.UpsellPackageId, player.AssignedGunIdForPlayerInPool));
        AssertNoBreaches();
    }

    /// <summary>
    /// The player enters a game between the choices and Proceed, so nothing may be left pending.
    /// The second look for the warning, after it was closed, would find a repeated one.
    /// </summary>
    [Fact]
    public void The_choices_for_a_player_who_has_joined_a_game_meanwhile_are_lost_with_one_warning()
    {
        foreach (var tap in (string[])[Deck[0].Nickname, "On Deck 2", "Rookie"]) Tap(tap);
        Tell("create open-range");
        Tap("Proceed");

        CloseWarning(PendingChanges.SomeChangesLost);
        Assert.False(Shows(PendingChanges.SomeChangesLost));
        Assert.True(Screen.Model!.Result.IsEmpty);
    }

    [Fact]
    public void The_rows_follow_the_arena()
    {
        var count = Deck.Count;
        // White marks a connected gun in the first image and black a disconnected one. The row is
        // held in a variable so that the same one is examined after the change.
        var armed = Rows.First(static row => row.playerListItem.imgConnections[0].Color == Color.White);
        Tell($"gun {armed.Model!.AssignedGunIdForPlayerInPool} Disconnected");
        Assert.Equal(Color.Black, armed.playerListItem.imgConnections[0].Color);

        Tell("player 1032 join 1");
        Assert.True(Shows($"Players: {count + 1}"));
        var first = Deck[0];
        Tell($"player {first.Id} leave");
        Assert.False(Shows(first.Nickname));
    }

    /// <summary>
    /// Pending edits are set against what the arena did during the outage. Players drawn into the
    /// game stay in their teams, and the contested player stays in deck 3, where the arena put him,
    /// instead of the chosen deck 4. Edits of players whom the arena did not touch survive and go
    /// out with Apply.
    /// </summary>
    [Fact]
    public void Changes_outlast_an_outage_only_for_players_whom_the_arena_has_left_where_they_were()
    {
        var ofDeck2 = Screen.Model!.DeckToFilteredPlayers[OnDeckUsersFilterType.OnDeck2].ConvertAll(static player => player.Id);
        var (moved, deleted, contested) = (ofDeck2[0], ofDeck2[1], ofDeck2[2]);
        SelectAll();
        Tap("Move to");
        Tap("On Deck 3");
        foreach (var id in new[] { moved, contested }) Screen.Model.AddPlayerToPool(Find(id), 4);
        Screen.Model.ChangeGunAssignment(Find(moved), 41);
        Screen.Model.RemovePlayerFromPool(Find(deleted));
        foreach (var guest in new VelkanArenaProfileDto[] { new() { Id = 1031, Nickname = "A" }, new() { Id = 1032, Nickname = "B" } })
            Screen.Model.AddPlayerFromArena(guest.ConvertToArenaInfo(), 4);

        LinkGoesDown();
        foreach (var command in new[] { "player 1032 join 1", "create open-range", "state Playing", $"player {contested} join 3" })
            Arena.Tell(command);
        // The teams are recorded after the last command of the outage, so any difference after
        // Apply would come from the screen's own changes.
        var teams = Arena.Game()["Teams"]!.ToJsonString();
        // A refused pool request makes the reload after the outage meet a failure as well, and the
        // pending changes have to survive that too.
        Arena.Tell("refuse GET_PLAYERS_IN_POOL");
        LinkComesBack();
        CloseWarning(PendingChanges.SomeChangesLost, speed: 5);
        Apply();

        Assert.Equal(teams, Arena.Game()["Teams"]!.ToJsonString());
        Assert.Equal((4, 41, 3, 4), (Find(moved).DeckId, Find(moved).GunId, Find(contested).DeckId, Find(1031).DeckId));
        // Find yields null for both: the deletion was carried out, and guest 1032, who had got
        // into the game by himself, was not put into the pool.
        Assert.Equal((null, null), (Find(deleted), Find(1032)));
        AssertNoBreaches();
    }

    [Fact]
    public void Who_was_put_into_a_team_meanwhile_is_not_taken_out_of_the_game_again()
    {
        Arena.Tell("state Playing");
        Screen.Model!.AddPlayerFromArena(new VelkanArenaProfileDto { Id = 1032, Nickname = "A" }.ConvertToArenaInfo(), 2);
        var game = Arena.Game();
        // The player joins the team through the gateway and not through the screen, so his
        // addition to deck 2 is still pending when Apply is tapped.
        CorranGateway.Instance.Games.AddPlayerToTeam(
            1032, game["Id"]!.GetValue<string>(), game["Teams"]![0]!["Id"]!.GetValue<string>());
        AwaitArena();
        Tap("Apply");
        CloseWarning(PendingChanges.SomeChangesLost);
        AwaitPool();

        Assert.Contains("1032", Arena.Game()["Teams"]!.ToJsonString());
        Assert.Null(Screen.Model.UsersProxy.Find(1032));
    }

    [Fact]
    public void Who_joins_by_himself_while_he_is_being_picked_is_not_added_again()
    {
        Tap("Add more");
        AwaitArena();
        Tap("Select all");
        var offered = Screen.View.AddPlayersSubview.addPlayersComponent.Model.AllPlayerModels;
        // The player must be offered and ticked before he joins by himself; otherwise Add would
        // have nothing to skip and the test would prove nothing.
        Assert.Contains(offered, static row => row is { Player.Id: 1032, IsSelected: true });
        Tell("player 1032 join 2");
        Tap("Add");

        Assert.DoesNotContain(1032, Screen.Model!.Result.PlayersAddedInDeck.Keys);
        Assert.Equal(2, Screen.Model.UsersProxy.Find(1032)!.DeckId);
    }

    [Theory]
    [InlineData("Add more", "Cancel")]
    [InlineData("Add more", "Add")]
    [InlineData("Assign gun", "Assign")]
    public void The_second_half_of_a_double_tap_neither_drops_nor_sends_the_changes(string before, string tappedTwice)
    {
        var model = Screen.Model!;
        // A pending package gives the second tap something to lose or to send.
        model.ChangeUpsellAssignment(Deck[0], 1);
        Tap(before);
        AwaitArena();
        DoubleTap(tappedTwice);
        AwaitPool();

        // Identity is compared, not content: a reload that put another model in place would fail
        // here even if it held the same players.
        Assert.Same(model, Screen.Model);
    }

    /// <summary>
    /// The exclamation mark merely quiets the compiler. An unknown id still gives null, which some
    /// tests compare against.
    /// </summary>
    private static PlayerProxyWithUpsells Find(int playerId) => Screen.Model!.UsersProxy.Find(playerId)!;

    /// <summary>
    /// Needs the player's row on the stage exactly once, since Single throws otherwise. While the
    /// label for a missing gun is active its text is the answer, else the gun's number.
    /// </summary>
    private string GunOf(int playerId)
    {
        var item = Rows.Single(row => row.Model!.Id == playerId).playerListItem;
        return item.noGunLabel.Host.Active ? item.noGunLabel.Value : item.txtGunId.Value;
    }

    private void SelectAll()
    {
        Tap("Bulk edit");
        Tap("Select all");
    }

    private void Apply()
    {
        Tap("Apply");
        AwaitPool();
    }

    /// <summary>
    /// The order matters: the scene has to be current before its state machine can be asked for the
    /// ready state.
    /// </summary>
    private void AwaitPool()
    {
        Await<OnDeckUsersSceneController>();
        Await(static () => Screen.StateMachine.State is OnDeckUsersSceneReadyState);
        AwaitArena();
    }
}
