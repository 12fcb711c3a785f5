/*
 * Opens the weapon pop-up for the first player of a running game and checks what it shows, marks
 * and hands back. OpenPopUp gives it a starting loadout and the one the arena has reported, and
 * ArenaReports sends a later report while it is open. Loadouts travel as text: Loadout turns the
 * text into a settings object, Describe turns a result back, and Shown reads the same form from
 * the screen. Closing the pop-up writes its outcome to _result.
 */
using System.Linq;
using Engine;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.CorranCustomer.UI.PopUps.WeaponChange;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

/// <summary>The pop-up for a playing player's weapons. A loadout is written as its six slots and the available weapons.</summary>
public sealed class WeaponChangeTests : ScriptedTest
{
    /// <summary>
    /// The order is primary, secondary, melee, left, mode and right, then the available weapons
    /// with commas between them. The mode slot is empty here, hence the two bars in a row.
    /// </summary>
    private const string Reported = "Burst Rifle|Sparrow|Sword|Patch Kit||Flash Puck|Hailstorm,Longview";

    private WeaponChangePopUpController _popUp = null!;
    /// <summary>
    /// Stays "open" until the pop-up closes. After that it is the loadout handed back, or "none"
    /// when there is no result.
    /// </summary>
    private string _result = "open";

    private static int PlayerId => GameController.Instance.CurrentGame!.Players[0].Id;

    private WeaponSlotsSubView Slots => _popUp.View.SlotFillingView;

    private string Shown => string.Join("|", Slots.Slots.Values.Select(TitleOf).Append(
        string.Join(",", Slots.AvailableWeaponSlotsContainer.GetAllInChildren<WeaponChangeSlot>().Select(TitleOf))));

    private string Marked => string.Join(" ", Slots.Slots.Where(static slot => slot.Value.IsEdited).Select(static slot => $"{slot.Key}")
        .Concat(Slots.AvailableWeaponSlotsHighlighter.Active ? ["Available"] : []));

    /// <summary>
    /// Covers the rows in view, not the whole list, so longer lists are compared by their
    /// beginning.
    /// </summary>
    private string Listed => string.Join(",", _popUp.Host.GetInChildren<WeaponListAdapter>()!.List.VisibleRows
        .Select(static row => row.Root.Get<WeaponRow>()!.Title.Value));

    /// <summary>
    /// In the second case the available weapons differ in order alone, which is no change. In the
    /// third, primary is empty, Knife stands for Sword, Scan Pulse fills the empty mode slot and
    /// Longview is missing, so these four are marked and the other three slots are not.
    /// </summary>
    [Theory]
    [InlineData(Reported, "")]
    [InlineData("Burst Rifle|Sparrow|Sword|Patch Kit||Flash Puck|Longview,Hailstorm", "")]
    [InlineData("|Sparrow|Knife|Patch Kit|Scan Pulse|Flash Puck|Hailstorm", "Primary Melee Mode Available")]
    public void What_differs_from_the_arenas_loadout_is_marked(string start, string marked)
    {
        OpenPopUp(start);
        Assert.Equal((start, marked), (Shown, Marked));
        Tap("Proceed");
        Assert.Equal(start, _result);
    }

    [Fact]
    public void Values_are_shown_in_the_pop_ups_units()
    {
        OpenPopUp();
        Assert.Equal("30 4 2.4 10% 66 18 80", FiguresOf(WeaponSlotType.Primary));
        Assert.Equal("60 45 Hit", FiguresOf(WeaponSlotType.Melee));

        string FiguresOf(WeaponSlotType slot) => string.Join(" ", Slots.Slots[slot].Row.Figures.Values.Select(static text => text.Value));
    }

