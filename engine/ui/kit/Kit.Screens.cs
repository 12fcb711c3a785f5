using System;
using System.Linq;

namespace Engine.UI;

public static partial class Kit
{
    /// <summary>A whole screen: bars at its edges, everything else between them, and the component that runs it.</summary>
    public static SceneObject Screen<TController>(Action<TController> connect, params ReadOnlySpan<SceneObject?> parts)
        where TController : Component, new()
    {
        var screen = Screen(parts);
        var controller = new TController();
        connect(controller);
        return screen.Named(typeof(TController).Name).With(controller);
    }

    public static SceneObject Screen(params ReadOnlySpan<SceneObject?> parts) =>
        Page(parts).Named("screen").With(new Canvas()).With(new EventSystem());

    /// <summary>All there is in a screen that shows one of several <see cref="Page"/>s at a time.</summary>
    public static SceneObject Pages(params ReadOnlySpan<SceneObject?> pages) => Layers(pages).Named("pages").Fill().EdgeToEdge();

    /// <summary>Laid out like a screen, with bars of its own.</summary>
    public static SceneObject Page(params ReadOnlySpan<SceneObject?> parts)
    {
        var screen = new SceneObject("page").With(new VerticalLayoutGroup { ExpandWidth = true });
        SceneObject? content = null;
        var margin = Space.Xl;
        foreach (var part in parts)
        {
            if (part is null) continue;
            if (part.Get<Bar>() is { } bar)
            {
                if (bar.IsKiosk) margin = Space.Huge;
                part.SetParent(screen);
                continue;
            }
            if (content is null)
            {
                content = Column(Space.M).Named("content").FillHeight();
                content.SetParent(screen);
            }
            part.SetParent(content);
        }
        // a list runs on below the bottom bar's edge and is cut there
        content?.Get<VerticalLayoutGroup>()!.Padding = new Padding(margin, Space.M, margin, EndsWithList(content) ? 0 : Space.M);
        return screen;
    }

    /// <summary>A part of a screen that gets no margins, because it brings its own.</summary>
    public static SceneObject EdgeToEdge(this SceneObject part) => part.With(new Bar());

    private static bool EndsWithList(SceneObject item) => item.Get<ScrollView>() is not null
        || (item.Children.LastOrDefault(static part => part.Get<LayoutElement>() is not { IgnoreLayout: true }) is { } last
            && EndsWithList(last));

    /// <summary>The bar at the top: back, which the back key presses too, the title, and at the right the arena's status.</summary>
    public static SceneObject Header(string title, SceneObject? back = null, params ReadOnlySpan<SceneObject?> right) =>
        Header(Title(title), back, right);

    public static SceneObject Header(Text title, SceneObject? back = null, params ReadOnlySpan<SceneObject?> right)
    {
        var info = Row(Space.M, right);
        return Bar(Theme.Panel, isTop: true, Measure.Header, new Padding(back is null ? Space.Xl : Space.M, 0, Space.Xl, 0),
            AsBack(back), title.FillWidth(), info);
    }

    /// <summary>The header of screens that players use themselves: nothing but its parts.</summary>
    public static SceneObject KioskHeader(SceneObject? back = null, params ReadOnlySpan<SceneObject?> right) =>
        Bar(Color.Clear, isTop: true, Measure.Header, new Padding(Space.M, 0, Space.Xl, 0), AsBack(back), Spacer(), Row(Space.M, right));

    /// <summary>The actions of a screen. What stands before a <see cref="Spacer"/> goes to the left edge, all else to the right.</summary>
    public static SceneObject BottomBar(params ReadOnlySpan<SceneObject?> parts)
    {
        foreach (var part in parts)
            if (part?.Get<Button>() is { } button) button.Large();
        return Bar(Theme.Panel, isTop: false, Measure.BottomBar, new Padding(Space.Xl, 0), parts);
    }

    private static SceneObject? AsBack(SceneObject? back)
    {
        back?.GetInChildren<Button>(includeInactive: true)?.OnBackKey();
        return back;
    }

    private static SceneObject Bar(Color color, bool isTop, float height, Padding padding, params ReadOnlySpan<SceneObject?> parts)
    {
        var bar = new SceneObject(isTop ? "header" : "bottom bar", parts)
            .With(new Bar { IsKiosk = color == Color.Clear })
            .With(new Image { Color = color })
            .With(new HorizontalLayoutGroup
            {
                Padding = padding,
                Spacing = Space.M,
                Alignment = TextAlignment.Right,
                VerticalAlignment = VerticalAlignment.Middle,
            })
            .High(height);
        if (color == Color.Clear) return bar;
        var line = Hairline().Over();
        (line.Rect.AnchorMin, line.Rect.AnchorMax) = (new(0, isTop ? 0 : 1), new(1, isTop ? 0 : 1));
        (line.Rect.SizeDelta, line.Rect.Pivot) = (new(0, 2), new(0.5f, isTop ? 0 : 1));
        line.SetParent(bar);
        return bar;
    }
}

/// <summary>Marks what stands outside the margins of a screen, over its full width.</summary>
internal sealed class Bar : Component
{
    /// <summary>Belongs to a screen that players use themselves, with wider margins.</summary>
    public bool IsKiosk { get; init; }
}
