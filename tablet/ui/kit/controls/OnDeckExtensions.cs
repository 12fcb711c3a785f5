using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The names of the decks.</summary>
public static class OnDeckExtensions
{
    /// <summary>In the order in which choices list them.</summary>
    public static readonly IReadOnlyList<KeyValuePair<string, OnDeckUsersFilterType>> OnDeckMap =
    [
        new("On Deck 1", OnDeckUsersFilterType.OnDeck1),
        new("On Deck 2", OnDeckUsersFilterType.OnDeck2),
        new("On Deck 3", OnDeckUsersFilterType.OnDeck3),
        new("On Deck 4", OnDeckUsersFilterType.OnDeck4),
    ];
}
