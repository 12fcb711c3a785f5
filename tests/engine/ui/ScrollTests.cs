/*
 * Drives a scroll view by finger, wheel, keys, bar and code, and checks where its content ends up
 * and which presses count as clicks. View makes a box of 1000 with longer content, and At turns
 * distances from the top of the screen into world points. AnchoredPosition grows as the content
 * moves up, while NormalizedPosition runs from 0 at the start to 1 at the end. Tests let time pass
 * between gestures, because running content changes what the next touch does.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine.UI;
using Xunit;

namespace Engine.Tests;

public sealed class ScrollTests : UiTest
{
    /// <summary>
    /// The default content of 3000 in a box of 1000 leaves 2000 to scroll. A horizontal view swaps
    /// the two lengths.
    /// </summary>
    private ScrollView View(float length = 3000, SceneObject? parent = null, bool horizontal = false)
    {
        var view = Box("view", 0, 0, 1000, 1000, parent).Add(new ScrollView { Horizontal = horizontal, Vertical = !horizontal });
        view.Host.Add<Clip>();
        view.Content = Box("content", 0, 0, horizontal ? length : 1000, horizontal ? 1000 : length, view.Host).Rect;
        return view;
    }

    private static Vector2 At(float x, float y) => new(x, 2560 - y);

    [Fact]
    public void A_finger_pulls_the_content_which_runs_on_and_stops_a_press_from_being_a_click()
    {
        var view = View();
        var clicks = 0;
        // The button covers the whole content, so a touch anywhere in the view could click it.
        Widget<Button>("button", 0, 0, 1000, 3000, view.Content!.Host).Clicked.Add(() => clicks++);
        var steps = new List<float>();
        view.ValueChanged.Add(p => steps.Add(p.Y));

        Driver.Drag(At(500, 800), At(500, 500), release: false);
        Assert.Equal(300, view.Content.AnchoredPosition.Y, 1);
        Driver.Release(At(500, 500));
        Assert.True(view.Velocity.Y > 500);
        Assert.Equal(0, clicks);

        // a touch only stops what runs fast
        Driver.TapAt(At(500, 500));
        var stopped = view.NormalizedPosition;
        Driver.Seconds(1);
        Assert.Equal(stopped, view.NormalizedPosition);
        Assert.Equal(0, clicks);
        // Sorting must change nothing: the content never went back on its way.
        Assert.Equal(steps.Order(), steps);
        Driver.TapAt(At(500, 500));
        Assert.Equal(1, clicks);
    }

    [Theory]
    [InlineData(true, 0.1f)]
    [InlineData(false, 0f)]
    public void Beyond_an_end_it_springs_back_or_does_not_go(bool elastic, float least)
    {
        var view = View();
        view.Elastic = elastic;
        Driver.Drag(At(500, 200), At(500, 700), release: false);
        // The finger pulls 500 past the start. Elastic content has to give by at least a tenth,
        // 50, and otherwise it stays at exactly 0.
        Assert.True(-view.Content!.AnchoredPosition.Y >= least * 500 && (elastic || view.Content.AnchoredPosition.Y == 0));
        Driver.Release(At(500, 700));
        Driver.Seconds(2);
        Assert.Equal(Vector2.Zero, view.NormalizedPosition);
        Assert.Equal(0, view.Content.AnchoredPosition.Y);

        // Without limits the content follows the whole 500 and does not spring back. Inertia is
        // off so that it also stops there.
        view.Unrestricted = true;
        view.Inertia = false;
        Driver.Drag(At(500, 200), At(500, 700));
        Driver.Seconds(1);
        Assert.Equal(-500, view.Content.AnchoredPosition.Y, 1);
    }

    [Fact]
    public void Wheel_and_keys_scroll_and_a_wish_for_the_position_is_met()
    {
        var view = View();
        Driver.Wheel(view.Host, -1);
        Assert.Equal(160, view.Content!.AnchoredPosition.Y, 1);
        Driver.Press(Key.PageDown);
        Assert.Equal(1060, view.Content.AnchoredPosition.Y, 1);
        Driver.Press(Key.End);
        Assert.Equal(1f, view.NormalizedPosition.Y);
        Driver.Press(Key.Home);
        Assert.Equal(0f, view.NormalizedPosition.Y);
        // Half of the 2000 that can be scrolled is 1000.
        view.NormalizedPosition = new Vector2(0, 0.5f);
        Assert.Equal(1000, view.Content.AnchoredPosition.Y, 1);

        // shorter content has no place to go to
        view.Content.Height = 1500;
        Driver.Frames();
        // A length of 1500 leaves only 500 to scroll, so the position of 1000 is drawn back to the
        // new end.
        Assert.Equal(1f, view.NormalizedPosition.Y);
        Assert.Equal(500, view.Content.AnchoredPosition.Y, 1);
    }

    [Fact]
    public void Of_nested_views_each_takes_the_direction_it_can_move()
    {
        var outer = View();
        var inner = View(parent: outer.Content!.Host, horizontal: true);
        // The finger moves 300 sideways and 10 down, so the inner view takes the drag and the
        // outer one does not move at all.
        Driver.Drag(At(800, 500), At(500, 510));
        Assert.True(inner.NormalizedPosition.X > 0);
        Assert.Equal(0, outer.NormalizedPosition.Y);
        Driver.Seconds(3);
        // This drag also starts on the inner view, which cannot move up or down and leaves it to
        // the outer one.
        Driver.Drag(At(500, 800), At(510, 500));
        Assert.True(outer.NormalizedPosition.Y > 0);
    }

    [Fact]
    public void A_list_that_cannot_move_leaves_a_trembling_press_alone()
    {
        var view = View(length: 900);
        var clicks = 0;
        Widget<Button>("button", 0, 0, 1000, 900, view.Content!.Host).Clicked.Add(() => clicks++);
        // Content of 900 fits the box, so a slip of 50 is still a click. At 1100 the same movement
        // scrolls and no click is added.
        Driver.Drag(At(500, 500), At(500, 450));
        Assert.Equal(1, clicks);
        view.Content.Height = 1100;
        Driver.Frames();
        Driver.Drag(At(500, 500), At(500, 450));
        Assert.Equal(1, clicks);
    }

    /// <summary>Lists of players run on to a whole row at 500 units a second, and stop there.</summary>
    [Theory]
    [InlineData(110, 20, 0, 1)]
    [InlineData(390, 20, 0, 0)]
    [InlineData(390, 180, 0, 1)]
    [InlineData(500, 100, 0.05, 0)]
    [InlineData(500, 100, 0.2, 1)]
    public void A_row_takes_a_tap_unless_the_list_has_only_just_carried_it_there(
        float speed, float fromTop, double secondsOfRest, int expected)
    {
        var view = View(length: 9000);
        // A rate of 1 keeps the speed, so in half a second 390 carries the row 195 up. A tap 20
        // below its top meets a part that reached the finger about 0.05 seconds ago, and one at
        // 180 a part that has been there for about 0.46.
        view.DecelerationRate = 1;
        var clicks = 0;
        var row = Widget<Button>("row", 0, 500, 1000, 200, view.Content!.Host);
        row.Clicked.Add(() => clicks++);
        view.Velocity = new Vector2(0, speed);
        Driver.Seconds(0.5);
        if (secondsOfRest > 0)
        {
            view.StopMovement();
            Driver.Seconds(secondsOfRest);
        }
        Driver.TapAt(new Vector2(500, row.Rect.WorldRect.Top - fromTop));

        // The list must stand still after the tap, whether or not the tap counted as a click.
        Assert.Equal((expected, 0f), (clicks, view.Velocity.Y));
    }

    private sealed class EndlessStart : Component
    {
        /// <summary>
        /// Every start adds another component that has yet to start, so the host is never done
        /// starting.
        /// </summary>
        protected override void HandleStart() => Host.Add<EndlessStart>();
    }

    [Fact]
    public void A_flick_runs_as_far_while_a_screen_starts()
    {
        // a slow picture
        Driver.RunFrame = stage =>
        {
            // Frames are 0.05 seconds apart, so a drag of three frames gives the speed few samples
            // to go by.
            Driver.Time.Advance(0.05);
            stage.Step();
        };
        var speeds = new List<float>();
        foreach (var isStarting in (bool[])[false, true])
        {
            var view = View();
            Driver.Frames();
            if (isStarting) view.Host.Add<EndlessStart>();
            Driver.Drag(At(500, 800), At(500, 500), frames: 3);
            speeds.Add(view.Velocity.Y);
            // The first view is removed at once so that it cannot catch the drag meant for the
            // second.
            view.Host.DestroyNow();
        }

        Assert.True(speeds[0] > 500);
        Assert.Equal(speeds[0], speeds[1]);
    }

    /// <summary>
    /// 40 to the side is still a tap, and 120 is neither a tap nor a scroll. With 40 along the
    /// scrolling direction it becomes a scroll, even where the sideways part is larger.
    /// </summary>
    [Theory]
    [InlineData(40, 0, true, false)]
    [InlineData(120, 0, false, false)]
    [InlineData(120, 40, false, true)]
    [InlineData(45, 40, false, true)]
    public void A_finger_that_slides_a_little_to_the_side_taps(float x, float y, bool taps, bool scrolls)
    {
        var view = View();
        var row = Widget<Toggle>("row", 0, 0, 1000, 500, view.Content!.Host);
        var field = Widget<InputField>("field", 0, 500, 1000, 500, view.Content.Host);
        Driver.Drag(row.Host, new Vector2(x, y));
        Driver.Seconds(0.5);
        Driver.Drag(field.Host, new Vector2(x, y));

        Assert.Equal((taps, taps, scrolls), (row.IsOn, field.IsEditing, view.NormalizedPosition.Y > 0));
    }

    [Fact]
    public void Tab_brings_a_control_outside_the_box_into_sight()
    {
        var view = View();
        Widget<Button>("near", 0, 0, 200, 100, view.Content!.Host);
        var far = Widget<Button>("far", 0, 2000, 200, 100, view.Content.Host);
        Driver.Press(Key.Tab);
        Driver.Press(Key.Tab);
        Assert.True(far.IsFocused);
        // The far button ends at 2100, so 1100 is the least scrolling that shows it whole in a box
        // of 1000.
        Assert.Equal(1100, view.Content.AnchoredPosition.Y, 1);
    }

    [Fact]
    public void A_bar_shows_the_part_that_is_seen_and_moves_it()
    {
        var view = View(4000);
        var bar = Widget<ScrollBar>("bar", 1100, 0, 40, 1000);
        bar.Handle = Box("handle", 0, 0, 40, 0, bar.Host).Rect;
        bar.View = view;
        // A quarter of the content is seen, so the handle is a quarter of 1000 long and has 750 to
        // travel.
        Assert.Equal("0 0 40 250", Place(bar.Handle.Host));
        view.NormalizedPosition = new Vector2(0, 1);
        Assert.Equal("0 750 40 250", Place(bar.Handle.Host));
        // Pulling the handle up by 375, half of its travel, moves the content from the end to the
        // middle.
        Driver.Drag(At(1120, 800), At(1120, 425));
        Assert.Equal(0.5f, view.NormalizedPosition.Y, 2);
        view.Content!.Height = 900;
        Driver.Frames();
        // Content shorter than the box leaves nothing to scroll, and the handle is hidden.
        Assert.False(bar.Handle.Host.Active);
    }
}
