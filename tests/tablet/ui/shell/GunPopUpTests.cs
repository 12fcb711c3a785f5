/*
 * Tests how guns are handed out in three pop-ups: armories to a deck, one gun to a player, and
 * gun, deck and package in the player's details. The constructor gives Arena its armories and
 * packages and opens the menu; the Open helpers then bring up one pop-up each. Results are read
 * from the last request to Arena, or from _reported, into which the pop-ups' events are written.
 * Notifications sent while a pop-up is open check that it follows the arena without losing what
 * the operator has chosen.
 */
using System.Collections.Generic;
using System.Linq;
using Engine.UI;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI.PopUps.AdminUserStats;
using Zorvex.CorranCustomer.UI.PopUps.AssignGun;
using Zorvex.CorranCustomer.UI.PopUps.IndividualAssignGun;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

/// <summary>The pop-ups in which guns are handed out: to a deck, to one player, and in his details.</summary>
public sealed class GunPopUpTests : ScriptedTest
{
    /// <summary>
    /// Gun 1 belongs to the player the pop-ups are opened for. Gun 8 is the only one not connected
    /// at the start, until Connects(Off) reports it.
    /// </summary>
    private const int OwnGun = 1, Off = 8;

    /// <summary>
    /// Collects across several pop-ups of one test and is never emptied, so the final check covers
    /// their whole order.
    /// </summary>
    private readonly List<string> _reported = [];

    /// <summary>Guns 1 to 3 are somebody's.</summary>
    public GunPopUpTests()
    {
        // Attic is unsorted and names gun 5 twice on purpose: the list of armories has to sort and
        // count it once, while the grid of guns keeps the order given here.
        Arena.Answers[GET_ARMORIES_INFO] = request => new GetArmoriesInfoResponse
        {
            Id = request.Id,
            ArmoryInfos = [Armory("Attic", 3, 1, 2, 5, 7, 8, 5), Armory("Barn", 11), Armory("Cellar", 21, 23), Armory("Empty")],
        };
        Arena.Answer(GET_UPSELL_PACKAGES, "'Packages':[{'Id':1,'Name':'Small','Upsells':[{}]},{'Id':2,'Name':'Large','Upsells':[{}]}]");
        Arena.Accept(MAKE_GUN_FLASH, DISTRIBUTE_GUNS_IN_DECK);
        // Comes after the answers are set, so that whatever the menu asks for on opening finds
        // them.
        OpenMenu();
    }

    private IEnumerable<ArmoryItemRenderer> Rows => Driver.Stage.FindAll<ArmoryItemRenderer>();

    /// <summary>The numbers of the grid, the ticked one in brackets.</summary>
    private string Grid => string.Join(" ",
        from line in Driver.Stage.FindAll<RecyclingGrid>().Single().VisibleRows
        from cell in line.Root.GetAllInChildren<Toggle>()
        let number = cell.Host.GetInChildren<Text>()!.Value
        select cell.IsOn ? $"[{number}]" : number);

    [Fact]
    public void Armories_show_their_guns_and_follow_the_arena()
    {
        OpenForDeck();
        // Attic has six different guns. Free and connected are only 5 and 7, since 1 to 3 are
        // assigned and 8 is not connected, hence 2/6. Neighbours are drawn together, as in 7-8,
        // but 21 and 23 are not.
        Assert.Equal(["2/6 ID: 1-3, 5, 7-8", "1/1 ID: 11", "2/2 ID: 21, 23", "0/0 "], Rows.Select(Describe));

        // With gun 8 connected, the free ones are 5, 7 and 8, so the count rises to 3. Twelve new
        // armories on top of four then make 16 rows.
        Connects(Off);
        Assert.StartsWith("3/6", Describe(Rows.First()));
        for (var i = 0; i < 12; i++) Notify(new ArmoryAddedNotification { Armory = Armory($"New {i}") });
        Assert.Equal(16, Rows.Count());

        static string Describe(ArmoryItemRenderer row) => $"{row.AvailableGunsCount.Value}/{row.AllGunsCount.Value} {row.GunIdsText.Value}";
    }

    [Fact]
    public void Assign_sends_the_armories_that_look_ticked()
    {
        OpenForDeck();
        foreach (var name in new[] { "Empty", "Attic", "Barn" }) Tap(name);
        // Attic is removed while it is ticked. Its tick must not pass to the row that moves into
        // its place, nor its id reach the request.
        Notify(new ArmoryRemovedNotification { ArmoryId = "Attic" });
        Assert.Equal(["Barn", "Empty"], Rows.Where(static row => row.ToggleSelect.IsOn).Select(static row => row.ArmoryName.Value));

        Tap("Assign");
        // The ids follow the order of the rows, Barn before Empty, although Empty was tapped
        // first. The deck number 3 comes from OnDeck3.
        var request = Arena.Last<DistributeGunsInDeckRequest>();
        Assert.Equal("3: Barn Empty", $"{request.DeckId}: {string.Join(" ", request.ArmoryIds)}");
        Assert.False(Shows("Assign guns"));
    }

