/*
 * Checks when the display shows the box, when it shows the waiting notice instead, and how it
 * recovers from lost answers and a lost link. Opening a box runs through three requests: its data,
 * the subscription to its events, and its data again, which catches what happened in between.
 * Tests use Arena.Hold and Reply to stop between these steps. A change written straight to
 * box.Dynamics reaches the display with the next data answer, whereas box.Change and box.Use also
 * notify it.
 */
using System.Numerics;
using Engine;
using Trevano.Core;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Specifications;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

public sealed class BoxDisplayTests : BoxTest
{
    [Theory]
    [InlineData(GameStateDto.Starting)]
    [InlineData(GameStateDto.Playing)]
    public void The_box_is_shown_from_the_end_of_the_start_delay_to_the_end_of_the_game(GameStateDto foundIn)
    {
        var box = SampleBox.Ammo();
        Arena.Game = SampleBox.MakeGame("game", startDelay: 10, played: 0);
        Arena.Game.State = foundIn;
        Show(box);
        if (foundIn == GameStateDto.Starting)
        {
            // time before the game plays is no part of the delay
            After(8);
            GameBecomes(GameStateDto.Playing);
        }
        // 8 of the 10 seconds of start delay, counted from Playing in both cases.
        After(8);
        Assert.True(Shows(Waiting));

        After(2.5);
        Assert.Equal(("Ammo|60", "Box amount|12", false), (Description, Amount, Shows(Waiting)));
        Assert.StartsWith("Game time:|09:5", Read(PopUp.View.RightInfoComponent));
        Assert.NotNull(Find<ShineHexComponent>());

        GameBecomes(GameStateDto.Finishing);
        Assert.True(Shows(Waiting));
        Assert.Null(Find<ShineHexComponent>());

        // Without a duration the clock shows the time played, 65 seconds being 01:05; comparing
        // "01:0" leaves room for a few seconds more.
        Notify(new GameCreatedNotification { Game = Arena.Game = SampleBox.MakeGame("next", duration: 0, played: 65) });
        Assert.StartsWith("Game time:|01:0", Read(PopUp.View.RightInfoComponent));
    }

    [Fact]
    public void A_box_that_comes_on_is_shown_with_its_latest_figures_and_one_that_goes_off_is_waited_for()
    {
        var box = SampleBox.Ammo();
        (box.Dynamics.IsActivated, box.Type.ActivationMethod) = (false, ActivationModeDto.Damage);
        Show(box);
        // These changes come while the box is off. They leave the notice in place, but must be
        // kept for the moment it comes on.
        box.Change(state => (state.RemainingUses, state.Health) = (7, 35));
        After();
        Assert.True(Shows(Waiting));

        box.Change(state => state.IsActivated = true);
        Settle();
        Assert.Equal(("Box amount|7", "Box health|35"), (Amount, Read(PopUp.View.CenterInfoComponent)));

        box.Change(state => state.DeviceState = DeviceStateDto.Broken);
        Settle();
        Assert.True(Shows(Waiting));
    }

