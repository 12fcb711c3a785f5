using SkiaSharp;

namespace Engine;

/// <summary>The two paints all widgets draw with, so that a frame makes none of its own.</summary>
public static class Brush
{
    private static readonly SKPaint FillPaint = new() { IsAntialias = true };
    private static readonly SKPaint LinePaint = new()
    {
        IsAntialias = true,
        IsStroke = true,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
    };

    /// <summary>Valid until the next call.</summary>
    public static SKPaint Fill(Color color)
    {
        FillPaint.Color = color.ToSkia();
        return FillPaint;
    }

    /// <summary>Valid until the next call.</summary>
    public static SKPaint Line(Color color, float width)
    {
        LinePaint.Color = color.ToSkia();
        LinePaint.StrokeWidth = width;
        return LinePaint;
    }

    private static readonly SKRoundRect Edge = new();

    /// <summary>Keeps what follows inside a rectangle with round corners, until the canvas is restored.</summary>
    public static void ClipRound(SKCanvas canvas, SKRect area, float corner)
    {
        Edge.SetRect(area, corner, corner);
        canvas.ClipRoundRect(Edge, SKClipOperation.Intersect, antialias: true);
    }
}
