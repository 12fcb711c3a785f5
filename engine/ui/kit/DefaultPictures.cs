using System;
using System.Numerics;
using SkiaSharp;

namespace Engine.UI;

/// <summary>What stands where a picture is missing.</summary>
public static class DefaultPictures
{
    private static readonly SKPath Shoulders = SKPath.ParseSvgPathData("M8 100C8 78 22 69 50 69S92 78 92 100Z");

    /// <summary>A player without a picture: a bust that stands at the bottom of a dark ground.</summary>
    public static readonly Sprite Player = new("player-default", new Vector2(100), (canvas, size, _) =>
    {
        canvas.DrawRect(0, 0, size.X, size.Y, Brush.Fill(Theme.Raised));
        var scale = Math.Min(size.X, size.Y) / 100;
        canvas.Save();
        canvas.Translate(size.X / 2 - 50 * scale, size.Y - 100 * scale);
        canvas.Scale(scale);
        canvas.DrawOval(new SKRect(32, 18, 68, 61), Brush.Fill(Theme.Outline));
        canvas.DrawPath(Shoulders, Brush.Fill(Theme.Outline));
        canvas.Restore();
    });
}
