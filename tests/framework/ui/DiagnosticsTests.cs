/*
 * Runs DiagnosticCommand with an object whose class carries counter attributes, then with one that
 * has none, and reads the Text components that appear on the stage.
 */
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI.Diagnostics;
using Xunit;

namespace Ui;

public class DiagnosticsTests : StageTest
{
    [FPSCounter(DiagnosticColor.Blue), MemoryCounter(DiagnosticColor.White)]
    private class Counted;

    [Fact]
    public void Counters_stand_below_each_other_and_turn_red_when_frames_are_few()
    {
        var command = Command.Execute<DiagnosticCommand>(new Counted());
        Driver.Seconds(2.5);
        // Puts the FPS text first, since true comes before false in descending order; the other
        // text is the bare memory number.
        var texts = Stage.FindAll<Text>().OrderByDescending(text => text.Value.StartsWith("FPS")).ToArray();
        Assert.Contains(texts[0].Value, new[] { "FPS:60", "FPS:61" });
        Assert.Equal(new Color(0, 0, 1), texts[0].Color);
        Assert.True(int.Parse(texts[1].Value) > 0);
        Assert.True(texts[0].Rect.WorldRect.Y >= texts[1].Rect.WorldRect.Top);

        // Sixty steps of 0.04 seconds make 2.4 seconds at 25 frames per second, enough for a new
        // reading.
        for (var i = 0; i < 60; i++)
        {
            Driver.Time.Advance(1 / 25d);
            Stage.Step();
        }

        Assert.Equal(new Color(1, 0, 0), texts[0].Color);
        command.Terminate(true);
        Driver.Frames();
        Assert.Empty(Stage.FindAll<Text>());
    }

    [Fact]
    public void A_class_without_counters_shows_nothing()
    {
        var command = Command.Execute<DiagnosticCommand>(this);
        Driver.Frames(3);
        Assert.True(command.IsRunning);
        Assert.Empty(Stage.FindAll<Text>());
    }
}
