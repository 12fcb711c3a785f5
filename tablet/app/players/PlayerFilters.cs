namespace Zorvex.CorranCustomer;

/// <summary>Which players of a list are shown.</summary>
public enum AdminUsersFilterType
{
    All, OnDeck, InGame, Deferred, Finished,
}

/// <summary>The decks of the pool; a value is the deck's id.</summary>
public enum OnDeckUsersFilterType
{
    OnDeck1 = 1, OnDeck2, OnDeck3, OnDeck4,
}

/// <summary>What a list of players is sorted by.</summary>
public enum AdminUsersSortType
{
    Nickname, FirstName, LastName, Team, GunId,
}

/// <summary>Which kind of players is shown.</summary>
public enum PlayerKindFilterType
{
    Velkan, Guest,
}
