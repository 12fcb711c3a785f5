/*
 * Adds a sort dropdown to the search box. A change of the dropdown goes out as an index through
 * SortByCategoryIndex, while callers fill its entries and pick one by text. SearchInput and
 * SortMenu have to be set before OnStart, which begins listening to both.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>A <see cref="ISearchControl"/> with a choice of the order.</summary>
public interface ISearchSortControl : ISearchControl
{
    Signal<int> SortByCategoryIndex { get; }

    void UpdateSortMenuList(List<string> items);
    void SelectCategory(string item);
}

/// <inheritdoc cref="ISearchSortControl"/>
public sealed class SearchSortControl : SearchControl, ISearchSortControl
{
    public Signal<int> SortByCategoryIndex { get; } = new();

    public Dropdown SortMenu { get; set; } = null!;

    /// <summary>
    /// Needs a filled menu, because it indexes the options with the current value.
    /// </summary>
    public string SelectedItem => SortMenu.Options[SortMenu.Value].Text;

    public void UpdateSortMenuList(List<string> items) => SortMenu.SetOptions(items.Select(static item => new DropdownOption(item)));

    /// <summary>Puts the focus on the choice, also when it has no such entry.</summary>
    public void SelectCategory(string item)
    {
        for (var i = 0; i < SortMenu.Options.Count; i++)
        {
            // The comparison is exact and case-sensitive; of two equal entries the first is taken.
            if (SortMenu.Options[i].Text != item) continue;
            SortMenu.Value = i;
            break;
        }
        EventSystem.Current?.Select(SortMenu.Host);
    }

    protected override void OnStart()
    {
        // The base hooks up the text field; without this call Search and ClearSearch would stay
        // silent.
        base.OnStart();
        Listen(SortMenu.ValueChanged, OnSortChanged);
    }

    private void OnSortChanged(int index) => SortByCategoryIndex.Raise(index);
}
