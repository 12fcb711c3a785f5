using System;
using System.Text.RegularExpressions;

namespace Zorvex.CorranCustomer;

/// <summary>What somebody typed to search for: a pattern, or plain text where it is none. Upper and lower case are the same.</summary>
public sealed class SearchText
{
    private static readonly TimeSpan TimeLimit = TimeSpan.FromMilliseconds(100);

    private readonly string _text;
    private Regex? _pattern;

    public SearchText(string? text)
    {
        _text = text ?? "";
        try
        {
            _pattern = new Regex(_text, RegexOptions.IgnoreCase, TimeLimit);
        }
        catch (ArgumentException)
        {
            // half-typed brackets are no reason to show nobody
        }
    }

    /// <summary>Whether the text stands anywhere in the value. May be asked on any thread.</summary>
    public bool IsIn(string? value)
    {
        value ??= "";
        try
        {
            if (_pattern is { } pattern) return pattern.IsMatch(value);
        }
        catch (RegexMatchTimeoutException)
        {
            _pattern = null; // the next value would take as long
        }

        return value.Contains(_text, StringComparison.CurrentCultureIgnoreCase);
    }
}