    [Fact]
    public void No_change_is_lost_while_the_box_is_being_put_on_the_screen()
    {
        var box = SampleBox.Ammo();
        Show(box);
        // Moves the use from 0 to 7 frames after the activation, to hit different moments of
        // building the screen. One use per round takes the amount from 11 in the first round to 4
        // in the last.
        for (var frames = 0; frames < 8; frames++)
        {
            box.Change(state => state.IsActivated = false);
            Settle();
            box.Change(state => state.IsActivated = true);
            Driver.Frames(frames);
            box.Use();
            Settle();
            Assert.Equal($"Box amount|{11 - frames}", Amount);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_happens_to_the_box_before_the_subscription_stands_is_shown(bool wasActivated)
    {
        var box = SampleBox.Ammo();
        box.Dynamics.IsActivated = wasActivated;
        // The first data answer has gone out with 12 uses when the subscription is held back. The
        // change below sends no event, so it can be seen only through the second data request.
        Arena.Hold(SUBSCRIBE_TO_UBOX_EVENTS);
        Show(box);
        (box.Dynamics.IsActivated, box.Dynamics.RemainingUses) = (true, 11);
        Reply(SUBSCRIBE_TO_UBOX_EVENTS);

        Assert.False(Shows(Waiting));
        Assert.Equal("Box amount|11", Amount);
    }

    [Fact]
    public void Events_of_another_game_or_accessory_change_nothing()
    {
        var box = Show(SampleBox.Ammo());
        box.AccessoryId = "other";
        box.Use();
        (box.AccessoryId, Arena.Game!.Id) = ("accessory", "other");
        // The right accessory in the wrong game; the use before it was the reverse.
        box.Use();
        After();
        Assert.Equal("Box amount|12", Amount);
    }

    /// <summary>
    /// The display is concerned when either the accessory or the device is its own. With null the
    /// accessory has lost its device, and with 99 it has got another.
    /// </summary>
    [Theory]
    [InlineData("other", SampleBox.DeviceId, true)]
    [InlineData("accessory", null, true)]
    [InlineData("accessory", 99, true)]
    [InlineData("other", 99, false)]
    public void A_box_that_is_bound_anew_asks_what_it_is_now(string accessory, int? device, bool isConcerned)
    {
        var box = Show(SampleBox.Ammo());
        Arena.Hold(GET_UBOX_DISPLAY_DATA);
        Notify(new UtilityBoxDeviceAssignedToAccessoryNotification { GameId = "game", AccessoryId = accessory, DeviceId = device });
        Assert.Equal(isConcerned, Shows(Waiting));
        if (!isConcerned) return;

        box.Type.Specification = new MedicBoxSpecificationDto { Health = 50 };
        Reply(GET_UBOX_DISPLAY_DATA);
        // This second answer is to the request that follows the subscription.
        Reply(GET_UBOX_DISPLAY_DATA);
        Assert.Equal("Health|+50", Description);
    }

    [Fact]
    public void A_game_that_is_replaced_or_gone_ends_the_display_and_a_hold_in_it()
    {
        Show(SampleBox.Ammo());
        Arena.Hold(GET_UBOX_DISPLAY_DATA);
        Notify(new GameCreatedNotification { Game = Arena.Game = SampleBox.MakeGame("next") });
        Assert.True(Shows(Waiting));
        Reply(GET_UBOX_DISPLAY_DATA);
        Reply(GET_UBOX_DISPLAY_DATA);

        Driver.PressAt(Middle);
        // No notification tells that the game is gone; Stage.Pause(false) is the one signal the
        // display gets. The wait of 4 seconds outlasts the hold, which must not fire.
        Arena.Game = null;
        Driver.Stage.Pause(false);
        After(4);
        Assert.Equal((true, 0), (Shows(Waiting), Arena.Count(USE_ACCESSORY)));
    }

    [Fact]
    public void Lost_answers_are_asked_for_again()
    {
        var box = SampleBox.Ammo();
        Arena.Hold(GET_UBOX_DISPLAY_DATA, SUBSCRIBE_TO_UBOX_EVENTS);
        Show(box);
        // The order matters: a step is asked for once the one before it has its answer.
        foreach (var request in new[] { GET_UBOX_DISPLAY_DATA, SUBSCRIBE_TO_UBOX_EVENTS, GET_UBOX_DISPLAY_DATA })
            AnswerSecondAttempt(request);
        Assert.Equal("Ammo|60", Description);
    }

    [Fact]
    public void A_box_is_shown_though_the_arena_is_too_slow_to_confirm_the_subscription()
    {
        Arena.Hold(SUBSCRIBE_TO_UBOX_EVENTS);
        Show(SampleBox.Ammo());
        Fail(SUBSCRIBE_TO_UBOX_EVENTS);
        Assert.Equal("Ammo|60", Description);
    }

    [Fact]
    public void A_cut_link_is_told_and_the_display_starts_over_when_it_is_back()
    {
        var box = Show(SampleBox.Ammo());
        LinkGoesDown();
        Driver.TapAt(Middle, 0.2);
        Assert.True(Shows("No connection to the arena") && Shows("Oops, something's gone wrong!"));

        // Changed while the link is down and without an event, so the 4 proves that the data was
        // loaded anew.
        box.Dynamics.RemainingUses = 4;
        Arena.TakeRequests();
        LinkComesBack();
        Assert.Equal(("Box amount|4", 1), (Amount, UIManager.CountOpenedPopUps));
        Assert.Equal(SUBSCRIBE_TO_UBOX_EVENTS, Arena.Last<UBoxEventsSubscriptionRequest>().Type);
    }

    [Fact]
    public void The_notice_of_a_cut_link_covers_the_whole_line_below_a_waiting_box()
    {
        Show(SampleBox.Ammo()).Change(state => state.IsActivated = false);
        Settle();
        var line = Driver.Find(Waiting).Rect.WorldRect;
        LinkGoesDown();
        Assert.Equal(line.Center.Y, Driver.Find("No connection to the arena").Rect.WorldRect.Center.Y, tolerance: 1.0);
    }

    [Fact]
    public void Only_one_finger_held_in_the_corner_for_three_seconds_leaves_the_display()
    {
        Show(SampleBox.Ammo());
        Press(Key.Escape);
        Driver.TapAt(Corner, 2.5);
        Driver.PressAt(Corner);
        After(2.5);
        // A second finger sets the count back, even far from the corner: without that, 2.5 + 2
        // seconds would have ended the display.
        Driver.PressAt(new Vector2(50, 50), StageDriver.SecondFinger);
        Driver.Release(new Vector2(50, 50), StageDriver.SecondFinger);
        After(2);
        Driver.MoveTo(new Vector2(2170, 1500));
        After(2);
        Assert.Equal("Ammo|60", Description);

        // slipping out only stopped the count; the screen may be wider than the picture
        Driver.MoveTo(new Vector2(2700, 1600));
        // 2 seconds from before the slip and 1.2 now make 3.2, just over the limit.
        After(1.2);
        Settle();
        Current<UtilityBoxMenuSceneController>();
        Assert.Equal(UNSUBSCRIBE_FROM_UBOX_EVENTS, Arena.Last<UBoxEventsSubscriptionRequest>().Type);
        Assert.False(Driver.Stage.Input.MultiTouch);
    }

    [Fact]
    public void Without_a_box_the_display_returns_to_the_menu()
    {
        SampleBox.Ammo();
        OpenMenu();
        Open<UtilityBoxDisplaySceneController>();
        Await<UtilityBoxMenuSceneController>();
        // No request for data means that the display turned back before it asked the arena.
        Assert.Equal(0, Arena.Count(GET_UBOX_DISPLAY_DATA));
    }

    [Theory]
    [InlineData(0.1)]
    [InlineData(1)]
    public void A_game_leaves_no_timer_and_no_pop_up_behind(double secondsIntoDelay)
    {
        var box = SampleBox.Armed(AccessoryModeDto.Weapon);
        box.Type.UsageDelay = 30;
        Show(box).Use();
        After(secondsIntoDelay);
        Arena.GameBecomes(GameStateDto.GameOver);
        Settle();
        // Hidden timers count too, since an inactive one would also be left behind.
        Assert.Empty(Driver.Stage.FindAll<TimerService.Timer>(includeInactive: true));
        Assert.Equal(0, UIManager.CountOpenedPopUps);
    }
}
