using System.Numerics;
using Engine;
using Engine.UI;
using SkiaSharp;
using Vorbelkantis.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The shape of a medal, from SVG path data.</summary>
public sealed class MedalFrame
{
    private const float Grid = 96, EmblemScale = 0.96f, RibbonAlpha = 0.55f, ShineAlpha = 0.1f;
    private static readonly SKPoint EmblemCorner = new(25, 20.5f);
    private static readonly SKPath Ribbon = SKPath.ParseSvgPathData("M24 60H72L78 92L67 87L59 96L52 76H44L37 96L29 87L18 92Z");
    private static readonly SKPath Light = SKPath.ParseSvgPathData("M0 0H96V20L0 62Z");

    private readonly SKPath _rim, _face, _shine;

    public MedalFrame(string rim, string face)
    {
        (_rim, _face) = (SKPath.ParseSvgPathData(rim), SKPath.ParseSvgPathData(face));
        _shine = _rim.Op(Light, SKPathOp.Intersect);
    }

    /// <summary>The whole medal, in the emblem's colour.</summary>
    public Sprite Around(Emblem emblem) => new(emblem.Sprite.Name, new Vector2(Grid), (canvas, size, _) =>
    {
        canvas.Save();
        canvas.Scale(size.X / Grid, size.Y / Grid);
        canvas.DrawPath(Ribbon, Brush.Fill(emblem.Color.WithAlpha(RibbonAlpha)));
        canvas.DrawPath(_rim, Brush.Fill(emblem.Color));
        canvas.DrawPath(_face, Brush.Fill(Theme.Panel));
        canvas.DrawPath(_shine, Brush.Fill(Color.White.WithAlpha(ShineAlpha)));
        canvas.Translate(EmblemCorner);
        canvas.Scale(EmblemScale);
        emblem.Draw(canvas, emblem.Color);
        canvas.Restore();
    });
}
