/*
 * Checks when touches and a box's own button lead to a request to the arena, and what the tablet
 * shows meanwhile. A test prepares a SampleBox, shows it, then moves simulated time with After
 * while it presses the stage or lets the box report events. The tablet asks and the box reports:
 * Arena.Count tells what was asked, whereas amounts and delay clocks move when box.Use is called.
 * The waits fall a little before or after a limit, so changing one shifts the expectations after
 * it.
 */
using System;
using System.Linq;
using System.Numerics;
using Engine;
using Engine.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer.UI.UtilityBoxDisplay;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

public sealed class BoxActivationTests : BoxTest
{
    /// <summary>
    /// The press states sent to the arena, in order: "True False" is a press followed by its
    /// release.
    /// </summary>
    private string Presses => string.Join(" ", Arena.Requests.OfType<SimulateAccessoryInputRequest>().Select(request => request.Pressed));

    /// <summary>
    /// The type is changed before the box is shown, so the display loads it with the changed
    /// values.
    /// </summary>
    private SampleBox ShowBox(Action<AccessoryTypeDto> prepare)
    {
        var box = SampleBox.Ammo();
        prepare(box.Type);
        return Show(box);
    }

    [Fact]
    public void A_full_hold_uses_the_box_and_the_clock_of_its_delay_refuses_touches()
    {
        var box = ShowBox(type => type.UsageDelay = 62);
        Driver.PressAt(Middle);
        After(1.5);
        Assert.Equal(("Hold time:|00:01", 0), (Hold, Arena.Count(USE_ACCESSORY)));
        After(1.6);
        Driver.Release(Middle);
        Assert.Equal(("accessory", "game"), (Arena.Last<UseAccessoryRequest>().AccessoryId, Arena.Last<UseAccessoryRequest>().GameId));

        // The delay counts from this reported use: 62 - 0.6 leaves 61.4, shown as one minute and
        // one second; 3.5 later 57.9 is shown as 57. The fraction is cut off.
        box.Use();
        After(0.6);
        Assert.Equal(("Box amount|11", "01|minute|01|sec", "", false), (Amount, DelayClock, Description, Shows(HoldAlert)));
        Driver.TapAt(Middle, 3.5);
        Assert.Equal(("57|seconds", 1), (DelayClock, Arena.Count(USE_ACCESSORY)));

        After(56.5);
        Assert.Equal("01|second", DelayClock);
        // Now 62.1 seconds have passed since the use, so the delay is over and a hold of 3.1 asks
        // again.
        After(1.5);
        Driver.TapAt(Middle, 3.1);
        Assert.Equal(("Ammo|60", 2), (Description, Arena.Count(USE_ACCESSORY)));
    }

    [Theory]
    [InlineData("lifted")]
    [InlineData("slid out")]
    [InlineData("finger in the corner")]
    public void A_hold_that_ends_early_blinks_the_alert_and_asks_for_nothing(string end)
    {
        Show(SampleBox.Ammo());
        Driver.PressAt(new Vector2(512, 160));
        After(2);
        if (end == "lifted") Driver.Release(Middle);
        else if (end == "slid out") Driver.MoveTo(new Vector2(500, 160));
        else Driver.PressAt(Corner, StageDriver.SecondFinger);

        After(2.3);
        Assert.Equal(("", true), (Hold, Shows(HoldAlert)));
        After(0.4);
        Assert.Equal((false, 0), (Shows(HoldAlert), Arena.Count(USE_ACCESSORY)));
    }

    [Fact]
    public void The_bars_of_a_weapon_give_way_to_the_notices_that_stand_in_their_place()
    {
        Show(SampleBox.Armed(AccessoryModeDto.Weapon));
        Driver.TapAt(Middle, 1);
        After(1);
        Assert.Equal((true, false), (Shows(HoldAlert), Shows("Accuracy")));
        After(2);
        Assert.True(Shows("Accuracy"));

        LinkGoesDown();
        Assert.Equal((true, false), (Shows("Burst Rifle"), Shows("Accuracy")));
    }

