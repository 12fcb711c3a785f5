/*
 * Decides character by character what may enter a field, using the text so far only where the rule
 * depends on it. That text comes as a function because building it costs time, so the cheap tests
 * run first.
 */
using System;
using System.Globalization;

namespace Engine.UI;

/// <summary>Which characters a kind of content takes.</summary>
internal static class ContentRules
{
    public static bool IsMasked(ContentKind kind) => kind is ContentKind.Password or ContentKind.Pin;

    /// <summary>Returns the character, or '\0' to refuse it at this place.</summary>
    public static char Check(ContentKind kind, Func<string> text, int at, char character) => kind switch
    {
        ContentKind.WholeNumber or ContentKind.Pin => char.IsAsciiDigit(character) ? character : '\0',
        ContentKind.Decimal => Decimal(text, at, character),
        ContentKind.Email => char.IsWhiteSpace(character) || character == '@' && text().Contains('@') ? '\0' : character,
        ContentKind.Name => IsOfName(character) ? character : '\0',
        _ => character,
    };

    private static char Decimal(Func<string> text, int at, char character)
    {
        if (char.IsAsciiDigit(character)) return character;
        // A minus is taken only at the very start, and only once.
        if (character == '-') return at == 0 && !text().StartsWith('-') ? character : '\0';
        // Point and comma both become the culture's separator, once per text: where that is a
        // comma, "1.5" turns into "1,5" and a further point is refused.
        var point = CultureInfo.CurrentCulture.NumberFormat.NumberDecimalSeparator[0];
        // a keypad's point means the separator that people here write
        return character is '.' or ',' && !text().Contains(point, StringComparison.Ordinal) ? point : '\0';
    }

    /// <summary>
    /// Surrogates pass because TextEditor hands its filter only the first half of a pair.
    /// </summary>
    private static bool IsOfName(char character) =>
        char.IsLetter(character) || char.IsSurrogate(character) || character is ' ' or '-' or '\'' or '’' or '.'
        || char.GetUnicodeCategory(character) is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark;
}
