using System;
using System.Linq;

namespace Practice.Arena.Control;

/// <summary>One form of a control command. In its usage CAPITALS are values and [brackets] may be left out.</summary>
internal sealed record Command(string Usage, string Help, Func<Words, string> Run)
{
    private readonly string[] _pattern = Usage.Split(' ');

    public string Name => _pattern[0];

    public bool Fits(string[] words) =>
        words.Length >= _pattern.Count(part => part[0] != '[')
        && (words.Length <= _pattern.Length || Usage.EndsWith("...", StringComparison.Ordinal))
        && _pattern.Zip(words, (part, word) => !char.IsLower(part[0]) || part == word).All(fits => fits);
}
