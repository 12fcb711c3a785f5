/*
 * Plays one game through the real program on a virtual screen, and checks that screens can be
 * drawn to files. Each step is done twice: the windowless tablet reaches a screen first and
 * supplies the position and picture of a control, then the window is awaited, clicked and
 * compared, and only afterwards does the tablet tap the same control. Both must stay on the same
 * screen, so Click, Fill and PassTime always act on the two of them. Time in both arenas passes by
 * explicit step commands.
 */
using System;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Text.Json.Nodes;
using System.Threading;
using Engine.Tests.Window;
using SkiaSharp;
using Xunit;

namespace Vorbelkantis.Tests;

/// <summary>
/// The real program, started by <c>./run</c>, in a real window under a window manager. The tablet without a window goes the same
/// road one step ahead, and so tells where each control stands and what it looks like.
/// </summary>
public sealed class ProgramTests : PracticeTest
{
    private const string DataVariable = DeploymentSettings.VariablePrefix + "DATAFOLDER";
    /// <summary>
    /// Tablet units to window pixels; positions and pictures must use the same factor to match the
    /// 800 by 1280 screen.
    /// </summary>
    private const float PixelsPerUnit = 0.5f;
    /// <summary>
    /// A control counts as shown while at most 100 pixels near it differ by more than 24 in green,
    /// which leaves room for a blinking caret.
    /// </summary>
    private const int PixelsOfACaret = 100, SlightestVisibleDifference = 24;

    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    private readonly string _data = Path.Combine(Folder, "program");
    private VirtualScreen _screen = null!;
    private TopCommand _run = null!;

    [Fact]
    public void The_operator_signs_in_and_starts_a_game_that_the_arena_plays()
    {
        StartProgram();
        SwitchOn();
        Click("Login as Admin");
        Fill("operator field", "operator");
        Fill("password field", "practice");
        Click("Log In");
        Click("Create new game");
        Click("None");
        Click("On Deck 1");
        Click("Create");
        // The lobby has a "Create" of its own, so this wait keeps the next click from meeting the
        // button of the screen before.
        Await("Game lobby");
        Click("Create");
        PassTime("Initiating", 2);
        Click("Distribute");
        Click("Order");
        Click("Apply");
        Click("Ready");
        PassTime("Setup", 5);
        Click("Start");
        PassTime("Starting", 30);

        AwaitInWindow("Pause");
        TellProgramsArena("step 60");
        Assert.Contains(ProgramsGame()!["Teams"]!.AsArray(), static team => team!["Score"]!.GetValue<int>() > 0);
        Assert.Equal("[]", TellProgramsArena("breaches"));

        // The log is searched after the program has ended, so exceptions during its shutdown count
        // too.
        _run.Terminate();
        Assert.DoesNotContain("Exception", _run.Finish());
        Assert.NotEmpty(Directory.GetFiles(_data, "model*", SearchOption.AllDirectories));
    }

    [Fact]
    public void Screens_are_drawn_to_files()
    {
        using var screens = new TopCommand("screens", [_data, "splash"]);
        screens.Finish();

        using var picture = SKBitmap.Decode(Path.Combine(_data, "splash-portrait.png"));
        Assert.Equal((800, 1280), (picture.Width, picture.Height));
    }

    private void StartProgram()
    {
        Directory.CreateDirectory(_data);
        // The settings must lie in the data folder before the program starts, as DataVariable
        // points it there.
        File.Copy(PracticeProgram.SettingsFile, Path.Combine(_data, DeploymentSettings.FileName));
        _screen = Driver.Keep(new VirtualScreen("800x1280x24").WithWindowManager());
        _run = Driver.Keep(new TopCommand("run", ["--fullscreen"], (DataVariable, _data), ("DISPLAY", _screen.Display)));
        // Commands can reach the arena only once it listens. Speed 0 then stops its clock, leaving
        // PassTime in charge.
        AwaitProgram(() => _run.Output.Contains("The practice arena listens"), TopCommand.Patience, "the servers");
        TellProgramsArena("speed 0");
    }

