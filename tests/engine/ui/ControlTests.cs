/*
 * Tests toggle, toggle group and slider by hand and by code. The widgets stand on a canvas 2560
 * high, whose y counts upwards, and lists collect what ValueChanged tells, so that a missing or
 * surplus message shows up.
 */
using System.Collections.Generic;
using System.Numerics;
using Engine.UI;
using Xunit;

namespace Engine.Tests;

public sealed class ControlTests : UiTest
{
    [Fact]
    public void A_toggle_tells_real_changes_by_hand_and_by_code()
    {
        var toggle = Widget<Toggle>("toggle", 0, 0, 100, 100);
        var told = new List<bool>();
        toggle.ValueChanged.Add(told.Add);
        toggle.CheckMark = Box("tick", 0, 0, 10, 10, toggle.Host).Add<Image>();
        // The mark follows the state as soon as it is assigned, without waiting for a change.
        Assert.False(toggle.CheckMark.Enabled);

        Driver.Tap(toggle);
        toggle.IsOn = true;
        toggle.SetWithoutNotify(false);
        toggle.IsOn = true;
        // Told are the tap and the last line. Setting true again changes nothing, and
        // SetWithoutNotify is silent but makes the following true a real change.
        Assert.Equal([true, true], told);
        Assert.True(toggle.CheckMark.Enabled);
        toggle.Interactable = false;
        Driver.Tap(toggle);
        Assert.True(toggle.IsOn);
    }

    [Fact]
    public void A_toggle_group_keeps_at_most_one_on()
    {
        var group = Root.Add<ToggleGroup>();
        var (a, b) = (Widget<Toggle>("a", 0, 0, 100, 100), Widget<Toggle>("b", 200, 0, 100, 100));
        a.IsOn = b.IsOn = true;
        a.Group = group;
        b.Group = group;
        // Both were on before they joined; the one that joins later stays on and turns the other
        // off.
        Assert.Equal((false, true), (a.IsOn, b.IsOn));
        Driver.Tap(a);
        Assert.Same(a, group.Chosen);

        group.AllowNone = false;
        Driver.Tap(a);
        Assert.True(a.IsOn);
        group.AllowNone = true;
        Driver.Tap(a);
        Assert.Null(group.Chosen);
    }

    [Fact]
    public void A_slider_follows_finger_and_keys_inside_its_limits()
    {
        var slider = Widget<Slider>("slider", 100, 0, 1000, 100);
        slider.Max = 10;
        var told = new List<float>();
        slider.ValueChanged.Add(told.Add);
        slider.Fill = Box("fill", 0, 0, 0, 100, slider.Host).Rect;

        // The slider spans x from 100 to 1100, so 350 is a quarter of the way: 2.5 of 10.
        Driver.TapAt(new Vector2(350, 2510));
        Assert.Equal(2.5f, slider.Value, 3);
        Assert.Equal(0.25f, slider.Fill.AnchorMax.X, 3);
        // The finger ends 400 beyond the right edge, and the value stops at Max.
        Driver.Drag(new Vector2(350, 2510), new Vector2(1500, 2510));
        Assert.Equal(10, slider.Value);
        Driver.Press(Key.Left);
        Assert.Equal(9, slider.Value, 3);
        told.Clear();
        slider.Value = 9;
        slider.Value = 20;
        // Setting 9 again is no change; 20 is cut to 10 before it is told.
        Assert.Equal([10], told);
        slider.Interactable = false;
        Driver.TapAt(new Vector2(350, 2510));
        Assert.Equal(10, slider.Value);
    }
}
