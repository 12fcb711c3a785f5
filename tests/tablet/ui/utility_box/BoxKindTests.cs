/*
 * Checks what the display shows for different kinds of box: mine, bomb base, cover, flag base,
 * domination box and weapon. Mine, BombBase and Domination build boxes with known settings; a test
 * then reports events or changes the context and compares description, picture and clock.
 * Remaining times are cut to whole seconds, so many waits carry a fraction such as 2.2 that keeps
 * the expected figure away from a boundary. The last two tests leave the display aside and examine
 * the settings builder and the picture animation directly.
 */
using System.Linq;
using System.Numerics;
using Engine;
using Engine.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer.UI.UtilityBoxDisplay;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Dynamics.Context;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Specifications;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

public sealed class BoxKindTests : BoxTest
{
    /// <summary>
    /// A null context is replaced here, so a test that needs a box without one has to clear it
    /// afterwards.
    /// </summary>
    private static SampleBox Mine(AccessoryContextDto? context = null)
    {
        var box = new SampleBox(new ProximityMineBoxSpecificationDto { CountdownTime = 20, DetonationTime = 10 });
        box.Dynamics.Context = context ?? new AccessoryProximityMineContextDto();
        return box;
    }

    private static SampleBox BombBase(AccessoryBomBaseContextDto context)
    {
        var box = new SampleBox(new AccessorySpecificationDto { Mode = AccessoryModeDto.BombBase });
        box.Dynamics.Context = context;
        return box;
    }

    /// <summary>
    /// Starts with its respawn station on; once that goes off, 20 seconds are counted down.
    /// </summary>
    private static SampleBox Domination(bool locks)
    {
        var box = new SampleBox(new DominationBoxSpecificationDto
        {
            CaptureLock = locks,
            RespawnStation = true,
            RespawnDeactivation = true,
            DeactivationTime = 20,
        });
        box.Dynamics.Context = new AccessoryDominationContextDto { IsRespawnStationActive = true };
        return box;
    }

    /// <summary>
    /// Seconds of 0 check what the event shows at once; simulated time adds up over successive
    /// calls.
    /// </summary>
    private void AssertAfter(SampleBox box, AccessoryEventTypeDto boxEvent, double seconds, string description)
    {
        box.Report(boxEvent);
        After(seconds);
        Assert.Equal(description, Description);
    }

    [Fact]
    public void A_mine_counts_its_steps_stands_still_in_a_pause_and_begins_its_delay_when_it_has_gone_off()
    {
        var box = Mine();
        box.Type.UsageDelay = 5;
        Show(box).Use();
        // 2.2 of 20 seconds leave 17.8, shown as 00:17. The pause of 5 adds nothing, so 1 second
        // after it 16.8 is left.
        AssertAfter(box, AccessoryEventTypeDto.MineArming, 2.2, "Planting!|Time Left: 00:17");
        Arena.GameBecomes(GameStateDto.Paused);
        After(5);
        Arena.GameBecomes(GameStateDto.Playing);
        After(1);
        Assert.Equal("Planting!|Time Left: 00:16", Description);
        AssertAfter(box, AccessoryEventTypeDto.MineArmed, 2, "Planted!");
        AssertAfter(box, AccessoryEventTypeDto.MineDetonating, 6.2, "Planted!|Time Left: 00:03");
        // The delay of 5 counts from the detonation: 1.2 seconds later 3.8 remain. Counted from
        // Use it would have ended long ago.
        AssertAfter(box, AccessoryEventTypeDto.MineDetonated, 1.2, "");
        Assert.Equal("03|seconds", DelayClock);
    }

    [Fact]
    public void A_bomb_counts_on_unseen_while_it_is_being_defused()
    {
        var box = Show(BombBase(new()));
        AssertAfter(box, AccessoryEventTypeDto.BombArmed, 5.2, "Planted!|Time Left: 00:34");
        AssertAfter(box, AccessoryEventTypeDto.BombDefusing, 4.2, "Deactivating!|Time Left: 00:05");
        // The bomb kept running during the defusing: 40 - 5.2 - 4.2 leaves 30.6. Had it stood
        // still, 00:34 would be shown.
        AssertAfter(box, AccessoryEventTypeDto.BombDefuseAborted, 0, "Planted!|Time Left: 00:30");
        AssertAfter(box, AccessoryEventTypeDto.BombDefused, 2, "");
        AssertAfter(box, AccessoryEventTypeDto.BombArmed, 0, "Planted!|Time Left: 00:39");
        AssertAfter(box, AccessoryEventTypeDto.BombExploded, 2, "");
    }

