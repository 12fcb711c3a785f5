namespace Trevano.Utils;

/// <summary>Tests and compares texts.</summary>
public static class StringUtils
{
    public static bool IsNullOrWhiteSpace(string? value) => string.IsNullOrWhiteSpace(value);

    public static int ComareWithNumbers(string? item0, string? item1)
    {
        using var comparer = new NaturalComparer();
        return comparer.Compare(item0, item1);
    }

    public static int ComareWithNumbersTo(this string? item0, string? item1) => ComareWithNumbers(item0, item1);
}
