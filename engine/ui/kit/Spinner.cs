/*
 * Draws a turning quarter arc over a full ring, and asks for its own area to be redrawn at each
 * frame.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine.UI;

/// <summary>A ring with a quarter that goes round while something is under way.</summary>
public sealed class Spinner : Graphic
{
    private const float Line = 10, TurnsPerSecond = 1;

    protected internal override void HandleFrame() => Host.Stage!.Invalidate(Rect.WorldRect);

    protected internal override void Draw(SKCanvas canvas, Vector2 size)
    {
        var ring = new SKRect(Line / 2, Line / 2, size.X - Line / 2, size.Y - Line / 2);
        canvas.DrawOval(ring, Brush.Line(Theme.Raised, Line));
        // At 2.25 seconds the turn is 90 degrees, so the arc starts at 0, Skia's right-hand side.
        var turn = (float)(Clock.RealTime * TurnsPerSecond % 1 * 360);
        canvas.DrawArc(ring, turn - 90, 90, false, Brush.Line(Theme.Accent, Line));
    }
}
