using System.Numerics;
using Engine;
using SkiaSharp;

namespace Vorbelkantis.UI;

/// <summary>Opaque fills for one end of a card, round only at that end. They spare the card a round clip, which is slow.</summary>
public static class CardEnds
{
    public static Sprite Right(float corner) => new("right end", Vector2.One, (canvas, size, color) =>
        Draw(canvas, size, color, corner, square: new SKRect(0, 0, corner, size.Y)));

    public static Sprite Top(float corner) => new("top end", Vector2.One, (canvas, size, color) =>
        Draw(canvas, size, color, corner, square: new SKRect(0, size.Y - corner, size.X, size.Y)));

    private static void Draw(SKCanvas canvas, Vector2 size, Color color, float corner, SKRect square)
    {
        canvas.DrawRoundRect(0, 0, size.X, size.Y, corner, corner, Brush.Fill(color));
        canvas.DrawRect(square, Brush.Fill(color));
    }
}