    [Theory]
    [InlineData("Proceed", "Sparrow||Knife|Patch Kit|Scan Pulse|Flash Puck|Longview")]
    [InlineData("Cancel", "none")]
    public void Changes_are_handed_back_only_by_Proceed(string button, string result)
    {
        // The same object serves as start and as report. It must still read as before at the end,
        // so the pop-up may not write its edits into what it was given.
        var start = Loadout(Reported);
        OpenPopUp(start, start);
        foreach (var tap in new[] { "Primary", "Sparrow", "Melee", "Knife", "Mode", "Scan Pulse", "delete Secondary" }) Tap(tap);
        DeleteAvailable("Hailstorm");
        Assert.Equal("Primary Secondary Melee Mode Available", Marked);
        Tap(button);
        Assert.Equal((result, Reported), (_result, Describe(start)));
    }

    [Theory]
    [InlineData("Secondary", "Sort By Category", "Cinder,Hailstorm,Needle,Quickdraw,Burst Rifle")]
    [InlineData("Melee", "Sort By Category", "Knife,Hand Cuffs,Stun Baton")]
    [InlineData("Mode", "Sort By Category", "Frag Grenade,Scan Pulse")]
    [InlineData("Primary", "Sort By Name", "Cinder,Dune Carbine,Hailstorm,Longview,Mammoth Hammer o…")]
    [InlineData("Primary", "Sort By Date", "Mammoth Hammer o…,Hailstorm,Cinder")]
    [InlineData("Primary", "Sort By Ranked", "Cinder,Hailstorm,Longview,Mammoth Hammer o…,Twin Thunder,Dune Carbine")]
    [InlineData("Primary", "Sort By RPM", "Mammoth Hammer o…,Hailstorm,Zephyr")]
    [InlineData("Primary", "Sort By Shot Type", "Dune Carbine,Hailstorm,Zephyr,Cinder")]
    [InlineData("Melee", "Sort By Shot Type", "Hand Cuffs,Knife,Stun Baton")]
    public void The_picker_lists_what_the_slot_can_take(string slot, string order, string first)
    {
        OpenPopUp();
        Tap(slot);
        if (order != "Sort By Category") Choose("Sort By Category", order);
        Assert.StartsWith(first, Listed);
    }

    [Fact]
    public void Each_opening_of_the_picker_begins_anew()
    {
        OpenPopUp();
        Tap("Primary");
        Choose("Sort By Category", "Sort By RPM");
        Retype("Search", "^(ci|ze)");
        Assert.Equal("Zephyr,Cinder", Listed);
        Retype("Search", "(");
        Assert.True(Shows("No weapons found"));
        Tap("Cancel");

        // The order and the search text of the first visit must be gone. Escape then closes the
        // picker and not the pop-up beneath it, so _result is still "open".
        Tap("Primary");
        Assert.True(Shows("Sort By Category"));
        Assert.StartsWith("Cinder,Hailstorm,Needle", Listed);
        Press(Key.Escape);
        Assert.Equal((Reported, "", "open"), (Shown, Marked, _result));
    }

    [Fact]
    public void All_and_None_reach_what_the_search_hides_and_Proceed_keeps_the_games_order()
    {
        OpenPopUp();
        var boxes = _popUp.View.AvailableWeaponSelectionView.ToggleListSelectionComponent;
        Tap("Edit");
        Retype("Search", "cinder");
        // The search leaves Cinder in view, yet All selects the guns it hides as well, and the
        // result follows the order of the game's guns.
        Tap("All");
        Tap("Proceed");
        Assert.Equal(SampleWeapons.Guns.Select(static gun => gun.Id), _popUp.Model.SelectedAvailableWeapons);

        Tap("Edit");
        Assert.Equal((true, false), (boxes.AllToggle.isOn, boxes.NoneToggle.isOn));
        Retype("Search", "cinder");
        Tap("None");
        Assert.Equal((false, true), (boxes.AllToggle.isOn, boxes.NoneToggle.isOn));
        Tap("Cinder");
        Retype("Search", "");
        Tap("Sparrow");
        Assert.Equal((false, false), (boxes.AllToggle.isOn, boxes.NoneToggle.isOn));
        Tap("Proceed");

        Tap("Edit");
        Tap("Needle");
        Tap("Cancel");
        // Cinder was ticked before Sparrow but comes second, as in the game's order. Needle was
        // ticked in a visit that ended with Cancel and is missing.
        Assert.EndsWith("|Sparrow,Cinder", Shown);
    }

