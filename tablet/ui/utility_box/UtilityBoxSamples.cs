/*
 * Stages the utility box display for the gallery, one state to each method. A sample builds a
 * SampleBox, sets its type and dynamics, and mostly hands it to the private Show, which opens the
 * display, plays an optional step and lets time run on. What the display should find at its
 * opening is set before that call; what it should see happen, such as a use, a touch or a pause,
 * goes into the step. The menu samples and the waiting one open their view directly, and the art
 * sample needs no box.
 */
using System;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Dynamics.Context;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Specifications;
using static Engine.UI.Kit;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

internal static class UtilityBoxSamples
{
    /// <summary>
    /// Looked up at each use, so it follows the tablet that is current then, not one kept from an
    /// earlier sample.
    /// </summary>
    private static SampleArena Arena => SampleTablet.Current.Arena;

    [Sample("utility-box-menu", SampleShapes.Portrait)]
    private static void ShowMenu(StageDriver driver) => SampleBox.Ammo().ShowMenu(driver);

    [Sample("utility-box-menu-list", SampleShapes.Portrait)]
    private static void ShowMenuList(StageDriver driver)
    {
        // The list opens from the menu, so the menu has to be on the stage before the tap.
        ShowMenu(driver);
        driver.Tap("box id");
    }

    [Sample("utility-box-waiting", SampleShapes.Landscape)]
    private static void ShowWaiting(StageDriver driver)
    {
        var box = SampleBox.Ammo();
        // Set before the display opens, so that it starts out waiting. Without the private Show
        // there is no seed and no extra time here.
        box.Dynamics.IsActivated = false;
        box.Show(driver);
    }

    [Sample("utility-box", SampleShapes.Landscape)]
    private static void ShowHeld(StageDriver driver)
    {
        // Null uses mean no limit.
        var box = SampleBox.Ammo(quantity: null);
        (box.Type.ActivationMethod, box.Type.HoldButton) = (ActivationModeDto.ButtonAndDamage, 5);
        // The report stands for a press of the box's own button and needs a display that listens
        // already. Of the 5 seconds to hold, the 1.4 in Show leave about 3.6 on the countdown.
        Show(driver, box, () => box.Report(AccessoryEventTypeDto.UsageActivationStarted));
    }

    [Sample("utility-box-weapon", SampleShapes.Landscape)]
    private static void ShowWeapon(StageDriver driver)
    {
        var box = SampleBox.Armed(AccessoryModeDto.Weapon);
        // Null is no limit and not zero: the amount reads "Unlimited" and the box does not fade.
        box.Dynamics.RemainingUses = null;
        Show(driver, box);
    }

    [Sample("utility-box-long-name", SampleShapes.Landscape)]
    private static void ShowLongName(StageDriver driver) =>
        Show(driver, SampleBox.Armed(AccessoryModeDto.RespawnWithWeapon, "Thunderstrike Mark IV Heavy Repeater"));

    [Sample("utility-box-delay", SampleShapes.Landscape)]
    private static void ShowDelay(StageDriver driver)
    {
        var box = new SampleBox(new MedicBoxSpecificationDto { Health = 50 });
        box.Type.UsageDelay = 210;
        Show(driver, box, () =>
        {
            // The use starts the delay of 210 seconds. With 58 seconds here and 1.4 in Show, about
            // 150 are left in the picture.
            box.Use();
            driver.Seconds(58);
        });
    }

    [Sample("utility-box-used-up", SampleShapes.Landscape)]
    private static void ShowUsedUp(StageDriver driver)
    {
        var box = new SampleBox(new MedicBoxSpecificationDto { Health = 50 });
        // Zero, unlike null, is a box that is used up, so the display fades it and hides its
        // texts.
        box.Dynamics.RemainingUses = 0;
        Show(driver, box);
    }

    [Sample("utility-box-mine", SampleShapes.Landscape)]
    private static void ShowMine(StageDriver driver)
    {
        var box = new SampleBox(new ProximityMineBoxSpecificationDto { CountdownTime = 10, DetonationTime = 3 });
        // The arming starts as the sample is built, so it is still young when the picture is
        // taken.
        box.Dynamics.Context = new AccessoryProximityMineContextDto { ArmingStartedAt = SampleBox.Ago(0) };
        Show(driver, box);
    }

