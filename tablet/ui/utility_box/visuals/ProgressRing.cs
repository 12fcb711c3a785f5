using System.Numerics;
using Engine;
using Engine.UI;
using SkiaSharp;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>A ring, a share of which is drawn in its colour, clockwise from the top.</summary>
public sealed class ProgressRing : Graphic
{
    private const float Line = 40;

    private float _fillAmount;

    public float FillAmount { get => _fillAmount; set => Set(ref _fillAmount, value); }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var ring = new SKRect(Line / 2, Line / 2, size.X - Line / 2, size.Y - Line / 2);
        canvas.DrawOval(ring, Brush.Line(Theme.Raised, Line));
        if (_fillAmount > 0) canvas.DrawArc(ring, -90, 360 * _fillAmount, false, Brush.Line(Color, Line));
    }
}
