/*
 * Checks the pop-up in which an operator edits a player, and what is sent when Apply or an action
 * is tapped. The constructor has already opened the players' panel, so a test sets its answers,
 * calls OpenPlayer and works on Stats, which is null once the pop-up has closed. Report plays the
 * running game by sending a new record, against which the edits have to hold. For a player in the
 * game the pop-up sends its own requests, while the choices for a waiting one join the panel's
 * ManagePlayersRequest.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer.UI.PopUps.PlayerStats;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Vorbelkantis.Tests.UI.GamePlayers;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;
using PlayerState = Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.JoinedPlayerInGameStateDto;

namespace Vorbelkantis.Tests.UI;

/// <summary>A player's pop-up during a game. Players 3 and 11 hold no package; 3 plays, 11 waits on the first deck.</summary>
public sealed class PlayerStatsTests : ScriptedTest
{
    private const int Playing = 3, Waiting = 11;

    public PlayerStatsTests()
    {
        SampleLatecomers.Script(Arena, waiting: 3);
        Arena.Accept(SET_PLAYER_DATA, MANAGE_PLAYERS);
        OpenMenu();
        Tap("Manage active games");
        Tap("Manage players");
    }

    /// <summary>
    /// A property left null means that the operator did not change it, which is what the strict
    /// comparisons rely on.
    /// </summary>
    private PlayerPropertiesDto Sent => Arena.Last<ChangePlayerRequest>().Properties;

    [Fact]
    public void Values_follow_the_game_until_they_are_edited_and_only_those_are_sent()
    {
        OpenPlayer();
        // He has 9 kills and 3 deaths, so the ratio is 3; with 2 typed kills it becomes 0.67.
        // Deaths go from 3 to 4 and magazines from 5 to 4. A step up from lives without limit,
        // shown as ***, changes nothing and is not sent, nor is the health that merely followed
        // the game.
        Assert.Equal(("***", "3"), (TextOf(Stats!.Lives), Stats.Kdratio.Value));
        Tap("more Lives");
        Retype("Kills field", "2");
        Tap("less Mags");

        Report(SampleLatecomers.MakeRecord(Playing, health: 40, kills: 12));
        Assert.Equal(("40", "2", "0.67"), (TextOf(Stats.Health), TextOf(Stats.Kills), Stats.Kdratio.Value));
        Assert.Equal((false, true), (Stats.Health.Highlighter.Active, Stats.Kills.Highlighter.Active));
        Tap("more Deaths");
        // Apply is tapped with the caret still in the field
        Retype("Score field", "77");
        Tap("Apply");

        Assert.Equivalent(new PlayerPropertiesDto { Kills = 2, Deaths = 4, Magazines = 4, Score = 77 }, Sent, strict: true);
        Assert.Equal(0, Arena.Count(ASSIGN_UPSELL_PACKAGE));
        Assert.Null(Stats);
    }

    /// <summary>
    /// The report of 40 arrives in mid-edit and must not touch the text. Enter then decides: 250 is
    /// cut to 200 and 0 is a valid number, while a negative, mixed, empty or too large text is
    /// thrown away, so the field shows the live 40 and nothing is sent. Null stands for a field
    /// that is tapped but not typed in.
    /// </summary>
    [Theory]
    [InlineData("250", "200", 200)]
    [InlineData("0", "0", 0)]
    [InlineData("-5", "40", null)]
    [InlineData("12a", "40", null)]
    [InlineData("", "40", null)]
    [InlineData("99999999999", "40", null)]
    [InlineData(null, "40", null)]
    public void A_field_is_left_alone_while_it_is_typed_in_and_takes_only_a_number(string? typed, string shown, int? sent)
    {
        OpenPlayer();
        if (typed is null) Tap("Health field");
        else Retype("Health field", typed);
        Report(SampleLatecomers.MakeRecord(Playing, health: 40));
        Assert.Equal(typed ?? "100", TextOf(Stats!.Health));

        Press(Key.Enter);
        Assert.Equal(shown, TextOf(Stats.Health));
        Tap("Apply");
        Assert.Equal(sent, Sent.Health);
    }

    /// <summary>
    /// One step up and one down cancel out, and a loadout that ends as it began counts as no
    /// change. No edit is left to hold the field, so the live 12 gets through.
    /// </summary>
    [Theory]
    [InlineData("more Kills,less Kills")]
    [InlineData("Weapons,Proceed")]
    [InlineData("Weapons,Primary,Dune Carbine,Proceed,Weapons,Primary,Burst Rifle,Proceed")]
    public void What_is_as_before_follows_the_game_and_is_not_sent(string taps)
    {
        OpenPlayer();
        foreach (var tap in taps.Split(',')) Tap(tap);
        Assert.False(Stats!.Kills.Highlighter.Active || Stats.WeaponHighlighter.Active);
        Report(SampleLatecomers.MakeRecord(Playing, kills: 12));
        Assert.Equal("12", TextOf(Stats.Kills));
        Tap("Apply");
        Assert.Equivalent(new PlayerPropertiesDto(), Sent, strict: true);
    }

    /// <summary>
    /// A step is kept as a difference, so with 12 kills reported it gives 12 + 1 = 13. A typed
    /// value is kept as it stands, even after the game has shown the same 40 and moved on to 60.
    /// </summary>
    [Fact]
    public void Steps_add_to_what_the_game_tells_and_a_typed_number_replaces_it()
    {
        OpenPlayer();
        Tap("more Kills");
        Retype("Health field", "40");
        Report(SampleLatecomers.MakeRecord(Playing, health: 40, kills: 10));
        Report(SampleLatecomers.MakeRecord(Playing, health: 60, kills: 12));
        Tap("Apply");

        Assert.Equivalent(new PlayerPropertiesDto { Kills = 13, Health = 40 }, Sent, strict: true);
    }

    [Fact]
    public void Lives_that_were_stepped_up_to_no_limit_stay_without_one()
    {
        OpenPlayer();
        // One step above 100 means no limit, which is sent as 101. Added to the reported 99, the
        // step would give 100 and bring a limit back.
        Report(SampleLatecomers.MakeRecord(Playing, lives: 100));
        Tap("more Lives");
        Report(SampleLatecomers.MakeRecord(Playing, lives: 99));
        Tap("Apply");

        Assert.Equal(101, Sent.Lives);
    }

    /// <summary>The first sends 10 kills, for the package is refused. In the end the game tells of 12.</summary>
    [Theory]
    [InlineData("done", null)]
    [InlineData("told,done", null)]
    [InlineData("told,lost", null)]
    [InlineData("refused,told", 13)]
    [InlineData("lost", 13)]
    [InlineData("more Kills,done", 13)]
    public void A_second_Apply_neither_adds_twice_nor_forgets(string events, int? kills)
    {
        // The refused package keeps the pop-up open after the first Apply, so a second one can
        // follow while the answer for the values is still out.
        Arena.Hold(SET_PLAYER_DATA);
        Arena.Answer(ASSIGN_UPSELL_PACKAGE, "'AssigningStatus':'NotEnoughBattleCoins'");
        OpenPlayer();
        foreach (var tap in (string[])["more Kills", "Starter", "Apply", "OK"]) Tap(tap);
        // An answer, or a report of 10 while the request is out, proves that the step has arrived,
        // so nothing is left to send. After a refusal the 10 is the game's own, and a lost answer
        // proves nothing, so the step still counts: 12 + 1 = 13. A step made while waiting is a
        // new one and is added to the 12 as well.
        foreach (var happening in events.Split(','))
            switch (happening)
            {
                case "done": Reply(SET_PLAYER_DATA); break;
                case "told": Report(SampleLatecomers.MakeRecord(Playing, kills: 10)); break;
                case "refused": Reply(SET_PLAYER_DATA, "'ResultCode':'Fault'"); Tap("OK"); break;
                case "lost": Fail(SET_PLAYER_DATA); Tap("OK"); break;
                default: Tap(happening); break;
            }
        Report(SampleLatecomers.MakeRecord(Playing, kills: 12));
        Tap("Apply");

        Assert.Equal(kills, Sent.Kills);
    }

    [Fact]
    public void Without_a_weapon_there_is_no_ammunition_to_edit()
    {
        OpenPlayer();
        Report(SampleLatecomers.MakeRecord(Playing, isArmed: false));
        Assert.Equal("0", TextOf(Stats!.Ammo));
        Assert.False(CanTap("more Ammo") || CanTap("more Mags"));
    }

    /// <summary>
    /// Null stands for a lost answer. A status without a known text gives the warning without a
    /// reason.
    /// </summary>
    [Theory]
    [InlineData("'AssigningStatus':'NotEnoughBattleCoins'", "\nNot enough battle coins")]
    [InlineData("'AssigningStatus':'PlayerIsNotExist'", "\nThe player is not exist in the game")]
    [InlineData("'AssigningStatus':17", "")]
    [InlineData(null, "")]
    public void A_package_goes_after_the_values_and_its_failure_keeps_them(string? answer, string reason)
    {
        Arena.Hold(ASSIGN_UPSELL_PACKAGE);
        OpenPlayer();
        Tap("less Lives");
        Tap("Starter");
        Tap("Apply");
        // The values are sent first and the package after them. While its answer is out the pop-up
        // stays open, and Escape must not close it.
        Assert.Equal([SET_PLAYER_DATA, ASSIGN_UPSELL_PACKAGE], Arena.Requests.TakeLast(2).Select(static request => request.Type));
        Press(Key.Escape);
        Assert.False(Stats!.OkButton.IsInteractable);

        if (answer is null) Fail(ASSIGN_UPSELL_PACKAGE);
        else Reply(ASSIGN_UPSELL_PACKAGE, answer);
        CloseWarning("Unable to assign upsell to Quillon" + reason);
        Assert.Equal("100", TextOf(Stats.Lives));
        Tap("Apply");
        Reply(ASSIGN_UPSELL_PACKAGE, "'AssigningStatus':'Ok'");
        Assert.Null(Stats);
    }

    [Fact]
    public void A_package_that_the_arena_shows_is_no_failure_though_its_answer_is_lost()
    {
        Arena.Hold(ASSIGN_UPSELL_PACKAGE);
        OpenPlayer();
        Tap("Starter");
        Tap("Apply");
        // Starter is package 2, so the notification confirms the request before its answer is
        // lost, and the failure has nothing left to report.
        Notify("UPSELL_PACKAGE_ASSIGNED", $"'PlayerId':{Playing},'UpsellPackageId':2");
        Fail(ASSIGN_UPSELL_PACKAGE);
        Assert.Null(Stats);
        Assert.False(Shows("Message"));
    }

    /// <summary>
    /// Two taps on Starter choose it and give it up, which counts as a wish for no package, so
    /// package 1 is taken away when it turns up. Without a tap the operator has wished for nothing
    /// and the package stays.
    /// </summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("Starter Starter", 1)]
    public void A_package_that_came_meanwhile_is_taken_away_only_when_the_operator_has_chosen_none(string taps, int requests)
    {
        Arena.Accept(DEASSIGN_UPSELL_PACKAGE);
        OpenPlayer();
        foreach (var tap in taps.Split(' ', StringSplitOptions.RemoveEmptyEntries)) Tap(tap);
        Notify("UPSELL_PACKAGE_ASSIGNED", $"'PlayerId':{Playing},'UpsellPackageId':1");
        Tap("Apply");

        Assert.Equal(requests, Arena.Count(DEASSIGN_UPSELL_PACKAGE));
        Assert.Null(Stats);
    }

    /// <summary>
    /// Reset, and Apply without a package, close the pop-up before the answer is in, whereas Kill
    /// keeps it open. Their failure therefore has to show on the panel behind.
    /// </summary>
    [Theory]
    [InlineData("Apply", SET_PLAYER_DATA, "Unable to apply changes to Quillon")]
    [InlineData("Reset", RESET_PLAYER_GAME, "Cant perform action: Reset Quillon")]
    public void A_failure_is_told_after_the_pop_up_has_closed(string button, CorranCustomerRequestType request, string text)
    {
        Arena.Hold(request);
        OpenPlayer();
        Tap(button);
        Assert.Null(Stats);
        Fail(request);
        CloseWarning(text);
    }

    [Theory]
    [InlineData("In game", 3, "Reset", RESET_PLAYER_GAME, false)]
    [InlineData("In game", 3, "Kill", KILL_PLAYER, false)]
    [InlineData("In game", 3, "Ban", BAN_PLAYER, true)]
    [InlineData("Finished", 9, "Return", RETURN_PLAYER_IN_GAME, false)]
    public void What_the_arena_has_done_is_no_failure_though_its_answer_is_lost(
        string tab, int playerId, string button, CorranCustomerRequestType request, bool isOut)
    {
        Arena.Hold(request);
        OpenPlayer(tab, playerId);
        Tap(button);
        // Changes the arena's own record to what the action would have done: a further session for
        // Reset, a death for Kill, Ended for Ban, Playing for Return. No notification tells of it,
        // so the tablet has to look at the game again after the failure.
        var players = Arena.Game!.Teams!.Find(team => team.Players!.Exists(player => player.Profile.Id == playerId))!.Players!;
        var index = players.FindIndex(player => player.Profile.Id == playerId);
        players[index] = new JoinedPlayerDto
        {
            Profile = players[index].Profile,
            State = isOut ? PlayerState.Ended : PlayerState.Playing,
            PlayerSessions = button == "Reset" ? [new(), new()] : [new() { Deaths = 1 }],
        };
        Fail(request);
        Assert.False(Shows("Message"));
    }

    [Fact]
    public void The_actions_wait_for_the_answer_and_come_back_after_a_failure()
    {
        Arena.Hold(KILL_PLAYER);
        OpenPlayer();
        Tap("Kill");
        Assert.False(CanTap("Ban"));
        Fail(KILL_PLAYER);
        CloseWarning("Cant perform action: Kill Quillon");
        Assert.True(CanTap("Ban"));
    }

    [Fact]
    public void A_double_tap_kills_once()
    {
        Arena.Accept(KILL_PLAYER);
        OpenPlayer();
        // The spot is worked out once, since after the kill another button or none may stand
        // there.
        var kill = Driver.MiddleOf(Driver.Find("Kill"));
        Driver.TapAt(kill);
        Report(SampleLatecomers.MakeRecord(Playing, health: 0));
        Driver.TapAt(kill);

        Assert.Equal(1, Arena.Count(KILL_PLAYER));
    }

    /// <summary>
    /// The labels are compared in the order in which they stand. Player 5 is ready and can be
    /// started; player 7 has no gun, so he gets neither Start nor a choice of weapons.
    /// </summary>
    [Theory]
    [InlineData("In game", 1, "Spawn Reset Kill End Ban")]
    [InlineData("Deferred", 5, "Start End Ban")]
    [InlineData("Deferred", 7, "End Ban")]
    [InlineData("Finished", 9, "Return Reset")]
    public void Only_the_actions_that_fit_a_player_show(string tab, int playerId, string actions)
    {
        OpenPlayer(tab, playerId);
        Assert.Equal(actions, string.Join(' ', Stats!.ButtonsContainer.GetAllInChildren<Button>().Select(static b => b.Label!.Value)));
        Assert.Equal(playerId != 7, Stats.CurrentWeapon.Interactable);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Without_a_record_of_the_player_the_pop_up_says_so_and_closes(bool isAnswered)
    {
        Arena.Hold(GET_PLAYER_ENTITY_DATA);
        OpenPlayer();
        Assert.False(Stats!.OkButton.IsInteractable);
        if (isAnswered) Reply(GET_PLAYER_ENTITY_DATA, "'Players':[]");
        else Fail(GET_PLAYER_ENTITY_DATA);
        CloseWarning($"Can`t load data for '{RowOf(Playing).Model!.Nickname}'");
        Assert.Null(Stats);
    }

    /// <summary>
    /// Proceed keeps the new primary weapon, and the Cancel of the second look drops that look
    /// alone. The loadout is sent whole, so Sparrow, which was not touched, goes with it.
    /// </summary>
    [Fact]
    public void A_loadout_outlasts_a_cancelled_second_look_and_is_sent_with_the_gun()
    {
        OpenPlayer();
        foreach (var tap in (string[])["Weapons", "Primary", "Dune Carbine", "Proceed", "Weapons"]) Tap(tap);
        Assert.True(Shows("Dune Carbine"));
        foreach (var tap in (string[])["Cancel", "Assign gun", "97", "Assign"]) Tap(tap);
        Assert.Equal(0, Arena.Count(UNSUBSCRIBE_FORM_PLAYER_CHANGE_EVENTS));
        Tap("Apply");

        Assert.Equal(("Dune Carbine", "Sparrow"), (Sent.WeaponSettings!.PrimaryWeaponTypeId, Sent.WeaponSettings.SecondaryWeaponTypeId));
        Assert.Equal(97, Sent.AssignedGun!.GunId);
    }

    [Fact]
    public void A_player_who_finishes_takes_his_pop_ups_with_him()
    {
        OpenPlayer();
        Tap("Assign gun");
        Notify(new PlayerStateChangedNotification { GameId = "game", PlayerId = Playing, NewState = PlayerState.Ended });
        Assert.False(Shows("Show only connected") || Stats is not null);
        Assert.Equal(0, Arena.Count(SET_PLAYER_DATA));
    }

    [Theory]
    [InlineData("a notification", "Weapons")]
    [InlineData("a record of the game", "Assign gun")]
    public void Nothing_can_be_ordered_for_a_player_who_is_sent_home(string news, string openPopUp)
    {
        OpenPlayer();
        Tap("Starter");
        Tap(openPopUp);
        // The arena's record changes in both rows; they differ in how the tablet learns of it,
        // from a notice about the player or from a game that no longer lists him.
        foreach (var team in Arena.Game!.Teams!) team.Players!.RemoveAll(static player => player.Profile.Id == Playing);
        if (news == "a notification") Notify(new PlayerRemovedFromGameNotification { GameId = "game", PlayerId = Playing });
        else GameBecomes(GameStateDto.Paused);
        Assert.Empty(Driver.Stage.FindAll<UIPopUpController>());
    }

    [Fact]
    public void The_choices_for_a_waiting_player_go_with_the_Apply_of_the_panel()
    {
        OpenPlayer("On Deck", Waiting);
        Tap("OK");
        Assert.False(CanTap("Apply"));

        Tap(NameOf(Waiting));
        foreach (var tap in (string[])["On Deck 2", "Starter", "Assign gun", "97", "Assign", "OK"]) Tap(tap);
        // The planned deck counts at once, so he is gone from the list of the first deck. His
        // previous gun, looked up by an index from zero, becomes free.
        Assert.DoesNotContain(Waiting, Listed);
        Assert.Equal([SampleRoster.GunOf(Waiting - 1)], Users!.UnassignedGunIds);
        Tap("Apply");

        var sent = Arena.Last<ManagePlayersRequest>();
        Assert.Equal(
            (2, 2, 97),
            (sent.PlayerIdMovedToDeckId[Waiting], sent.PlayerIdToAssignedUpsellPackageId[Waiting], sent.PlayerIdToAssignedGunId[Waiting]));
        Assert.Equal(0, Arena.Count(GET_PLAYER_ENTITY_DATA));
    }

    [Fact]
    public void A_package_that_a_waiting_player_is_to_get_can_be_taken_back()
    {
        OpenPlayer("On Deck", Waiting);
        foreach (var tap in (string[])["Starter", "OK"]) Tap(tap);
        Tap(NameOf(Waiting));
        // The second Starter takes the planned package back. The deck is changed too, so that
        // Apply has something to send. The lookup gives null whether the player is absent from the
        // packages or listed with none.
        foreach (var tap in (string[])["Starter", "On Deck 2", "OK", "Apply"]) Tap(tap);
        Assert.Null(Arena.Last<ManagePlayersRequest>().PlayerIdToAssignedUpsellPackageId.GetValueOrDefault(Waiting));
    }

    private static string TextOf(ChangeableItemNumeric editor) => editor.Input.Field.Value;

    [Fact]
    public void Figures_and_packages_catch_up_after_lost_answers()
    {
        Arena.Hold(SUBSCRIBE_TO_PLAYER_CHANGE_EVENTS);
        Arena.Ignore(GET_UPSELL_PACKAGES);
        OpenPlayer();
        // The first load brought older figures, and the subscription was not yet confirmed. When
        // it succeeds at the second attempt, the pop-up has to load the record again, or it would
        // keep showing what it missed.
        Arena.Answers[GET_PLAYER_ENTITY_DATA] = request =>
            new GetPlayerEntityDataResponse { Id = request.Id, Players = [SampleLatecomers.MakeRecord(Playing, health: 40, kills: 12)] };
        Arena.Answer(GET_UPSELL_PACKAGES, "'Packages':[{'Id':1,'Name':'Small','Upsells':[{}]}]");
        AnswerSecondAttempt(SUBSCRIBE_TO_PLAYER_CHANGE_EVENTS);

        Assert.Equal(("40", true), (TextOf(Stats!.Health), Shows("Small")));
    }

    private void OpenPlayer(string tab = "In game", int playerId = Playing)
    {
        Tap(tab);
        Tap(NameOf(playerId));
    }

    /// <summary>
    /// The record is complete, so a test that names one figure also reports the sample's values for
    /// the rest.
    /// </summary>
    private void Report(PlayerGameEntityDto record) =>
        Notify(new PlayerEntityChangedNotification { GameId = "game", PlayerId = record.MainInfo.Id, PlayerEntity = record });
}
