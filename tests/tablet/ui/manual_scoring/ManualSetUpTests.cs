/*
 * Checks the set-up scene of hand-scored games: the choice of a type, the editor for a team's name
 * and players, and the page that adds Velkans from the register or from those on deck. Tests offer
 * types through OpenSetUp, open a team by its name and compare the names in the editor's lists.
 * Changes pass through two levels, as the page for Velkans saves into the editor and the editor
 * saves into the team. The later tests script the arena's answers to reach late, failed and
 * repeated loads.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.ManualScoring;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

/// <summary>The set-up of a game scored by hand, and its team editor.</summary>
public sealed class ManualSetUpTests : ManualScoringTest
{
    private static ManualScoringGameEditTeamView Editor => Current<ManualScoringGameCreationController>().EditTeamView;

    private static List<ManualGameEditPlayerItemRenderer> RowsOf(ManualGameEditTeamScrollAdapter list) =>
        [.. list.List.VisibleRows.Select(static row => ((ManualGameEditPlayerItemHolder)row).Renderer)];

    private static string NamesIn(ManualGameEditTeamScrollAdapter list) =>
        string.Join(", ", RowsOf(list).Select(static row => row.Name.Value));

    /// <summary>
    /// Waits for exactly these names in this order, since the list follows a search or a change of
    /// tab with a delay.
    /// </summary>
    private void AwaitOffer(string names) => Await(() => NamesIn(Editor.AddVelkanScroll) == names);

    [Fact]
    public void Types_come_by_name_and_each_begins_with_fresh_guests()
    {
        var darts = SampleManualGames.Make("Darts", teams: 0, players: 3, places: 8);
        darts.GameDurationEnabled = false;
        OpenSetUp(Relay(), darts);
        // Darts is offered second but shown first, because types are sorted by name. Its
        // switched-off duration reads as Unlimited.
        Assert.Contains("Darts Game name Darts Game time: Unlimited Free for All 3/8", string.Join(" ", Driver.Texts()));

        Choose("Darts", "Relay");
        Assert.Contains("Game time: 05:00 Red Foxes 2/6 Blue Herons 2/6", string.Join(" ", Driver.Texts()));
        Assert.Equal("Relay", Driver.Find<InputField>("game name").Value);
        Tap("Blue Herons");
        // Red Foxes have Players 1 and 2, so the numbering began anew for this type although Darts
        // had already named three guests.
        Assert.Equal("Player 3, Player 4", NamesIn(Editor.EditTeamScroll));

        // The first back closes the editor, the second leaves the scene.
        Press(Key.Escape);
        Assert.True(CanTap("Create"));
        Press(Key.Escape);
        Await<AdminSceneController>();
    }

    [Fact]
    public void Without_types_nothing_can_be_created_and_without_an_answer_the_menu_returns()
    {
        OpenSetUp();
        Assert.False(CanTap("Create"));
        Press(Key.Escape);

        // The request stays without an answer, so the scene gives up by itself, returns to the
        // menu and says why.
        Arena.Ignore(GET_MANUAL_SCORING_CONFIGURATIONS);
        Open<ManualScoringGameCreationController>();
        Await<AdminSceneController>();
        CloseWarning("Cannot load Manual Scoring games. Please, try again");
    }

    /// <summary>
    /// Two guests come and the first player goes: 2 + 2 - 1 gives 3/6. Numbers 5 and 6 are used up
    /// even after Cancel, so the next guest is Player 7 in both cases.
    /// </summary>
    [Theory]
    [InlineData("Save", "Wolves", "3/6", "Player 2, Player 5, Player 6, Player 7")]
    [InlineData("Cancel", "Red Foxes", "2/6", "Player 1, Player 2, Player 7")]
    public void Name_and_list_change_only_with_Save(string button, string name, string count, string playersWithOneMore)
    {
        OpenSetUp(Relay());
        Tap("Red Foxes");
        Retype("team name", "Wolves");
        TapAll("Add player", "Add player", Icon.Trash.Name);
        // The editor shows the new count and name before anything is saved.
        Assert.True(Shows("3/6\nWolves"));

        Tap(button);

        Assert.Contains($"{name} {count} Blue Herons", string.Join(" ", Driver.Texts()));
        TapAll(name, "Add player");
        Assert.Equal(playersWithOneMore, NamesIn(Editor.EditTeamScroll));
    }

    /// <summary>
    /// The capacity is what the team can be filled up to from its 2 players: all 3 places if adding
    /// is allowed, 2 if a player can only be replaced, and 0 stands for no adding at all.
    /// </summary>
    [Theory]
    [InlineData(true, false, true, 3)]
    [InlineData(false, true, false, 2)]
    [InlineData(false, false, true, 0)]
    public void The_rules_decide_who_can_be_added_and_removed(bool mayAdd, bool mayRemove, bool hasVelkans, int capacity)
    {
        var type = Relay(places: 3);
        var rules = type.TeamSettingsDto;
        (rules.AddPLayerEnabled, rules.RemovePlayerEnabled, rules.VelkanEnabled) = (mayAdd, mayRemove, hasVelkans);
        OpenSetUp(type);
        Tap("Red Foxes");
        Assert.Equal((mayRemove, capacity > 0, capacity > 0), (Shows(Icon.Trash.Name), Shows("Add player"), Shows("Add Velkan")));
        if (capacity == 0) return;

        // Where only removing is allowed, a place has to be freed before anybody can be added.
        if (mayRemove) Tap(Icon.Trash.Name);
        Assert.Equal(hasVelkans, CanTap("Add Velkan"));
        Tap("Add player");

        // One guest fills the team, which closes both ways of adding.
        Assert.Equal((capacity, false, false), (Editor.EditTeamScroll.List.Count, CanTap("Add player"), CanTap("Add Velkan")));
    }

    [Fact]
    public void A_name_being_typed_goes_to_its_player_when_the_row_is_used_again()
    {
        OpenSetUp(Relay(players: 40, places: 40));
        TapAll("Red Foxes", Icon.Edit.Name);
        // No Enter follows, so the name is still being typed when scrolling takes the row away
        // from its player.
        Driver.Type("Bram");
        Editor.EditTeamScroll.List.ScrollTo(39);
        Settle();
        Assert.False(Shows("player name"));

        // also when the list moves up under the field
        Editor.EditTeamScroll.List.ScrollTo(0);
        Settle();
        Tap(RowsOf(Editor.EditTeamScroll)[1].EditNameButton);
        Driver.Type("Ida");
        // Player 1 is removed while the name of Player 2 is being typed in the row below, which
        // then moves up; the name must go with Player 2.
        RowsOf(Editor.EditTeamScroll)[0].DeleteButton.Click();
        Settle();

        Assert.StartsWith("Ida, Player 3, Player 4", NamesIn(Editor.EditTeamScroll));
        TapAll("Cancel", "Create");
        // Cancel brings the removed player back, but both typed names stay. Untouched guests are
        // called Player and a number, so the filter leaves the two new names.
        Assert.Equal(["Bram", "Ida"], Game.Players.Select(static player => player.PlayerName).Where(static name => !name.StartsWith('P')));
    }

    [Fact]
    public void Ticks_hold_across_tabs_and_searches_as_far_as_there_is_room()
    {
        OpenSetUp(Relay(places: 4));
        TapAll("Red Foxes", "Add Velkan");
        // Matches inside the name and without regard to case, as in Tofu Storm.
        Retype("Search", "TOR");
        AwaitOffer("Tofu Storm");
        Tap("Tofu Storm");
        Retype("Search", "");
        Tap("On deck");
        AwaitOffer("Tofu Storm, Vantablue, Nightjar 12");
        // He was ticked in the register under a search, and the tick is there on the other tab
        // too.
        Assert.True(RowsOf(Editor.AddVelkanScroll)[0].Toggle.IsOn);

        // Makes three ticks for two free places. Save is refused and the ticks stay, so taking one
        // away is enough.
        TapAll("Vantablue", "Nightjar 12", "Save");
        CloseWarning("Only 2 free places left in this team");
        TapAll("Vantablue", "Save");
        Assert.Equal("Player 1, Player 2, Tofu Storm, Nightjar 12", NamesIn(Editor.EditTeamScroll));

        // Removing Player 1 frees one place, and two ticks are again too many.
        TapAll(Icon.Trash.Name, "Add Velkan", "Nightjar", "Pixelfox", "Save");
        CloseWarning("Only 1 free place left in this team");
        Tap("On deck");
        // Those who are already in the team are no longer offered.
        AwaitOffer("Vantablue");
        Press(Key.Escape);
        Assert.Equal("Player 2, Tofu Storm, Nightjar 12", NamesIn(Editor.EditTeamScroll));
    }

    [Fact]
    public void Those_on_deck_are_offered_until_the_register_can_be_loaded_and_keep_their_ticks()
    {
        OpenSetUp(Relay());
        // Keeps the answer back, so the test decides when the load fails or succeeds.
        Arena.Hold(GET_PLAYERS_IN_ARENA);
        TapAll("Red Foxes", "Add Velkan");
        Assert.True(Shows("Loading..."));

        Fail(GET_PLAYERS_IN_ARENA);

        Assert.True(Shows("These players can not be loaded"));
        // Ticked while the register is missing; the tick has to survive the loads that follow.
        TapAll("On deck", "Vantablue", "Velkans");
        // Just past the pause after which the failed request is sent again, so there is one to
        // answer.
        Driver.Seconds(RepeatedRequest.SecondsOfPause + 0.1);
        Reply(GET_PLAYERS_IN_ARENA);
        Await("Tofu Storm");
        // A lost and restored link makes the register load once more, with the tick still set.
        LinkGoesDown();
        LinkComesBack();
        Driver.Seconds(RepeatedRequest.SecondsOfPause + 0.1);
        Reply(GET_PLAYERS_IN_ARENA);
        Tap("Save");
        Assert.Equal("Player 1, Player 2, Vantablue", NamesIn(Editor.EditTeamScroll));
    }
}
