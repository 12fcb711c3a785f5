/*
 * Drives the tablet's players' panel with taps, keys and arena messages, and checks the rows on
 * the screen and the request that Apply sends. The constructor scripts the arena before a test
 * opens anything; a test may then change the arena's game or answers, calls OpenPlayers, makes its
 * edits and reads the outcome through Sent, Listed or RowOf. Edits stay on the tablet until Apply,
 * so many tests send a notification or cut the link in between and check which edits survive. A
 * request that is to fail is put on hold before the tap that sends it.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Vorbelkantis.Tests.UI.GamePlayers;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

/// <summary>
/// The players' panel against a scripted arena: 1 to 4 play, 5 and 6 are ready to, 7 and 8 have no gun yet, 9 and 10 have finished,
/// 11 to 13 wait on the first deck. The odd ones in the game are red.
/// </summary>
public sealed class ManagePlayersTests : ScriptedTest
{
    /// <summary>
    /// The numbers serve both as places in Arena.Game.Teams and as the team buttons of a row, so
    /// the two orders have to agree.
    /// </summary>
    private const int Red = 0, Blue = 1;
    private const string Unsaved = "You have unsaved changes that will be lost if you leave. Are you sure to proceed?";

    public ManagePlayersTests()
    {
        SampleLatecomers.Script(Arena, waiting: 3);
        Arena.Accept(MANAGE_PLAYERS);
    }

    /// <summary>Player 50 is its referee.</summary>
    private static TeamDto HiddenTeam => new()
    {
        Id = "Purple",
        Hidden = true,
        Players = [new JoinedPlayerDto { Profile = SampleRoster.MakeProfile(49), State = JoinedPlayerInGameStateDto.DeferredReady }],
    };

    /// <summary>
    /// Looks up the last request anew at each read, so it has to be read after the Apply that it is
    /// to describe.
    /// </summary>
    private ManagePlayersRequest Sent => Arena.Last<ManagePlayersRequest>();

    [Fact]
    public void Each_tab_lists_its_players_and_only_the_gun_of_one_who_does_not_play_flashes()
    {
        OpenPlayers();
        Assert.Equal([5, 6, 7, 8], Listed);
        Assert.True(Shows("Players: 4") && Shows("5/40") && CanTap("Start"));
        Tap(RowOf(5).playerListItem.flashGunButton);
        Retype("Search", "nobody");
        Assert.True(Shows("No players") && !CanTap("Start"));
        Retype("Search", "");

        Tap("In game");
        Assert.Equal([1, 2, 3, 4], Listed);
        Assert.False(Shows("action"));
        Tap(RowOf(1).playerListItem.flashGunButton);
        Assert.Equal(1, Arena.Count(MAKE_GUN_FLASH));
    }

    /// <summary>
    /// A press on another team moves the player there, a press on the team he is in takes him out.
    /// So B then R brings red player 1 back to where the arena has him and leaves nothing to send,
    /// while B then B is sent as a move out of Red without a new team.
    /// </summary>
    [Theory]
    [InlineData(11, "R", "Red", null)]
    [InlineData(11, "RB", "Blue", null)]
    [InlineData(11, "RR", null, null)]
    [InlineData(1, "B", null, "Red>Blue")]
    [InlineData(1, "BR", null, null)]
    [InlineData(1, "BB", null, "Red>")]
    public void A_move_is_sent_from_where_the_arena_has_the_player(int id, string presses, string? added, string? moved)
    {
        OpenPlayers(id > 10 ? "On Deck" : "In game");
        foreach (var press in presses) Tap(TeamOf(id, press == 'R' ? Red : Blue));
        var isMoved = (added ?? moved) is not null;
        Assert.Equal(isMoved, CanTap("Apply"));
        if (!isMoved) return;
        Tap("Apply");

        Assert.Equal(added, Sent.PlayerIdAddedToTeamId.Values.SingleOrDefault());
        Assert.Equal(moved, Sent.PlayerIdMovedToTeamId.Values.Select(static move => $"{move.OldTeam}>{move.NewTeam}").SingleOrDefault());
        Assert.False(CanTap("Apply"));
    }

    [Theory]
    [InlineData("On Deck", "Team")]
    [InlineData("In game", "Nickname")]
    public void Taps_down_the_list_reach_one_player_after_the_other(string tab, string order)
    {
        OpenPlayers(tab);
        if (order != "Nickname") Choose("Nickname", order);
        // The order is copied before the first tap. In the first row the taps change the very
        // value that the list is sorted by; if the rows moved at once, an operator tapping
        // downwards would hit the wrong player.
        var listed = FromTop();
        // in the game this takes the red ones out of their team
        foreach (var id in listed) Tap(TeamOf(id, Red));

        Assert.Equal(listed, FromTop());

        static List<int> FromTop() =>
            [.. Enumerable.Range(0, Users!.UsersProxy.Count).Select(static row => Users.UsersProxy.GetValue<PlayerProxy>(row)!.Id)];
    }

    /// <summary>
    /// Two separate taps on Blue would put player 1 in and take him out again, so the pair has to
    /// count as one.
    /// </summary>
    [Fact]
    public void A_double_tap_on_a_team_puts_the_player_into_it()
    {
        OpenPlayers("In game");
        DoubleTap(TeamOf(1, Blue));

        Assert.Equal("Blue", RowOf(1).Model!.TeamId);
    }

    /// <summary>
    /// The first tap ends the selection, after which the panel has its own Apply and Cancel again.
    /// The second tap must reach neither: one would send the planned move of player 11, the other
    /// would drop it.
    /// </summary>
    [Fact]
    public void A_double_tap_on_the_Cancel_of_a_bulk_edit_neither_sends_nor_drops_the_changes()
    {
        OpenPlayers("On Deck");
        Tap(TeamOf(11, Red));
        Tap("Bulk edit");
        DoubleTap("Cancel");

        Assert.Equal(0, Arena.Count(MANAGE_PLAYERS));
        Assert.True(CanTap("Apply"));
    }

    /// <summary>
    /// The last name in each way is the button that begins a selection. After Escape it has to show
    /// again together with back, which means that the key ended the selection and did not leave the
    /// screen.
    /// </summary>
    [Theory]
    [InlineData(GameStateDto.Playing, "Manage active games, Manage players, Start")]
    [InlineData(GameStateDto.Playing, "Manage active games, Manage players, On Deck, Bulk edit")]
    [InlineData(GameStateDto.Initiated, "Manage active games, Bulk edit")]
    [InlineData(GameStateDto.Initiated, "Manage pool, Bulk edit")]
    public void The_back_key_ends_a_selection_as_Cancel_does(GameStateDto state, string way)
    {
        Arena.Game!.State = state;
        OpenMenu();
        var taps = way.Split(", ");
        foreach (var tap in taps) Tap(tap);
        Press(Key.Escape);
        Assert.True(Shows("back") && Shows(taps[^1]));
    }

    [Fact]
    public void While_players_are_selected_their_names_have_the_room_of_the_team_buttons()
    {
        OpenPlayers("On Deck");
        var before = NamesWidth();
        Tap("Bulk edit");
        Assert.True(NamesWidth() > before);
        Tap("Cancel");
        Assert.Equal(before, NamesWidth());

        static float NamesWidth() => NameOf(11).Parent!.Rect.Size.X;
    }

    [Fact]
    public void A_full_team_takes_nobody()
    {
        // Red holds players 1, 3, 5, 7 and 9. With room for six, player 11 takes the last place
        // and the tap for player 12 must change nothing. The new team keeps the same player list
        // and is in place before the panel loads.
        var red = Arena.Game!.Teams![Red];
        Arena.Game.Teams[Red] = new TeamDto { Id = red.Id, Name = red.Name, Color = red.Color, Players = red.Players, MaxPlayers = 6 };
        OpenPlayers("On Deck");
        Tap(TeamOf(11, Red));
        Tap(TeamOf(12, Red));

        Assert.True(Shows("6/6"));
        Assert.Equal([11], Users!.Result.PlayersMovedToTeam.Keys);
    }

    /// <summary>
    /// Player 11 collects a deck, a package and a team before he is deleted; player 12 gets the
    /// deck and the package and stays. The request must name 11 in the removals alone, while both
    /// edits of 12 remain.
    /// </summary>
    [Fact]
    public void A_deleted_player_is_sent_as_deleted_and_as_nothing_else()
    {
        OpenPlayers("On Deck");
        InBulk([11, 12], "Move to", "On Deck 2");
        Choose("On Deck 1", "On Deck 2");
        InBulk([11, 12], "Upsells", "Starter", "Apply");
        Tap(TeamOf(11, Red));
        InBulk([11], "Delete");
        Assert.Equal(0, Arena.Count(MANAGE_PLAYERS));
        Tap("Apply");

        Assert.Equal([11], Sent.PlayersToRemoveFromPool);
        Assert.Empty(Sent.PlayerIdAddedToTeamId);
        Assert.Equal(new Dictionary<int, int> { [12] = 2 }, Sent.PlayerIdMovedToDeckId);
        Assert.Equal(new Dictionary<int, int?> { [12] = 2 }, Sent.PlayerIdToAssignedUpsellPackageId);
    }

    [Fact]
    public void A_newcomer_stays_an_addition_when_he_is_moved_and_leaves_no_trace_when_he_is_deleted()
    {
        // With an empty pool, whoever is added is unknown there until Apply. To send him as moved
        // or removed would name a player whom the arena does not have on deck, so later edits must
        // melt into the addition.
        SampleRoster.FillPool(Arena, [], static _ => 1);
        // MakeProfile counts from zero: index 0 is player 1, who is in the game already and must
        // not be offered; 10 and 11 are players 11 and 12.
        Arena.Answers[GET_PLAYERS_IN_ARENA] = request => new GetPlayersInArenaResponse
        {
            Id = request.Id,
            Players = [SampleRoster.MakeProfile(0), SampleRoster.MakeProfile(10), SampleRoster.MakeProfile(11)],
        };
        OpenPlayers("On Deck", "Add more");
        Await("Player 11");
        Assert.False(Shows("Player 1"));
        Tap("Select all");
        Tap("Add");
        Tap("Assign gun");
        Assert.True(Shows("There is no players in On Deck, please add them and press Apply button first."));
        Tap("Ok");
        InBulk([11], "Move to", "On Deck 3");
        InBulk([12], "Delete");
        Tap("Apply");

        Assert.Equal(new Dictionary<int, int> { [11] = 3 }, Sent.PlayerIdAddedToDeckId);
        Assert.Empty(Sent.PlayerIdMovedToDeckId);
        Assert.Empty(Sent.PlayersToRemoveFromPool);
    }

    [Fact]
    public void Who_is_in_a_hidden_team_is_neither_listed_nor_offered_before_he_gets_another()
    {
        Arena.Game!.Teams!.Add(HiddenTeam);
        // The indexes stand for players 5, 50 and 61. Only 61 may be offered, and waiting for him
        // makes sure that the list has arrived before the absence of the others is checked.
        Arena.Answers[GET_PLAYERS_IN_ARENA] = request => new GetPlayersInArenaResponse
        {
            Id = request.Id,
            Players = [SampleRoster.MakeProfile(4), SampleRoster.MakeProfile(49), SampleRoster.MakeProfile(60)],
        };
        OpenMenu();
        // Player 5 goes into the hidden team while the panel is still closed, so it must open
        // without him. For this the taps are spelled out here in place of OpenPlayers.
        Notify(new PlayerTeamChangedNotification { GameId = "game", PlayerId = 5, NewTeamId = "Purple" });
        foreach (var tap in (string[])["Manage active games", "Manage players"]) Tap(tap);
        Assert.Equal([6, 7, 8], Listed);

        Tap("On Deck");
        Tap("Add more");
        Await("Player 61");
        Assert.False(Shows("Player 5") || Shows("Player 50"));

        Tap("Cancel");
        Tap("Deferred");
        Notify(new PlayerTeamChangedNotification { GameId = "game", PlayerId = 50, NewTeamId = "Red" });
        Assert.Equal([6, 7, 8, 50], Listed);
    }

    [Fact]
    public void What_the_arena_does_to_a_player_drops_what_was_planned_for_him()
    {
        OpenPlayers("On Deck");
        Tap(TeamOf(11, Red));
        Tap(TeamOf(12, Red));
        InBulk([13], "Upsells", "Starter", "Apply");
        Tap("In game");
        Tap(TeamOf(1, Blue));

        // Player 1 gets the team that was planned, player 11 leaves the pool, and player 12, whose
        // profile has index 11, goes to another deck. Each of these settles the plan for that
        // player.
        Notify(new PlayerTeamChangedNotification { GameId = "game", PlayerId = 1, NewTeamId = "Blue" });
        Notify(new PlayerRemovedFromPoolNotification { PlayerId = 11 });
        Notify(new PlayerAddedToPoolNotification { Player = new PlayerInPoolDto { Profile = SampleRoster.MakeProfile(11) }, DeckId = 2 });
        // The package planned for player 13 is the last edit left. Once the arena gives him one
        // itself, nothing remains to apply or cancel.
        Assert.True(CanTap("Apply"));
        Notify("UPSELL_PACKAGE_ASSIGNED", "'PlayerId':13,'UpsellPackageId':3");
        Assert.False(CanTap("Apply") || CanTap("Cancel"));
    }

    [Fact]
    public void The_details_of_who_holds_a_package_show_the_one_that_he_is_to_get()
    {
        OpenPlayers("On Deck");
        Notify("UPSELL_PACKAGE_ASSIGNED", "'PlayerId':11,'UpsellPackageId':1");
        InBulk([11], "Upsells", "Starter", "Apply");
        Tap(NameOf(11));
        Assert.True(Shows("Starter"));
    }

    /// <summary>
    /// In each row player 1 is to get package 2. A new record of him or a swap of the package he
    /// holds leaves that plan alone; a package list without number 2 leaves it nothing to point at,
    /// so it is dropped with a warning.
    /// </summary>
    [Theory]
    [InlineData("described anew", true)]
    [InlineData("his package changed", true)]
    [InlineData("the chosen package changed", false)]
    public void A_chosen_package_is_given_up_with_a_word_or_not_at_all(string meanwhile, bool isKept)
    {
        OpenPlayers("In game");
        // he has the first package
        Users!.ChangeUpsellAssignment(Users.UsersProxy.Find(1)!, 2);
        if (meanwhile == "described anew")
            Notify(new PlayerChangedNotification { GameId = "game", Player = Arena.Game!.Teams[Red].Players[0] });
        if (meanwhile == "his package changed")
            Notify("UPSELL_PACKAGE_UPDATED", "'OldPackageId':1,'Package':{'Id':4,'Name':'Night Pack','Upsells':[]}");
        Assert.Equal(2, RowOf(1).Model!.UpsellPackageId);

        LinkGoesDown();
        Tap("Close");
        // What he holds after the outage: 4 if package 1 was swapped for it, otherwise still 1.
        // His row falls back to this value when the plan is dropped.
        var held = meanwhile == "his package changed" ? 4 : 1;
        Arena.Answer(GET_UPSELL_ASSIGNING_INFO, $"'PackagesAssigningInfo':[{{'PlayerId':1,'UpsellPackageId':{held}}}]");
        if (meanwhile == "the chosen package changed")
            Arena.Answer(GET_UPSELL_PACKAGES, "'Packages':[{'Id':1,'Name':'Night Pack','Upsells':[]}]");
        LinkComesBack();
        Driver.Seconds(1);
        if (!isKept) CloseWarning(PendingChanges.SomeChangesLost);
        Assert.False(Shows("Message"));
        Assert.Equal((isKept ? 2 : held, isKept), (RowOf(1).Model!.UpsellPackageId, CanTap("Apply")));
    }

    [Fact]
    public void A_planned_place_stays_when_the_arena_tells_once_more_where_the_player_is()
    {
        OpenPlayers("On Deck");
        Tap(TeamOf(11, Red));
        // The notice repeats deck 1, where player 11 already waits, so his plan stands. A notice
        // with another deck drops the plan, as it does for player 12 in the test above that sends
        // him to deck 2.
        Notify(new PlayerAddedToPoolNotification { Player = new PlayerInPoolDto { Profile = SampleRoster.MakeProfile(10) }, DeckId = 1 });

        Assert.Equal("Red", RowOf(11).Model!.TeamId);
        Tap("Apply");
        Assert.Equal([11], Sent.PlayerIdAddedToTeamId.Keys);
    }

    [Fact]
    public void Who_is_taken_out_of_the_game_leaves_his_team_with_what_was_planned_for_him()
    {
        OpenPlayers("In game");
        Tap(TeamOf(1, Blue));
        foreach (var id in (int[])[1, 3]) Notify(new PlayerRemovedFromGameNotification { GameId = "game", PlayerId = id });

        Assert.Equal([2, 4], Listed);
        // Red had 1, 3, 5, 7 and 9 and keeps three of them; Blue stays at five because the planned
        // move of player 1 goes with him.
        Assert.True(Shows("3/40") && Shows("5/40"));
        Assert.False(CanTap("Apply"));
    }

    [Fact]
    public void Who_comes_back_is_not_deleted()
    {
        OpenPlayers("On Deck");
        InBulk([11], "Delete");
        // The notice that leaves a planned team alone has to cancel a planned deletion, for it
        // says that the player is on deck.
        Notify(new PlayerAddedToPoolNotification { Player = new PlayerInPoolDto { Profile = SampleRoster.MakeProfile(10) }, DeckId = 1 });

        Assert.Contains(11, Listed);
        Assert.False(CanTap("Apply"));
    }

    [Fact]
    public void A_failed_Apply_keeps_the_edits_and_takes_none_meanwhile()
    {
        Arena.Hold(MANAGE_PLAYERS);
        OpenPlayers("On Deck");
        Tap(TeamOf(11, Red));
        Tap("Apply");
        // The request is still out, so neither this tap nor the next may do anything: player 12 is
        // missing from the second request, and his pop-up does not open.
        Tap(TeamOf(12, Blue));
        Tap(NameOf(12));
        Assert.False(CanTap("Bulk edit") || CanTap("Cancel"));
        Press(Key.Escape);
        Assert.Null(Stats);
        Assert.True(Shows("Applying the changes..."));

        Fail(MANAGE_PLAYERS);
        CloseWarning("Unable to apply changes");
        Tap(TeamOf(13, Blue));
        Tap("Apply");
        Assert.Equal(new Dictionary<int, string> { [11] = "Red", [13] = "Blue" }, Sent.PlayerIdAddedToTeamId);
        // An answer with a count of failures still counts as applied: the operator is told of the
        // two, but no edit is left to send.
        Reply(MANAGE_PLAYERS, "'FailedPlayersToChangeUpsellAssignment':2");
        CloseWarning("Unable to change upsell assignment for 2 players");
        Assert.False(CanTap("Apply"));
    }

    [Fact]
    public void An_Apply_that_fails_after_the_game_has_moved_on_is_told_and_does_not_bring_the_panel_back()
    {
        Arena.Hold(MANAGE_PLAYERS);
        OpenPlayers();
        Tap(TeamOf(5, Blue));
        Tap("Apply");
        // The edits are already on their way when the game moves on, so they are not reported as
        // lost here. The failed answer is told later, over the screen that chooses the winner.
        GameBecomes(GameStateDto.ManualEnd);
        Assert.False(Shows(PendingChanges.ChangesLost));

        Fail(MANAGE_PLAYERS);
        CloseWarning("Unable to apply changes");
        AwaitButton("Draw");
        Assert.True(CanTap("back"));
    }

    [Fact]
    public void Edits_are_given_up_only_with_Cancel_or_after_a_question()
    {
        OpenPlayers();
        Tap(TeamOf(5, Blue));
        Tap("Cancel");
        Assert.Equal("Red", RowOf(5).Model!.TeamId);

        Tap(TeamOf(5, Blue));
        Tap("back");
        Assert.True(Shows(Unsaved));
        // This Cancel answers the question and keeps the edits, unlike the panel's own Cancel
        // above, which drops them at once. Escape then asks the same question again.
        Tap("Cancel");
        Assert.True(CanTap("Apply"));
        Press(Key.Escape);
        Tap("Confirm");
        AwaitButton("Pause");
        GameBecomes(GameStateDto.Paused);
        Assert.False(Shows(PendingChanges.ChangesLost));
        Assert.Equal(0, Arena.Count(MANAGE_PLAYERS));
    }

    [Fact]
    public void Edits_and_pop_ups_outlast_a_pause_but_not_the_game()
    {
        OpenPlayers("On Deck");
        Tap(TeamOf(11, Red));
        Tap(NameOf(12));
        Tap(Stats!.Choices.ButtonAssignGun);
        Await("Show only connected");
        foreach (var state in (GameStateDto[])[GameStateDto.Pausing, GameStateDto.Paused, GameStateDto.Resuming, GameStateDto.Playing])
        {
            GameBecomes(state);
            // some arenas tell it twice
            GameBecomes(state);
            Assert.True(Shows("Show only connected"), $"{state}");
        }
        Assert.Equal([11], Users!.Result.PlayersMovedToTeam.Keys);

        // The end of the game closes both pop-ups, the one for the gun and the one beneath it, and
        // the plan for player 11 is reported as lost.
        GameBecomes(GameStateDto.ManualEnd);
        CloseWarning(PendingChanges.ChangesLost);
        AwaitButton("Draw");
        Assert.False(Shows("Show only connected") || Stats is not null);
    }

    [Fact]
    public void Edits_outlast_an_outage_unless_the_arena_has_moved_the_player()
    {
        Arena.Hold(GET_PLAYERS_IN_ARENA);
        OpenPlayers("In game");
        foreach (var id in new[] { 1, 3 }) Tap(TeamOf(id, Blue));
        Tap("On Deck");
        Tap(TeamOf(11, Red));
        Users!.ChangeUpsellAssignment(Users.UsersProxy.Find(11)!, 2);
        Users.AddPlayerToPool(Users.UsersProxy.Find(12)!, 3);
        Users.RemovePlayerFromPool(Users.UsersProxy.Find(13)!);
        foreach (var id in new[] { 50, 99 })
            Users.AddPlayerFromArena(new ArenaPlayerInfo(PlayerKind.Velkan, id, "Late", "", "", 1, 0, 1, false, null), 2);
        Tap("Add more");
        LinkGoesDown();
        Tap("Close");
        Tap("back");
        Assert.True(Shows(Unsaved));
        Tap("Cancel");

        // Two edits lose their ground while the link is down: player 3 leaves Red, so his move to
        // Blue has no start, and player 50 turns up in the hidden team, so he cannot be added to a
        // deck. The other edits must come through.
        Arena.Game!.Teams[Red].Players.RemoveAll(static player => player.Profile.Id == 3);
        Arena.Game.Teams.Add(HiddenTeam);
        Arena.Hold(GET_ACTIVE_GAME_WEAPONS);
        LinkComesBack();
        AnswerSecondAttempt(GET_ACTIVE_GAME_WEAPONS);
        CloseWarning(PendingChanges.SomeChangesLost);
        Assert.Equal(AdminUsersFilterType.OnDeck, Users.FilterType);
        Tap("Apply");

        var (moved, move) = Sent.PlayerIdMovedToTeamId.Single();
        Assert.Equal((1, "Red", "Blue"), (moved, move.OldTeam, move.NewTeam));
        Assert.Equal(("Red", 2), (Sent.PlayerIdAddedToTeamId[11], Sent.PlayerIdToAssignedUpsellPackageId[11]));
        Assert.Equal((3, 13), (Sent.PlayerIdMovedToDeckId[12], Sent.PlayersToRemoveFromPool.Single()));
        Assert.Equal(new Dictionary<int, int> { [99] = 2 }, Sent.PlayerIdAddedToDeckId);
    }

    [Fact]
    public void Edits_end_when_the_game_has_gone_on_during_an_outage()
    {
        OpenPlayers("On Deck");
        Tap(TeamOf(11, Red));
        LinkGoesDown();
        Tap("Close");
        Arena.Game!.State = GameStateDto.ManualEnd;
        LinkComesBack();

        CloseWarning(PendingChanges.ChangesLost);
        AwaitButton("Draw");
    }

    [Theory]
    [InlineData("Cancel")]
    [InlineData("end")]
    [InlineData("screen")]
    public void A_list_that_is_done_with_stops_following_the_arena(string end)
    {
        OpenPlayers();
        Tap(TeamOf(5, Blue));
        // Keeps hold of the list itself, since the panel may have another one or be gone when it
        // is checked. If it still listened, the notification below would take player 11 out of it.
        var list = Users!.UsersProxy;
        if (end == "end") GameBecomes(GameStateDto.ManualEnd);
        else if (end == "screen") Open<AdminSceneController>();
        else Tap(end);

        Notify(new PlayerRemovedFromPoolNotification { PlayerId = 11 });
        Assert.NotNull(list.Find(11));
    }

    [Theory]
    [InlineData(GET_PLAYERS_IN_POOL, "Can`t get players pool from corran")]
    [InlineData(GET_ACTIVE_GAME_WEAPONS, "Can`t get weapon list from corran")]
    public void A_failed_load_leads_back_to_the_game(CorranCustomerRequestType load, string text)
    {
        Arena.Hold(load);
        OpenPlayers();
        Assert.False(Shows("Deferred"));
        Fail(load);
        CloseWarning(text);
        AwaitButton("Pause");
    }

    [Fact]
    public void Only_ready_players_are_started_and_their_rows_serve_the_next_selection()
    {
        Arena.Refuse(START_DEFERRED_GAME_FOR_PLAYERS);
        Arena.Hold(RESET_PLAYERS_IN_GAME);
        // The first Start begins a selection; the second, with nobody ticked, must send nothing.
        OpenPlayers("Start", "Start");
        Assert.Equal(0, Arena.Count(START_DEFERRED_GAME_FOR_PLAYERS));

        Tap("Start");
        // Player 7 has no gun and cannot be ticked. Player 6 is ticked but falls back to setup
        // before the send, so 5 alone remains.
        foreach (var id in (int[])[5, 6, 7]) Tap(BoxOf(id));
        Assert.False(RowOf(7).Model!.IsSelected);
        Notify(new PlayerStateChangedNotification { GameId = "game", PlayerId = 6, NewState = JoinedPlayerInGameStateDto.DeferredSetup });
        Tap("Start");
        Assert.Equal([5], Arena.Last<StartDeferredGameForPlayersRequest>().PlayerIds);
        CloseWarning("The players have not been started. Please try again");

        Tap("Finished");
        Tap("Reset");
        foreach (var id in (int[])[9, 10]) Tap(BoxOf(id));
        Tap("Reset");
        Assert.Equal([9, 10], Arena.Last<ResetPlayersInGameRequest>().PlayerIds.Order());
        Fail(RESET_PLAYERS_IN_GAME);
        CloseWarning("The players have not been reset. Please try again");
    }

    [Fact]
    public void Players_are_sent_one_by_one_whatever_the_arena_answers()
    {
        Arena.Hold(CHANGE_PLAYER_TEAM);
        OpenPlayers();
        // Runs the command directly with two players in its queue. The first failure brings the
        // progress to one of two, 0.5, and the second ends the command; success here means that
        // the queue was worked through, not that the arena agreed.
        var command = Current<GameActiveSceneController>().StateMachine
            .Execute<GameActiveChangeTeamPlayersCommand>(new Queue<PlayerProxy>(Users!.UsersProxy.Values.Take(2)), Users);
        Settle();
        Fail(CHANGE_PLAYER_TEAM);
        Assert.Equal(0.5f, Users.Progress!.Value);
        Fail(CHANGE_PLAYER_TEAM);
        Assert.True(command.FinishedWithSuccess);
    }

    private void OpenPlayers(params string[] taps)
    {
        OpenMenu();
        foreach (var tap in (string[])["Manage active games", "Manage players", .. taps]) Tap(tap);
    }

    /// <summary>
    /// The players must be in the list that is shown, and the last tap has to end the selection,
    /// because the next call starts with Bulk edit again.
    /// </summary>
    private void InBulk(int[] playerIds, params string[] taps)
    {
        Tap("Bulk edit");
        foreach (var id in playerIds) Tap(BoxOf(id));
        foreach (var tap in taps) Tap(tap);
    }
}
