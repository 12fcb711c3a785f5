using System.Collections.Generic;
using System.Numerics;
using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Fills its rectangle with a grid of hexagons, a share of which shine at a time.</summary>
public sealed class HexFullScreenAnimationComponent(Template cell) : TrvComponent
{
    private const float HorizontalOffset = 9, VerticalOffset = 10;

    /// <summary>The share of the places that shine at the same time.</summary>
    public float HexDensity { get; init; } = 0.7f;

    /// <summary>Makes the cells; they shine whenever the object is shown.</summary>
    public void StartAnimation()
    {
        var first = MakeCell();
        var (width, height) = (first.Width, first.Height);
        var rows = (int)(Rect.Height / (height + VerticalOffset)) - 1;
        var columns = (int)(Rect.Width / (width / 1.5f + HorizontalOffset)) - 3;
        var origin = new Vector2(
            -(columns - 1) * (width * 0.75f + HorizontalOffset) / 2,
            -(height * rows + VerticalOffset * (rows - 1)) / 2 + (rows % 2 == 0 ? height / 4 : 0));

        List<ShineHexComponent> cells = [first];
        while (cells.Count < (int)(HexDensity * rows * columns)) cells.Add(MakeCell());
        foreach (var made in cells) made.SetData(HorizontalOffset, VerticalOffset, origin);
        ShineField.Light(cells, columns, rows);
    }

    private ShineHexComponent MakeCell() => cell.Make(Host).Get<ShineHexComponent>()!;
}
