using System.Linq;
using Engine;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

/// <summary>The loadout that the lobby shows is the one that the arena gets.</summary>
public sealed class LobbyWeaponsTests : ScriptedTest
{
    private const string GameTypeLoadout = "Burst Rifle|Sparrow|Knife|Patch Kit|Flash Puck||Hailstorm,Longview|0";

    public LobbyWeaponsTests() => Arena.Accept(CREATE_GAME);

    private static GameLobbyView Lobby => Current<GameLobbyController>().View;

    private static string Picker => string.Join(",", Lobby.SecondScrollAdapter.List.VisibleRows.Select(static row => TitleOf(row.Root)));

    private static string Panel
    {
        get
        {
            var rows = Lobby.ScrollAdapter.List.VisibleRows;
            var slots = rows[0].Root.Get<StaticPanelItemRenderer>()!;
            var available = Lobby.ScrollAdapter.Params.Data!.OfType<WeaponModel>().Select(static weapon => weapon.Name);
            var names = slots.Host.GetAllInChildren<WeaponRow>().Select(static row => TitleOf(row));
            return string.Join("|", [.. names, string.Join(",", available), $"{slots.MeleeWeapon.ActivationDropDownMenu.Value}"]);
        }
    }

    [Fact]
    public void The_game_types_weapons_are_shown_in_the_lobbys_units()
    {
        OpenWeapons();
        Assert.Equal("12 6 1.4 10 360 15 82", string.Join(" ", Row("Secondary slot").Figures.Values.Select(static text => text.Value)));
        AssertShownAndSent(GameTypeLoadout);
    }

    [Fact]
    public void Picks_and_deletes_reach_their_own_slots_and_survive_a_refill()
    {
        OpenWeapons();
        Pick("Primary", "Sparrow");
        Pick("Left", "Scan Pulse");
        Pick("Right", "Frag Grenade");
        Tap("delete Secondary");
        Tap("delete available weapon");
        Tap("delete available weapon");
        Assert.True(Shows("Select weapons"));
        AssertShownAndSent("Sparrow||Knife|Scan Pulse|Flash Puck|Frag Grenade||0");
    }

    [Fact]
    public void Available_weapons_keep_the_arenas_order_and_unknown_ids()
    {
        Arena.Answer(GET_GAME_LOBBY_SETTINGS, "'PrimaryWeaponTypeId':'gone','AvailableWeaponTypeIds':['lost','Longview']");
        OpenWeapons();
        Tap("Edit");
        foreach (var name in new[] { "Cinder", "Needle", "Sparrow", "Burst Rifle", "Needle" }) Tap(name);
        Tap(Driver.Find("Longview").GetInParents<WeaponRow>()!.Toggle!);
        Tap("Done");
        Tap(Driver.Find("Burst Rifle").GetInParents<WeaponRow>()!.DeleteButton!);
        Assert.Equal("||||||Sparrow,Cinder|0", Panel);
        Assert.Equal("gone||||||Sparrow,Cinder,lost|0", Create());
    }

    [Theory]
    [InlineData("button", "Knife|Patch Kit|", 1)]
    [InlineData("button reopen", "Knife|Patch Kit|", 1)]
    [InlineData("button reopen accelerometer", "Knife|Patch Kit|Flash Puck", 0)]
    [InlineData("no-mode button accelerometer", "Knife|Patch Kit|", 0)]
    [InlineData("button no-melee", "|Patch Kit|Flash Puck", 0)]
    [InlineData("Sword", "Sword|Patch Kit|", 1)]
    [InlineData("button Sword Knife", "Knife|Patch Kit|Flash Puck", 0)]
    [InlineData("no-melee Sword", "Sword|Patch Kit|", 1)]
    public void The_mode_button_serves_the_melee_weapon_or_its_ability(string steps, string meleeLeftAndMode, int index)
    {
        OpenWeapons();
        foreach (var step in steps.Split(' '))
        {
            if (step == "button") Choose("Accelerometer", "Mode Button");
            else if (step == "accelerometer") Choose("Mode Button", "Accelerometer");
            else if (step == "no-mode") Tap("delete Mode");
            else if (step == "no-melee") Tap("delete Melee");
            else if (step == "reopen") Reopen();
            else Pick("Melee", step);
        }
        Assert.Equal((index == 1, index == 0), (Shows("Used by the melee weapon"), CanTap("Mode slot")));
        AssertShownAndSent($"Burst Rifle|Sparrow|{meleeLeftAndMode}||Hailstorm,Longview|{index}");

        void Reopen()
        {
            Tap("back");
            Tap("Create");
            Tap("Weapons");
        }
    }

