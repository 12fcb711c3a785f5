using System.Numerics;

namespace Engine.UI;

/// <summary>Preferred sizes and places, set where a part stands in its layout.</summary>
public static class LayoutExtensions
{
    public static SceneObject Wide(this SceneObject item, float width)
    {
        var element = Element(item);
        (element.MinWidth, element.PreferredWidth, element.FlexibleWidth) = (width, width, 0);
        return item;
    }

    public static SceneObject High(this SceneObject item, float height)
    {
        var element = Element(item);
        (element.MinHeight, element.PreferredHeight, element.FlexibleHeight) = (height, height, 0);
        return item;
    }

    /// <summary>Takes a share of the width that is left, whatever its content would ask for.</summary>
    public static SceneObject FillWidth(this SceneObject item, float share = 1)
    {
        var element = Element(item);
        (element.MinWidth, element.PreferredWidth, element.FlexibleWidth) = (0, 0, share);
        return item;
    }

    /// <summary>Takes a share of the height that is left, above what its content needs.</summary>
    public static SceneObject FillHeight(this SceneObject item, float share = 1)
    {
        Element(item).FlexibleHeight = share;
        return item;
    }

    /// <summary>
    /// Takes an equal share of the height that is left, however many lines its texts need, and so much more if it has a lead.
    /// </summary>
    public static SceneObject SharingHeight(this SceneObject item, float lead = 0) => item.High(lead).FillHeight();

    public static SceneObject Fill(this SceneObject item, float share = 1) => item.FillWidth(share).FillHeight(share);

    /// <summary>Takes more than one column of a <see cref="Kit.Grid"/>.</summary>
    public static SceneObject Across(this SceneObject item, int columns, int? inLandscape = null) =>
        item.With(new ColumnSpan { Columns = columns, InLandscape = inLandscape ?? columns });

    /// <summary>Takes the height that is left and stands in its middle.</summary>
    public static SceneObject InTheMiddle(this SceneObject item) => item.Aligned(VerticalAlignment.Middle).FillHeight();

    /// <summary>Free space inside the edges of a row, a column or a card.</summary>
    public static SceneObject Padded(this SceneObject group, Padding padding)
    {
        group.Get<LayoutGroup>()!.Padding = padding;
        return group;
    }

    /// <summary>Where the parts of a row or a column stand when they leave room.</summary>
    public static SceneObject Aligned(this SceneObject group, TextAlignment alignment)
    {
        group.Get<LayoutGroup>()!.Alignment = alignment;
        return group;
    }

    /// <inheritdoc cref="Aligned(SceneObject, TextAlignment)"/>
    public static SceneObject Aligned(this SceneObject group, VerticalAlignment alignment)
    {
        group.Get<LayoutGroup>()!.VerticalAlignment = alignment;
        return group;
    }

    public static SceneObject Named(this SceneObject item, string name)
    {
        item.Name = name;
        return item;
    }

    /// <summary>Begins switched off.</summary>
    public static SceneObject Hidden(this SceneObject item)
    {
        item.Active = false;
        return item;
    }

    /// <summary>Leaves the layout: its place counts from an anchor of the object around it, y up.</summary>
    public static SceneObject At(this SceneObject item, Vector2 anchor, Vector2 offset, Vector2 size)
    {
        Element(item).IgnoreLayout = true;
        (item.Rect.AnchorMin, item.Rect.AnchorMax, item.Rect.Pivot) = (anchor, anchor, anchor);
        (item.Rect.AnchoredPosition, item.Rect.SizeDelta) = (offset, size);
        return item;
    }

    /// <summary>Leaves the layout and covers the object around it, less the margins.</summary>
    public static SceneObject Over(this SceneObject item, float left = 0, float top = 0, float right = 0, float bottom = 0)
    {
        Element(item).IgnoreLayout = true;
        item.Rect.Stretch(left, top, right, bottom);
        return item;
    }

    public static T Wide<T>(this T part, float width) where T : Component => Do(part, part.Host.Wide(width));
    public static T High<T>(this T part, float height) where T : Component => Do(part, part.Host.High(height));
    public static T FillWidth<T>(this T part, float share = 1) where T : Component => Do(part, part.Host.FillWidth(share));
    public static T FillHeight<T>(this T part, float share = 1) where T : Component => Do(part, part.Host.FillHeight(share));
    public static T Fill<T>(this T part, float share = 1) where T : Component => Do(part, part.Host.Fill(share));
    public static T Across<T>(this T part, int columns, int? inLandscape = null) where T : Component =>
        Do(part, part.Host.Across(columns, inLandscape));
    public static T Named<T>(this T part, string name) where T : Component => Do(part, part.Host.Named(name));
    public static T Hidden<T>(this T part) where T : Component => Do(part, part.Host.Hidden());
    public static T At<T>(this T part, Vector2 anchor, Vector2 offset, Vector2 size) where T : Component =>
        Do(part, part.Host.At(anchor, offset, size));
    public static T Over<T>(this T part, float left = 0, float top = 0, float right = 0, float bottom = 0) where T : Component =>
        Do(part, part.Host.Over(left, top, right, bottom));

    private static T Do<T>(T part, SceneObject _) => part;

    /// <summary>Begins greyed out.</summary>
    public static T Disabled<T>(this T control) where T : Selectable
    {
        control.Interactable = false;
        return control;
    }

    public static Text In(this Text text, Color color)
    {
        text.Color = color;
        return text;
    }

    public static Text Centered(this Text text)
    {
        text.Alignment = TextAlignment.Center;
        return text;
    }

    public static Text ToTheRight(this Text text)
    {
        text.Alignment = TextAlignment.Right;
        return text;
    }

    /// <summary>Breaks into lines, at most so many; 0: as many as fit.</summary>
    public static Text Lines(this Text text, int most)
    {
        text.MaxLines = most;
        return text;
    }

    /// <summary>Lets <c>&lt;size=25&gt;..&lt;/size&gt;</c> count. Only for the program's own texts: a name could hold a tag.</summary>
    public static Text WithTags(this Text text)
    {
        text.HasTags = true;
        return text;
    }

    /// <summary>While the button is there, the back key presses it; disabled, it makes the key do nothing.</summary>
    public static T OnBackKey<T>(this T button) where T : Button
    {
        button.Host.Add(new BackAction(button.Click));
        return button;
    }

    /// <summary>Shrinks to its box, down to the size of the smaller style.</summary>
    public static Text ShrinkTo(this Text text, TextStyle smallest)
    {
        (text.BestFit, text.SmallestSize) = (true, smallest.Size);
        return text;
    }

    internal static LayoutElement Element(SceneObject item) => item.Get<LayoutElement>() ?? item.Add<LayoutElement>();
}
