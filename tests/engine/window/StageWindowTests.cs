/*
 * Runs a real StageWindow on an X server without a monitor and checks what reaches the stage and
 * what is drawn. Input comes from xdotool through VirtualScreen or as SDL events from Push; a
 * Watcher on the stage passes it to the test, which records it and quits the stage so that the
 * blocking window loop returns. The screen has to be made before the window, since it sets
 * DISPLAY, and the using declarations take them down in reverse order. Tests that need no loop
 * call Step by hand.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Threading;
using System.Threading.Tasks;
using Engine.UI;
using Engine.Window;
using SDL;
using SkiaSharp;
using Xunit;

namespace Engine.Tests.Window;

public sealed class StageWindowTests
{
    /// <summary>
    /// Hands over the input of the current frame from within that frame, so the callback can turn
    /// or quit the stage directly.
    /// </summary>
    private sealed class Watcher(Action<InputEvent> seen) : Component
    {
        protected override void HandleFrame()
        {
            foreach (var input in Host.Stage!.Input.Events) seen(input);
        }
    }

    private sealed class PauseWatcher(List<string> seen) : Component
    {
        protected override void HandleApplicationPause(bool paused) => seen.Add(paused ? "paused" : "resumed");
    }

    /// <summary>Runs the window until the test ends it, or for ten seconds when what should end it does not happen.</summary>
    private static void Run(StageWindow window, Stage stage, Action hands)
    {
        // The timer fires on another thread, so Quit is posted instead of called there. Disposal
        // stops the timer when the window closes earlier.
        using var end = new Timer(_ => Stage.Post(stage.Quit), null, TimeSpan.FromSeconds(10), Timeout.InfiniteTimeSpan);
        // window.Run blocks this thread, so the hands act on another. Waiting for them afterwards
        // also rethrows their failures, such as a bad exit code of xdotool.
        var acting = Task.Run(hands);
        window.Run();
        acting.Wait();
    }

    /// <summary>
    /// The pointer goes to the middle of the 1600 by 1400 screen and so of the 800 by 1280 window,
    /// which is (800, 1280) on a canvas twice as large. The press turns the stage, so the first
    /// painting is portrait and the last landscape.
    /// </summary>
    [Theory]
    [InlineData(DrawingWay.Software)]
    [InlineData(DrawingWay.OpenGL)]
    public void A_click_and_a_typed_key_arrive_and_the_window_turns_with_the_screen(DrawingWay drawing)
    {
        using var screen = new VirtualScreen();
        using var stage = new Stage();
        using var window = new StageWindow(stage, "Test", drawing);
        var painted = new List<Vector2>();
        var clicks = new List<Vector2>();
        window.Painter = canvas =>
        {
            painted.Add(stage.Screen.CanvasSize);
            canvas.DrawColor(SKColors.White);
        };
        var hands = Task.CompletedTask;
        SceneObject.OnStage("watcher").Add(new Watcher(input =>
        {
            switch (input)
            {
                case PointerPressed press:
                    clicks.Add(press.Position);
                    stage.Screen.Orientation = ScreenOrientation.LandscapeLeft;
                    // The key is sent once the click was seen, and from another thread, because
                    // waiting for xdotool would hold up the frame.
                    hands = Task.Run(() => screen.Do("key a"));
                    break;
                case KeyPress { Character: 'a' }:
                    stage.Quit();
                    break;
            }
        }));

        // the window stands in the middle of the screen, half as large as the canvas
        Run(window, stage, () => screen.Do("mousemove 800 700 click 1"));
        hands.Wait();

        var click = Assert.Single(clicks);
        Assert.InRange(Vector2.Distance(click, new Vector2(800, 1280)), 0, 10);
        Assert.Equal((StageScreen.PortraitCanvas, StageScreen.LandscapeCanvas), (painted[0], painted[^1]));
        Assert.Equal((1280, 800), (stage.Screen.Width, stage.Screen.Height));
    }

    /// <summary>
    /// The first part gives four pairs, one held for 50 ms, one plain and two in quick repeat, then
    /// X button 4, a wheel turn. Six clicks follow, each after a loss of focus and held for 0 to 5
    /// ms. The key comes last and ends the run.
    /// </summary>
    [Fact]
    public void Under_a_window_manager_every_click_comes_once_however_short_it_is()
    {
        using var screen = new VirtualScreen().WithWindowManager();
        using var stage = new Stage();
        using var window = new StageWindow(stage, "Test");
        var seen = "";
        SceneObject.OnStage("watcher").Add(new Watcher(input =>
        {
            // a busy window manager may hand a click beside the window on to it, at its edge
            seen += input switch
            {
                PointerPressed { Position.X: > 0 } => "(",
                PointerReleased { Position.X: > 0 } => ")",
                WheelTurned => "w",
                _ => "",
            };
            if (input is KeyPress) stage.Quit();
        }));

        const string held = "mousedown 1 sleep 0.05 mouseup 1", twice = "click --repeat 2 --delay 20 1";
        // a click beside the window takes the focus from it, and a click on the window gives it back
        var returns = string.Concat(Enumerable.Range(0, 6).Select(static length =>
            $"mousemove 20 20 click 1 sleep 0.1 mousemove 800 700 mousedown 1 sleep 0.00{length} mouseup 1 sleep 0.1 "));
        Run(window, stage, () => screen.Do($"mousemove 800 700 {held} click 1 {twice} click 4 {returns}key a"));
        Assert.Equal("()()()()w" + string.Concat(Enumerable.Repeat("()", 6)), seen);
    }

    [Fact]
    public void A_window_that_cannot_turn_shows_the_picture_between_bars()
    {
        using var screen = new VirtualScreen();
        using var stage = new Stage();
        using var window = new StageWindow(stage, "Test");
        stage.Screen.Orientation = ScreenOrientation.LandscapeLeft;
        var barred = (0, 0);
        Vector2? click = null;
        SceneObject.OnStage("watcher").Add(new Watcher(input =>
        {
            if (input is not PointerPressed press) return;
            (click, barred) = (press.Position, (stage.Screen.Width, stage.Screen.Height));
            // the next screen takes whatever shape the user gave the window
            stage.Screen.Orientation = ScreenOrientation.Automatic;
            stage.Quit();
        }));
        // 160 by 100 units of picture fill the width of the narrow window, in the middle of its height
        Run(window, stage, () => screen.Do("search --sync --name Test windowsize --sync 640 1200 mousemove --window %1 320 600 click 1"));
        // A width of 640 at 16 to 10 gives a height of 400, which leaves bars of 400 above and
        // below in a window 1200 high. With the orientation free again, portrait fits as 640 by
        // 1024.
        Assert.Equal((640, 400), barred);
        Assert.Equal((640, 1024), (stage.Screen.Width, stage.Screen.Height));
        Assert.InRange(Vector2.Distance(click!.Value, new Vector2(1280, 800)), 0, 10);
    }

    /// <summary>
    /// The picture keeps 10 to 16, or the reverse when turned, within the display: a height of 1080
    /// gives 675 by 1080 and 1728 by 1080. The third size equals the first, so a turn must not
    /// shrink the window for good.
    /// </summary>
    [Theory]
    [InlineData("900x1400", "(800, 1280) (899, 562) (800, 1280)")]
    [InlineData("1920x1080", "(675, 1080) (1728, 1080) (675, 1080)")]
    public void A_turned_window_uses_the_display_and_comes_back_as_it_was(string display, string expected)
    {
        using var screen = new VirtualScreen(display + "x24");
        using var stage = new Stage();
        using var window = new StageWindow(stage, "Test");
        var sizes = new List<(int, int)>();
        foreach (var orientation in new[] { ScreenOrientation.Portrait, ScreenOrientation.LandscapeLeft, ScreenOrientation.Portrait })
        {
            stage.Screen.Orientation = orientation;
            stage.Step();
            sizes.Add((stage.Screen.Width, stage.Screen.Height));
        }
        Assert.Equal(expected, string.Join(' ', sizes));
    }

    [Theory]
    [InlineData(1366, 768)]
    [InlineData(900, 1400)]
    public unsafe void The_window_and_its_frame_stay_on_the_display_at_the_start_and_after_each_turn(int width, int height)
    {
        using var screen = new VirtualScreen($"{width}x{height}x24").WithWindowManager();
        using var stage = new Stage();
        using var window = new StageWindow(stage, "Test");
        using var windows = SDL3.SDL_GetWindows()!;
        // The first entry is the right one as long as no other window of this process is open.
        var handle = windows[0];
        foreach (var orientation in new[] { ScreenOrientation.Portrait, ScreenOrientation.LandscapeLeft, ScreenOrientation.Portrait })
        {
            stage.Screen.Orientation = orientation;
            // No step lies between the turn and the measuring, so the window must be in place when
            // the setter returns.
            int x, y, w, h, top, left, bottom, right;
            SDL3.SDL_GetWindowPosition(handle, &x, &y);
            SDL3.SDL_GetWindowSize(handle, &w, &h);
            SDL3.SDL_GetWindowBordersSize(handle, &top, &left, &bottom, &right);
            // SDL's position and size leave out the frame, so the borders are added on each side.
            // A top border above zero proves that the window manager has framed the window;
            // without it the check would say nothing about the frame.
            var framed = new SKRectI(x - left, y - top, x + w + right, y + h + bottom);
            Assert.True(top > 0 && SKRectI.Create(width, height).Contains(framed), $"{orientation}: {framed}");
        }
    }

    [Fact]
    public void An_error_of_the_window_system_does_not_end_the_program()
    {
        using var screen = new VirtualScreen();
        using var stage = new Stage();
        using var window = new StageWindow(stage, "Test", DrawingWay.Software);
        stage.Step();
        // This destroys the window from outside, so the turn and the step work on one the X server
        // no longer knows. Xlib's default error handler would end the process at that; the test
        // passes by reaching its end.
        screen.Do("search --sync --name Test windowclose");
        stage.Screen.Orientation = ScreenOrientation.LandscapeLeft;
        stage.Step();
    }

    [Fact]
    public void Fingers_are_told_apart_and_only_minimising_pauses()
    {
        using var screen = new VirtualScreen();
        using var stage = new Stage();
        using var window = new StageWindow(stage, "Test");
        var seen = new List<string>();
        SceneObject.OnStage("pause").Add(new PauseWatcher(seen));
        SceneObject.OnStage("watcher").Add(new Watcher(input =>
        {
            if (input is PointerPressed press) seen.Add($"{press.Id} at {press.Position.X:0} {press.Position.Y:0}");
            if (input is PointerReleased release) seen.Add($"{release.Id} up");
            if (seen.Count == 7) stage.Quit();
        }));

        // The events wait in SDL's queue until Run reads them. Losing the focus leaves no entry.
        // Finger 72 gets id 1, free again since finger 70 went up, while 71 keeps 2. SDL gives y
        // as a share from the top and the canvas counts from the bottom, so 0.25 of 2560 becomes
        // 1920.
        Push(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST);
        Push(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED);
        Push(SDL_EventType.SDL_EVENT_WINDOW_RESTORED);
        Push(SDL_EventType.SDL_EVENT_FINGER_DOWN, finger: 70, 0.5f, 0.25f);
        Push(SDL_EventType.SDL_EVENT_FINGER_DOWN, finger: 71, 0.5f, 0.5f);
        Push(SDL_EventType.SDL_EVENT_FINGER_UP, finger: 70);
        Push(SDL_EventType.SDL_EVENT_FINGER_DOWN, finger: 72, 1, 1);
        Push(SDL_EventType.SDL_EVENT_FINGER_UP, finger: 71);
        Run(window, stage, static () => { });
        Assert.Equal("paused, resumed, 1 at 800 1920, 2 at 800 1280, 1 up, 1 at 1600 0, 2 up", string.Join(", ", seen));
    }

    /// <summary>
    /// A finger of 0 marks an event that is no touch, and its finger fields stay zero. SDL copies
    /// the event into its queue, so a local is enough.
    /// </summary>
    private static unsafe void Push(SDL_EventType type, ulong finger = 0, float x = 0, float y = 0)
    {
        var input = new SDL_Event { type = (uint)type };
        if (finger > 0) (input.tfinger.fingerID, input.tfinger.x, input.tfinger.y) = ((SDL_FingerID)finger, x, y);
        SDL3.SDL_PushEvent(&input);
    }

    [Fact]
    public void While_only_a_spinner_turns_nothing_else_is_drawn_and_the_picture_is_the_same()
    {
        using var screen = new VirtualScreen();
        var time = new ManualTime();
        // Time moves by Advance alone, so the spinner has the same angle in the last partial
        // drawing and in the full one compared with it.
        Clock.Source = time;
        using var stage = new Stage();
        using var window = new StageWindow(stage, "Test", DrawingWay.Software);
        var renderer = new Renderer(stage);
        var (drawn, picture) = (default(SKRectI), Array.Empty<byte>());
        window.Painter = canvas =>
        {
            renderer.Draw(canvas);
            // The clip tells how much the window wants redrawn, while the pixels are those of the
            // whole surface. Peeking at them needs the software surface, and the copy keeps an
            // earlier picture from being overwritten.
            drawn = canvas.DeviceClipBounds;
            picture = canvas.Surface!.PeekPixels().GetPixelSpan().ToArray();
        };
        // pale and behind round corners, with a text through its middle
        var spinner = Kit.Layers(Kit.Spinner(150), Kit.Title("Loading...")).At(new Vector2(0.37f), default, new Vector2(151, 149));
        var card = Kit.Card(spinner).With(new CanvasGroup { Alpha = 0.7f })
            .With(new Clip { Corner = 60 }).At(new Vector2(0.31f), default, new Vector2(333));
        stage.Add(new SceneObject("screen", card).With(new Canvas()));
        stage.Step();
        for (var i = 0; i < 5; i++)
        {
            time.Advance(0.13);
            stage.Step();
        }
        // The spinner's 150 units are 75 pixels at half scale; the range leaves a few more for the
        // edges.
        Assert.InRange(drawn.Width, 75, 82);

        var before = picture;
        stage.Invalidate();
        stage.Step();
        Assert.Equal((800, 1280), (drawn.Width, drawn.Height));
        // edges that a clip cuts are rounded a little differently
        Assert.InRange(before.Zip(picture, static (a, b) => Math.Abs(a - b)).Max(), 0, 8);
        Clock.Reset();
    }

    [Fact]
    public void An_idle_window_sleeps_until_another_thread_wakes_it()
    {
        using var screen = new VirtualScreen();
        using var stage = new Stage();
        using var window = new StageWindow(stage, "Test");
        // Stays at -1 until a look has begun after the first frame; a look of 300 ms without a new
        // frame makes it 0 and ends the loop.
        long framesAtRest = -1;
        var waker = Task.Run(async () =>
        {
            // on a busy machine the window takes longer to open and come to rest
            for (var look = 0; look < 50 && framesAtRest != 0; look++)
            {
                var before = stage.FrameCount;
                await Task.Delay(300);
                if (before > 0) framesAtRest = stage.FrameCount - before;
            }
            // Quit alone would go unnoticed by a sleeping window, and Wake comes second so that
            // the woken loop finds the request.
            stage.Quit();
            Stage.Wake();
        });
        window.Run();
        waker.Wait();
        Assert.Equal(0, framesAtRest);
    }
}
