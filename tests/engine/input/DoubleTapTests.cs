/*
 * Checks how the input treats a quick second press when the first tap has changed what lies under
 * the finger: it must not hit whatever has just appeared there. The constructor lays three keys on
 * the stage, and each writes its name to _clicks, so that Clicks tells who was hit and in which
 * order. Tests add a listener that alters the scene on the first click, then tap again after a
 * chosen gap. The later ones cover what must not be swallowed, such as drags and presses where
 * nothing changed.
 */
using System.Collections.Generic;
using System.Numerics;
using Engine.UI;
using Xunit;

namespace Engine.Tests;

public sealed class DoubleTapTests : UiTest
{
    /// <summary>
    /// Stage points count y from the bottom, so this lies 50 below the upper edge. It is over both
    /// "first" and "below", and only 20 units from the right end of "first".
    /// </summary>
    private static readonly Vector2 Spot = new(180, 2560 - 50);

    private readonly List<string> _clicks = [];
    private readonly Button _below, _first, _neighbour;

    /// <summary>
    /// The order matters: "below" is made first and therefore lies under the two others.
    /// </summary>
    public DoubleTapTests() => (_below, _first, _neighbour) = (Key("below", 0, 600), Key("first", 0, 200), Key("neighbour", 210, 200));

    private string Clicks => string.Join(" ", _clicks);

    /// <summary>
    /// With "goes", a press at the same place is dropped after 0.15 s but reaches "below" after 0.5
    /// s. Shifted by 30 it still belongs to the first tap, by 120 no more. Shifted by 40 it lands
    /// at x = 220 on "neighbour", which lay there before and has not changed, so it counts.
    /// </summary>
    [Theory]
    [InlineData("nothing", 0, 0.02, "first first")]
    [InlineData("nothing", 40, 0.02, "first neighbour")]
    [InlineData("goes", 40, 0.15, "first neighbour")]
    [InlineData("goes", 0, 0.15, "first")]
    [InlineData("goes", -30, 0.3, "first")]
    [InlineData("goes", 0, 0.5, "first below")]
    [InlineData("goes", -120, 0.15, "first below")]
    [InlineData("is covered", 0, 0.15, "first")]
    [InlineData("makes way", 0, 0.15, "first")]
    [InlineData("is relabelled", 0, 0.15, "first")]
    [InlineData("serves another", 0, 0.15, "first")]
    public void A_second_press_counts_for_what_lay_there_at_the_first(string change, float aside, double gap, string clicks)
    {
        // This listener runs after the one from Key, so the name is noted before the scene
        // changes. A listener added during the click is first due at the next one: were the second
        // press let through, "another" would show up.
        _first.Clicked.Add(() =>
        {
            if (change is "goes" or "makes way") _first.Host.Active = false;
            if (change is "makes way") _neighbour.Rect.AnchoredPosition = default;
            if (change is "is covered") Key("cover", 0, 200);
            if (change is "is relabelled") _first.Label!.Value = "other";
            if (change is "serves another") _first.Clicked.Add(() => _clicks.Add("another"));
        });
        // the gap counts from when the finger lifts
        Driver.TapAt(Spot, seconds: 0.2);
        Driver.Seconds(gap);
        Driver.TapAt(Spot + new Vector2(aside, 0));

        Assert.Equal(clicks, Clicks);
    }

    /// <summary>
    /// The taps begin about 0.35 s apart, and each gap alone is short enough to drop the next.
    /// Since the fifth, some 1.3 s after the first click, is heard, dropped taps can't extend the
    /// wait without end.
    /// </summary>
    [Fact]
    public void Whoever_taps_on_and_on_is_heard_again_after_a_second()
    {
        _first.Clicked.Add(() => _first.Host.Active = false);
        foreach (var clicks in (string[])["first", "first", "first", "first", "first below"])
        {
            Driver.TapAt(Spot, seconds: 0.1);
            Assert.Equal(clicks, Clicks);
            Driver.Seconds(0.25);
        }
    }

    [Fact]
    public void Whoever_taps_elsewhere_after_the_screen_has_turned_has_seen_it()
    {
        _neighbour.Rect.AnchoredPosition += new Vector2(600, 0);
        _first.Clicked.Add(() => Driver.Stage.Screen.DeviceIsLandscape = true);
        Driver.TapAt(Spot);
        // The positions are asked for after the screen has turned. The tap on "neighbour" 0.25 s
        // later clicks nothing; the next one, on "below", counts.
        foreach (var button in (Button[])[_neighbour, _below])
        {
            Driver.Seconds(0.25);
            Driver.TapAt(Driver.MiddleOf(button.Host));
        }

        Assert.Equal("first below", Clicks);
    }

    [Fact]
    public void A_tap_counts_for_nobody_when_its_target_changes_while_the_finger_is_down()
    {
        Driver.TapAt(Spot);
        // The label changes between press and release, so neither round adds a click. The pause of
        // a second keeps a round from being taken for the second half of the tap before it.
        for (var tap = 0; tap < 2; tap++)
        {
            Driver.PressAt(Spot);
            _first.Label!.Value += " player";
            Driver.Release(Spot);
            Driver.Seconds(1);
        }

        Assert.Equal(("first", false), (Clicks, _first.IsPressed));
    }

    [Fact]
    public void A_tap_counts_also_when_the_state_behind_its_target_starts_anew_meanwhile()
    {
        Driver.PressAt(Spot);
        // New listeners are no change of the target, unlike a new label: the release calls those
        // that are there when it comes.
        _first.Clicked.RemoveAll();
        _first.Clicked.Add(() => _clicks.Add("anew"));
        Driver.Release(Spot);

        Assert.Equal("anew", Clicks);
    }

