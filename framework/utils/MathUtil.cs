using System;
using System.Globalization;
using System.Linq;
using Engine;

namespace Trevano.Utils;

/// <summary>Chance and hexadecimal numbers.</summary>
public static class MathUtil
{
    public static bool RandomBool => RandomSource.Value > 0.5f;

    public static int RandomSign => RandomBool ? 1 : -1;

    public static int Sign(double value) => value >= 0 ? 1 : -1;

    /// <summary>Both ends included.</summary>
    public static int Random(int min, int max) => RandomSource.Range(min, max + 1);

    public static float Random(float min, float max) => RandomSource.Range(min, max + 0.0001f);

    /// <summary>A position whose chance is its share in the table; the draws beyond the total fall to the first position.</summary>
    public static int RandomWithProbabilityTable(int[] probabilityTable) =>
        Pick(total => RandomSource.Range(0, total + 2), 0, probabilityTable.Length - 1, probabilityTable);

    /// <inheritdoc cref="RandomWithProbabilityTable(int[])"/>
    public static int RandomWithProbabilityTable(Random random, int[] probabilityTable) =>
        RandomWithProbabilityTable(random, 0, probabilityTable.Length - 1, probabilityTable);

    /// <summary>The same among the positions from the first to the second, both included.</summary>
    public static int RandomWithProbabilityTable(Random random, int min, int max, int[] probabilityTable) =>
        Pick(total => random.Next(0, total + 1), min, max, probabilityTable);

    public static string IntToHex(uint crc) => crc.ToString("X", CultureInfo.InvariantCulture);

    public static uint HexToInt(string crc) =>
        uint.Parse(crc, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture);

    private static int Pick(Func<int, int> draw, int min, int max, int[] table)
    {
        if (max < min)
            return min;

        var drawn = draw(table[min..(max + 1)].Sum());
        for (var position = min; position <= max; position++)
        {
            if (drawn < table[position])
                return position;
            drawn -= table[position];
        }

        return min;
    }
}
