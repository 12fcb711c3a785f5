using System.Numerics;
using SkiaSharp;

namespace Engine.UI;

/// <summary>A dashed line round a place that is still empty.</summary>
public sealed class DashedOutline : Graphic
{
    private const float Width = 3, Radius = Corner.Tab;

    private static readonly SKPathEffect Dashes = SKPathEffect.CreateDash([10, 12], 0);

    protected internal override void Draw(SKCanvas canvas, Vector2 size)
    {
        var paint = Brush.Line(ShownColor, Width);
        paint.PathEffect = Dashes;
        canvas.DrawRoundRect(new SKRect(Width / 2, Width / 2, size.X - Width / 2, size.Y - Width / 2), Radius, Radius, paint);
        // the brush is shared
        paint.PathEffect = null;
    }
}
