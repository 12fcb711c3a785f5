/*
 * Draws the panel anew at each GUI pass from State and Page, and changes them straight from the
 * buttons it draws. HandleGui sets the zoom first, then draws either the helpers or the viewer,
 * and at the end the small button that moves State on. The viewer shows one page of the chosen log
 * and writes the scroll position back into that log's ConsoleParams, so each log keeps its own
 * place.
 */
using System;
using System.Numerics;
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer;

// Places count from the upper left corner of the screen.
public sealed partial class DebugPanel
{
    private const int HelpersInColumn = 6;
    private const float DesignedShortSide = 800, ViewerButtonWidth = 80, ViewerButtonHeight = 60;

    private static readonly GuiStyle HelperStyle = Gui.ButtonStyle with { FontSize = 20 };

    private string _message = "";
    private (string Text, float Width, float Height) _measured = ("", 0, 0);

    private static float W => Gui.Size.X;
    private static float H => Gui.Size.Y;

    protected override void HandleGui()
    {
        base.HandleGui();
        var screen = Host.Stage!.Screen;
        // A short side of 1200 gives a zoom of 1.5; one of 600 would give 0.75 and is held at 1.
        Gui.Zoom = Math.Max(1, Math.Min(screen.Width, screen.Height) / DesignedShortSide);
        if (State == DebugPanelState.ShowHelpers) DrawHelpers();
        if (State == DebugPanelState.Activate) DrawViewer();
        // last, since the viewer reaches over it
        // within the margin of the screens, where none of them has a control
        var margin = Space.Xl * screen.PixelsPerUnit / Gui.Zoom;
        var style = HelperStyle with
        {
            Color = ButtonColor,
            Background = Color.Clear,
            FontSize = Math.Min(HelperStyle.FontSize, margin),
        };
        if (Gui.Button(new Rect(0, 0.94f * H, margin, 0.06f * H), "...", style))
            State = State == DebugPanelState.Activate ? DebugPanelState.Deactivate : State + 1;
    }

    private void DrawHelpers()
    {
        if (Gui.Button(HelperPlace(0), "Send log", HelperStyle)) LogMail.Open(Console.Log, Protocol.Log);
        if (Gui.Button(HelperPlace(1), "Destroy debug", HelperStyle)) DestroyDebug();
        var place = HelperPlace(2);
        _message = Gui.TextField(place with { Y = place.Y + 0.065f * H, Height = 0.035f * H }, _message);
    }

    private static Rect HelperPlace(int index)
    {
        // Slots fill a column upwards: index 2 is column 0, row 3, and index 6 starts column 1 at
        // row 1. With H at 800 a row takes 90, so index 2 lies at 560 - 270 = 290.
        var (column, row) = (index / HelpersInColumn, index % HelpersInColumn + 1);
        return new Rect(column * (10 + 0.2f * H), 0.7f * H - row * (10 + 0.1f * H), 0.2f * H, 0.1f * H);
    }

    private void DrawViewer()
    {
        Gui.Box(new Rect(50, 40, W - 100, H - 50), "Debug Panel");
        Page = (DebugPanelPage)Gui.Row(new Rect(60, 60, W - 120, 20), (int)Page, "Console", "Protocol");
        var page = Shown;
        DrawText(page, new Rect(60, 80, W - 120, H - 100));
        if (page.Page > 0 && ViewerButton("Previous", fromBottom: 340)) page.Page--;
        if (page.Page < page.LastPage && ViewerButton("Next", fromBottom: 240)) page.Page++;
        if (ViewerButton("Clear", fromBottom: 150)) Clear();
        if (ViewerButton("Copy", fromBottom: 70)) StartRoutine(Copy(page));
    }

    /// <summary>
    /// The text is W - 230 wide and ends at W - 170, ten short of the buttons at W - 160.
    /// </summary>
    private void DrawText(ConsoleParams page, Rect area)
    {
        // keeps clear of the buttons
        var (text, width) = (page.PageText, area.Width - ViewerButtonWidth - 30);
        // Measured again only when the text or the width changes, as this runs on every pass.
        if (_measured.Text != text || _measured.Width != width) _measured = (text, width, Gui.HeightOf(text, width));
        var size = new Vector2(width, _measured.Height);
        var end = new Vector2(0, Math.Max(0, size.Y - area.Height));
        if (page.NeedMoveToEnd) page.Scroll = end;
        page.Scroll = Gui.ScrollView(area, page.Scroll, size, () => Gui.Label(new Rect(0, 0, size.X, size.Y), text));
        // Scrolling up drops the flag and so stops the following; coming back to the end of the
        // last page sets it again.
        page.NeedMoveToEnd = page.Page == page.LastPage && page.Scroll == end;
    }

    private static bool ViewerButton(string text, float fromBottom) =>
        Gui.Button(new Rect(W - 160, H - fromBottom, ViewerButtonWidth, ViewerButtonHeight), text);
}
