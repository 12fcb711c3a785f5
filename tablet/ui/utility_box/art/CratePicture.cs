using System;
using System.Numerics;
using Engine;
using Engine.UI;
using SkiaSharp;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The crate that every box is drawn as, in the box's colour, with the glow and the beam that an emblem floats in.</summary>
public sealed class CratePicture : Graphic
{
    /// <summary>The side of the square that the paths are drawn in.</summary>
    public const float Grid = 96;

    /// <summary>How far the glow reaches beyond the square.</summary>
    private const float Margin = 8;

    private static readonly (SKPath Shape, Color Color)[] Faces =
    [
        (SKPath.ParseSvgPathData("M18 74L48 85V95L18 84Z"), Theme.Raised),
        (SKPath.ParseSvgPathData("M78 74L48 85V95L78 84Z"), Theme.Control),
        (SKPath.ParseSvgPathData("M48 63L78 74L48 85L18 74Z"), Theme.ScrollBar),
        (SKPath.ParseSvgPathData("M48 66L70 74L48 82L26 74Z"), Theme.Panel),
    ];

    private static readonly SKPath Lens = SKPath.ParseSvgPathData("M48 68.5L63 74L48 79.5L33 74Z");
    private static readonly SKPath Edges = SKPath.ParseSvgPathData("M48 63L78 74V84L48 95L18 84V74ZM18 74L48 85L78 74M48 85V95");
    private static readonly SKPath Slots = SKPath.ParseSvgPathData("M55 87.5L64 84.2M68 82.7L71 81.6");
    private static readonly SKPath Beam = SKPath.ParseSvgPathData("M33 74L14 34H82L63 74L48 79.5Z");

    // gradients of this size take too long to be drawn in every frame
    private SKImage? _picture;
    private (Color Color, float Scale) _pictureOf;

    /// <summary>Off: the crate alone.</summary>
    public bool IsLit { get; init; } = true;

    protected override float Overhang => Rect.Width * Margin / Grid;

    protected override void HandleDestroy() => _picture?.Dispose();

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var place = canvas.TotalMatrix;
        var scale = place.ScaleX * size.X / Grid;
        if (_picture is null || _pictureOf != (Color, scale))
        {
            _picture?.Dispose();
            (_picture, _pictureOf) = (MakePicture(scale), (Color, scale));
        }

        // pixel on pixel, which is a plain copy
        canvas.Save();
        canvas.ResetMatrix();
        var (left, top) = (MathF.Round(place.TransX - Margin * scale), MathF.Round(place.TransY - Margin * scale));
        canvas.DrawImage(_picture, left, top, SKSamplingOptions.Default);
        canvas.Restore();
    }

    private SKImage MakePicture(float scale)
    {
        var side = Math.Max(1, (int)MathF.Ceiling((Grid + 2 * Margin) * scale));
        using var surface = SKSurface.Create(new SKImageInfo(side, side));
        var canvas = surface.Canvas;
        canvas.Scale(scale);
        canvas.Translate(Margin, Margin);

        using var light = new SKPaint { IsAntialias = true };
        using var glow = SKShader.CreateRadialGradient(new SKPoint(48, 44), 52, Fading(0.3f), SKShaderTileMode.Clamp);
        using var beam = SKShader.CreateLinearGradient(new SKPoint(0, 79), new SKPoint(0, 34), Fading(0.4f), SKShaderTileMode.Clamp);
        light.Shader = glow;
        if (IsLit) canvas.DrawPaint(light);
        foreach (var (shape, color) in Faces) canvas.DrawPath(shape, Brush.Fill(color));
        canvas.DrawPath(Lens, Brush.Fill(Color));
        canvas.DrawPath(Edges, Brush.Line(Color, 0.7f));
        canvas.DrawPath(Slots, Brush.Line(Color, 1.4f));
        light.Shader = beam;
        if (IsLit) canvas.DrawPath(Beam, light);
        return surface.Snapshot();
    }

    private SKColor[] Fading(float alpha) => [Color.WithAlpha(alpha).ToSkia(), Color.WithAlpha(0).ToSkia()];
}
