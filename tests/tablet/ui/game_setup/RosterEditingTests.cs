using System.Linq;
using System.Text.RegularExpressions;
using Engine.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.PopUps.AdminUserStats;

namespace Vorbelkantis.Tests.UI;

/// <summary>Bulk edit, Add more, details and guns in the team assignment, against the practice arena.</summary>
public sealed class RosterEditingTests : PracticeTest
{
    public RosterEditingTests()
    {
        OpenMenu();
        Arena.Tell("state Initiated");
        Await(static () => GameController.Instance.HasActiveGame);
        Tap("Manage active games");
        AwaitRoster();
    }

    private static AdminUsersSceneController Screen => Current<AdminUsersSceneController>();
    private static AdminUsersSceneModel Model => Screen.Model!;
    private static AdminUsersProxy Players => Model.CurrentUsersProxy!;

    [Fact]
    public void One_Apply_sends_bulk_edits_details_and_newcomers()
    {
        var inTeams = Players.Values.Where(static player => player.TeamId is not null).ToList();
        var waiting = Players.Values.Where(static player => player.DeckId == 3).ToList();
        BulkEdit([inTeams[0], waiting[0]], "Delete");
        BulkEdit([inTeams[1], waiting[1]], "Move to", "On Deck 4");
        BulkEdit([inTeams[2], waiting[2]], "Upsells", "Rookie", "Apply");
        Edit(inTeams[3], "Assign gun", "41", "Assign", "Proceed");
        Edit(waiting[3], "On Deck 2", "Assign gun", "42", "Assign", "Proceed");
        var newcomer = AddGuest("On Deck 2");

        Tap("Apply");
        AwaitRoster();
        Assert.Equal((null, null), (Players.Find(inTeams[0].Id), Players.Find(waiting[0].Id)));
        Assert.Equal([4, 4, 2, 2], new[] { inTeams[1], waiting[1], waiting[3], newcomer }.Select(static player => Now(player).DeckId));
        Assert.Equal((1, 1), (Now(inTeams[2]).UpsellPackageId, Now(waiting[2]).UpsellPackageId));
        Assert.Equal((41, 42), (Now(inTeams[3]).GunId, Now(waiting[3]).GunId));
        AssertNoBreaches();
    }

    [Theory]
    [InlineData("All")]
    [InlineData("Deferred")]
    [InlineData("Finished")]
    public void Add_more_asks_for_the_deck_and_waits_for_an_answer(string tab)
    {
        Tap(tab);
        var newcomer = AddGuest("Cancel", "Add", "On Deck 3");

        Assert.Equal(3, Assert.Single(Model.Result.PlayersAddedToPool).Value);
        Tap("All");
        Edit(newcomer);
        var choices = Driver.Stage.FindAll<AdminUserStatsPopUpController>().Single().View.Choices;
        Assert.False(choices.ButtonAssignGun.Interactable);
        Assert.Equal("Not Available", choices.Gun.NoGunLabel.Get<Text>()!.Value);
    }

    [Fact]
    public void The_deck_on_show_takes_newcomers_and_gets_guns()
    {
        Tap("On Deck");
        Tap("Assign gun");
        Assert.True(Shows("There is no players in On Deck, please add them and press Apply button first."));
        Tap("Ok");
        ShowDeck(4);
        var newcomer = AddGuest();
        Tap("Apply");
        AwaitRoster();
        Tap("On Deck");
        ShowDeck(4);

        foreach (var text in new[] { "Assign gun", "Yellow Rack", "Assign" }) Tap(text);
        AwaitArena();
        Assert.Equal(4, Now(newcomer).DeckId);
        Assert.InRange(Now(newcomer).GunId ?? 0, 41, 48);
        AssertNoBreaches();
    }

    [Fact]
    public void Who_is_deleted_or_leaves_takes_his_pending_package_and_gun_with_him()
    {
        var waiting = Players.Values.Where(static player => player is { DeckId: 3, UpsellPackageId: null }).ToList();
        Edit(waiting[0], "Rookie", "Assign gun", "41", "Assign", "Proceed");
        Edit(waiting[1], "Rookie", "Assign gun", "42", "Assign", "Proceed");
        BulkEdit([waiting[0]], "Delete");
        Tell($"player {waiting[1].Id} leave");
        Edit(waiting[2], "Rookie", "On Deck 1");
        Tell($"player {waiting[2].Id} leave");
        Tap("Proceed");

        Assert.Equal([waiting[0].Id], Model.Result.PlayersRemovedFromPool);
        Assert.Single(Model.Result.Moves);
        Assert.Empty(Model.Result.PlayersGunAssignment);
        Assert.Empty(Model.Result.PlayersUpsellsAssignment);
    }