    [Fact]
    public void Untouched_slots_follow_the_arena_and_touched_ones_stay()
    {
        OpenPopUp();
        Tap("delete Secondary");
        Tap("Primary");
        // The report comes while the picker for primary is open. Primary takes the later choice,
        // Quickdraw, and secondary stays deleted, while melee, left, mode, right and the available
        // weapons follow the arena.
        ArenaReports("Needle|Zephyr|Knife||Scan Pulse||Cinder");
        Tap("Quickdraw");
        ArenaReports("Zephyr|Zephyr|Knife||Scan Pulse||Cinder");
        // Marks are set against the latest report, so Knife and Scan Pulse, which differ from the
        // first one, are not marked.
        Assert.Equal(("Quickdraw||Knife||Scan Pulse||Cinder", "Primary Secondary"), (Shown, Marked));
        Tap("Proceed");
        Assert.Equal("Quickdraw||Knife||Scan Pulse||Cinder", _result);
    }

    [Fact]
    public void A_report_is_not_lost_between_two_sheets_and_one_without_a_loadout_empties_nothing()
    {
        OpenPopUp();
        ArenaReports(null);
        Assert.Equal(Reported, Shown);

        // Driver.Tap is followed at once by the report, so that it arrives while the pop-up gives
        // way to the picker. It must show once the picker is closed.
        Driver.Tap("Primary");
        ArenaReports("Needle||||||");
        Tap("Cancel");
        Assert.Equal("Needle||||||", Shown);
    }

    [Fact]
    public void A_double_tap_deletes_one_weapon_and_leaves_only_the_list()
    {
        OpenPopUp();
        // The second tap lands where the next row may have moved up, and must not delete Longview
        // too. In the same way the second tap on Cancel must not close the pop-up under the list.
        DoubleTap(BinOf("Hailstorm"));
        Assert.EndsWith("|Longview", Shown);

        Tap("Edit");
        DoubleTap("Cancel");
        Assert.Equal("open", _result);
    }

    /// <summary>
    /// The arena's next report still contains Hailstorm. The removal has to win, also when the
    /// editor was opened and confirmed in between without a change.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_removed_available_weapon_is_not_brought_back(bool visitsEditor)
    {
        OpenPopUp();
        DeleteAvailable("Hailstorm");
        if (visitsEditor)
        {
            Tap("Edit");
            Tap("Proceed");
        }
        ArenaReports(Reported);
        Assert.EndsWith("|Longview", Shown);
    }

    [Fact]
    public void Unknown_ids_are_not_shown_and_are_handed_back()
    {
        // The ids "gone" and "lost" belong to no weapon of the game, so their places look empty.
        // They are kept all the same, or Proceed would strip them from the player unnoticed; known
        // weapons come before them.
        OpenPopUp("gone||||||lost");
        Assert.Equal("||||||", Shown);
        Tap("Select weapons");
        Tap("Cinder");
        Tap("Proceed");
        Tap("Proceed");
        Assert.Equal("gone||||||Cinder,lost", _result);
    }

    [Fact]
    public void A_missing_loadout_counts_as_empty()
    {
        OpenPopUp(null, null);
        Tap("Proceed");
        Assert.Equal("||||||", _result);
    }

    [Fact]
    public void It_closes_without_a_result_when_the_player_finishes()
    {
        OpenPopUp();
        // An edit is pending and the picker is open over the pop-up when the player finishes. Both
        // must close, and the edit must not be handed back.
        Tap("delete Primary");
        Tap("Secondary");
        Notify(new PlayerStateChangedNotification
        {
            GameId = Arena.Game!.Id,
            PlayerId = PlayerId,
            NewState = JoinedPlayerInGameStateDto.Ended,
        });
        Assert.Equal("none", _result);
    }

