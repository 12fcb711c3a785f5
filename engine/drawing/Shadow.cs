using System;
using System.Collections.Generic;
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A soft black shadow: how far down, how soft, how dark.</summary>
public readonly record struct Shadow(float Down, float Blur, float Strength)
{
    /// <summary>How far it reaches beyond what throws it.</summary>
    public float Reach => Down + Blur;
}

/// <summary>Blurring costs more than a whole frame: a shadow's corners and edges are drawn once and then stretched.</summary>
internal static class Shadows
{
    private static readonly Dictionary<(int Corner, int Blur), (SKImage Picture, SKLattice Lattice)> Known = [];

    public static void Draw(SKCanvas canvas, Vector2 size, float corner, Shadow shadow, float pixelsPerUnit)
    {
        // half the resolution is enough for something this soft
        var scale = Math.Min(1, pixelsPerUnit) / 2;
        var key = ((int)MathF.Round(corner * scale), Math.Max(1, (int)MathF.Round(shadow.Blur * scale)));
        if (!Known.TryGetValue(key, out var found)) Known[key] = found = Make(key.Item1, key.Item2);
        canvas.Save();
        canvas.Scale(1 / scale);
        var area = new SKRect(
            -key.Item2, shadow.Down * scale - key.Item2, size.X * scale + key.Item2, (size.Y + shadow.Down) * scale + key.Item2);
        canvas.DrawImageLattice(found.Picture, found.Lattice, area, SKFilterMode.Linear, Brush.Fill(new Color(0, 0, 0, shadow.Strength)));
        canvas.Restore();
    }

    private static (SKImage, SKLattice) Make(int corner, int blur)
    {
        var edge = blur * 2 + corner;
        var side = edge * 2 + 2;
        using var surface = SKSurface.Create(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur / 2f);
        using var paint = new SKPaint { Color = SKColors.Black, IsAntialias = true, MaskFilter = filter };
        surface.Canvas.DrawRoundRect(new SKRect(blur, blur, side - blur, side - blur), corner, corner, paint);
        var lattice = new SKLattice { XDivs = [edge, edge + 2], YDivs = [edge, edge + 2] };
        return (surface.Snapshot(), lattice);
    }
}
