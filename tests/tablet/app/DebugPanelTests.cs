/*
 * Drives the developer panel by tapping the screen positions where it draws its controls, then
 * checks its state, its button colour, its paged log and what it hands to mail, clipboard and
 * file. Tests that need the panel call Start, which turns the setting on before the menu opens and
 * then sets the wanted state. PressDots and PressViewerButton go through PressAt, which converts
 * panel coordinates to stage positions and settles the application before anything is asserted.
 * The test class is itself the link opener, so an opened mail address ends up in _link.
 */
using System;
using System.IO;
using System.Linq;
using System.Numerics;
using Engine;
using Engine.UI;
using Trevano;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.CorranClientLogChannel;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.App;

/// <summary>The developer panel, pressed where it is drawn.</summary>
public sealed class DebugPanelTests : ScriptedTest, ILinks
{
    private string _link = "";

    /// <summary>
    /// Null until the menu has been opened with the DeveloperPanel setting on, and null again after
    /// the panel is destroyed, so it is read anew at each use.
    /// </summary>
    private static DebugPanel Panel => DebugPanel.Instance;

    private static float Width => Gui.Size.X;
    private static float Height => Gui.Size.Y;

    [Fact]
    public void Without_its_setting_there_is_no_panel()
    {
        OpenMenu();
        PressDots();
        Assert.Null(Panel);
    }

    /// <summary>
    /// The dots step through Deactivate, ShowHelpers, Activate and back to Deactivate. The blocker
    /// belongs to Activate alone and has to survive the change of scene in between.
    /// </summary>
    [Fact]
    public void Input_is_blocked_exactly_while_the_viewer_shows_also_on_the_next_screen()
    {
        Start();
        PressDots();
        Assert.Equal((DebugPanelState.ShowHelpers, false), (Panel.State, UIManager.IsShowedBlocker));
        PressDots();
        Assert.Equal((DebugPanelState.Activate, true), (Panel.State, UIManager.IsShowedBlocker));
        Open<AdminOptionsSceneController>();
        Assert.True(UIManager.IsShowedBlocker);
        PressDots();
        Assert.Equal((DebugPanelState.Deactivate, false), (Panel.State, UIManager.IsShowedBlocker));
    }

    [Fact]
    public void The_dots_take_nothing_from_the_first_button_of_a_bottom_bar()
    {
        Arena.Game = SampleLiveGame.Make(GameStateDto.Playing);
        Arena.Accept(END_GAME);
        Start();
        Tap("Manage active games");
        // The tap lands two units inside the corner of the End button, the place where button and
        // dots compete. The state staying Deactivate proves that the dots did not take it.
        var end = Driver.Find<Button>("End").Rect.WorldRect;
        Driver.TapAt(new Vector2(end.X + 2, end.Y + 2));
        Settle();

        Assert.Equal(DebugPanelState.Deactivate, Panel.State);
    }

    [Fact]
    public void The_button_tells_the_worst_since_Clear()
    {
        Start(DebugPanelState.Activate);
        Assert.Equal(DebugPanel.AfterWarning, ColorAfter(() => Engine.Log.Warning("first")));
        Assert.Equal(DebugPanel.AfterError, ColorAfter(() => Engine.Log.Error("second")));
        // A warning after an error must not lower the colour; pressing the button at 150 is what
        // resets it to white.
        Assert.Equal(DebugPanel.AfterError, ColorAfter(() => Engine.Log.Warning("third")));
        // Saving is polled for, so that the last line has reached the disk before the panel's log
        // is emptied.
        Await(() => SavedLog().Contains("third"));
        Assert.Equal(Color.White, ColorAfter(() => PressViewerButton(fromBottom: 150)));
        Assert.Equal("", Panel.Console.Log);
    }

    [Fact]
    public void The_last_page_follows_new_lines_and_an_earlier_one_stays()
    {
        var log = new ConsoleParams();
        for (var line = 1; line <= 250; line++) log.Append($"line {line}");
        // Pages count from zero and hold 100 lines: 250 lines fill pages 0 and 1 and leave 50 on
        // page 2, which is shown because the last page follows new lines.
        Assert.Equal((2, 50), (log.Page, log.PageText.Split('\n').Length));

        log.Page = 1;
        log.Append(string.Join('\n', Enumerable.Repeat("more", 100)));
        Assert.Equal(Enumerable.Range(101, 100).Select(static line => $"line {line}"), log.PageText.Split('\n'));
    }

