/*
 * Builds the open list on a canvas of its own and removes its ties to the screen when destroyed.
 * Open makes the lines, a pane behind them that closes on a click, and a panel placed by the room
 * around the owner. HandleStart then focuses the chosen line. Every way of closing goes through
 * the owner's Close, which also returns the focus and destroys this object.
 */
using System;
using System.Numerics;

namespace Engine.UI;

/// <summary>The open list of a <see cref="Dropdown"/>, above everything else on the screen.</summary>
internal sealed class DropdownList : Component, IBackHandler
{
    private const int FewestBelow = 4;
    /// <summary>The half line shows that a longer list goes on.</summary>
    private const float MostLines = 11.5f;
    private const float Distance = 16, ScreenEdge = 24;
    /// <summary>Above every pop-up.</summary>
    private const int OnTop = 30000;

    private readonly Dropdown _owner;
    private readonly DropdownLine[] _lines;
    private readonly bool _focusWasSeen;

    private DropdownList(Dropdown owner, DropdownLine[] lines)
    {
        (_owner, _lines) = (owner, lines);
        // Read before the focus moves into the list, so that HandleStart can show it the same way.
        _focusWasSeen = owner.ShowsFocus;
    }

    public static DropdownList Open(Dropdown owner)
    {
        var lines = new DropdownLine[owner.Options.Count];
        // Lines at even places, dividers between them: 3 options make 5 parts. At least one option
        // is required, which Dropdown.Open checks.
        var parts = new SceneObject?[lines.Length * 2 - 1];
        for (var i = 0; i < lines.Length; i++)
        {
            parts[i * 2] = lines[i] = DropdownLine.Make(owner, i);
            if (i > 0) parts[i * 2 - 1] = Kit.Plate(Theme.PopUpOutline).High(2);
        }
        var list = new DropdownList(owner, lines);
        var outside = Kit.Glass(dims: false).Host.Add(new Button { IsPassedByKeys = true });
        outside.Clicked.Add(owner.Close);
        var root = new SceneObject("drop-down list", outside, Panel(owner, lines.Length, parts))
            .With(new Canvas { SortingOrder = OnTop, HasOwnSorting = true }).With(list);
        owner.Host.Stage!.Add(root);
        return list;
    }

    private static SceneObject Panel(Dropdown owner, int count, SceneObject?[] parts)
    {
        var view = Kit.Scroll(0, parts);
        view.Elastic = false;
        view.Content!.Host.Get<VerticalLayoutGroup>()!.Padding = default;
        view.Viewport!.Host.Get<Clip>()!.Corner = Corner.Control;
        // the list may end at the edge of the screen, so its bar stands inside
        var bar = view.Host.GetInChildren<ScrollBar>()!.Rect;
        (bar.AnchoredPosition, bar.SizeDelta) = (new Vector2(-14, 0), new Vector2(12, -2 * Corner.Control));
        bar.Host.Get<ScrollBar>()!.Handle!.Stretch();
        view.Rect.Stretch();

        var (place, stage) = (owner.Rect.WorldRect, owner.Host.Stage!.Screen.CanvasSize);
        var line = owner.LineHeight + 2;
        var (below, above) = (place.Y - Distance - ScreenEdge, stage.Y - place.Top - Distance - ScreenEdge);
        // Opens upwards only if fewer than four lines (or all, if there are fewer) fit below and
        // there is more room above. With ten lines of 122 units, 300 below and 700 above, 300 <
        // 488 sends it up.
        var opensUp = below < Math.Min(count, FewestBelow) * line && above > below;
        // The last line has no divider, hence the 2 less: three lines of 120 take 3 * 122 - 2 =
        // 364. Longer lists are cut to the room and scroll.
        var height = MathF.Min(Math.Min(count, MostLines) * line - 2, opensUp ? above : below);
        var offset = new Vector2(place.X, opensUp ? place.Top + Distance : place.Y - Distance - height);
        return new SceneObject("panel", view)
            .With(new Image { Color = Theme.Raised, Corner = Corner.Control, Shadow = Theme.ListShadow })
            .At(Vector2.Zero, offset, new Vector2(place.Width, height));
    }

    public void OnBack() => _owner.Close();

    protected internal override void HandleStart()
    {
        Canvas.ForceLayout();
        // The panel's place is worked out only once, so a changed screen closes the list.
        Host.Stage!.Screen.ShapeChanged += _owner.Close;
        // After ChooseNone the value is -1; the clamp then focuses the first line.
        Focus(_lines[Math.Clamp(_owner.Value, 0, _lines.Length - 1)], _focusWasSeen);
    }

    protected internal override void HandleDestroy() => Host.Stage!.Screen.ShapeChanged -= _owner.Close;

    /// <summary>Goes to the next entry that begins with a typed letter.</summary>
    internal bool Seek(DropdownLine from, char letter)
    {
        if (!char.IsLetterOrDigit(letter)) return false;
        // Starts behind the current line and wraps round, reaching that line itself last: from 3
        // of 5 it tries 4, 0, 1, 2, 3. Repeating a letter thus cycles through its entries.
        for (var step = 1; step <= _lines.Length; step++)
        {
            var line = _lines[(from.Index + step) % _lines.Length];
            if (!_owner.Options[line.Index].Text.StartsWith(letter.ToString(), StringComparison.CurrentCultureIgnoreCase)) continue;
            Focus(line, byKeys: true);
            return true;
        }
        return false;
    }

    private void Focus(DropdownLine line, bool byKeys)
    {
        EventSystem.Current?.Select(line.Host, byKeys);
        Host.GetInChildren<ScrollView>()!.Reveal(line.Rect);
    }
}
