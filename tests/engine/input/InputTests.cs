/*
 * Checks the way from raw pointer and key events to clicks, focus and touches. Buttons made by the
 * helper note their names in _clicks, and Take returns and empties that list, so each assertion
 * covers only what happened since the one before. Input comes in either through the driver's
 * gestures, or through Input.Push where a test must decide which events share a frame. Small
 * private components act as filters, probes and slow starters. Each test depends on the order of
 * its steps, because later ones build on the scene that earlier ones left.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Engine.UI;
using Xunit;

namespace Engine.Tests;

public sealed class InputTests : UiTest
{
    private readonly List<string> _clicks = [];

    private Button Button(string name, float x, float y, float width = 200, float height = 100, SceneObject? parent = null)
    {
        var button = Widget<Button>(name, x, y, width, height, parent);
        button.Clicked.Add(() => _clicks.Add(name));
        return button;
    }

    private string Take()
    {
        var text = string.Join(" ", _clicks);
        _clicks.Clear();
        return text;
    }

    /// <summary>
    /// Turns a point counted from the upper left corner into a stage point, whose y counts from the
    /// bottom: At(50, 50) is (50, 2510).
    /// </summary>
    private static Vector2 At(float x, float y) => new(x, 2560 - y);

    /// <summary>
    /// The half second keeps this tap from being dropped as the quick second half of an earlier
    /// one, since the tests change the scene between taps.
    /// </summary>
    private void TapAfterAWhile()
    {
        Driver.Seconds(0.5);
        Driver.TapAt(At(50, 50));
    }

    /// <summary>
    /// Adds a canvas to the stage by itself, not under Root, so only its order and its place among
    /// the other canvases decide what it covers.
    /// </summary>
    private SceneObject PopUp(string name, int order)
    {
        var canvas = new SceneObject(name).With(new Canvas { SortingOrder = order });
        Driver.Stage.Add(canvas);
        return canvas;
    }

    [Fact]
    public void The_highest_canvas_is_hit_first_and_among_equal_ones_the_later()
    {
        Button("base", 0, 0);
        var first = PopUp("first", 20);
        Button("one", 0, 0, parent: first);
        Button("two", 0, 0, parent: PopUp("second", 20));
        Button("low", 0, 0, parent: PopUp("low", 10));
        TapAfterAWhile();
        Assert.Equal("two", Take());

        // Among the canvases of order 20 the last one wins, and moving to the front makes "first"
        // the last. An order of -1 then puts it behind, and "two" is hit again.
        first.MoveToFront();
        TapAfterAWhile();
        Assert.Equal("one", Take());

        first.Get<Canvas>()!.SortingOrder = -1;
        TapAfterAWhile();
        Assert.Equal("two", Take());
    }

    private sealed class Transparent : Component, IHitFilter
    {
        public bool IsHit(Vector2 stagePoint, Camera? camera) => false;
    }

    [Fact]
    public void Touches_pass_through_what_does_not_take_them()
    {
        Button("below", 0, 0);
        var above = Box("above", 0, 0, 500, 500);
        var picture = above.Add<Image>();
        // A plain image without any listener still takes the touch, so "below" hears nothing.
        TapAfterAWhile();
        Assert.Equal("", Take());

        // The first of the two clicks gets through because of the filter, the second because the
        // image is no target any more, the filter being gone by then.
        above.Add<Transparent>();
        TapAfterAWhile();
        picture.RaycastTarget = false;
        above.Get<Transparent>()!.Destroy();
        TapAfterAWhile();
        Assert.Equal("below below", Take());

        var group = above.Add<CanvasGroup>();
        Button("inside", 0, 0, parent: above);
        TapAfterAWhile();
        // The switch holds for everything in the group, so the tap also misses "inside" and
        // reaches "below".
        group.BlocksRaycasts = false;
        TapAfterAWhile();
        Assert.Equal("inside below", Take());

        group.BlocksRaycasts = true;
        // The tap at x = 50 is now outside the 40 units of the clip. "inside" is still 200 wide,
        // but what the clip cuts off can't be hit.
        above.Rect.Width = 40;
        above.Add<Clip>();
        TapAfterAWhile();
        Assert.Equal("below", Take());
    }

    private sealed class BrokenFilter : Component, IHitFilter
    {
        public bool IsHit(Vector2 stagePoint, Camera? camera) => throw new InvalidOperationException("no answer");
    }

    [Fact]
    public void A_touch_that_cannot_be_placed_leaves_the_others_alone()
    {
        Button("a", 0, 0);
        // The first tap has to ask this filter and fails; the second lies elsewhere and must work
        // as usual. The expected log entry is named afterwards.
        Box("above", 300, 0, 100, 100).With(new Image()).Add<BrokenFilter>();
        Driver.TapAt(At(350, 50));
        Driver.TapAt(At(50, 50));
        Assert.Equal("a", Take());
        Log.Expect("no answer");
    }

    [Fact]
    public void A_click_is_a_press_and_release_on_the_same_widget_however_long()
    {
        Button("a", 0, 0);
        var b = Button("b", 300, 0);
        Driver.TapAt(At(50, 50), seconds: 3);
        Assert.Equal("a", Take());

        // Pressed on one button and released on the other, the drag clicks neither. Next, b loses
        // its pressed state as soon as the finger leaves it, before the release.
        Driver.Drag(At(50, 50), At(350, 50));
        Driver.PressAt(At(350, 50));
        Assert.True(b.IsPressed);
        Driver.MoveTo(At(600, 50));
        Assert.False(b.IsPressed);
        Driver.Release(At(600, 50));
        Assert.Equal("", Take());

        // Three ways to try a control that is switched off: a tap on the disabled button, a tap
        // when only a group above disables it, and a direct call of Click. None may get through.
        b.Interactable = false;
        Driver.TapAt(At(350, 50));
        b.Interactable = true;
        Root.Add(new CanvasGroup { Interactable = false });
        Driver.TapAt(At(350, 50));
        b.Click();
        Assert.Equal("", Take());
    }

    private sealed class ClickProbe : Component, IPointerClickHandler
    {
        public string? Pressed { get; private set; }
        public int Count { get; private set; }
        public void OnPointerClick(PointerData pointer) => (Pressed, Count) = (pointer.PressedObject?.Name, pointer.ClickCount);
    }

    /// <summary>
    /// The label lies on top and is what the finger hits, but PressedObject names the button that
    /// took the press. Taps without a pause count 1, 2; after a second the count begins again at 1.
    /// </summary>
    [Fact]
    public void A_click_tells_the_pressed_object_and_quick_repeats_count_up()
    {
        var button = Button("button", 0, 0);
        var label = Box("label", 10, 10, 50, 50, button.Host);
        label.Add<Image>();
        var probe = button.Host.Add<ClickProbe>();
        Driver.Tap(label);
        Assert.Equal(("button", 1), (probe.Pressed, probe.Count));
        Driver.Tap(label);
        Assert.Equal(2, probe.Count);
        Driver.Seconds(1);
        Driver.Tap(label);
        Assert.Equal(1, probe.Count);
    }

    [Fact]
    public void Listeners_of_a_click_are_those_from_its_beginning_and_a_failing_component_stops_only_itself()
    {
        var button = Button("a", 0, 0);
        button.Clicked.RemoveAll();
        // The first listener removes them all, yet "second" still runs in that click. The next tap
        // finds no listeners, so "second" is noted only once.
        button.Clicked.Add(button.Clicked.RemoveAll);
        button.Clicked.Add(() => _clicks.Add("second"));
        Driver.Tap("a");
        Driver.Tap("a");
        Assert.Equal("second", Take());

        button.Clicked.Add(() => throw new InvalidOperationException("broken"));
        // The probe sits on the same object as the button whose listener throws, and must get its
        // click all the same.
        var probe = button.Host.Add<ClickProbe>();
        Driver.Tap("a");
        Assert.Equal("a", probe.Pressed);
        Log.Expect("broken");
    }

    [Fact]
    public void The_newest_event_system_counts_and_switched_off_it_keeps_everything_from_the_widgets()
    {
        var button = Button("a", 0, 0);
        var system = EventSystem.Current!;
        Driver.PressAt(At(50, 50));
        // Switching off in the middle of a press must let go of the button. After that neither
        // release, tap nor Enter on the selected button may click, though the system stays the
        // current one.
        system.Enabled = false;
        Assert.False(button.IsPressed);
        Driver.Release(At(50, 50));
        Driver.TapAt(At(50, 50));
        system.Select(button.Host);
        Driver.Press(Key.Enter);
        Assert.Equal("", Take());
        Assert.Same(system, EventSystem.Current);
        // the back key and the touches can still be read
        var seen = 0;
        Root.Add(new EachFrame(() => seen += Driver.Stage.Input.WentDown(Key.Escape) ? 1 : 0));
        Driver.Press(Key.Escape);
        Assert.Equal(1, seen);

        // The newest system takes over and is enabled, so taps work again. When it is destroyed,
        // the earlier one becomes current once more.
        var next = SceneObject.OnStage("next").Add<EventSystem>();
        Assert.Same(next, EventSystem.Current);
        Driver.TapAt(At(50, 50));
        Assert.Equal("a", Take());
        next.Host.DestroyNow();
        Assert.Same(system, EventSystem.Current);
    }

    /// <summary>
    /// Runs the given call in each frame, which lets a test look at input that is only there for a
    /// single frame.
    /// </summary>
    private sealed class EachFrame(Action call) : Component
    {
        protected override void HandleFrame() => call();
    }

    [Fact]
    public void Without_multi_touch_only_the_first_finger_counts()
    {
        Button("a", 0, 0);
        Button("b", 300, 0);
        var input = Driver.Stage.Input;
        // Both fingers press before the same frame and lift before a later one, so the order of
        // the events alone decides who was first.
        void Both()
        {
            foreach (var (id, x) in new[] { (1, 50), (2, 350) }) input.Push(new PointerPressed(id, At(x, 50)));
            Driver.Frames();
            foreach (var (id, x) in new[] { (1, 50), (2, 350) }) input.Push(new PointerReleased(id, At(x, 50)));
            Driver.Frames();
        }
        Both();
        Assert.Equal("a b", Take());
        input.MultiTouch = false;
        Both();
        Assert.Equal("a", Take());
        // The ignored finger sends its release too; no touch may be left over from it.
        Assert.Empty(input.Touches);
    }

    [Fact]
    public void A_mouse_that_moves_on_while_its_button_comes_up_clicks_again()
    {
        Button("a", 0, 0);
        var input = Driver.Stage.Input;
        input.MultiTouch = false;
        for (var i = 0; i < 2; i++)
        {
            input.Push(new PointerPressed(InputState.Mouse, At(50, 50)));
            Driver.Frames();
            input.Push(new PointerReleased(InputState.Mouse, At(50, 50)));
            // The move comes after the release but in the same frame. It must not keep the mouse
            // down: without multi-touch a touch left over would shut out the press of the second
            // round.
            input.Push(new PointerMoved(InputState.Mouse, At(60, 50)));
            Driver.Seconds(0.5);
        }
        Assert.Equal("a a", Take());
    }

    [Fact]
    public void A_tap_shorter_than_a_frame_is_seen_to_begin_and_clicks()
    {
        Button("a", 0, 0);
        var phases = new List<TouchPhase>();
        Root.Add(new EachFrame(() => { foreach (var touch in Driver.Stage.Input.Touches) phases.Add(touch.Phase); }));
        Driver.Frames();
        // Press and release wait for the same frame, yet they must be seen one after the other:
        // exactly one Began and one Ended within three frames.
        Driver.Stage.Input.Push(new PointerPressed(InputState.Mouse, At(50, 50)));
        Driver.Stage.Input.Push(new PointerReleased(InputState.Mouse, At(50, 50)));
        Driver.Frames(3);
        Assert.Equal([TouchPhase.Began, TouchPhase.Ended], phases);
        Assert.Equal("a", Take());
    }

    /// <summary>
    /// Each start adds another component with one step less, and the last one calls done. This
    /// stands for a screen that keeps starting new parts for a while.
    /// </summary>
    private sealed class Starting(int steps, Action done) : Component
    {
        protected override void HandleStart()
        {
            if (steps == 0) done();
            else Host.Add(new Starting(steps - 1, done));
        }
    }

    /// <summary>
    /// The button gets its listener only when the chain ends. With 4 steps the released tap waits
    /// for it and clicks; with 1000 the tap is over before the listener exists, and no touch may
    /// remain.
    /// </summary>
    [Theory]
    [InlineData(4, "a")]
    [InlineData(1000, "")]
    public void A_tap_waits_for_a_screen_that_starts_but_not_for_good(int steps, string clicks)
    {
        var button = Button("a", 0, 0);
        button.Clicked.RemoveAll();
        Driver.PressAt(At(50, 50));
        Root.Add(new Starting(steps, () => button.Clicked.Add(() => _clicks.Add("a"))));
        Driver.Release(At(50, 50));
        Driver.Frames(20);

        Assert.Equal(clicks, Take());
        Assert.Empty(Driver.Stage.Input.Touches);
    }

    [Fact]
    public void A_press_is_not_held_up_by_the_tap_before_it()
    {
        // The chain of 1000 starts could hold back the release of the first tap. Still, within
        // three frames the first touch must be gone and the new press be the only one.
        Root.Add(new Starting(1000, static () => { }));
        var (first, second) = (At(50, 50), At(500, 50));
        Driver.Stage.Input.Push(new PointerPressed(InputState.Mouse, first));
        Driver.Stage.Input.Push(new PointerReleased(InputState.Mouse, first));
        Driver.Stage.Input.Push(new PointerPressed(InputState.Mouse, second));
        Driver.Frames(3);

        Assert.Equal(second, Assert.Single(Driver.Stage.Input.Touches).Position);
    }

    [Fact]
    public void Keys_move_the_focus_and_press_what_has_it()
    {
        var a = Button("a", 0, 0);
        var off = Button("off", 0, 200);
        var b = Button("b", 0, 400);
        Button("c", 500, 0);
        off.Interactable = false;
        // Tab gives a the focus, Down passes over the disabled button to b, Shift+Tab goes back to
        // a, and Right leads to c. Enter and Space both click.
        Driver.Press(Key.Tab);
        Assert.True(a.ShowsFocus);
        Driver.Press(Key.Enter);
        Driver.Press(Key.Down);
        Driver.Press(Key.Space);
        Driver.Press(Key.Tab, KeyModifiers.Shift);
        Driver.Press(Key.Right);
        Driver.Press(Key.Enter);
        Assert.Equal("a b c", Take());

        // what lies under a pop-up is out of reach
        var popUp = PopUp("pop-up", 10);
        popUp.Add<Image>();
        // The pop-up's own button covers the rest but is left out by the keys, so each Tab finds
        // "ok", the only control left to reach.
        popUp.Add(new Button { IsPassedByKeys = true });
        Button("ok", 800, 800, parent: popUp);
        Driver.Press(Key.Enter);
        Assert.Equal("", Take());
        for (var i = 0; i < 3; i++)
        {
            Driver.Press(Key.Tab);
            Driver.Press(Key.Enter);
        }
        Assert.Equal("ok ok ok", Take());

        popUp.DestroyNow();
        // A tap gives the focus as well, but doesn't show it as the keys do. Hiding the focused
        // button clears the selection.
        Driver.Tap("b");
        Assert.True(b.IsFocused);
        Assert.False(b.ShowsFocus);
        b.Host.Active = false;
        Assert.Null(EventSystem.Current!.Selected);
    }

    [Fact]
    public void A_look_up_that_fails_says_what_is_on_the_screen()
    {
        Button("Save", 0, 0).Host.Add(new Text { Value = "Save now" });
        // Covers the whole stage of 1600 by 2560. A name that doesn't exist yields a list of what
        // there is, while a text that exists but is covered yields the name of what lies over it.
        Box("curtain", 0, 0, 1600, 2560).Add<Image>();
        Assert.Contains("\"Save now\"; controls: Save (Button)",
            Assert.Throws<InvalidOperationException>(() => Driver.Tap("Start")).Message);
        Assert.Contains("'curtain' is there", Assert.Throws<InvalidOperationException>(() => Driver.Tap("Save now")).Message);
    }
}
