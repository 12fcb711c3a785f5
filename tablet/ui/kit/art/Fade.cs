using System;
using System.Numerics;
using Engine;
using Engine.UI;
using SkiaSharp;

namespace Vorbelkantis.UI;

/// <summary>A colour that runs out into that of the card behind it, to the right or downwards.</summary>
public sealed class Fade : Graphic
{
    // opaque strips, too fine to be seen: in software a gradient costs several times as much
    private const int Strips = 64;
    private static readonly SKPaint Paint = new();

    public Fade() => RaycastTarget = false;

    public bool IsDownwards { get; init; }

    /// <summary>The share at the start that keeps the full colour.</summary>
    public float FullShare { get; init; } = 0.25f;

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (ShownColor == Theme.Panel) return;
        var (length, start) = (IsDownwards ? size.Y : size.X, 0f);
        for (var strip = 0; strip < Strips; strip++)
        {
            var end = MathF.Round(length * float.Lerp(FullShare, 1, (strip + 1f) / Strips));
            Paint.Color = Color.Lerp(ShownColor, Theme.Panel, (float)strip / Strips).ToSkia();
            canvas.DrawRect(IsDownwards ? new SKRect(0, start, size.X, end) : new SKRect(start, 0, end, size.Y), Paint);
            start = end;
        }
    }
}
