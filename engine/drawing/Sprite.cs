using System;
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A picture for an <see cref="UI.Image"/>: a part of a texture, or a drawing that is sharp at every size.</summary>
public sealed class Sprite
{
    private readonly Action<SKCanvas, Vector2, Color>? _draw;

    public Sprite(Texture texture, Rect? part = null, Vector2? pivot = null, float pixelsPerUnit = 100)
    {
        Texture = texture;
        Part = part ?? new Rect(0, 0, texture.Width, texture.Height);
        Pivot = pivot ?? new Vector2(0.5f);
        PixelsPerUnit = pixelsPerUnit;
        NaturalSize = Part.Size;
    }

    /// <summary>A drawing of a natural size; it gets the canvas, the size to fill and the colour of the image.</summary>
    public Sprite(string name, Vector2 naturalSize, Action<SKCanvas, Vector2, Color> draw)
    {
        (Name, NaturalSize, _draw) = (name, naturalSize, draw);
        Part = new Rect(0, 0, naturalSize.X, naturalSize.Y);
        Pivot = new Vector2(0.5f);
    }

    public string Name { get; set; } = "";
    public Texture? Texture { get; }
    /// <summary>Counted from the texture's lower left corner.</summary>
    public Rect Part { get; }
    public Vector2 Pivot { get; }
    public float PixelsPerUnit { get; } = 100;
    public Vector2 NaturalSize { get; }

    /// <summary>Edges that keep their size when the picture is stretched; null: it is scaled as a whole.</summary>
    public UI.Padding Border { get; init; }

    internal bool IsDrawing => _draw is not null;
    internal void DrawInto(SKCanvas canvas, Vector2 size, Color color) => _draw?.Invoke(canvas, size, color);

    /// <summary>The part counted from the upper left corner, as drawing needs it.</summary>
    internal SKRect PartFromTop => Texture is null
        ? SKRect.Empty
        : new SKRect(Part.X, Texture.Height - Part.Top, Part.Right, Texture.Height - Part.Y);
}