    [Fact]
    public void A_use_that_is_refused_or_unanswered_is_told_for_three_seconds_from_the_last_one()
    {
        ShowBox(type => type.HoldButton = 0);
        Arena.Answer(USE_ACCESSORY, "'ResultCode':'LimitReached'");
        Driver.TapAt(Middle, 2);
        Assert.True(Shows(Forbidden));
        Arena.Ignore(USE_ACCESSORY);
        // This tap starts 2 seconds after the first and lasts 2.8. A notice timed from the first
        // refusal would be gone at 4.8 seconds, so one that still stands was renewed.
        Driver.TapAt(Middle, 2.8);
        Assert.Single(Driver.Stage.FindAll<UtilityBoxDisplayErrorPopUpController>());
        After(0.4);
        Assert.False(Shows(Forbidden));
    }

    [Fact]
    public void A_use_that_the_box_reports_has_worked_though_its_answer_got_lost()
    {
        var box = ShowBox(type => type.HoldButton = 0);
        Arena.Hold(USE_ACCESSORY);
        Driver.TapAt(Middle, 0.1);
        box.Use();
        // The failure arrives after the box has reported the use, and the report outweighs it.
        Fail(USE_ACCESSORY);
        After(0.5);
        Assert.False(Shows(Forbidden));
    }

    [Fact]
    public void A_box_that_is_used_up_fades_without_a_clock_and_comes_back_with_new_uses()
    {
        var box = SampleBox.Ammo();
        (box.Dynamics.RemainingUses, box.Type.UsageDelay) = (1, 10);
        // The single remaining use is spent here, so no clock appears in spite of the delay of 10.
        Show(box).Use();
        After(1.6);
        Assert.Equal((Theme.Glass, "", "", ""), (PopUp.View.Fader.Color, Amount, Description, DelayClock));
        Driver.TapAt(Middle, 0.5);
        After(0.2);
        Assert.Equal((true, false), (Shows(Forbidden), Shows(HoldAlert)));

        box.Change(state => state.RemainingUses = null);
        After(1.6);
        Assert.Equal((0, "Box amount|Unlimited", "Ammo|60"), (PopUp.View.Fader.Color.A, Amount, Description));
    }

    [Theory]
    [InlineData(ActivationModeDto.Button, 3, "Hold time:|00:02")]
    [InlineData(ActivationModeDto.Button, 0, "")]
    [InlineData(ActivationModeDto.ButtonAndDamage, 0, "")]
    public void The_own_button_of_a_box_is_counted_but_never_makes_the_tablet_ask(ActivationModeDto mode, int holdTime, string shown)
    {
        var box = ShowBox(type => (type.ActivationMethod, type.HoldButton) = (mode, holdTime));
        Arena.TakeRequests();
        box.Report(AccessoryEventTypeDto.UsageActivationStarted);
        After(0.5);
        Assert.Equal(shown, Hold);
        // 3.5 seconds in total, longer than the hold of 3 in the first case: even a completed hold
        // on the box's own button sends no request.
        After(3);
        box.Use();
        box.Report(AccessoryEventTypeDto.UsageActivationStopped);
        After(0.2);
        Assert.Equal(("", "", false), (Arena.TakeRequests(), Hold, Shows(HoldAlert)));
    }

    [Fact]
    public void Of_button_and_screen_the_one_that_stays_takes_over_the_count_but_uses_nothing()
    {
        var box = Show(SampleBox.Ammo());
        box.Report(AccessoryEventTypeDto.UsageActivationStarted);
        After(1);
        Driver.PressAt(Middle);
        // The button has been down for 2.2 of 3 seconds and the finger for 1.2. The display
        // follows the button first (0.8 left, 00:00) and the finger once the button is let go (1.8
        // left, 00:01).
        After(1.2);
        Assert.Equal("Hold time:|00:00", Hold);

        box.Report(AccessoryEventTypeDto.UsageActivationStopped);
        After();
        Assert.Equal(("Hold time:|00:01", false), (Hold, Shows(HoldAlert)));
        After(3);
        Assert.Equal(0, Arena.Count(USE_ACCESSORY));
    }

    [Fact]
    public void The_hold_of_a_button_that_a_touch_pressed_is_counted_too()
    {
        var box = ShowBox(type => type.ActivationMethod = ActivationModeDto.ButtonAndDamage);
        Driver.PressAt(Middle);
        // After a full hold the tablet asks the box to press its button. The count then starts
        // anew with the box's report, so 0.5 seconds later 2.5 remain, shown as 00:02.
        After(3.2);
        box.Report(AccessoryEventTypeDto.UsageActivationStarted);
        After(0.5);
        Assert.Equal("Hold time:|00:02", Hold);

        Driver.Release(Middle);
        box.Report(AccessoryEventTypeDto.UsageActivationStopped);
        After(0.2);
        Assert.Equal(("", true), (Hold, Shows(HoldAlert)));
    }

