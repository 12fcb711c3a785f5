using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using System.Text.RegularExpressions;

namespace Zorvex.CorranCustomer;

/// <summary>What somebody typed to search for: it counts as plain text and, where it is one, as a pattern. Case is ignored.</summary>
public sealed class SearchText
{
    /// <summary>For a whole search, which runs on the main thread.</summary>
    private static readonly TimeSpan TimeLimit = TimeSpan.FromMilliseconds(100);

    private readonly string _text;
    private Regex? _pattern;
    private bool _wasSlow;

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

    /// <summary>Whether a text stands anywhere in a name, letter for letter. May be asked on any thread.</summary>
    public static bool IsPlainlyIn(string? text, string? name) =>
        (name ?? "").Contains(text ?? "", StringComparison.CurrentCultureIgnoreCase);

    /// <summary>The items whose name has the text in it. A pattern that takes too long twice is plain text from then on.</summary>
    public List<T> Find<T>(IEnumerable<T> items, Func<T, string?> nameOf)
    {
        var all = items.ToList();
        var start = Stopwatch.GetTimestamp();
        try
        {
            return all.FindAll(item => IsPlainlyIn(_text, nameOf(item)) || Matches(nameOf(item), start));
        }
        catch (RegexMatchTimeoutException)
        {
            // once may have been a stall of a busy machine, which says nothing about the pattern
            if (_wasSlow) _pattern = null;
            _wasSlow = true;
            return Find(all, nameOf);
        }
    }

    private bool Matches(string? name, long searchStart)
    {
        if (_pattern is null) return false;
        if (Stopwatch.GetElapsedTime(searchStart) > TimeLimit) throw new RegexMatchTimeoutException();
        return _pattern.IsMatch(name ?? "");
    }
}