    [Fact]
    public void What_a_tap_has_chosen_is_not_given_back_by_the_next()
    {
        var (alone, inRow, isChosen) = (Widget<Toggle>("box", 700, 0, 200, 100), new Toggle(), false);
        var (row, card) = (Key("row", 1000, 200), Key("card", 1300, 200));
        new SceneObject("box in the row").With(inRow).SetParent(row.Host);
        // The toggle in the row is switched through the click of its row, so one tap that slips
        // through would turn it back.
        row.Clicked.Add(inRow.OnSubmit);
        card.Clicked.Add(() => isChosen = !isChosen);
        card.Host.Add(new ControlLook { IsChosen = () => isChosen });

        foreach (var expected in (bool[])[true, false])
        {
            // Three quick taps must switch each control just once. It is visited again only after
            // the other two, so the second round starts afresh and expects false.
            foreach (var control in (Component[])[alone, row, card])
            {
                Driver.DoubleTapAt(Driver.MiddleOf(control.Host));
                // in a hurry it may be three
                Driver.Seconds(0.25);
                Driver.TapAt(Driver.MiddleOf(control.Host));
            }
            Assert.Equal((expected, expected, expected), (alone.IsOn, inRow.IsOn, isChosen));
        }
    }

    [Fact]
    public void A_list_follows_every_flick_however_short()
    {
        var list = Box("list", 0, 200, 1000, 1000).Add(new ScrollView { Inertia = false });
        list.Content = Box("content", 0, 0, 1000, 9000, list.Host).Rect;
        for (var row = 0; row < 90; row++) Widget<Button>($"row {row}", 0, row * 100, 1000, 90, list.Content.Host);

        // The flicks follow each other after 0.1 s, quickly enough to look like repeated taps, and
        // each moves just 45 units. Without inertia the list moves by the drag alone.
        for (var flick = 0; flick < 6; flick++)
        {
            var before = list.NormalizedPosition.Y;
            Driver.Drag(new Vector2(500, 1800), new Vector2(500, 1845), frames: 3);
            Assert.True(list.NormalizedPosition.Y > before, $"flick {flick}");
            Driver.Seconds(0.1);
        }
    }

    [Fact]
    public void A_list_follows_also_a_flick_from_the_row_that_was_just_ticked()
    {
        var list = Box("list", 0, 200, 1000, 1000).Add(new ScrollView { Inertia = false });
        list.Content = Box("content", 0, 0, 1000, 9000, list.Host).Rect;
        var row = Widget<Toggle>("row", 0, 400, 1000, 200, list.Content.Host);
        var spot = Driver.MiddleOf(row.Host);
        Driver.TapAt(spot);
        Driver.Seconds(0.1);
        // The tap has just changed the row, so a second tap here would be dropped. As a drag the
        // press must still move the list, and it must not untick the row.
        Driver.Drag(spot, spot + new Vector2(0, 45), frames: 3);

        Assert.True(list.NormalizedPosition.Y > 0 && row.IsOn);
    }

    [Fact]
    public void Both_taps_may_wait_behind_one_long_frame()
    {
        _first.Clicked.Add(() => _first.Host.Active = false);
        // All four events are queued before a frame runs, so the second press was made before
        // anyone could see the first key disappear.
        for (var tap = 0; tap < 2; tap++)
        {
            Driver.Stage.Input.Push(new PointerPressed(1, Spot));
            Driver.Stage.Input.Push(new PointerReleased(1, Spot));
        }
        Driver.Frames(5);

        Assert.Equal("first", Clicks);
    }

    [Fact]
    public void The_time_it_takes_to_build_the_next_page_is_no_gap_between_the_taps()
    {
        _first.Clicked.Add(() =>
        {
            _first.Host.Active = false;
            // Half a second would be long enough for the second tap to count, as the table above
            // shows. Time spent inside a click listener must therefore not be added to the gap.
            Driver.Time.Advance(0.5);
        });
        Driver.TapAt(Spot);
        Driver.TapAt(Spot);

        Assert.Equal("first", Clicks);
    }

    [Fact]
    public void Where_nothing_has_changed_every_press_comes_through()
    {
        // a pad that reads the touches itself, on a pop-up whose glass is a button
        Box("pad", 420, 0, 100, 100).With(new Image());
        // The pad has an image but no button, and lies over "below". As the first tap changed
        // nothing, the press right after it must show up as a touch.
        var edge = new Vector2(510, Spot.Y);
        Driver.TapAt(edge);
        Driver.PressAt(edge);

        Assert.Single(Driver.Stage.Input.Touches);
    }

    [Fact]
    public void A_press_after_a_drag_is_no_second_half()
    {
        // A drag ends without a click, so there is no first half. The tap reaches "below" at once
        // although "first" has just gone.
        Driver.Drag(Spot, Spot - new Vector2(0, 300), frames: 3);
        _first.Host.Active = false;
        Driver.TapAt(Spot);

        Assert.Equal(_below.Host.Name, Clicks);
    }

    /// <summary>
    /// The image gives the box something to hit. The listener that notes the name is added here,
    /// ahead of any that a test adds.
    /// </summary>
    private Button Key(string name, float x, float width)
    {
        var box = Box(name, x, 0, width, 100).With(new Image());
        var button = box.Add(new Button { Label = new Text { Value = name } });
        button.Clicked.Add(() => _clicks.Add(name));
        return button;
    }
}
