using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The parts that the layouts of scoreboards share.</summary>
public static class ScoreboardKit
{
    /// <summary>As many as there are team colours.</summary>
    public const int MostTeams = 6;
    public const float TopLineHeight = 192;

    private const float PulseScale = 0.08f, PulseTime = 0.25f;

    /// <summary>A whole scoreboard: Back, the name, a note if there is one, the clock, and the parts below.</summary>
    public static SceneObject Board(ScoreboardView view, SceneObject? note, params ReadOnlySpan<SceneObject?> parts)
    {
        // the back button stands where it does on screens with a header
        var topLine = Row(Space.M, view.BackButton = BoardBack(), view.GameTitle = Display("").FillWidth(), view.Timer = Clock(note))
            .Padded(new Padding(-Space.M, 0, 0, 0)).High(TopLineHeight);
        return Column(0, [topLine, .. parts]).Padded(new Padding(Space.Xl, 0)).FillHeight().EdgeToEdge();
    }

    /// <summary>Back on a board without a top line, in the same place.</summary>
    public static Button CornerBack() => BoardBack().At(
        new Vector2(0, 1), new Vector2(Space.M, (Measure.IconButton - TopLineHeight) / 2), new Vector2(Measure.IconButton));

    /// <summary>A list whose box ends between two rows.</summary>
    public static RecyclingList BoardList(int rowsAtScreen, float rowHeight, float gap)
    {
        var list = List(rowHeight);
        (list.Spacing, list.Elastic, list.Padding) = (gap, false, default);
        // whoever looks at a scoreboard is out of its reach
        list.Host.GetInChildren<ScrollBar>()!.Host.Hidden();
        return list.High(rowsAtScreen * (rowHeight + gap));
    }

    public static T[] Several<T>(int count, Func<T> make) => [.. Enumerable.Range(0, count).Select(_ => make())];

    /// <summary>Fills the first cells with the items and hides the other cells. Items beyond the cells are not shown.</summary>
    public static void ShowEach<TCell, TItem>(this IReadOnlyList<TCell> cells, IReadOnlyList<TItem> items, Action<TCell, TItem> fill)
        where TCell : Component
    {
        for (var i = 0; i < cells.Count; i++)
        {
            cells[i].Host.Active = i < items.Count;
            if (i < items.Count) fill(cells[i], items[i]);
        }
    }

    /// <summary>All parts of a row are as high as the row.</summary>
    public static SceneObject Stretched(this SceneObject row)
    {
        row.Get<HorizontalLayoutGroup>()!.ExpandHeight = true;
        return row;
    }

    /// <summary>Shows a large score, which swells for a moment when it replaces another.</summary>
    public static void PulseTo(this Text text, int score)
    {
        var (before, tweens) = (text.Value, Stage.Current.Tweens);
        text.Value = $"{score}";
        if (before.Length == 0 || before == text.Value || tweens.HasRunning(text.Host)) return;
        tweens.Start(text.Host, PulseTime, share => text.Rect.Scale = new Vector3(1 + PulseScale * (1 - share)));
    }

    private static Button BoardBack() => IconButton(Icon.Back).OnBackKey();

    /// <summary>The note beside the clock ends at the margin while there is no time to show.</summary>
    private static TimerComponent Clock(SceneObject? note)
    {
        var timer = new TimerComponent { GameTime = Label("", TextStyle.DisplayL).ToTheRight().Hidden(), Blinker = new CanvasGroup() };
        return Row(Space.Xl, note, timer.GameTime.Host.With(timer.Blinker)).Add(timer);
    }
}