    [Theory]
    [InlineData("Primary", "Name", "Burst Rifle,Cinder,Dune Carbine")]
    [InlineData("Primary", "Damage", "Cinder,Longview,Twin Thunder")]
    [InlineData("Primary", "RPM", "Hailstorm,Zephyr,Dune Carbine")]
    [InlineData("Primary", "Range", "Twin Thunder,Wide Bore,Hailstorm")]
    [InlineData("Primary", "Shot Type", "Dune Carbine,Hailstorm,Zephyr,Burst Rifle")]
    [InlineData("Primary", "Reload Delay", "Sparrow,Needle,Quickdraw")]
    [InlineData("Primary", "Category", "Cinder,Hailstorm,Needle")]
    [InlineData("Primary", "Magazines", "Twin Thunder,Quickdraw,Dune Carbine,Ridgeback,Sparrow")]
    [InlineData("Primary", "Ranked", "Cinder,Hailstorm,Longview,Twin Thunder,Burst Rifle")]
    [InlineData("Left", "Created Date", "Scan Pulse,Flash Puck,Frag Grenade,Patch Kit")]
    [InlineData("Edit", "Clip Size", "Hailstorm,Zephyr,Dune Carbine")]
    [InlineData("Left", "Clip Size", "Scan Pulse,Frag Grenade")]
    [InlineData("Left", "Magazines", "Flash Puck,Frag Grenade,Patch Kit,Scan Pulse")]
    [InlineData("Melee", "Shot Type", "Hand Cuffs,Knife,Sword,Stun Baton")]
    [InlineData("Melee", "Clip Size", "Hand Cuffs,Knife,Stun Baton,Sword")]
    public void The_picker_is_ordered_by_the_chosen_entry(string slot, string order, string first)
    {
        // the last gun of the samples has the most of everything
        Arena.Answers[GET_ALL_WEAPONS] = request => new GetAllWeaponsResponse
        {
            Id = request.Id,
            RegularWeaponTypes = SampleWeapons.Guns[..^1],
            MeleeWeaponTypes = SampleWeapons.Melee,
            AbilityWeaponTypes = SampleWeapons.Abilities,
        };
        OpenWeapons();
        Tap(slot);
        var menu = Lobby.SearchParamsDropDown;
        menu.Value = menu.Options.Index().Single(option => option.Item.Text == $"Sorting by {order}").Index;
        Assert.StartsWith(first, Picker);
    }

    [Fact]
    public void The_picker_shows_the_list_for_its_search_text_and_order()
    {
        OpenWeapons();
        Tap("Melee");
        Choose("Sorting by Name", "Sorting by Damage");
        Retype("Search", "N");
        Assert.Equal("Knife,Stun Baton,Hand Cuffs", Picker);
        Retype("Search", "^kn");
        Assert.True(Shows("No weapons found"));

        Tap("Cancel");
        Tap("Left");
        Assert.Equal(("", 0), (Lobby.SearchInput.Value, Lobby.SearchParamsDropDown.Value));
        Assert.Equal("Flash Puck,Frag Grenade,Patch Kit,Scan Pulse", Picker);
        Press(Key.Escape);
        AssertShownAndSent(GameTypeLoadout);
    }