    [Fact]
    public void A_box_without_touch_ignores_the_screen_and_shows_a_hold_that_began_before()
    {
        var box = SampleBox.Ammo();
        (box.Configuration.IsActivableByTouchScreen, box.Type.HoldButton) = (false, 10);
        // At most six of the ten seconds are left, so 00:05 is expected; 04 and 03 leave room for
        // the time that opening the display takes.
        box.Dynamics.UsageActivationStartedAt = SampleBox.Ago(4);
        Show(box);
        Assert.Matches("00:0[345]$", Hold);
        box.Use();
        Driver.TapAt(Middle, 11);
        Assert.Equal(0, Arena.Count(USE_ACCESSORY));
    }

    [Theory]
    [InlineData("finger lifted")]
    [InlineData("game over")]
    [InlineData("lifted while the link is down")]
    [InlineData("lifted into a dead link")]
    public void A_button_that_a_touch_pressed_is_always_released(string end)
    {
        ShowBox(type => type.ActivationMethod = ActivationModeDto.ButtonAndDamage);
        Driver.PressAt(Middle);
        After(3.1);
        Assert.Equal(("True", 0), (Presses, Arena.Count(USE_ACCESSORY)));

        // The two link cases differ: here the link is cut before the finger lifts, while in a dead
        // link the release goes out and is left unanswered.
        if (end.EndsWith("down")) LinkGoesDown();
        if (end.EndsWith("dead link")) Arena.Ignore(SIMULATE_ACCESSORY_INPUT);
        if (end == "game over") GameBecomes(GameStateDto.GameOver);
        else Driver.Release(Middle);
        After(5);
        if (end.Contains("link"))
        {
            LinkGoesDown();
            After(60);
            Arena.Accept(SIMULATE_ACCESSORY_INPUT);
            LinkComesBack();
        }

        // The unanswered release is sent again when the link returns, hence the second False.
        Assert.Equal(end.EndsWith("dead link") ? "True False False" : "True False", Presses);
        var release = Arena.Last<SimulateAccessoryInputRequest>();
        Assert.Equal(("accessory", "game"), (release.AccessoryId, release.GameId));
    }

    [Fact]
    public void A_pause_ends_a_hold_and_the_clock_of_the_delay_and_takes_no_touch()
    {
        var box = ShowBox(type => type.UsageDelay = 30);
        Driver.PressAt(Middle);
        After(2);
        GameBecomes(GameStateDto.Pausing);
        GameBecomes(GameStateDto.Paused);
        // Together with the 2 seconds before the pause this exceeds the hold, so a request here
        // would mean that the count had run on.
        After(2);
        Driver.Release(Middle);
        Driver.TapAt(Middle, 3.5);
        Assert.Equal((true, 0), (Shows("Pause"), Arena.Count(USE_ACCESSORY)));

        GameBecomes(GameStateDto.Playing);
        box.Use();
        After(1);
        Assert.Equal((false, "28|seconds"), (Shows("Pause"), DelayClock));
        // About 28 seconds of delay remain, but a pause drops the clock and it does not return
        // with the game.
        GameBecomes(GameStateDto.Paused);
        GameBecomes(GameStateDto.Playing);
        Assert.Equal("Ammo|60", Description);
    }

    [Fact]
    public void A_ping_box_counts_from_each_new_ping()
    {
        var box = ShowBox(type => (type.ActivationMethod, type.PingSpeed) = (ActivationModeDto.Ping, 10));
        Assert.Equal("", Amount);
        box.Change(state => state.LastUsedAt = SampleBox.Ago(0));
        After(0.2);
        Assert.Equal("Ping speed timer:|00:10", Amount);
        // 3.2 of 10 seconds have gone since the ping. The remaining 6.8 is shown as 07, so this
        // clock does not cut the fraction off, and the change of health does not restart it.
        After(3);
        box.Change(state => state.Health = 1);
        After();
        Assert.Equal("Ping speed timer:|00:07", Amount);
    }
}
