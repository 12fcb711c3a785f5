using System.Numerics;
using Engine;
using Engine.UI;

namespace Trevano.UI.Controls;

/// <summary>Puts the lists and their scroll views together, for layouts.</summary>
public static class ListLayouts
{
    /// <summary>A list for rows of one height; its rows are made with <see cref="AsPage"/>.</summary>
    public static TrvList PagedList(int rowsOnScreen)
    {
        // the rows stop where the finger has moved them
        var scroll = new ScrollRectPageNavigator { NavigationType = NavigationType.Vertical, ScrollSensitivityCoefficient = 1 };
        var list = new TrvList { Scroll = scroll, RowsOnScreen = rowsOnScreen };
        Scrolling(new SceneObject("rows")).With(scroll).With(list);
        return list;
    }

    /// <summary>A list for rows of any height; a row says how high it wants to be.</summary>
    public static TrvDynamicList DynamicList(int rowsOnScreen, float spacing)
    {
        var rows = new SceneObject("rows").With(new VerticalLayoutGroup { Spacing = spacing, ExpandWidth = true });
        var scroll = new DynamicScrollRectPageNavigator();
        var list = new TrvDynamicList { Scroll = scroll, RowsOnScreen = rowsOnScreen };
        Scrolling(rows).With(scroll).With(list);
        return list;
    }

    /// <summary>Gives a row of a <see cref="TrvList"/> the width of the list; its place is its upper edge.</summary>
    public static SceneObject AsPage(this SceneObject row, float height)
    {
        (row.Rect.AnchorMin, row.Rect.AnchorMax, row.Rect.Pivot) = (new Vector2(0, 0.5f), new Vector2(1, 0.5f), new Vector2(0.5f, 1));
        row.Rect.SizeDelta = new Vector2(0, height);
        return row;
    }

    private static SceneObject Scrolling(SceneObject rows)
    {
        var view = Kit.Scrolling(new ScrollView(), rows);
        (rows.Rect.AnchorMin, rows.Rect.Pivot) = (new Vector2(0, 1), new Vector2(0.5f, 1));
        return view.Host;
    }
}
