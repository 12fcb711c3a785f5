using System;
using System.Collections.Generic;
using System.Linq;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The titles that a drop-down list shows, and the value behind each.</summary>
public sealed class ValueTitlesResolver<TValueType>(
    IReadOnlyDictionary<string, TValueType> titleToValue, List<string> sortedTitles, bool titleWithoutValueIsAllowed)
{
    /// <summary>Shows the titles in the order of the alphabet.</summary>
    public ValueTitlesResolver(IReadOnlyDictionary<string, TValueType> titleToValue, bool titleWithoutValueIsAllowed)
        : this(titleToValue, [.. titleToValue.Keys.Order()], titleWithoutValueIsAllowed) { }

    public List<string> GetSortedTitles() => sortedTitles;

    /// <summary>In the order of the dictionary, not that of the list.</summary>
    public IEnumerable<TValueType> GetValues() => titleToValue.Values;

    /// <inheritdoc cref="GetValues"/>
    public TValueType GetFirstValue() =>
        titleToValue.Count > 0 ? GetValues().First() : throw new InvalidOperationException("No elements satisfying the predicate!");

    public TValueType? GetValueByTitle(string title) =>
        titleWithoutValueIsAllowed ? titleToValue.GetValueOrDefault(title) : titleToValue[title];

    public TValueType? GetValueByIndex(int index) => GetValueByTitle(sortedTitles[index]);

    /// <summary>The first title of the value; null when it has none.</summary>
    public string? GetTitle(TValueType value) =>
        titleToValue.FirstOrDefault(entry => EqualityComparer<TValueType>.Default.Equals(entry.Value, value)).Key;

    /// <summary>Its place in the list; -1 when it is not there.</summary>
    public int GetIndex(TValueType value) => GetTitle(value) is { } title ? sortedTitles.IndexOf(title) : -1;
}