    /// <summary>
    /// The text after the last star is cut to the length: "Rifle of the long night" gives "Rifle of
    /// the lon" at 16. A length of -1 cuts nothing, and a missing name or one that ends with a star
    /// gives an empty text.
    /// </summary>
    [Theory]
    [InlineData("a*b*Rifle of the long night", 16, "Rifle of the lon")]
    [InlineData("a*Rifle of the long night", -1, "Rifle of the long night")]
    [InlineData("Rifle*", 16, "")]
    [InlineData(null, 16, "")]
    public void A_short_name_is_what_follows_the_last_star(string? name, int length, string expected) =>
        Assert.Equal(expected, new RegularWeaponTypeDto { Name = name! }.GetFormatedShortName(length));

    private static string TitleOf(WeaponChangeSlot slot) => slot.Row.Content.Active ? slot.Row.Title.Value : "";

    /// <summary>
    /// Needs all seven parts, even if they are empty. An empty part becomes null, and an empty last
    /// part an empty list; Describe writes null as nothing, so text survives the way there and
    /// back.
    /// </summary>
    private static PlayerWeaponSettingsDto Loadout(string text)
    {
        var ids = text.Split('|').Select(static id => id == "" ? null : id).ToArray();
        return new PlayerWeaponSettingsDto
        {
            PrimaryWeaponTypeId = ids[0],
            SecondaryWeaponTypeId = ids[1],
            MeleeWeaponTypeId = ids[2],
            LeftAttachmentWeaponTypeId = ids[3],
            ModeAttachmentWeaponTypeId = ids[4],
            RightAttachmentWeaponTypeId = ids[5],
            AvailabledWeaponTypeIds = [.. ids[6]?.Split(',') ?? []],
        };
    }

    private static string Describe(PlayerWeaponSettingsDto loadout) => string.Join("|",
        loadout.PrimaryWeaponTypeId, loadout.SecondaryWeaponTypeId, loadout.MeleeWeaponTypeId, loadout.LeftAttachmentWeaponTypeId,
        loadout.ModeAttachmentWeaponTypeId, loadout.RightAttachmentWeaponTypeId, string.Join(",", loadout.AvailabledWeaponTypeIds));

    private void OpenPopUp(string start = Reported) => OpenPopUp(Loadout(start), Loadout(Reported));

    /// <summary>
    /// The game must be running first, because PlayerId is read from it. The handler is added
    /// before Settle lets time pass, so that _result catches the closing.
    /// </summary>
    private void OpenPopUp(PlayerWeaponSettingsDto? start, PlayerWeaponSettingsDto? reported)
    {
        OpenMenu(GameStateDto.Playing);
        _popUp = UIManager.OpenPopUp<WeaponChangePopUpController>(
            new WeaponChangePopUpController.Parameters(PlayerId, SampleWeapons.OfGame, start, reported));
        _popUp.Closed.Add(popUp => _result = popUp.Result is PlayerWeaponSettingsDto loadout ? Describe(loadout) : "none");
        Settle();
    }

    private void DeleteAvailable(string name) => Tap(BinOf(name));

    /// <summary>
    /// Starts from the weapon's title and climbs to the row around it, so the weapon must be in
    /// view in a row that has a delete button.
    /// </summary>
    private SceneObject BinOf(string weapon) => Driver.Find(weapon).GetInParents<WeaponRow>()!.DeleteButton!.Host;

    /// <summary>
    /// Null sends a report without weapon settings, which is different from "||||||", a loadout
    /// with nothing in it.
    /// </summary>
    private void ArenaReports(string? loadout) => Notify(new PlayerEntityChangedNotification
    {
        GameId = Arena.Game!.Id,
        PlayerId = PlayerId,
        PlayerEntity = new PlayerGameEntityDto
        {
            MainInfo = new PlayerMainInfoDto { Id = PlayerId },
            WeaponSettings = loadout is null ? null! : Loadout(loadout),
        },
    });
}