    [Fact]
    public void A_long_day_leaves_only_the_end_of_its_log_and_less_in_the_mail()
    {
        Start(DebugPanelState.ShowHelpers);
        (Device.Links, Settings["LogRecipient"]) = (this, "dev@example.org");
        // Over three million characters go in, so the log has to drop its beginning; the range
        // below lets it shrink to half its limit when it does.
        for (var line = 0; line < 3000; line++) Panel.Console.Append($"line {line} {new string('x', 1000)}");
        Assert.InRange(Panel.Console.Log.Length, ConsoleParams.LongestLog / 2, ConsoleParams.LongestLog);

        PressAt(10, 0.65f * Height - 10);
        Assert.StartsWith("mailto:dev%40example.org?subject=Logs%20", _link);
        Assert.Contains("line%202999", _link);
        Assert.InRange(_link.Length, 0, 30_000);
        // The at sign is decoded first, since the mail link carries it as %40. The origin keeps
        // only scheme and domain, without the recipient's name or the log text.
        Assert.Equal("mailto:example.org", LinkOrigin.Of(_link.Replace("%40", "@")));
    }

    [Fact]
    public void Copy_fills_the_clipboard_with_both_logs_and_writes_the_file()
    {
        Start(DebugPanelState.Activate);
        Engine.Log.Info("a record");
        Logger.Log(CorranClient_OUT, "question");
        Logger.Log(CorranClient_IN_Hidden, "ping");
        Logger.Log(CorranClient_IN, "answer");
        Settle();

        PressViewerButton(fromBottom: 70);
        Await(static () => Panel.Console.Log.EndsWith("Copy success", StringComparison.Ordinal));
        // The hidden message "ping" must be absent, and the closing anchor shows that the panel's
        // own "Copy success" line is not part of the copied text.
        Assert.Matches(@"a record\n\nProtocol\nZorvex \S+ \[Out\]: question\nZorvex \S+ \[In\]: answer$", Device.Clipboard.Text);
        Assert.EndsWith("a record", SavedLog());
    }

    [Fact]
    public void A_file_that_cannot_be_written_is_tried_once_and_Copy_says_so()
    {
        Start(DebugPanelState.Activate);
        // A folder that already bears the log file's name makes writing fail. The name contains
        // date and minute, so it has to be built from the same clock and pattern as the panel's.
        Directory.CreateDirectory(Path.Combine(Folder, $"log{Clock.Now:MM_dd_yyyy}__({Clock.Now:HH_mm}).txt"));
        Engine.Log.Warning("first");
        Await(static () => Panel.Console.Log.Contains("The log file can not be written"));

        PressViewerButton(fromBottom: 70);
        Await(static () => Panel.Console.Log.Contains("Copied, but"));
        Assert.DoesNotContain("Copy success", Panel.Console.Log);
        // Both the warning and Copy had reason to write, yet the failure is reported a single
        // time.
        Assert.Equal(1, Log.Count("The log file can not be written"));
    }

    [Fact]
    public void Destroy_debug_removes_the_panel_and_the_version()
    {
        Start(DebugPanelState.ShowHelpers);
        var version = $"Version:{AppConfig.AppFullVersion}";
        Assert.True(Shows(version));

        PressAt(10, 0.55f * Height - 20);
        Assert.Null(Panel);
        Assert.False(Shows(version));
        Assert.Equal(["Exceptions"], Logger.Channels);
    }

    /// <summary>
    /// Keeps the address for the assertions and reports success for any address that is not empty.
    /// </summary>
    bool ILinks.Open(string address) => (_link = address) != "";

    private static string SavedLog() => string.Concat(Directory.GetFiles(Folder, "log*.txt").Select(File.ReadAllText));

    /// <summary>
    /// The setting has to be on before OpenMenu, as no panel exists without it, and the state can
    /// be set only once the panel is there.
    /// </summary>
    private void Start(DebugPanelState state = DebugPanelState.Deactivate)
    {
        Settings["DeveloperPanel"] = "true";
        OpenMenu();
        Panel.State = state;
        Settle();
    }

    private Color ColorAfter(Action action)
    {
        action();
        Settle();
        return Panel.ButtonColor;
    }

    private void PressDots() => PressAt(10, Height - 10);

    /// <summary>
    /// The 30 units move the tap from the given edge into the button: fromBottom 70 presses 40
    /// units above the bottom of the screen.
    /// </summary>
    private void PressViewerButton(float fromBottom) => PressAt(Width - 120, Height - fromBottom + 30);

    /// <summary>
    /// Takes panel units counted from the top left. The stage counts y from the bottom, hence the
    /// flip; the zoom then gives pixels, and the division gives stage units.
    /// </summary>
    private void PressAt(float x, float y)
    {
        Driver.TapAt(new Vector2(x, Height - y) * Gui.Zoom / Driver.Stage.Screen.PixelsPerUnit);
        Settle();
    }
}