    [Fact]
    public void A_cover_runs_down_before_the_clock_of_its_delay_is_shown()
    {
        var box = new SampleBox(new CoverBoxSpecificationDto { CoverTime = 15 });
        box.Type.UsageDelay = 20;
        Show(box).Use();
        After(3.2);
        Assert.Equal(("Cover time:|00:11", "CoverActive"), (Description, Picture.Sprite!.Name));
        // 15.2 seconds after the use the cover has ended and 4.8 of the 20 remain, since cover and
        // delay start together.
        After(12);
        Assert.Equal("04|seconds", DelayClock);
        After(5);
        Assert.Equal(("Cover time:|15 seconds", "Cover"), (Description, Picture.Sprite!.Name));
    }

    [Fact]
    public void A_flag_base_shows_a_flag_for_four_seconds_from_the_last_one()
    {
        var box = Show(new SampleBox(new AccessorySpecificationDto { Mode = AccessoryModeDto.FlagBase }));
        AssertAfter(box, AccessoryEventTypeDto.FlagDelivered, 3, "Flags:|+1");
        // 6.8 seconds after the first flag the notice still stands, 0.2 short of four seconds from
        // the second; the number stays +1 and is not added up.
        AssertAfter(box, AccessoryEventTypeDto.FlagDelivered, 3.8, "Flags:|+1");
        After(0.3);
        Assert.Equal("", Description);
    }

    [Fact]
    public void A_domination_box_has_one_lock_however_often_it_is_taken_and_takes_touches_again_when_it_is_free()
    {
        var box = Show(Domination(locks: true));
        // Three takings in a row, the last by the team that already holds the box, must leave one
        // lock pop-up and the picture in blue.
        foreach (var team in new[] { ColorTypeDto.Red, ColorTypeDto.Blue, ColorTypeDto.Blue }) box.Change(state => state.Team = team);
        Settle();
        Assert.Equal((new Color(0, 0, 1), true), (Picture.Color, Shows("EnableRespawn") && Shows("Locked")));
        Assert.Single(Driver.Stage.FindAll<UtilityBoxDisplayDominationLockPopUpController>());

        // All stands for a box that no team holds: the picture returns to its outline colour, and
        // a touch of 3.2 seconds is enough for a request.
        box.Change(state => state.Team = ColorTypeDto.All);
        Driver.TapAt(Middle, 3.2);
        Assert.Equal((Theme.Outline, false, 1), (Picture.Color, Shows("Locked"), Arena.Count(USE_ACCESSORY)));
    }

    [Fact]
    public void A_respawn_station_that_goes_off_is_counted_down_without_the_colour_of_its_holder()
    {
        var box = Domination(locks: false);
        box.Dynamics.Team = ColorTypeDto.Red;
        // A new context has the station off, and 20 - 2.2 leaves 17.8.
        Show(box).Change(state => state.Context = new AccessoryDominationContextDto());
        After(2.2);
        Assert.Equal(("00:17", Theme.Outline), (Description, Picture.Color));

        // The station comes back long before the countdown ends, which must stop it and restore
        // the red of the holder.
        box.Change(state => state.Context = new AccessoryDominationContextDto { IsRespawnStationActive = true });
        After(2);
        Assert.Equal(("", new Color(1, 0, 0)), (Description, Picture.Color));
    }

    [Theory]
    [InlineData("arming", "Planting!|Time Left: 00:14")]
    [InlineData("armed", "Planted!")]
    [InlineData("detonating", "Planted!|Time Left: 00:04")]
    [InlineData("gone off", "")]
    [InlineData("planted", "Planted!|Time Left: 00:34")]
    [InlineData("defusing", "Deactivating!|Time Left: 00:04")]
    [InlineData("covering", "Cover time:|00:09")]
    [InlineData("station off", "00:14")]
    public void A_display_opened_half_way_in_a_pause_shows_the_time_left(string step, string shown)
    {
        // Half past a whole second, so the time spent on opening does not easily tip the figure:
        // 20 - 5.5 leaves 14.5, shown as 14. With 100 a step lies beyond its whole duration.
        var (lately, longAgo) = (SampleBox.Ago(5.5), SampleBox.Ago(100));
        var box = step switch
        {
            "arming" => Mine(new AccessoryProximityMineContextDto { ArmingStartedAt = lately }),
            "armed" => Mine(new AccessoryProximityMineContextDto { ArmingStartedAt = longAgo, ArmedAt = lately }),
            "detonating" => Mine(new AccessoryProximityMineContextDto { ArmedAt = longAgo, DetonatingStartedAt = lately }),
            "gone off" => Mine(new AccessoryProximityMineContextDto { DetonatingStartedAt = longAgo }),
            "planted" => BombBase(new() { ArmedAt = lately }),
            "defusing" => BombBase(new() { ArmedAt = SampleBox.Ago(20), DefusingStartedAt = lately }),
            "covering" => new SampleBox(new CoverBoxSpecificationDto { CoverTime = 15 }),
            _ => Domination(locks: true),
        };
        // The last arm of the switch serves this step; its context is replaced here by one with
        // the moment the station went off.
        if (step == "station off") box.Dynamics.Context = new AccessoryDominationContextDto { RespawnStationDeactivatedAt = lately };
        (box.Dynamics.LastUsedAt, box.Dynamics.Team, Arena.Game!.State) = (lately, ColorTypeDto.Red, GameStateDto.Paused);

        Show(box);
        // In the pause these 3 seconds must not count; otherwise 00:14 would have become 00:11.
        After(3);

        Assert.Equal((shown, true, "Game time:|04:59"), (Description, Shows("Pause"), Read(PopUp.View.RightInfoComponent)));
    }

