/*
 * Takes players through the management panel of a game that the practice arena really runs.
 * OpenPlayers creates the game and opens the panel, and the tests then move between its tabs,
 * finding rows and pop-ups through GamePlayers. Send is used for taps that the arena has to
 * answer, Tap for those that only change the screen. Rows exist only for the open tab, so a test
 * must switch to the right one before it touches a player.
 */
using System.Linq;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using static Vorbelkantis.Tests.UI.GamePlayers;

namespace Vorbelkantis.Tests.UI;

/// <summary>The operator manages the players of a game that the practice arena runs.</summary>
public sealed class ManagePlayersRoadTests : PracticeTest
{
    [Fact]
    public void A_latecomer_is_added_armed_and_started()
    {
        OpenPlayers("team-battle");
        Tap("On Deck");
        Choose("On Deck 1", "On Deck 4");
        Tap("Add more");
        AwaitArena();
        foreach (var tap in (string[])["Guests", "number of guests"]) Tap(tap);
        Driver.Type("1");
        foreach (var tap in (string[])["Select", "Add"]) Tap(tap);
        // The guest gets his id only when he is added, so it is read from the pool, where he must
        // be the only one.
        var id = Users!.Result.PlayersAddedToPool.Keys.Single();
        // Searching for the nickname narrows the list to the new guest before his row is used.
        Retype("Search", Users.UsersProxy.Find(id)!.Nickname);
        Tap(TeamOf(id, 0));
        Send("Apply");

        Tap(NameOf(id));
        foreach (var tap in (string[])["Assign gun", "41", "Assign"]) Tap(tap);
        Send("Apply");
        Tell("step 3");
        // The first Start only opens the selection. The order goes out with the second, once the
        // player's box is ticked.
        Tap("Start");
        Tap(BoxOf(id));
        Send("Start");
        Tell("step 2");

        Assert.Empty(Listed);
        Tap("In game");
        Assert.Equal(41, RowOf(id).Model!.GunId);
        AssertNoBreaches();
    }

    [Fact]
    public void A_player_changes_sides_is_edited_banned_returned_ended_and_reset()
    {
        OpenPlayers("button-battle");
        Tap("In game");
        var player = Users!.UsersProxy.GetValue<PlayerProxyWithUpsells>(0)!;
        // Picks the index of the team the player is not in: 1 if he is in the first team,
        // otherwise 0.
        var (id, other) = (player.Id, Users.UsersProxy.Teams[0].Id == player.TeamId ? 1 : 0);
        Tap(TeamOf(id, other));
        Send("Apply");
        Assert.Equal(Users.UsersProxy.Teams[other].Id, GameController.Instance.CurrentGame!.FindPlayer(id)!.TeamId);

        OpenPlayer("In game", id);
        Retype("Kills field", "31");
        Send("Apply");
        // The pop-up is opened again after Apply, so the 31 kills compared below come back from
        // the game and not from the typed text.
        OpenPlayer("In game", id);
        Send("Kill");
        Assert.Equal((31, 0), (Stats!.Kills.Value, Stats.Health.Value));
        Send("Spawn");
        Assert.NotEqual(0, Stats.Health.Value);
        Send("Ban");
        // A banned player is listed under Finished, and Return brings him back to In game, where
        // he is looked up next.
        OpenPlayer("Finished", id);
        Send("Return");
        Tap("Cancel");
        OpenPlayer("In game", id);
        Send("End");

        foreach (var tap in (string[])["Finished", "Reset"]) Tap(tap);
        Tap(BoxOf(id));
        Send("Reset");
        Tap("Deferred");
        Assert.Contains(id, Listed);
        Tap("back");
        Await(static () => Current<GameActiveSceneController>().StateMachine.State is GameActiveButtonsRunState);
        AssertNoBreaches();
    }

    [Fact]
    public void A_player_who_was_taken_out_of_the_game_waits_on_his_deck_and_can_join_again()
    {
        OpenPlayers("button-battle");
        Tap("In game");
        var player = Users!.UsersProxy.GetValue<PlayerProxyWithUpsells>(0)!;
        // The reverse of the choice in the test above: this is the index of his present team.
        // Tapping it takes him out, and tapping it again from the deck puts him back.
        var (id, own) = (player.Id, Users.UsersProxy.Teams[0].Id == player.TeamId ? 0 : 1);
        Tap(TeamOf(id, own));
        Send("Apply");
        // Leaving and reopening the panel loads the list anew, so the checks do not rest on what
        // the old one remembered.
        Tap("back");
        Send("Manage players");

        Tap("In game");
        Assert.DoesNotContain(id, Listed);
        Tap("On Deck");
        Tap(TeamOf(id, own));
        Send("Apply");
        Tap("back");
        Send("Manage players");
        Assert.Equal([id], Listed);
        AssertNoBreaches();
    }

    [Fact]
    public void A_list_that_was_loaded_during_a_pause_shows_the_teams_of_now_and_stays_open_when_the_game_goes_on()
    {
        OpenPlayers("team-battle");
        Tap("In game");
        Tell("state Paused");
        var player = Users!.UsersProxy.GetValue<PlayerProxyWithUpsells>(0)!;
        var (id, other) = (player.Id, Users.UsersProxy.Teams[0].Id == player.TeamId ? 1 : 0);
        Tap(TeamOf(id, other));
        Send("Apply");

        // Opening the tab again must show the new team, although the list was first loaded before
        // the change.
        Tap("In game");
        Assert.Equal(Users.UsersProxy.Teams[other].Id, RowOf(id).Model!.TeamId);
        Tell("state Playing");
        Assert.Contains(id, Listed);
    }

    private void OpenPlayers(string gameType)
    {
        // The game is created before it is set to Playing, and the panel is opened last, so that
        // Users is filled when the test reads it.
        OpenMenu();
        Tell($"create {gameType}");
        Tell("state Playing");
        Tap("Manage active games");
        Send("Manage players");
    }

    /// <summary>
    /// The tab comes first because NameOf throws for a player who is not listed.
    /// </summary>
    private void OpenPlayer(string tab, int playerId)
    {
        Tap(tab);
        Tap(NameOf(playerId));
        AwaitArena();
    }

    private void Send(string button)
    {
        Tap(button);
        AwaitArena();
    }
}