    [Fact]
    public void Assign_without_a_tick_only_closes_and_a_refusal_is_told()
    {
        Arena.Refuse(DISTRIBUTE_GUNS_IN_DECK);
        OpenForDeck();
        // With nothing ticked the pop-up closes and no request goes out, so the refusal set above
        // plays no part until the second round.
        Tap("Assign");
        Assert.Equal((false, 0), (Shows("Assign guns"), Arena.Count(DISTRIBUTE_GUNS_IN_DECK)));

        OpenForDeck();
        Tap("Barn");
        Tap("Assign");
        CloseWarning("Unable to assign guns");
        Assert.False(Shows("Assign guns"));
    }

    /// <summary>
    /// Offered are his own gun 1 and the unassigned ones, even 8, which is not connected. Promised
    /// guns are taken away and freed ones added: in the second row 5 and 11 go and 2 comes. In the
    /// third, 2 is both freed and promised and stays out, while his own gun stays although
    /// promised. The 3 stands before the 1 because the grid keeps the armory's order.
    /// </summary>
    [Theory]
    [InlineData(new int[0], new int[0], "[1] 5 7 8 11 21 23")]
    [InlineData(new[] { 5, 11 }, new[] { 2 }, "[1] 2 7 8 21 23")]
    [InlineData(new[] { 1, 2 }, new[] { 2, 3 }, "3 [1] 5 7 8 11 21 23")]
    public void A_player_is_offered_his_own_gun_and_those_that_are_free_after_Apply(int[] promised, int[] freed, string offered)
    {
        OpenForPlayer(promised, freed);
        Assert.Equal(offered, Grid);
    }

    [Fact]
    public void A_freed_gun_goes_when_the_arena_gives_it_to_somebody_else()
    {
        OpenForPlayer([], freed: [2, 3]);
        // The arena now gives gun 2 to a player, which outweighs its having been freed here. Gun 3
        // is still free and remains.
        Notify(new GunAssignmentChangedInPoolNotification { Player = Waiting(gunId: 2) });
        Assert.Equal("3 [1] 5 7 8 11 21 23", Grid);
    }

    [Fact]
    public void News_of_a_gun_moves_none_of_the_others()
    {
        for (var rack = 1; rack < 20; rack++)
            Notify(new ArmoryAddedNotification { Armory = Armory($"Rack {rack}", [.. Enumerable.Range(rack * 100, 12)]) });
        OpenForPlayer([], []);
        Driver.Stage.FindAll<RecyclingGrid>().Single().ScrollTo(40);
        Settle();
        var before = Grid;
        Connects(Off);
        Assert.Equal(before, Grid);
    }

    [Fact]
    public void The_grid_ticks_only_what_Assign_reports()
    {
        OpenForPlayer([], []);
        Tap("8");
        Assert.Equal(("1 5 7 [8] 11 21 23", true), (Grid, Shows("Change to")));
        // The filter hides gun 8, which is not connected, and also his own gun 1. The choice of 8
        // is only out of sight: Assign still reports it.
        Tap("Show only connected");
        Assert.Equal("5 7 11 21 23", Grid);
        // The button inside a cell only makes the gun flash; the cell must not become ticked by
        // it.
        Tap(Driver.Find<Toggle>("21").Host.GetInChildren<Button>()!);
        Assert.Equal((21, "5 7 11 21 23"), (Arena.Last<MakeSelectedGunFlashRequest>().GunId, Grid));
        Tap("Assign");

        // His own gun is ticked on opening and is unticked here. The news of gun 8 redraws nothing
        // into the choice: no tick may come back.
        OpenForPlayer([], freed: [OwnGun]);
        Tap(Driver.Stage.FindAll<Toggle>().Single(static toggle => toggle.IsOn));
        Connects(Off);
        Assert.Equal("1 5 7 8 11 21 23", Grid);
        Tap("Assign");

        OpenForPlayer([], []);
        Tap("Assign");
        // First, gun 8 was chosen; second, the tick was removed, so a change to no gun is reported
        // with an empty number; third, nothing was touched, so it says False with his own gun 1.
        Assert.Equal(["True 8", "True ", "False 1"], _reported);
    }

