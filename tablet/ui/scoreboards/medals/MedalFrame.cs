/*
 * Draws medals as vector shapes and hands them out as sprites. The constructor parses the
 * outlines, Around wraps an emblem in a sprite whose callback paints a kept picture, and Draw
 * makes that picture when a pixel size is first needed. Each sprite keeps its own pictures, while
 * the frame's paths are shared by the emblems put into it.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Engine.UI;
using SkiaSharp;
using Vorbelkantis.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The shape of a medal, from SVG path data.</summary>
public sealed class MedalFrame
{
    /// <summary>A window that is being resized asks for ever new ones.</summary>
    private const int MostSizes = 4;
    private const float Grid = 96, EmblemScale = 0.96f, RibbonAlpha = 0.55f, ShineAlpha = 0.1f;
    private static readonly SKPoint EmblemCorner = new(25, 20.5f);
    private static readonly SKPath Ribbon = SKPath.ParseSvgPathData("M24 60H72L78 92L67 87L59 96L52 76H44L37 96L29 87L18 92Z");
    private static readonly SKPath Light = SKPath.ParseSvgPathData("M0 0H96V20L0 62Z");

    private readonly SKPath _rim, _face, _shine;

    public MedalFrame(string rim, string face)
    {
        (_rim, _face) = (SKPath.ParseSvgPathData(rim), SKPath.ParseSvgPathData(face));
        // The slanted light is cut to the rim's outline, so that the shine does not spill over the
        // ribbon or the background.
        _shine = _rim.Op(Light, SKPathOp.Intersect);
    }

    /// <summary>The whole medal, in the emblem's colour. It is drawn once for each size: a dozen of them move at a time.</summary>
    public Sprite Around(Emblem emblem)
    {
        var bySize = new Dictionary<int, SKImage>();
        return new Sprite(emblem.Sprite.Name, new Vector2(Grid), (canvas, size, _) =>
        {
            var scale = canvas.TotalMatrix.ScaleX;
            // Pictures are kept by device pixels: a width of 200 at a scale of 1.5 needs one of
            // 300. At least one pixel is asked for, as a surface cannot be empty.
            var pixels = Math.Max(1, (int)MathF.Round(size.X * scale));
            if (!bySize.TryGetValue(pixels, out var picture))
            {
                // A fifth size drops all four kept pictures, and those still in use are drawn
                // again when next asked for.
                if (bySize.Count == MostSizes) Empty(bySize);
                picture = bySize[pixels] = Draw(emblem, pixels);
            }
            // Dividing by the scale cancels the canvas's own, so the picture is not stretched a
            // second time.
            canvas.DrawImage(picture, new SKRect(0, 0, pixels / scale, pixels / scale), SKSamplingOptions.Default);
        });
    }

    private SKImage Draw(Emblem emblem, int pixels)
    {
        using var surface = SKSurface.Create(new SKImageInfo(pixels, pixels));
        var canvas = surface.Canvas;
        canvas.Scale(pixels / Grid);
        // Later shapes cover earlier ones: the rim hides the ribbon's upper part, and the face
        // leaves only a ring of the rim.
        canvas.DrawPath(Ribbon, Brush.Fill(emblem.Color.WithAlpha(RibbonAlpha)));
        canvas.DrawPath(_rim, Brush.Fill(emblem.Color));
        canvas.DrawPath(_face, Brush.Fill(Theme.Panel));
        canvas.DrawPath(_shine, Brush.Fill(Color.White.WithAlpha(ShineAlpha)));
        // The emblem's point 24, 24 lands at 25 + 24 × 0.96 = 48.04 and 20.5 + 23.04 = 43.54,
        // about the middle of the face.
        canvas.Translate(EmblemCorner);
        canvas.Scale(EmblemScale);
        emblem.Draw(canvas, emblem.Color);
        return surface.Snapshot();
    }

    private static void Empty(Dictionary<int, SKImage> pictures)
    {
        // The pictures hold native memory, so they are disposed before the dictionary lets go of
        // them.
        foreach (var picture in pictures.Values) picture.Dispose();
        pictures.Clear();
    }
}
