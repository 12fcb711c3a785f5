using System;
using System.Numerics;
using SkiaSharp;

namespace Engine.Window;

/// <summary>Where the picture lies inside the window: as large as fits, centred, with its own shape.</summary>
internal readonly record struct Letterbox(float Scale, Vector2 Offset, Vector2 Canvas)
{
    public static Letterbox Fit(Vector2 window, Vector2 canvas)
    {
        var scale = MathF.Max(MathF.Min(window.X / canvas.X, window.Y / canvas.Y), 0.01f);
        // whole pixels, so that edges stay sharp
        var offset = (window - canvas * scale) / 2;
        return new Letterbox(scale, new Vector2(MathF.Floor(offset.X), MathF.Floor(offset.Y)), canvas);
    }

    /// <summary>From pixels of the window, y down, to canvas units, y up.</summary>
    public Vector2 ToCanvas(Vector2 pixel)
    {
        var point = (pixel - Offset) / Scale;
        return point with { Y = Canvas.Y - point.Y };
    }

    /// <summary>From canvas units, y up, to pixels of the window, y down.</summary>
    public Vector2 ToWindow(Vector2 point) => (point with { Y = Canvas.Y - point.Y }) * Scale + Offset;

    /// <summary>All pixels of the window that an area of the canvas touches.</summary>
    public SKRectI ToWindow(Rect area)
    {
        var (corner, size) = (ToWindow(new Vector2(area.X, area.Top)), area.Size * Scale);
        var pixels = SKRectI.Ceiling(SKRect.Create(corner.X, corner.Y, size.X, size.Y), outwards: true);
        // things are drawn at whole pixels, up to half a one beside their place, and softer where a clip touches them
        pixels.Inflate(2, 2);
        return pixels;
    }
}
