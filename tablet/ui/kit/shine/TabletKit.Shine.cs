using System.Numerics;
using Engine;
using Engine.UI;
using SkiaSharp;
using Zorvex.CorranCustomer.UI.Components;

namespace Vorbelkantis.UI;

public static partial class TabletKit
{
    private const float SquareSize = 160, SquareGap = 8, SquareCorner = 12, SquareAlpha = 0.12f;

    /// <summary>The hexagons' grid keeps away from the edges of its area, which therefore reaches beyond the screen.</summary>
    private const float HexagonOverhang = 200;

    private static readonly SKPath HexagonEdge = SKPath.ParseSvgPathData("M0 83L48 0H144L192 83L144 166H48Z");

    private static readonly Sprite ShiningHexagon =
        new("hexagon", new Vector2(192, 166), (canvas, _, color) => canvas.DrawPath(HexagonEdge, OnBackground(color)));

    private static readonly Sprite ShiningSquare = new("square", new Vector2(SquareSize), (canvas, size, color) => canvas.DrawRoundRect(
        SquareGap / 2, SquareGap / 2, size.X - SquareGap, size.Y - SquareGap, SquareCorner, SquareCorner, OnBackground(color)));

    /// <summary>Squares that light up and fade all over a landscape screen, by themselves. It has to be the screen's first part.</summary>
    public static SceneObject ShiningSquares(int count = 48)
    {
        var area = new SceneObject("squares").Over().EdgeToEdge();
        var squares = new ShineSquareComponent[count];
        for (var i = 0; i < count; i++)
        {
            var image = ShiningCell(ShiningSquare, anchor: Vector2.Zero);
            squares[i] = image.Host.Add(new ShineSquareComponent(image) { MaxAlpha = SquareAlpha });
            image.Host.SetParent(area);
        }
        return area.With(new SquareFieldComponent(squares));
    }

    /// <summary>Hexagons for the whole of a screen, with nothing behind them; they wait to be started.</summary>
    public static HexFullScreenAnimationComponent ShiningHexagons() => new SceneObject("hexagons")
        .Over(-HexagonOverhang, -HexagonOverhang, -HexagonOverhang, -HexagonOverhang)
        .Add(new HexFullScreenAnimationComponent(new Template(() =>
        {
            var image = ShiningCell(ShiningHexagon, anchor: new Vector2(0.5f));
            return image.Host.With(new ShineHexComponent(image));
        })));

    private static Image ShiningCell(Sprite shape, Vector2 anchor) => new SceneObject(shape.Name)
        .At(anchor, default, shape.NaturalSize)
        .Add(new Image { Sprite = shape, Color = Theme.Accent.WithAlpha(0), RaycastTarget = false });

    // the colour is mixed once and not for every pixel: a screen full of translucent cells would take longer than a frame lasts
    private static SKPaint OnBackground(Color color) => Brush.Fill(Color.Lerp(Theme.Background, color.WithAlpha(1), color.A));
}
