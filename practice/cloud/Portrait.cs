/*
 * Draws a square picture of 5 by 5 cells inside a plain border, with the account id as the random
 * seed, so that the same id yields the same pattern and colour.
 */
using System;

namespace Practice.Cloud;

/// <summary>Draws a small mirrored pattern, different for every player, as a PNG file.</summary>
public static class Portrait
{
    private const int Cells = 5;
    private const int Border = 20;
    private const int CellSize = 40;
    private const int Side = Cells * CellSize + 2 * Border;

    private static readonly byte[] Background = [236, 238, 242];

    public static byte[] Of(int id)
    {
        var random = new Random(id);
        var pattern = random.Next();
        byte[] colour = [(byte)random.Next(60, 220), (byte)random.Next(60, 220), (byte)random.Next(60, 220)];
        return Png.Square(Side, (x, y) => IsSet(pattern, x, y) ? colour : Background);
    }

    private static bool IsSet(int pattern, int x, int y)
    {
        if (Math.Min(x, y) < Border || Math.Max(x, y) >= Side - Border)
            return false;

        var (column, row) = ((x - Border) / CellSize, (y - Border) / CellSize);
        // Columns 3 and 4 reuse the bits of columns 1 and 0, so only bits 0 to 14 matter. At x =
        // 190, y = 110 the cell is column 4, row 2, which reads bit 2, as column 0 does.
        return (pattern >> (Math.Min(column, Cells - 1 - column) * Cells + row) & 1) == 1;
    }
}
