using System.Numerics;
using Engine;
using Engine.UI;
using SkiaSharp;

namespace Vorbelkantis.UI;

/// <summary>A large plate in a team's colour, with two darker stripes that lean over its right side.</summary>
public sealed class SlantPlate : Image
{
    /// <summary>To the right for each unit upwards: 14 degrees.</summary>
    public const float Lean = 0.25f;

    /// <summary>Where each stripe begins at half the height, as a share of the width, and how much darker it is.</summary>
    private static readonly (float Start, float Shade)[] Stripes = [(0, 0), (0.68f, 0.12f), (0.86f, 0.22f)];

    private SKPath[] _shapes = [];
    private Vector2 _size;

    public SlantPlate() => RaycastTarget = false;

    /// <summary>The plate leans like its stripes, out of its rectangle at the top right and the bottom left.</summary>
    public bool IsLeaning { get; init; }

    protected override float Overhang => IsLeaning ? Rect.Height * Lean / 2 : 0;

    protected override void HandleDestroy()
    {
        DropShapes();
        base.HandleDestroy();
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (size != _size) CutShapes(size);
        for (var i = 0; i < _shapes.Length; i++)
            canvas.DrawPath(_shapes[i], Brush.Fill(Color.Lerp(ShownColor, Color.Black, Stripes[i].Shade)));
    }

    private void CutShapes(Vector2 size)
    {
        DropShapes();
        var leaning = new SKMatrix(1, -Lean, Lean * size.Y / 2, 0, 1, 0, 0, 0, 1);
        var plate = RoundRect(new SKRect(0, 0, size.X, size.Y), Corner, IsLeaning ? leaning : SKMatrix.Identity);
        (_size, _shapes) = (size, new SKPath[Stripes.Length]);
        _shapes[0] = plate;
        for (var i = 1; i < Stripes.Length; i++)
        {
            using var stripe = RoundRect(new SKRect(size.X * Stripes[i].Start, -1, 2 * size.X + size.Y, size.Y + 1), 0, leaning);
            _shapes[i] = plate.Op(stripe, SKPathOp.Intersect) ?? new SKPath();
        }
    }

    private static SKPath RoundRect(SKRect area, float corner, SKMatrix matrix)
    {
        using var builder = new SKPathBuilder();
        builder.AddRoundRect(area, corner, corner);
        var path = builder.Detach();
        path.Transform(matrix);
        return path;
    }

    private void DropShapes()
    {
        foreach (var shape in _shapes) shape.Dispose();
        (_size, _shapes) = (default, []);
    }
}
