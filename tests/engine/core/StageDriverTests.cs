/*
 * Checks three promises of the stage driver: a new one clears the static state that an unclosed
 * one left behind, Settle runs chained work to its end without waiting for timers, and two taps
 * can share one frame. Layouts and the local time zone belong to the whole process, which is why
 * they can leak from one driver to the next.
 */
using System;
using Engine.UI;
using Xunit;

namespace Engine.Tests;

public sealed class StageDriverTests
{
    [Fact]
    public void Layouts_and_time_zone_go_with_their_stage_even_if_nobody_closed_it()
    {
        var zone = TimeZoneInfo.Local.Id;
        var forgotten = new StageDriver();
        forgotten.SetTimeZone("Asia/Kathmandu");
        Layouts.AddScene("mine", static () => new SceneObject("scene"));
        // Kathmandu is 5:45 ahead of UTC, so 17:45 here means that the driver's clock stands at
        // 12:00 UTC.
        Assert.Equal((17, 45), (Clock.Now.Hour, Clock.UtcNow.ToLocalTime().Minute));
        Assert.Throws<InvalidOperationException>(static () => Layouts.AddScene("mine", static () => new SceneObject("second")));

        using var next = new StageDriver();

        Assert.DoesNotContain("mine", Layouts.SceneNames);
        Assert.Equal(zone, TimeZoneInfo.Local.Id);
    }

    [Fact]
    public void Settling_follows_a_chain_to_its_end_and_leaves_timers_alone()
    {
        using var driver = new StageDriver();
        var (owner, hasEnded) = (SceneObject.OnStage("owner"), false);
        Stage.Destroy(owner, delay: 1);
        // The chain is a posted call, a tween of 0.3 s and a second posted call that sets
        // hasEnded. Settle must pass all three, yet stop before the 1 s after which owner is
        // destroyed.
        Stage.Post(() => driver.Stage.Tweens.Start(owner, 0.3, static _ => { }, () => Stage.Post(() => hasEnded = true)));

        driver.Settle();

        Assert.True(hasEnded && owner.IsAlive);
    }

    [Theory]
    [InlineData(true, "left right")]
    [InlineData(false, "left")]
    public void Two_fingers_tap_in_the_same_frame(bool isMultiTouch, string expected)
    {
        using var driver = new StageDriver();
        var (left, right, tapped) = (Kit.Primary("left"), Kit.Primary("right"), "");
        left.Clicked.Add(() => tapped += "left");
        right.Clicked.Add(() => tapped += " right");
        driver.Stage.Add(Kit.Screen(left, right));
        driver.Stage.Input.MultiTouch = isMultiTouch;
        driver.Settle();

        driver.TapTogether("left", "right");

        Assert.Equal(expected, tapped);
    }
}