    /// <summary>
    /// The player starts with deck 1, package 1 (Small) and gun 1, and only differences from that
    /// are reported. Large and then Small cancel out, while Small alone takes the package away and
    /// leaves its number empty. Of several taps on decks the last one counts. Closing the choice of
    /// guns drops the 7, and closing the details drops everything.
    /// </summary>
    [Theory]
    [InlineData("Proceed", "")]
    [InlineData("Large, Small, Proceed", "")]
    [InlineData("Small, Proceed", "package ")]
    [InlineData("Assign gun, 7, Assign, Large, On Deck 4, On Deck 2, Proceed", "deck 2, package 2, gun 7")]
    [InlineData("Assign gun, 7, Assign, Assign gun, Assign, Proceed", "gun 7")]
    [InlineData("Assign gun, 7, Assign, Assign gun, 1, Assign, Proceed", "")]
    [InlineData("Assign gun, 7, close, Proceed", "")]
    [InlineData("Assign gun, 7, Assign, Large, On Deck 4, close", "")]
    public void Only_Proceed_reports_the_choices_of_the_details(string taps, string reported)
    {
        OpenDetails();
        foreach (var text in taps.Split(", ")) Tap(text);

        // The reports come as deck, package, gun, whatever the order of the taps.
        Assert.Equal((reported, false), (string.Join(", ", _reported), Shows("Proceed")));
    }

    [Fact]
    public void A_chosen_gun_stays_on_show_and_what_was_not_chosen_follows_the_arena()
    {
        var (details, player) = OpenDetails();
        foreach (var text in new[] { "Assign gun", "8", "Assign" }) Tap(text);
        Connects(Off);
        // The package was not touched by the operator, so it follows the arena to 2, while the
        // chosen gun 8 stays. Proceed then reports only the gun, because package 2 is no choice
        // made here.
        player.UpdateUpsellPackage(2);
        player.SetChanged();
        Assert.Equal(("8", 2), (details.View.Choices.Gun.GunIdText.Value, details.View.Choices.UpsellSelectionComponent.SelectedPackageId));

        Tap("Assign gun");
        Assert.Equal("1 5 7 [8] 11 21 23", Grid);
        Tap("Assign");
        Tap("Proceed");
        Assert.Equal(["gun 8"], _reported);
    }

    /// <summary>
    /// Guns up to 3 are assigned and all but 8 connected, so the numbers a test passes in also
    /// decide the state of its guns.
    /// </summary>
    private static ArmoryInfoDto Armory(string name, params int[] gunIds) => new()
    {
        Id = name,
        Name = name,
        GunInfos = [.. gunIds.Select(static id => new GunInfoDto { Id = id, Connected = id != Off, Assigned = id <= 3 })],
    };

    private static PlayerInPoolDto Waiting(int gunId) =>
        new() { Profile = new GuestArenaProfileDto { Id = 50, Nickname = "Ann" }, AssignedGunId = gunId };

    private void Connects(int gunId) => Notify(
        new EquipmentDeviceConnectionChangedNotification { DeviceId = gunId, DeviceType = EquipmentDeviceTypeDto.Gun, Connected = true });

    private void OpenForDeck()
    {
        UIManager.OpenPopUp<AssignGunPopUpController>(new AssignGunPopUpController.Params(OnDeckUsersFilterType.OnDeck3));
        Settle();
    }

    /// <summary>
    /// The promised list ends with a null, so the pop-up also has to cope with an entry that names
    /// no gun.
    /// </summary>
    private void OpenForPlayer(int[] promised, int[] freed)
    {
        var popUp = UIManager.OpenPopUp<IndividualAssignGunPopUpController>(
            new IndividualAssignGunPopUpController.Params(new("Ann", OwnGun), [.. promised, null], [.. freed]));
        popUp.PlayersGunAssignmentChanged.Add(choice => _reported.Add($"{choice.GunAssignmentChanged} {choice.SelectedGunId}"));
        Await("Ann - Assign Gun");
        Settle();
    }

    private (AdminUserStatsPopUpController, PlayerProxyWithUpsells) OpenDetails()
    {
        var player = new PlayerProxyWithUpsells(Waiting(OwnGun));
        // Deck and package are set before the pop-up opens, since they are the starting point its
        // choices are compared with.
        player.UpdateDeck(1);
        player.UpdateUpsellPackage(1);
        // his gun may have been chosen a moment ago, and so be promised to him
        var details = UIManager.OpenPopUp<AdminUserStatsPopUpController>(
            new AdminUserStatsPopUpController.Parameters(player, [OwnGun], [], true));
        details.OnDeckTabSelected.Add((_, id) => _reported.Add($"deck {id}"));
        details.OnUpsellPackageChanged.Add((_, id) => _reported.Add($"package {id}"));
        details.OnAssignGunChanged.Add((_, id) => _reported.Add($"gun {id}"));
        Settle();
        return (details, player);
    }
}
