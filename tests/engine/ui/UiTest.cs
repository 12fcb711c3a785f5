using System;
using System.Numerics;
using Engine.UI;

namespace Engine.Tests;

/// <summary>A stage with a canvas in portrait and an event system; places are counted from the upper left corner.</summary>
public abstract class UiTest : StageTest
{
    protected UiTest()
    {
        Root = new SceneObject("screen").With(new Canvas()).With(new EventSystem());
        Driver.Stage.Add(Root);
        Driver.Frames();
    }

    protected SceneObject Root { get; }

    protected SceneObject Box(string name, float x, float y, float width, float height, SceneObject? parent = null)
    {
        var box = new SceneObject(name);
        box.SetParent(parent ?? Root);
        box.Rect.AnchorMin = box.Rect.AnchorMax = box.Rect.Pivot = new Vector2(0, 1);
        box.Rect.SizeDelta = new Vector2(width, height);
        box.Rect.AnchoredPosition = new Vector2(x, -y);
        return box;
    }

    protected T Widget<T>(string name, float x, float y, float width, float height, SceneObject? parent = null) where T : Component, new()
    {
        var box = Box(name, x, y, width, height, parent);
        box.Add<Image>();
        return box.Add<T>();
    }

    /// <summary>"x y width height" from the parent's upper left corner.</summary>
    protected static string Place(SceneObject item)
    {
        var (area, parent) = (item.Rect.WorldRect, item.Parent!.Rect.WorldRect);
        return FormattableString.Invariant($"{area.X - parent.X:0.#} {parent.Top - area.Top:0.#} {area.Width:0.#} {area.Height:0.#}");
    }
}
