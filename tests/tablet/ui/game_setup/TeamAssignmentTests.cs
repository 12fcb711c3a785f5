/*
 * Plays an operator who fills two teams, and compares three things: the plan on the tablet, what
 * the practice arena holds, and the roster after a reload. The constructor brings each test case
 * to a roster that is ready. Plan changes a player through the screen's model, Press and TapTeam
 * through the buttons of his row, and ApplyAndCompare sends the plan and looks up where the
 * players are. Arena.Tell makes the arena refuse, ignore or go down. Screen and Players are read
 * anew at each use, so a player object kept from before a reload must be looked up again by id.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine.UI;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

/// <summary>The operator fills the teams of a game of the practice arena.</summary>
public sealed class TeamAssignmentTests : PracticeTest
{
    /// <summary>
    /// xUnit builds a new instance for each test case, so this runs before all of them. The game
    /// must be active on the tablet before the menu entry is tapped, and the last wait is needed
    /// because the screen can be current before its roster is ready.
    /// </summary>
    public TeamAssignmentTests()
    {
        OpenMenu();
        Arena.Tell("state Initiated");
        Await(() => GameController.Instance.HasActiveGame);
        Tap("Manage active games");
        AwaitArena();
        AwaitRoster();
    }

    /// <summary>
    /// The cast throws while another screen is current, so a test that has left the team assignment
    /// must wait for it with AwaitRoster before using this.
    /// </summary>
    private AdminUsersSceneController Screen => (AdminUsersSceneController)UIManager.CurrentSceneController!;
    private AdminUsersProxy Players => Screen.Model!.CurrentUsersProxy!;

    [Theory]
    [InlineData("Order", "Balanced")]
    [InlineData("Balanced", "Random")]
    [InlineData("Random", "Order")]
    public void Everybody_gets_a_team_by_the_last_rule_or_stays_on_his_deck(string first, string rule)
    {
        // Kept from before the first rule, because whoever ends without a team must still be on
        // the deck he started from.
        var decks = Players.Values.ToDictionary(player => player.Id, player => player.DeckId);
        Choose("Distribute", first);
        Await("12/12");
        // With two teams of 12 these are 24 ids. The second rule may shift them between the teams,
        // but may not exchange one of them for a player who was left over, so the sets are
        // compared without regard to team.
        var chosen = Teams().Values.SelectMany(team => team).ToHashSet();
        // the teams are full now, and nobody may lose his place
        Choose(first, rule);
        Await(() => CanTap("Apply"));
        Await("12/12");
        var planned = Teams();
        Assert.All(planned.Values, team => Assert.Equal(12, team.Count));
        Assert.Equal(chosen, planned.Values.SelectMany(team => team).ToHashSet());
        Assert.All(Players.Values.Where(player => player.TeamId is null), player => Assert.Equal(decks[player.Id], player.DeckId));
        // Both teams are full, so a player without one can join neither, and both of his buttons
        // must be off.
        var leftOver = Row(Find(player => player.TeamId is null));
        Assert.False(IsUsable(leftOver.BtnTeams[0]) || IsUsable(leftOver.BtnTeams[1]));

        Tap("Apply");
        AwaitRoster();
        // The plan is taken before Apply and compared twice: with the arena's own game, and with
        // the roster that the tablet has loaded again.
        Assert.Equal(planned, TeamsOfArena());
        Assert.Equal(planned, Teams());
        Tap("Ready");
        Await<GameStaringSceneController>();
        AssertNoBreaches();
    }

    /// <summary>
    /// In the second case four players are listed, two in each team, and nobody else is in a team.
    /// Distributing them must give 2 and 2 again, which fails if the places they hold themselves
    /// are counted as taken.
    /// </summary>
    [Theory]
    [InlineData("Order", "RED BLUE", 1)]
    [InlineData("Order", "RED RED BLUE BLUE", 2)]
    [InlineData("Balanced", "BLUE RED", 1)]
    public void A_listed_player_does_not_count_against_his_own_team(string rule, string teamsOfRows, int each)
    {
        // ToList fixes the group here. The loops below change TeamId, and a query left open would
        // be evaluated again with the new values.
        var joined = Players.Values.Where(player => player.TeamId is not null).OrderBy(player => player.Nickname).ToList();
        // Everybody leaves his team first, so that the teams hold nobody but the players placed by
        // the next line. Zip stops at the shorter side: "RED BLUE" places the first two by
        // nickname and leaves the others on deck 1.
        foreach (var player in joined) Plan(player, "deck 1");
        foreach (var (player, team) in joined.Zip(teamsOfRows.Split(' '))) Plan(player, team);
        Tap("In game");
        Choose("Distribute", rule);

        Assert.Equal([each, each], Players.Teams.Select(Count));
    }

    [Fact]
    public void Players_change_teams_by_hand_until_a_team_is_full()
    {
        var (red, blue) = (Players.Teams[0], Players.Teams[1]);
        var joined = Find(player => player.TeamId == red.Id);
        var waiting = Find(player => player.DeckId == 3);
        var (inRed, inBlue) = (Count(red), Count(blue));

        var type = joined.PlayerTypeName!;
        // Moves him to the second team and back to his own. His player type is hidden while he is
        // planned elsewhere and must return with him.
        foreach (var (team, isShown) in new[] { (1, false), (0, true) })
        {
            Press(joined, team);
            Assert.Equal(isShown, Row(joined).playerListItem.gameObjectPlayerType!.Active);
        }
        // A move there and back leaves nothing to send, so Apply must be off again.
        Assert.Equal((type, false), (Row(joined).playerListItem.txtPlayerType.Value, CanTap("Apply")));
        Press(joined, 1);
        Assert.True(Shows($"{inRed - 1}/12") && Shows($"{inBlue + 1}/12"));
        Press(waiting, 0);
        Assert.Equal((red.Id, null), (waiting.TeamId, waiting.DeckId));
        // A second press on the same team takes him out of it, and he returns to deck 3, where he
        // was before the first press.
        Press(waiting, 0);
        Assert.Equal((null, 3), (waiting.TeamId, waiting.DeckId));

        while (Count(red) < red.MaxPlayers) Press(Find(player => player.TeamId is null && player != waiting), 0);
        // He was left out of the filling loop because the check needs somebody without a team when
        // red is full. His button for red is off, the one for blue still works.
        Assert.False(IsUsable(Row(waiting).BtnTeams[0]));
        Assert.True(IsUsable(Row(waiting).BtnTeams[1]));
        // as from a row that has not been drawn anew yet
        Screen.Model!.OnPlayerTeamChoosed(waiting, red);
        // The model was called directly, past the disabled button, so it has to keep the limit
        // itself.
        Assert.Equal(red.MaxPlayers, Count(red));

        var planned = Teams();
        Tap("Apply");
        AwaitRoster();
        Assert.Equal(planned, TeamsOfArena());
        Assert.False(CanTap("Apply"));
        AssertNoBreaches();
    }

    [Fact]
    public void Who_is_taken_out_of_the_game_makes_room_in_his_team_and_is_not_moved()
    {
        var (red, blue) = (Players.Teams[0], Players.Teams[1]);
        var leaver = Find(player => player.TeamId == blue.Id);
        // The leaver takes one of red's places in the plan, and the loop then fills the rest. Red
        // is therefore full exactly because of him, and his going must open a place.
        Plan(leaver, "RED");
        while (red.IsAvailable) Plan(Find(player => player.TeamId is null), "RED");

        // Goes straight to the gateway, as a change that does not come from this screen's plan.
        // The news removes him from the roster, which FindPlace reports as "home".
        CorranGateway.Instance.PlayersPool.ManagePlayers(Screen.Model!.GameId, [], [leaver.Id], [], [], [], [], [], []);
        AwaitArena();
        Assert.Equal(("home", true), (FindPlace(leaver.Id), red.IsAvailable));
        // The other plans for red are still to be sent. Applying them must not bring the leaver
        // back.
        ApplyAndCompare([(leaver.Id, "home")]);
        AssertNoBreaches();
    }

    /// <summary>
    /// The first value is what this tablet plans for a player of red, the second where the arena
    /// then puts him. The arena's place wins in all four cases, also over a plan to send him home.
    /// </summary>
    [Theory]
    [InlineData("deck 2", "BLUE")]
    [InlineData("home", "BLUE")]
    [InlineData("home", "deck 4")]
    [InlineData("BLUE", "deck 4")]
    public void What_another_tablet_does_to_a_player_replaces_the_plan_for_him(string plan, string place)
    {
        var (red, blue) = (Players.Teams[0], Players.Teams[1]);
        var player = Find(player => player.TeamId == red.Id);
        Plan(player, plan);
        while (blue.IsAvailable) Plan(Find(player => player.TeamId is null), "BLUE");

        var gameId = Screen.Model!.GameId;
        if (place == "BLUE") CorranGateway.Instance.Games.ChangePlayerTeam(player.Id, gameId, blue.Id);
        else CorranGateway.Instance.PlayersPool.ManagePlayers(gameId, [], [], new() { [player.Id] = 4 }, [], [], [], [], []);
        AwaitArena();
        Assert.Equal(place, FindPlace(player.Id));
        // It is not enough that the roster shows the new place: a move left in the result would
        // undo the other tablet's change at the next Apply.
        Assert.DoesNotContain(player.Id, Screen.Model.Result.Moves.Select(move => move.PlayerId));
        // In the last case he holds a planned place in the full blue team, and going to deck 4
        // frees it. In the others blue is already full without him, so it must stay closed.
        Assert.Equal(Count(blue) < blue.MaxPlayers, blue.IsAvailable);
        AssertNoBreaches();
    }

    [Fact]
    public void No_edit_moves_a_row_or_hides_it_until_the_operator_looks_for_others()
    {
        // Sorting by team makes the test strict, because a new team would change a player's
        // position if the list were sorted again after an edit.
        Choose("Nickname", "Team");
        Tap("On Deck");
        Choose("On Deck 1", "On Deck 3");
        Driver.Seconds(0.4);
        var shown = Shown();
        foreach (var (playerId, team) in shown.Zip([0, 1, 1, 0])) TapTeam(playerId, team);
        // A second tap on the same team takes back the plan for shown[1], so three of the four
        // moves remain in the result.
        TapTeam(shown[1], 1);
        Assert.Equal([shown[0], shown[2], shown[3]], Screen.Model!.Result.PlayersMovedToTeam.Keys);
        Assert.Equal(shown, Shown());

        // others come and go at once, and so does whom another tablet puts into a team
        foreach (var news in new[] { "player 1032 join 3", $"player {shown[4]} leave", $"player {shown[2]} team red" }) Tell(news);
        // shown[2] goes because the arena has put him into red, and shown[4] because he has left.
        // The players that were merely planned into a team on this tablet keep their rows.
        int[] stayed = [.. shown.Except([shown[2], shown[4]])];
        // Except keeps the order of its first list, so this compares the order of the old rows
        // while leaving open where newcomer 1032 stands.
        Assert.Equal(stayed, Shown().Except([1032]));
        Assert.Contains(1032, Shown());

        // nor is this a look for others
        foreach (var way in new[] { "Add more", "Cancel" }) Tap(way);
        AwaitRoster();
        Assert.Equal(stayed, Shown().Except([1032]));
        LinkGoesDown();
        Tap("Close");
        LinkComesBack();
        AwaitRoster();
        Assert.Equal(stayed, Shown().Except([1032]));
        // Sending a player to another deck does take his row away at once, unlike a tap on a team
        // button.
        Plan(Players.Find(stayed[^1])!, "deck 2");
        Assert.DoesNotContain(stayed[^1], Shown());

        Tap("In game");
        var joined = Shown();
        // Choosing another filter is a look for others, so the edits count now: shown[0] is
        // planned into a team and appears, while shown[1] had his plan taken back and does not.
        Assert.True(joined.Contains(shown[0]) && !joined.Contains(shown[1]));
        TapTeam(joined[0], 0);
        Assert.Equal(joined, Shown());
        Tap("On Deck");
        Assert.DoesNotContain(shown[0], Shown());
        AssertNoBreaches();
    }

    [Fact]
    public void What_is_done_to_all_leaves_out_whom_an_edit_has_just_put_elsewhere()
    {
        Tap("On Deck");
        Choose("On Deck 1", "On Deck 3");
        Driver.Seconds(0.4);
        var shown = Shown();
        foreach (var playerId in shown[..2]) TapTeam(playerId, 0);
        foreach (var way in new[] { "Bulk edit", "Select all", "Delete" }) Tap(way);
        // The first two still have their rows under On Deck, but they are planned into a team.
        // Select all must pass them by, or Delete would remove players whom the operator has just
        // placed.
        Assert.Equal(shown[2..].ToHashSet(), Screen.Model!.Result.PlayersRemovedFromPool.ToHashSet());

        Tap("In game");
        // He is in the first team already, so this tap takes him out. His row stays under In game,
        // yet the distribution must not count him among the listed players.
        TapTeam(shown[0], 0);
        Choose("Distribute", "Order");
        Assert.Null(Players.Find(shown[0])!.TeamId);
        // Choosing the filter anew settles the list, and the same rule now reaches him.
        Tap("All");
        Choose("Order", "Order");
        Assert.NotNull(Players.Find(shown[0])!.TeamId);
    }

    [Fact]
    public void A_change_made_after_Ready_is_lost_but_not_without_a_word()
    {
        Press(Find(player => player.TeamId is null), 0);
        Tap("Ready");
        // The next change has to fall between the confirmation and the change of screen.
        // Driver.Tap and Frames are therefore followed by the model call at once, and the wait for
        // the next screen comes after it.
        Driver.Tap("Confirm");
        Driver.Frames();
        Screen.Model!.OnPlayerTeamChoosed(Find(player => player.TeamId is null), Players.Teams[1]);
        Await<GameStaringSceneController>();
        CloseWarning("The game has changed in the arena meanwhile. Your unapplied changes are lost");
    }

    [Fact]
    public void The_back_key_ends_a_search_and_then_asks_before_changes_are_lost()
    {
        Press(Find(player => player.TeamId is null), 0);
        var search = Driver.Stage.Find<InputField>()!;
        Tap(search);
        // Escape works from the inside out: the first press ends the typing and opens nothing, the
        // second asks about the unsaved changes, and the third closes that question and keeps
        // them.
        Driver.Press(Engine.Key.Escape);
        Assert.False(search.IsEditing);
        Assert.Equal(0, UIManager.CountOpenedPopUps);

        Driver.Press(Engine.Key.Escape);
        Await("You have unsaved changes that will be lost if you leave. Are you sure to proceed?");
        Driver.Press(Engine.Key.Escape);
        Assert.Equal(0, UIManager.CountOpenedPopUps);
        Assert.True(CanTap("Apply"));
    }

    [Fact]
    public void The_last_place_planned_for_a_player_is_where_he_goes()
    {
        var waiting = Players.Values.Where(player => player.TeamId is null).ToList();
        var joined = Players.PlayersInTeam(Players.Teams[0].Id).ToList();
        // The last step of each line is the place expected after Apply; [RED, BLUE] must end in
        // BLUE with no trace of RED. The list needs at least five waiting players and six in the
        // first team.
        var plans = new (PlayerProxyWithUpsells Player, string[] Steps)[]
        {
            (waiting[0], ["deck 3", "deck 4"]),
            (waiting[1], ["RED", "BLUE"]),
            (waiting[2], ["RED", "deck 1"]),
            (waiting[3], ["RED", "home"]),
            (waiting[4], ["home"]),
            (joined[0], ["BLUE"]),
            (joined[1], ["BLUE", "RED"]),
            (joined[2], ["deck 2", "deck 3"]),
            (joined[3], ["deck 2", "home"]),
            (joined[4], ["home"]),
            (joined[5], ["BLUE", "deck 2", "deck 3", "BLUE"]),
        };
        foreach (var (player, steps) in plans)
            foreach (var step in steps) Plan(player, step);
        ApplyAndCompare(plans.Select(plan => (plan.Player.Id, plan.Steps[^1])));

        // Both were sent home and applied, so the arena no longer has them in the pool. They are
        // put back on the roster to see that a returned player can be moved to a deck, or sent
        // home again before he was ever applied.
        var (back, gone) = (waiting[4].Id, joined[4].Id);
        foreach (var id in new[] { back, gone })
            Screen.Model!.AddPlayerFromArena(new ArenaPlayerInfo(PlayerKind.Velkan, id, $"{id}", "", "", 1, 0, 1, false, null), 1);
        Plan(Find(player => player.Id == back), "deck 2");
        Plan(Find(player => player.Id == gone), "home");
        ApplyAndCompare([(back, "deck 2"), (gone, "home")]);
        AssertNoBreaches();
    }

    [Fact]
    public void Guns_and_packages_go_to_the_players_they_were_given_to()
    {
        var (waiting, joined) = (Find(player => player.TeamId is null), Find(player => player.Gun is not null));
        var gunId = joined.Gun!.Id;
        Screen.Model!.ChangeGunAssignment(joined, null);
        Screen.Model.ChangeGunAssignment(waiting, gunId);
        Screen.Model.ChangeUpsellAssignment(waiting, 2);
        // The gun was taken from a player in the game, and it stays listed here although the next
        // call has already given it to a waiting player.
        Assert.Equal([gunId], Screen.Model.UnassignedGunIds);
        // With no places expected this just applies the changes and waits for the reload. The
        // players are then looked up again by id, since the old objects belong to the roster from
        // before.
        ApplyAndCompare([]);
        (waiting, joined) = (Find(player => player.Id == waiting.Id), Find(player => player.Id == joined.Id));
        Assert.Equal((gunId, null, 2), (waiting.AssignedGunIdForPlayerInPool, joined.Gun, waiting.UpsellPackageId));
    }

    [Fact]
    public void A_roster_that_was_given_up_no_longer_follows_the_arena()
    {
        // Keeps the roster object that Cancel is about to replace. The player is planned into the
        // second team there and into the first on the new one, so the old object would show RED if
        // it still listened to the arena.
        var (old, playerId) = (Players, Find(player => player.TeamId is null).Id);
        Press(Find(player => player.Id == playerId), 1);
        Tap("Cancel");
        AwaitRoster();
        Press(Find(player => player.Id == playerId), 0);
        ApplyAndCompare([(playerId, "RED")]);
        Assert.Contains(old.PlayersInTeam(old.Teams[1].Id), player => player.Id == playerId);
    }

    [Fact]
    public void Changes_stay_until_the_arena_has_them()
    {
        var player = Find(player => player.TeamId is null);
        Press(player, 0);
        // A refusal holds for one request, so a later Apply gets through. The warning carries the
        // arena's reasons one below the other.
        Arena.Tell("refuse MANAGE_PLAYERS");
        Tap("Apply");
        DismissWarning("Unable to change upsell assignment for 2 players\nUnable to assign upsell to 1 players. Not enough battle coins");

        Press(player = Find(player => player.TeamId is null), 0);
        // The arena carries out this request but sends no answer. The tablet has to find out by
        // itself, after a wait, that the teams are already as planned.
        Arena.Tell("ignore MANAGE_PLAYERS");
        Tap("Apply");
        // what is chosen now would be lost with the answer
        Press(player, 1);
        // the arena has done it, though it has not said so
        AwaitButton("back", speed: 5);
        Assert.False(Shows("Message"));
        Assert.Equal(TeamsOfArena(), Teams());
        Assert.False(CanTap("Apply"));
    }

    [Fact]
    public void A_game_that_is_not_set_up_can_be_tried_again()
    {
        Arena.Tell("refuse SETUP_GAME");
        Tap("Ready");
        // Ready is off while an attempt is under way, so that the game is not set up twice. It
        // comes back with the refusal.
        Assert.False(CanTap("Ready"));
        DismissWarning("Can not create game. Unknown game type");
        Tap("Ready");
        Await<GameStaringSceneController>();
    }

    [Fact]
    public void Without_the_arena_link_changes_wait_and_the_roster_comes_back()
    {
        Press(Find(player => player.TeamId is null), 0);
        var planned = Teams();
        Arena.Tell("down");
        Await("Connection to Corran lost");
        Tap("Close");
        Tap("Ready");
        Tap("Confirm");
        DismissWarning("The arena server does not answer. Please try again");
        Assert.True(CanTap("Ready"));
        Tap("Apply");
        DismissWarning("Unable to apply changes");
        // Neither the failed Ready nor the failed Apply may drop anything from the plan.
        Assert.Equal(planned, Teams());

        // Cancel gives up the plan and asks for the roster again, which cannot be had without a
        // link. The screen then shows no player count, but leaves the way back open, and loads by
        // itself when the link returns.
        Tap("Cancel");
        Await("No connection to corran");
        Assert.True(CanTap("back"));
        Assert.DoesNotContain(Driver.Texts(), text => text.StartsWith("Players"));
        Arena.Tell("up");
        AwaitRoster(speed: 10);
        Assert.Equal(TeamsOfArena(), Teams());
    }

    [Fact]
    public void Changes_outlast_a_reconnection_unless_the_arena_has_moved_the_player()
    {
        var waiting = Players.Values.Where(player => player.TeamId is null).ToList();
        var joined = Players.PlayersInTeam(Players.Teams[0].Id).ToList();
        // This player is sent home, applied and added again, so that the plans below also cover
        // somebody whom the arena's pool does not hold at that time.
        Plan(waiting[4], "home");
        ApplyAndCompare([]);
        Screen.Model!.AddPlayerFromArena(new ArenaPlayerInfo(PlayerKind.Velkan, waiting[4].Id, "Back", "", "", 1, 0, 1, false, null), 1);
        (int PlayerId, string Place)[] plans =
        [
            (waiting[0].Id, "RED"), (waiting[1].Id, "deck 4"), (waiting[2].Id, "home"), (waiting[4].Id, "BLUE"),
            (joined[0].Id, "BLUE"), (joined[1].Id, "deck 2"), (joined[2].Id, "home"),
        ];
        var contested = waiting[3].Id;
        // Apply has loaded a new roster since the lists were made, so the players are found again
        // by id.
        foreach (var (playerId, place) in plans.Append((contested, "RED"))) Plan(Players.Find(playerId)!, place);
        Screen.Model.ChangeUpsellAssignment(Players.Find(waiting[0].Id)!, 2);
        Screen.Model.ChangeGunAssignment(Players.Find(joined[0].Id)!, null);

        // the tablet does not hear of this
        Arena.Tell("silent on");
        CorranGateway.Instance.Games.AddPlayerToTeam(contested, Screen.Model.GameId, Players.Teams[1].Id);
        Await(() => TeamsOfArena()[Players.Teams[1].Id].Contains(contested));
        // The first request for the pool after the reconnection is refused as well, so the plans
        // have to outlast a failed reload and not just the lost link.
        Reconnect("silent off", "refuse GET_PLAYERS_IN_POOL");
        DismissWarning("Some players were moved in the arena meanwhile. Your unapplied changes to them are lost");

        // The contested player was planned for the first team here and put into the second by the
        // arena. He ends in BLUE, while the other plans are applied unchanged.
        ApplyAndCompare([.. plans, (contested, "BLUE")]);
        Assert.Equal((2, null), (Players.Find(waiting[0].Id)!.UpsellPackageId, Players.Find(joined[0].Id)!.Gun));
        AssertNoBreaches();
    }

    [Fact]
    public void A_reload_that_goes_unanswered_is_tried_again_also_without_changes()
    {
        Press(Find(player => player.TeamId is null), 0);
        Arena.Tell("ignore GET_PLAYERS_IN_POOL");
        Tap("Cancel");
        AwaitRoster(speed: 5);
        Assert.Equal(TeamsOfArena(), Teams());
    }

    [Fact]
    public void The_operator_is_told_when_the_game_has_gone_on_without_his_changes()
    {
        Press(Find(player => player.TeamId is null), 0);
        Reconnect("state Ready");
        Await(() => UIManager.CurrentSceneController is GameStaringSceneController, speed: 5);
        CloseWarning("The game has changed in the arena meanwhile. Your unapplied changes are lost");
    }

    [Fact]
    public void The_way_back_from_the_start_tells_of_a_refusal_and_waits_for_the_game()
    {
        Press(Find(player => player.TeamId is null), 0);
        Tap("Ready");
        Tap("Confirm");
        Await<GameStaringSceneController>();
        Arena.Tell("refuse REINITIATE_GAME");
        Tap("back");
        CloseWarning("The game has not gone back to team assignment. Please try again");
        Await<GameStaringSceneController>();

        // The second request is accepted, but the game first stays in Reinitiating. The roster can
        // already be used then, while Ready must wait for the arena's next step.
        Tap("back");
        Await(() => GameController.Instance.CurrentGame!.State == GameStateDto.Reinitiating);
        AwaitRoster();
        Assert.False(CanTap("Ready"));
        Tap("Add more");
        Await("Select all");
        Arena.Tell("step 1");
        AwaitArena();
        // The news of the game's new state must not close the list of players that the operator
        // has opened meanwhile.
        Assert.True(Shows("Select all"));
        Tap("Cancel");
        AwaitButton("Ready");
    }

    [Fact]
    public void Leaving_with_changes_takes_a_second_thought()
    {
        Press(Find(player => player.TeamId is null), 0);
        foreach (var way in new[] { "Ready", "back" })
        {
            Tap(way);
            Tap("Cancel");
            Assert.True(CanTap("Apply") && CanTap("Ready"));
        }

        Tap("back");
        Tap("Confirm");
        Await<AdminSceneController>();
    }

    [Fact]
    public void The_roster_shows_whom_the_operator_looks_for()
    {
        var all = Players.Values.ToList();
        Tap("In game");
        AssertShown(all.Where(player => player.TeamId is not null));
        Assert.False(Shows("Add more"));
        Tap("Deferred");
        AssertShown([]);
        Assert.True(Shows("No players"));
        Tap("On Deck");
        AssertShown(all.Where(player => player.DeckId == 1));
        Choose("On Deck 1", "On Deck 3");
        AssertShown(all.Where(player => player.DeckId == 3));

        Tap("All");
        // An opening bracket alone is not a valid pattern. It must find nobody instead of raising
        // an error while the operator is still typing.
        Search("(");
        AssertShown([]);
        Search("^b");
        AssertShown(all.Where(player => player.Nickname.StartsWith('B')));
    }

    /// <summary>
    /// The commands are given while the link is down, so they are in force before the tablet sends
    /// its first request after the reconnection.
    /// </summary>
    private void Reconnect(params string[] meanwhile)
    {
        Arena.Tell("down");
        Await("Connection to Corran lost");
        Tap("Close");
        foreach (var command in meanwhile) Arena.Tell(command);
        Arena.Tell("up");
    }

    /// <summary>
    /// Takes "home", "deck 3" or a team's colour in capitals, the same words that FindPlace
    /// returns. It goes through the model, so the player's row need not be on screen and the search
    /// stays as it is.
    /// </summary>
    private void Plan(PlayerProxyWithUpsells player, string place)
    {
        if (place == "home") Screen.Model!.RemovePlayerFromPool(player);
        else if (place.StartsWith("deck")) Screen.Model!.AddPlayerToPool(player, int.Parse(place[5..]));
        else Screen.Model!.OnPlayerTeamChoosed(player, Array.Find(Players.Teams, team => Name(team) == place)!);
    }

    private void ApplyAndCompare(IEnumerable<(int PlayerId, string Place)> expected)
    {
        Tap("Apply");
        AwaitRoster();
        Assert.Equal(expected, expected.Select(plan => (plan.PlayerId, FindPlace(plan.PlayerId))));
    }

    /// <summary>
    /// The team is tested before the deck, and a player missing from the roster counts as "home".
    /// </summary>
    private string FindPlace(int playerId) => Players.Values.FirstOrDefault(player => player.Id == playerId) switch
    {
        null => "home",
        { TeamId: { } id } => Name(Array.Find(Players.Teams, team => team.Id == id)!),
        var player => $"deck {player.DeckId}",
    };

    private static string Name(AdminUsersTeam team) => team.Color.ToString().ToUpperInvariant();

    /// <summary>
    /// A sorted copy: it does not change with later edits, and two of them can be compared whatever
    /// order the rosters have. TeamsOfArena builds the same shape from the arena's JSON.
    /// </summary>
    private Dictionary<string, List<int>> Teams() => Players.Teams.ToDictionary(
        team => team.Id, team => Players.PlayersInTeam(team.Id).Select(player => player.Id).Order().ToList());

    private Dictionary<string, List<int>> TeamsOfArena() => Arena.Game()["Teams"]!.AsArray().ToDictionary(
        team => team!["Id"]!.GetValue<string>(),
        team => team!["Players"]!.AsArray().Select(player => player!["Profile"]!["Id"]!.GetValue<int>()).Order().ToList());

    private int Count(AdminUsersTeam team) => Players.GetPlayersCountInTeam(team.Id);

    private PlayerProxyWithUpsells Find(Func<PlayerProxyWithUpsells, bool> condition) => Players.Values.First(condition);

    private void AssertShown(IEnumerable<PlayerProxyWithUpsells> players)
    {
        Driver.Seconds(0.4);
        Assert.True(Shows($"Players: {players.Count()}"), Driver.Describe());
        Assert.Equal(players.Select(player => player.Id).ToHashSet(), Shown().ToHashSet());
    }

    /// <summary>
    /// Ids in the order of the list on screen. Going by index gives what filter, search and sorting
    /// leave, whereas Players.Values holds the whole roster.
    /// </summary>
    private int[] Shown() => [.. Enumerable.Range(0, Players.Count).Select(index => Players.GetValue<PlayerProxy>(index)!.Id)];

    private void TapTeam(int playerId, int team) =>
        Tap(Driver.Stage.FindAll<AdminPlayerListItem>().First(row => row.Model!.Id == playerId).BtnTeams[team]);

    private void Press(PlayerProxyWithUpsells player, int team)
    {
        Tap(Row(player).BtnTeams[team]);
    }

    /// <summary>
    /// Under All it first searches for the exact nickname, so that his row gets drawn, and leaves
    /// that text in the search field. Under another filter the row must be on screen already. The
    /// object must come from the current roster.
    /// </summary>
    private AdminPlayerListItem Row(PlayerProxyWithUpsells player)
    {
        if (Screen.Model!.FilterType == AdminUsersFilterType.All) Search($"^{player.Nickname}$");
        return Driver.Stage.FindAll<AdminPlayerListItem>().First(row => row.Model == player);
    }

    private void Search(string text)
    {
        Retype("Search", text);
        Driver.Seconds(0.4);
    }

    private void DismissWarning(string text)
    {
        // some come only after a long time without an answer
        CloseWarning(text, speed: 5);
        AwaitRoster();
    }

    private static bool IsUsable(ExtendedButton button) => button.Host.Get<Button>()!.IsInteractable;

    /// <summary>
    /// Waits for the running ready state, because the right screen alone may still be loading. A
    /// higher speed lets the long waits for an answer pass sooner.
    /// </summary>
    private void AwaitRoster(double speed = 1)
    {
        Await(() =>
            UIManager.CurrentSceneController
                is AdminUsersSceneController { StateMachine.State: AdminUsersSceneReadyState { IsRunning: true } }, speed);
    }
}