    [Fact]
    public void The_gun_that_the_arena_hands_out_replaces_a_pending_one()
    {
        var player = Players.Values.First(static player => player is { DeckId: not null, GunId: null });
        Edit(player, "Assign gun", "48", "Assign", "Proceed");
        Tap("On Deck");
        ShowDeck(player.DeckId!.Value);
        foreach (var text in new[] { "Assign gun", "Yellow Rack", "Assign" }) Tap(text);
        AwaitArena();

        Assert.InRange(player.GunId ?? 0, 41, 47);
        Assert.False(CanTap("Apply"));
    }

    [Theory]
    [InlineData("Delete")]
    [InlineData("Move to", "On Deck 1")]
    public void A_full_team_takes_players_again_once_one_has_left_it(params string[] action)
    {
        Choose("Distribute", "Order");
        var team = Players.Teams[0];
        Assert.False(team.IsAvailable);

        BulkEdit([Players.PlayersInTeam(team.Id).First()], action);
        Assert.True(team.IsAvailable);
    }

    [Fact]
    public void A_gun_is_free_no_longer_when_the_player_who_was_to_give_it_up_leaves_the_pool()
    {
        var player = Players.Values.First(static player => player is { DeckId: not null, GunId: not null });
        Model.ChangeGunAssignment(player, null);
        Assert.Single(Model.UnassignedGunIds);

        Tell($"player {player.Id} leave");
        Assert.Empty(Model.UnassignedGunIds);
    }

    [Theory]
    [InlineData("Bulk edit")]
    [InlineData("Add more")]
    public void A_double_tap_on_an_inner_Cancel_leaves_the_changes_pending(string opener)
    {
        Edit(Players.Values.First(static player => player.DeckId == 3), "Rookie", "Proceed", opener);
        AwaitArena();
        DoubleTap("Cancel");
        AwaitRoster();

        Assert.Single(Model.Result.PlayersUpsellsAssignment);
    }

    [Fact]
    public void Who_is_put_into_a_team_by_another_tablet_stays_selected()
    {
        var player = Players.Values.First(static player => player.DeckId == 3);
        Tap("Bulk edit");
        Search([player]);
        Tap("Select all");
        Tell($"player {player.Id} team red");
        Assert.NotNull(Now(player).TeamId);
        Tap("Delete");
        Assert.Equal([player.Id], Model.Result.PlayersRemovedFromGame);
    }

    private static PlayerProxyWithUpsells Now(PlayerProxy player) => Players.Find(player.Id)!;

    private void BulkEdit(PlayerProxy[] players, params string[] taps)
    {
        Tap("Bulk edit");
        Search(players);
        Assert.False(CanTap("Delete"));
        Tap("Select all");
        foreach (var text in taps) Tap(text);
    }

    private void Edit(PlayerProxy player, params string[] taps)
    {
        Search([player]);
        Tap(player.Nickname);
        AwaitArena();
        foreach (var text in taps) Tap(text);
    }

    private PlayerProxy AddGuest(params string[] taps)
    {
        var known = Players.Values.ToList();
        Tap("Add more");
        Tap("Guests");
        Retype("number of guests", "1");
        foreach (var text in taps.Prepend("Add").Prepend("Select")) Tap(text);
        return Assert.Single(Players.Values.Except(known));
    }

    private void Search(PlayerProxy[] players)
    {
        var names = players.Select(static player => Regex.Escape(player.Nickname));
        Screen.View.MainSubview.InptSearch.Value = $"^({string.Join("|", names)})$";
        Driver.Seconds(0.4);
    }

    private void ShowDeck(int deckId)
    {
        Choose("On Deck 1", $"On Deck {deckId}");
        Driver.Seconds(0.4);
    }

    private void AwaitRoster()
    {
        Await<AdminUsersSceneController>();
        Await(static () => Screen.StateMachine.State is AdminUsersSceneReadyState { IsRunning: true });
        AwaitArena();
    }
}
