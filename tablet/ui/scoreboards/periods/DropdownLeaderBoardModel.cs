using System;
using System.Collections.Generic;
using System.Linq;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The weeks or the months that can be chosen, newest first, and the chosen one.</summary>
public sealed class DropdownLeaderBoardModel
{
    /// <param name="titleToDate">The first day of each period; at least one.</param>
    /// <param name="preselected">The period that begins on this day is chosen, else the newest.</param>
    public DropdownLeaderBoardModel(OrderedDictionary<string, DateTime> titleToDate, DateTime? preselected)
    {
        TitlesResolver = new ValueTitlesResolver<DateTime>(titleToDate, [.. titleToDate.Keys], titleWithoutValueIsAllowed: false);
        SelectedDate = titleToDate.Values.FirstOrDefault(date => date.Date == preselected?.Date, TitlesResolver.GetFirstValue());
    }

    public ValueTitlesResolver<DateTime> TitlesResolver { get; }
    public DateTime SelectedDate { get; private set; }
    public string SelectedTitle => TitlesResolver.GetTitle(SelectedDate)!;

    public void SelectDate(int index) => SelectedDate = TitlesResolver.GetValueByIndex(index);
}
