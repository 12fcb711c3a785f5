using System;
using System.Numerics;

namespace Engine.UI;

/// <summary>How an immediate text looks. Copy one with <c>style with { }</c>.</summary>
public sealed record GuiStyle
{
    public float FontSize { get; set; } = 16;
    public Color Color { get; set; } = Color.White;
    public Color Background { get; set; } = Color.Clear;
    public TextAlignment Alignment { get; set; }
    public VerticalAlignment VerticalAlignment { get; set; }
}

/// <summary>
/// Small tools for developers, said anew in every <see cref="Component.HandleGui"/>. They lie above everything and work
/// while the event system is off. Places count in pixels of the picture, from its upper left corner, y down.
/// </summary>
public static class Gui
{
    public static readonly GuiStyle ButtonStyle = new()
    {
        Background = Theme.Raised,
        Alignment = TextAlignment.Center,
        VerticalAlignment = VerticalAlignment.Middle,
    };

    private static readonly GuiStyle TextStyle = new(),
        BoxStyle = new() { Background = Theme.Panel.WithAlpha(0.92f), Alignment = TextAlignment.Center };
    private static readonly GuiStyle FieldStyle = new() { Background = Theme.Control, VerticalAlignment = VerticalAlignment.Middle };

    /// <summary>How many pixels of the picture count as one, for screens on which the elements would be too small.</summary>
    public static float Zoom { get => Pass.Zoom; set => Pass.Zoom = value; }

    /// <summary>The picture, measured like the places.</summary>
    public static Vector2 Size => Pass.Size;

    private static GuiPass Pass => Stage.Current.GuiPass;

    public static void Label(Rect place, string text, GuiStyle? style = null) => Pass.Write(place, text, style ?? TextStyle);

    /// <summary>A titled ground that lets no touch through.</summary>
    public static void Box(Rect place, string title)
    {
        Pass.Block(place);
        Pass.Write(place, title, BoxStyle);
    }

    /// <summary>True in the frame in which it is clicked.</summary>
    public static bool Button(Rect place, string text, GuiStyle? style = null)
    {
        Pass.Write(place, text, style ?? ButtonStyle);
        return Pass.IsClicked(place);
    }

    /// <summary>Buttons side by side, one of which is chosen; returns the choice.</summary>
    public static int Row(Rect place, int chosen, params ReadOnlySpan<string> names)
    {
        var width = place.Width / names.Length;
        for (var i = 0; i < names.Length; i++)
        {
            var style = i == chosen ? ButtonStyle with { Background = Theme.Chosen } : ButtonStyle;
            if (Button(new Rect(place.X + i * width, place.Y, width - 4, place.Height), names[i], style)) chosen = i;
        }
        return chosen;
    }

    /// <summary>Returns the text as it is after this frame's typing.</summary>
    public static string TextField(Rect place, string text)
    {
        var edited = Pass.Edit(place, text);
        Pass.Write(place, Pass.IsEdited(place) ? edited + "|" : edited, FieldStyle);
        return edited;
    }

    /// <summary>Shows a part of a larger content, which counts its places from its own corner; returns the new position.</summary>
    public static Vector2 ScrollView(Rect place, Vector2 position, Vector2 contentSize, Action content)
    {
        position = Pass.Scroll(place, position, Vector2.Max(Vector2.Zero, contentSize - place.Size));
        Pass.Inside(place, position, content);
        return position;
    }

    /// <summary>The height that a text of several lines takes.</summary>
    public static float HeightOf(string text, float width, GuiStyle? style = null) => GuiPass.Measure(text, width, style ?? TextStyle);
}
