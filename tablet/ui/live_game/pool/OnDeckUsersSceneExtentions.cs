/*
 * Ties each entry of the sort dropdown to a sort type, and each sort type to the comparer that
 * puts players in that order.
 */
using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The orders in which a deck can be listed.</summary>
public static class OnDeckUsersSceneExtentions
{
    /// <summary>In the order in which the choice lists them.</summary>
    public static readonly IReadOnlyList<KeyValuePair<string, AdminUsersSortType>> OnDeckSortTypes =
    [
        new("Velkan", AdminUsersSortType.Nickname),
        new("First Name", AdminUsersSortType.FirstName),
        new("Last Name", AdminUsersSortType.LastName),
    ];

    /// <summary>
    /// The model looks comparers up by key, so a type offered in OnDeckSortTypes without an entry
    /// here would throw when a deck is sorted.
    /// </summary>
    public static readonly IReadOnlyDictionary<AdminUsersSortType, SortByComparer> Comparers =
        new Dictionary<AdminUsersSortType, SortByComparer>
        {
            [AdminUsersSortType.Nickname] = new SortByAlphanumComparer(static player => player.Nickname ?? ""),
            [AdminUsersSortType.FirstName] = new SortByAlphanumComparer(static player => player.FirstName ?? ""),
            [AdminUsersSortType.LastName] = new SortByAlphanumComparer(static player => player.LastName ?? ""),
        };
}
