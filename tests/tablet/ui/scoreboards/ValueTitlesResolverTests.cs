/*
 * Checks how ValueTitlesResolver maps between titles, their values and their places in a list,
 * both with the sorted list it makes itself and with a list given to it.
 */
using System.Collections.Generic;
using Xunit;
using Zorvex.CorranCustomer.UI.Components;

namespace Vorbelkantis.Tests.UI;

public sealed class ValueTitlesResolverTests
{
    /// <summary>
    /// Week and 7 days share the value 7 and stand apart, so that the tests can tell the
    /// dictionary's order from the sorted one.
    /// </summary>
    private static readonly Dictionary<string, int> Days = new() { ["Week"] = 7, ["All time"] = 999, ["Month"] = 30, ["7 days"] = 7 };

    [Fact]
    public void Places_are_those_of_the_list_and_a_value_has_its_first_title()
    {
        var titles = new ValueTitlesResolver<int>(Days, titleWithoutValueIsAllowed: false);
        Assert.Equal(["7 days", "All time", "Month", "Week"], titles.GetSortedTitles());
        // Place 1 of the sorted list is All time with 999, and the first value is the 7 of 7 days.
        Assert.Equal((999, 7), (titles.GetValueByIndex(1), titles.GetFirstValue()));
        // For 7 the title is Week, the first in the dictionary, so the place is 3 and not 0. A
        // value without a title has the place -1.
        Assert.Equal(("Week", 3, -1), (titles.GetTitle(7), titles.GetIndex(7), titles.GetIndex(1)));
        Assert.Throws<KeyNotFoundException>(() => titles.GetValueByTitle("Year"));
    }

    [Fact]
    public void A_given_list_may_have_titles_without_a_value_and_leave_values_out()
    {
        var titles = new ValueTitlesResolver<int>(Days, ["None", "Month"], titleWithoutValueIsAllowed: true);
        // None has no value and yields the default 0. The value 7 has titles, but none in the
        // given list, so its place is -1.
        Assert.Equal((0, 1, -1), (titles.GetValueByIndex(0), titles.GetIndex(30), titles.GetIndex(7)));
    }
}