    [Fact]
    public void A_timed_box_that_comes_without_its_context_is_shown_and_followed()
    {
        Log.Expect("without its context");
        var box = Mine();
        box.Dynamics.Context = null;
        AssertAfter(Show(box), AccessoryEventTypeDto.MineArmed, 0, "Planted!");
    }

    [Fact]
    public void A_weapon_has_four_bars_that_give_way_to_the_clock_and_go_with_the_last_use()
    {
        var box = SampleBox.Armed(AccessoryModeDto.Weapon, category: 4);
        box.Type.UsageDelay = 2;
        Show(box);
        Assert.Equal(("Burst Rifle", "Damage|18", "Sniper"), (PopUp.View.Header.Value, Description, Picture.Sprite!.Name));
        // Counts the white points of each bar; the four figures stand in the order in which the
        // bars are found on the stage.
        Assert.Equal([8, 1, 3, 7], Driver.Stage.FindAll<WeaponStatsView>()
            .Select(bar => bar.Host.GetAllInChildren<Image>().FindAll(point => point.Color == Color.White).Count));

        // The delay of 2 seconds takes the bars away; they are back at 2.2.
        box.Use();
        After(1);
        Assert.False(Shows("Accuracy"));
        After(1.2);
        Assert.True(Shows("Accuracy"));
        box.Change(state => state.RemainingUses = 0);
        After();
        Assert.False(Shows("Accuracy"));
    }

    /// <summary>
    /// As a title the name stays whole; as a description it is cut after 25 characters. Category 77
    /// has no picture of its own and gets Random.
    /// </summary>
    [Theory]
    [InlineData(AccessoryModeDto.Weapon, 77, "Thunderstrike Mark IV Heavy Repeater", "", "Random")]
    [InlineData(AccessoryModeDto.RespawnWithWeapon, 2, "Respawn Box", "Thunderstrike Mark IV Hea", "RespawnWithWeapon")]
    public void An_unknown_category_is_drawn_as_chance_and_a_long_name_is_cut(
        AccessoryModeDto mode, int category, string title, string description, string picture)
    {
        Show(SampleBox.Armed(mode, "Thunderstrike Mark IV Heavy Repeater", category));
        Assert.Equal((title, description, picture), (PopUp.View.Header.Value, Description, Picture.Sprite!.Name));
    }

    /// <summary>
    /// With the drain, its 8 seconds replace the 15 of the box; without it the box keeps its own
    /// time.
    /// </summary>
    [Theory]
    [InlineData(true, true, 8)]
    [InlineData(false, false, 15)]
    public void A_cover_is_a_drain_buffer_only_in_a_battle_royale_with_a_drain(bool drains, bool isBuffer, int seconds) =>
        Assert.Equal(new UtilityBoxCoverSettings(isBuffer, seconds), UtilityBoxSettingsBuilder.Build(
            new CoverBoxSpecificationDto { CoverTime = 15 }, null, null, null, new(true, drains, 8), ColorTypeDto.All));

    [Theory]
    [InlineData(false, "123123")]
    [InlineData(true, "021021")]
    public void A_picture_goes_round_without_the_frame_at_one_end(bool isInverse, string expected)
    {
        var image = SceneObject.OnStage("picture").Add<Image>();
        var frames = "0123".Select(name => new SpriteAnimatorComponent.SpriteFrame(new Sprite($"{name}", Vector2.One, (_, _, _) => { })));
        image.Host.Add(new SpriteAnimatorComponent(image, [.. frames], duration: 4) { InverseDirection = isInverse });
        var shown = "";
        // Four frames in 4 seconds give one per second, read in the middle from 0.5 on. Forwards
        // the round leaves out frame 0, backwards frame 3, so it has three pictures.
        for (Driver.Seconds(0.5); shown.Length < expected.Length; Driver.Seconds(1)) shown += image.Sprite!.Name;
        Assert.Equal(expected, shown);
    }
}
