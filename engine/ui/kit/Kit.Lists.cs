using System;
using System.Numerics;

namespace Engine.UI;

public static partial class Kit
{
    /// <summary>Parts below each other that can be scrolled when they need more room than there is.</summary>
    public static ScrollView Scroll(float gap, params ReadOnlySpan<SceneObject?> parts)
    {
        var content = Column(gap, parts).Padded(new Padding(0, 0, 0, Space.M)).With(new ContentSizeFitter());
        var view = Scrolling(new ScrollView(), content);
        (content.Rect.AnchorMin, content.Rect.Pivot) = (new Vector2(0, 1), new Vector2(0.5f, 1));
        return view;
    }

    /// <summary>A long list that only makes the rows on show; see <see cref="RecyclingList"/> for what it wants to be told.</summary>
    public static RecyclingList List(float rowSize) =>
        Scrolling(new RecyclingList { DefaultRowSize = rowSize, Padding = new Padding(0, 0, 0, Space.M) }, new SceneObject("rows"));

    /// <summary>Puts a scroll view around its content, with a bar in the margin of the screen.</summary>
    public static T Scrolling<T>(T view, SceneObject content) where T : ScrollView
    {
        var box = new SceneObject("box", content).With(new Clip());
        box.Rect.Stretch();
        content.Rect.Stretch();

        // in the margin of the screen, so that it takes no room from the content, and wide enough for a finger
        var handle = Plate(Theme.ScrollBar, Corner.Round);
        handle.Rect.Stretch(left: 16, right: 16);
        var bar = new SceneObject("scroll bar", handle)
            .With(new Image { Color = Color.Clear })
            .With(new ScrollBar { Handle = handle.Rect, View = view });
        bar.Rect.Stretch();
        (bar.Rect.AnchorMin, bar.Rect.SizeDelta, bar.Rect.AnchoredPosition) = (new Vector2(1, 0), new Vector2(44, 0), new Vector2(26, 0));

        (view.Content, view.Viewport) = (content.Rect, box.Rect);
        return new SceneObject("list", box, bar).With(new Image { Color = Color.Clear }).Add(view).Fill();
    }

    /// <summary>A card in a list; give it what stands in it from the left.</summary>
    public static SceneObject ListRow(params ReadOnlySpan<SceneObject?> parts) =>
        new SceneObject("row", parts)
            .With(new Image { Color = Theme.Panel, Corner = Corner.Control })
            .With(new HorizontalLayoutGroup { Padding = new Padding(20, 0), Spacing = 20, VerticalAlignment = VerticalAlignment.Middle });
}
