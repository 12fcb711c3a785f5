using System.Numerics;
using Engine;
using Engine.UI;
using SkiaSharp;

namespace Vorbelkantis.UI;

/// <summary>A drawing in two colours, from SVG path data: a fill and a line in its own colour, and a light body over them.</summary>
public sealed class Emblem
{
    /// <summary>The side of the square that the paths are drawn in.</summary>
    public const float Grid = 48;

    private const float LineWidth = 3, EdgeWidth = 0.8f;

    private readonly SKPath? _tint, _line, _body;

    public Emblem(string name, Color color, string? tint = null, string? line = null, string? body = null)
    {
        (Color, _tint, _line, _body) = (color, Parse(tint), Parse(line), Parse(body));
        Sprite = new Sprite(name, new Vector2(Grid), (canvas, size, _) =>
        {
            canvas.Save();
            canvas.Scale(size.X / Grid, size.Y / Grid);
            Draw(canvas, Color);
            canvas.Restore();
        });
    }

    public Color Color { get; }

    /// <summary>The emblem by itself, in its own colour whatever that of the image.</summary>
    public Sprite Sprite { get; }

    /// <summary>Draws it in units of its <see cref="Grid"/>; the body stays light in any colour.</summary>
    public void Draw(SKCanvas canvas, Color color)
    {
        if (_tint is not null) Fill(canvas, _tint, color);
        if (_line is not null) canvas.DrawPath(_line, Brush.Line(color, LineWidth));
        if (_body is not null) Fill(canvas, _body, Theme.Text);
    }

    // the edge rounds the corners
    private static void Fill(SKCanvas canvas, SKPath path, Color color)
    {
        canvas.DrawPath(path, Brush.Fill(color));
        canvas.DrawPath(path, Brush.Line(color, EdgeWidth));
    }

    private static SKPath? Parse(string? data)
    {
        if (data is null) return null;
        var path = SKPath.ParseSvgPathData(data);
        path.FillType = SKPathFillType.EvenOdd;
        return path;
    }
}