    [Theory]
    [InlineData("Edit", "Done", null)]
    [InlineData("Primary", "Burst Rifle", null)]
    [InlineData("Weapons", "Secondary", "Cancel")]
    public void The_second_half_of_a_double_tap_does_nothing(string before, string tappedTwice, string? after)
    {
        OpenWeapons();
        Tap(before);
        DoubleTap(tappedTwice);
        if (after is not null) Tap(after);
        Assert.Equal(0, Arena.Count(CREATE_GAME));
        AssertShownAndSent(GameTypeLoadout);
    }

    [Fact]
    public void A_lost_link_closes_the_picker_and_keeps_the_ticks()
    {
        OpenWeapons();
        Tap("Edit");
        Tap("Cinder");
        LinkGoesDown();
        Tap("Close");
        LinkComesBack();
        Tap("Weapons");
        AssertShownAndSent(GameTypeLoadout.Replace("Longview", "Longview,Cinder"));
    }

    [Fact]
    public void Without_the_arenas_weapons_the_game_types_ids_are_sent()
    {
        Arena.Hold(GET_ALL_WEAPONS);
        OpenWeapons();
        Assert.True(Shows("Loading the arena's weapons..."));
        Assert.Equal(GameTypeLoadout, Create());
    }

    [Fact]
    public void After_a_failed_load_the_tab_asks_again_and_fills()
    {
        Arena.Hold(GET_ALL_WEAPONS);
        OpenWeapons();
        Fail(GET_ALL_WEAPONS);
        Assert.True(Shows("Unable to load the arena's weapons"));
        Tap("Weapons");
        Reply(GET_ALL_WEAPONS);
        Assert.Equal(GameTypeLoadout, Panel);
    }

    [Fact]
    public void Missing_lists_and_names_count_as_empty()
    {
        Arena.Answer(GET_ALL_WEAPONS, "'RegularWeaponTypes':[{'Id':'x','Name':null}],'MeleeWeaponTypes':null,'AbilityWeaponTypes':null");
        Arena.Answer(GET_GAME_LOBBY_SETTINGS, "'AvailableWeaponTypeIds':null");
        OpenWeapons();
        Tap("Melee");
        Assert.True(Shows("No weapons found"));
        Tap("Cancel");
        Tap("Select weapons");
        Tap("checkbox");
        Tap("Done");
        Assert.Equal("||||||x|0", Create());
    }

    [Fact]
    public void Amounts_are_stepped_within_their_lists()
    {
        OpenWeapons();
        Tap("Players");
        for (var i = 0; i < 3; i++) Tap("less Lives");
        Tap("more Starting armor");
        Tap("Guns");
        Tap("volume 2");
        Create();
        var sent = Arena.Last<CreateGameRequest>();
        Assert.Equal((1, 26, 2), (sent.Lives, sent.StartingArmor, sent.Volume));
    }

    private static string TitleOf(SceneObject row) => row.Get<WeaponRow>() is { Content.Active: true } weapon ? weapon.Title.Value : "";

    private WeaponRow Row(string name) => Driver.Find<WeaponRow>(name);

    private void OpenWeapons()
    {
        OpenMenu();
        Tap("Create new game");
        Tap("Create");
        Tap("Weapons");
    }

    private void Pick(string slot, string weapon)
    {
        Tap(slot);
        Tap(weapon);
    }

    private void AssertShownAndSent(string loadout)
    {
        Assert.Equal(loadout, Panel);
        Assert.Equal(loadout, Create());
    }

    private string Create()
    {
        Tap("Create");
        var sent = Arena.Last<CreateGameRequest>();
        return string.Join("|", sent.PrimaryWeaponTypeId, sent.SecondaryWeaponTypeId, sent.MeleeWeaponTypeId,
            sent.AbilityLeftButtonWeaponTypeId, sent.AbilityModeButtonWeaponTypeId, sent.AbilityRightButtonWeaponTypeId,
            string.Join(",", sent.AvailableWeaponTypeIds), sent.ActivationButtonIndex);
    }
}