    /// <summary>
    /// A new screen is drawn a few frames before it listens, so like a person this clicks again when nothing comes of it.
    /// </summary>
    private void Click(string control)
    {
        var (middle, isStillShown) = AwaitInWindow(control);
        Stopwatch? sinceClick = null;
        // The first round always clicks, because sinceClick is null. Later rounds end when the
        // control has gone from the window, or click again after ten seconds without a change.
        AwaitProgram(() =>
        {
            if (sinceClick is not null && !isStillShown()) return true;
            if (sinceClick?.Elapsed < TimeSpan.FromSeconds(10)) return false;
            ClickAt(middle);
            sinceClick = Stopwatch.StartNew();
            return false;
        }, Patience, $"an answer to \"{control}\"");
        // Tapped last, because the tablet must still show the old screen while the window is
        // compared with it.
        Tap(control);
    }

    /// <summary>The pause keeps it from being the second half of a double click.</summary>
    private void ClickAt(SKPointI point) => _screen.Do($"mousemove {point.X} {point.Y} sleep 0.6 click 1 mousemove 0 0");

    private void Fill(string field, string text)
    {
        ClickAt(AwaitInWindow(field).Middle);
        Tap(field);
        _screen.Do($"type {text}");
        Driver.Type(text);
    }

    /// <summary>
    /// Steps each arena only when it has reached the state; a step sent earlier would be spent on
    /// the state before.
    /// </summary>
    private void PassTime(string state, int seconds)
    {
        Await(() => Arena.Game()?["State"]!.GetValue<string>() == state);
        Tell($"step {seconds}");
        AwaitProgram(() => ProgramsGame()?["State"]!.GetValue<string>() == state, Patience, state);
        TellProgramsArena($"step {seconds}");
    }

    /// <summary>Waits until the window shows the control, enabled, and returns its middle and a way to look again.</summary>
    private (SKPointI Middle, Func<bool> IsShown) AwaitInWindow(string control)
    {
        AwaitButton(control);
        Driver.Seconds(0.5);
        var found = Driver.MiddleOf(Driver.FindTappable(control)!) * PixelsPerUnit;
        var expected = Driver.Keep(Driver.TakePicture(PixelsPerUnit));
        // the canvas counts y upwards
        var middle = new SKPointI((int)found.X, expected.Height - (int)found.Y);
        // Keeps comparing with this one picture, so Click can use it to notice that the control
        // has gone.
        bool IsShown() => CountOtherPixels(expected, middle) <= PixelsOfACaret;
        AwaitProgram(IsShown, Patience, $"\"{control}\"");
        return (middle, IsShown);
    }

    /// <summary>How many pixels around a point differ between the window and a picture.</summary>
    private int CountOtherPixels(SKBitmap expected, SKPointI middle)
    {
        using var picture = _screen.TakePicture();
        using var shown = picture.PeekPixels();
        // 160 by 120 pixels around the middle, cut off at the picture's edge so that no pixel
        // outside is read.
        var area = SKRectI.Intersect(SKRectI.Create(middle.X - 80, middle.Y - 60, 160, 120), expected.Info.Rect);
        return Enumerable.Range(area.Top, area.Height).Sum(y => Enumerable.Range(area.Left, area.Width)
            .Count(x => Math.Abs(shown.GetPixelColor(x, y).Green - expected.GetPixel(x, y).Green) > SlightestVisibleDifference));
    }

    private void AwaitProgram(Func<bool> condition, TimeSpan patience, string what)
    {
        for (var waited = Stopwatch.StartNew(); !condition(); Thread.Sleep(50))
        {
            // A program that has ended fails the test at once instead of using up the patience.
            if (waited.Elapsed < patience && !_run.HasEnded) continue;
            var picture = Path.Combine(AppContext.BaseDirectory, "window.png");
            File.WriteAllBytes(picture, _screen.TakePicture().Encode().ToArray());
            Assert.Fail($"The program does not come to {what}; see {picture}. It printed:\n{_run.Output}");
        }
    }

    /// <summary>
    /// Null when the arena answers with a JSON null, hence the question marks at the callers.
    /// </summary>
    private JsonNode? ProgramsGame() => JsonNode.Parse(TellProgramsArena("game"));

    /// <summary>
    /// Runs the program once more just to pass a command on; the same data folder leads it to the
    /// right arena.
    /// </summary>
    private string TellProgramsArena(string command)
    {
        using var tell = new TopCommand("run", ["--tell", command], (DataVariable, _data));
        return tell.Finish();
    }
}
