using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Numerics;
using System.Threading.Tasks;
using Engine.Window;
using SkiaSharp;
using Xunit;

namespace Engine.Tests.Window;

public sealed class StageWindowTests
{
    private sealed class Watcher(Action<InputEvent> seen) : Component
    {
        protected override void HandleFrame()
        {
            foreach (var input in Host.Stage!.Input.Events) seen(input);
        }
    }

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
                    hands = Task.Run(() => screen.Do("key a"));
                    break;
                case KeyPress { Character: 'a' }:
                    stage.Quit();
                    break;
            }
        }));

        // the window stands in the middle of the screen, half as large as the canvas
        var first = Task.Run(() => screen.Do("mousemove 800 700 click 1"));
        window.Run();
        Task.WaitAll([first, hands], TestContext.Current.CancellationToken);

        var click = Assert.Single(clicks);
        Assert.InRange(Vector2.Distance(click, new Vector2(800, 1280)), 0, 10);
        Assert.Equal((StageScreen.PortraitCanvas, StageScreen.LandscapeCanvas), (painted[0], painted[^1]));
        Assert.Equal((1280, 800), (stage.Screen.Width, stage.Screen.Height));
    }

    [Fact]
    public void An_idle_window_sleeps_until_another_thread_wakes_it()
    {
        using var screen = new VirtualScreen();
        using var stage = new Stage();
        using var window = new StageWindow(stage, "Test");
        long framesAtRest = 0;
        var waker = Task.Run(async () =>
        {
            await Task.Delay(400);
            framesAtRest = stage.FrameCount;
            await Task.Delay(200);
            framesAtRest = stage.FrameCount - framesAtRest;
            stage.Quit();
            Stage.Wake();
        });
        window.Run();
        waker.Wait();
        Assert.Equal(0, framesAtRest);
    }
}
