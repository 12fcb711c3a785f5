/*
 * Splits a command line at blanks and reads single words by index, with the command's name at
 * index 0. The typed readers throw an ArgumentException that quotes the word, but they do not
 * check that it exists, so optional words need Has, OrNull or the Whole overload with a fallback.
 */
using System;
using System.Globalization;
using System.Linq;

namespace Practice.Arena.Control;

/// <summary>The words of a control command, read as values; one that does not fit throws with what would.</summary>
internal sealed class Words(string line)
{
    private readonly string[] _words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    private enum Position { On, Off }

    /// <summary>
    /// Cuts the raw line, not the split words, so blanks inside the text survive: "say a  b" gives
    /// "a  b". The first word must be followed by a blank.
    /// </summary>
    public string AfterFirst => line.TrimStart()[(_words[0].Length + 1)..];

    public string this[int index] => _words[index];

    public bool Has(int index) => index < _words.Length;

    public string? OrNull(int index) => _words.ElementAtOrDefault(index);

    public bool Switch(int index) => Choice<Position>(index) == Position.On;

    public int Whole(int index, int otherwise) => Has(index) ? Whole(index) : otherwise;

    public int Whole(int index) => int.TryParse(this[index], CultureInfo.InvariantCulture, out var number)
        ? number
        : throw new ArgumentException($"{this[index]} is no whole number");

    /// <summary>
    /// Infinity and NaN can parse as doubles, hence the separate test for a finite value.
    /// </summary>
    public double Number(int index) =>
        double.TryParse(this[index], CultureInfo.InvariantCulture, out var number) && double.IsFinite(number) && number >= 0
            ? number
            : throw new ArgumentException($"{this[index]} is no number from 0 up");

    /// <summary>
    /// Names are compared first because Enum.Parse also accepts numbers, so "1" would otherwise
    /// pass as a choice.
    /// </summary>
    public T Choice<T>(int index) where T : struct, Enum => Enum.GetNames<T>().Contains(this[index], StringComparer.OrdinalIgnoreCase)
        ? Enum.Parse<T>(this[index], ignoreCase: true)
        : throw new ArgumentException($"{this[index]} is none of {string.Join(", ", Enum.GetNames<T>())}");
}
