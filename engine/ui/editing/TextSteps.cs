using System.Globalization;

namespace Engine.UI;

/// <summary>Finds the next whole character or word in a text.</summary>
internal static class TextSteps
{
    private enum Kind { Space, Letter, Sign }

    /// <summary>A letter with its accents, or a picture made of several characters, counts as one.</summary>
    public static int Next(string text, int at) => at >= text.Length ? text.Length : at + StringInfo.GetNextTextElementLength(text, at);

    public static int Previous(string text, int at)
    {
        var (before, next) = (0, 0);
        while (next < at) (before, next) = (next, Next(text, next));
        return before;
    }

    /// <summary>The start of the next word.</summary>
    public static int NextWord(string text, int at)
    {
        if (at >= text.Length) return text.Length;
        var kind = KindOf(text[at]);
        while (at < text.Length && KindOf(text[at]) == kind) at++;
        while (at < text.Length && KindOf(text[at]) == Kind.Space) at++;
        return at;
    }

    /// <summary>The start of this word, or of the one before.</summary>
    public static int PreviousWord(string text, int at)
    {
        while (at > 0 && KindOf(text[at - 1]) == Kind.Space) at--;
        if (at == 0) return 0;
        var kind = KindOf(text[at - 1]);
        while (at > 0 && KindOf(text[at - 1]) == kind) at--;
        return at;
    }

    public static (int Start, int End) WordAround(string text, int at)
    {
        if (text.Length == 0) return (0, 0);
        // the gap behind a word is also the one nearest to the right half of its last letter
        var kind = KindOf(text[at == text.Length || at > 0 && KindOf(text[at - 1]) == Kind.Letter ? at - 1 : at]);
        var (start, end) = (at, at);
        while (start > 0 && KindOf(text[start - 1]) == kind) start--;
        while (end < text.Length && KindOf(text[end]) == kind) end++;
        return (start, end);
    }

    private static Kind KindOf(char character) =>
        char.IsWhiteSpace(character) ? Kind.Space
        : char.IsLetterOrDigit(character) || char.IsSurrogate(character) || character is '_' or '\''
            || char.GetUnicodeCategory(character) is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark ? Kind.Letter
        : Kind.Sign;
}