    [Sample("utility-box-domination", SampleShapes.Landscape)]
    private static void ShowDomination(StageDriver driver)
    {
        var box = new SampleBox(new DominationBoxSpecificationDto
        {
            CaptureLock = true,
            RespawnStation = true,
            RespawnDeactivation = true,
            DeactivationTime = 30,
        });
        box.Dynamics.Team = ColorTypeDto.Red;
        // Four seconds of the 30 are over at the start, so the station is seen in the midst of its
        // deactivation.
        box.Dynamics.Context = new AccessoryDominationContextDto { RespawnStationDeactivatedAt = SampleBox.Ago(4) };
        Show(driver, box);
    }

    [Sample("utility-box-cover", SampleShapes.Landscape)]
    private static void ShowCover(StageDriver driver) => Show(driver, new SampleBox(new CoverBoxSpecificationDto { CoverTime = 15 }));

    [Sample("utility-box-cover-active", SampleShapes.Landscape)]
    private static void ShowActiveCover(StageDriver driver)
    {
        var box = new SampleBox(new CoverBoxSpecificationDto { CoverTime = 15 });
        // The use comes after the opening, so the display sees the cover begin; without it this
        // would be the idle box of the sample above.
        Show(driver, box, box.Use);
    }

    [Sample("utility-box-flag", SampleShapes.Landscape)]
    private static void ShowFlag(StageDriver driver)
    {
        var box = new SampleBox(new FlagBoxSpecificationDto { SingleCarrier = true });
        box.Dynamics.Team = ColorTypeDto.Blue;
        Show(driver, box);
    }

    [Sample("utility-box-streak", SampleShapes.Landscape)]
    private static void ShowStreak(StageDriver driver) =>
        Show(driver, new SampleBox(new StreakRewardBoxSpecificationDto { StreakReward = StreakRewardTypeDto.CarePackage }));

    /// <summary>
    /// The finger leaves after 0.2 seconds, before the hold time is over, and that opens the alert.
    /// This needs a box with a hold time.
    /// </summary>
    [Sample("utility-box-hold-alert", SampleShapes.Landscape)]
    private static void ShowHoldAlert(StageDriver driver) => Show(driver, SampleBox.Ammo(), () => Touch(driver));

    [Sample("utility-box-error", SampleShapes.Landscape)]
    private static void ShowError(StageDriver driver)
    {
        var box = SampleBox.Ammo();
        // Zero becomes no hold time, so the touch asks the arena at once instead of ending in the
        // hold alert.
        box.Type.HoldButton = 0;
        // Has to be in place before the touch sends its request. A result other than success makes
        // the display show its error.
        Arena.Answer(USE_ACCESSORY, "'ResultCode':'InvalidState'");
        Show(driver, box, () => Touch(driver));
    }

    /// <summary>
    /// The game pauses after the opening, so the display has to react to the change.
    /// </summary>
    [Sample("utility-box-pause", SampleShapes.Landscape)]
    private static void ShowPause(StageDriver driver) => Show(driver, SampleBox.Ammo(), () => Arena.GameBecomes(GameStateDto.Paused));

    [Sample("utility-box-link-lost", SampleShapes.Landscape)]
    private static void ShowLinkLost(StageDriver driver) => Show(driver, SampleBox.Ammo(), () => Arena.GoTo(CorranClientState.Connecting));

    [Sample("utility-box-art", SampleShapes.Landscape)]
    private static void ShowArt(StageDriver driver)
    {
        var grid = Grid(9, Space.Xl);
        // Takes the public fields of each family by reflection, so a new emblem turns up here by
        // itself. Each such field has to be static and hold an Emblem, or reading or casting it
        // throws.
        foreach (var family in (Type[])[typeof(BoxEmblems), typeof(StreakEmblems), typeof(WeaponEmblems)])
            foreach (var member in family.GetFields())
                new SceneObject(member.Name, BoxPictures.Still((Emblem)member.GetValue(null)!)).High(232).SetParent(grid);
        driver.Stage.Add(Screen(Gap(Space.Xl), grid));
    }

    private static void Show(StageDriver driver, SampleBox box, Action? then = null)
    {
        // Seeded before the display is built, so that random choices come out the same in each
        // run.
        RandomSource.Seed(1);
        box.Show(driver);
        then?.Invoke();
        // Long enough for what the step has set off: the delay clock, for one, takes the place of
        // the box only 0.5 seconds after a use.
        driver.Seconds(1.4);
    }

    /// <summary>
    /// The middle of the screen lies well inside the zone that counts as a button, and away from
    /// its edges at 0.2 and 0.8 of the width.
    /// </summary>
    private static void Touch(StageDriver driver) => driver.TapAt(StageScreen.LandscapeCanvas / 2, seconds: 0.2);
}
