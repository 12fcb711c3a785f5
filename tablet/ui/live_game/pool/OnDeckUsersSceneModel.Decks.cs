using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Zorvex.CorranCustomer.UI;

// The four lists as the screen shows them: searched and in order.
public sealed partial class OnDeckUsersSceneModel
{
    private OnDeckUsersFilterType _onDeckUsersFilterType = OnDeckUsersFilterType.OnDeck1;
    private SearchText _search = new(null);

    public Signal<OnDeckUsersFilterType> OnDeckChanged { get; } = new();

    public IReadOnlyDictionary<OnDeckUsersFilterType, List<PlayerProxyWithUpsells>> DeckToFilteredPlayers { get; } =
        OnDeckExtensions.OnDeckMap.ToDictionary(static deck => deck.Value, static _ => new List<PlayerProxyWithUpsells>());

    /// <summary>Counts from the next <see cref="ApplySearchSort"/> on, as does <see cref="SortType"/>.</summary>
    public string? FilterName { get; set; }

    public AdminUsersSortType SortType { get; set; } = AdminUsersSortType.Nickname;

    /// <summary>The deck on show.</summary>
    public OnDeckUsersFilterType OnDeckFilterType
    {
        get => _onDeckUsersFilterType;
        set => OnDeckChanged.Raise(_onDeckUsersFilterType = value);
    }

    public List<PlayerProxyWithUpsells> CurrentOnDeckPlayers => DeckToFilteredPlayers[OnDeckFilterType];

    /// <summary>Players of one name keep their order whatever happens around them.</summary>
    private Comparer<PlayerProxyWithUpsells> Order
    {
        get
        {
            var byName = OnDeckUsersSceneExtentions.Comparers[SortType];
            return Comparer<PlayerProxyWithUpsells>.Create(
                (x, y) => byName.Compare(x, y) is var order and not 0 ? order : x.Id.CompareTo(y.Id));
        }
    }

    public void ApplySearchSort()
    {
        _search = new SearchText(FilterName);
        foreach (var (deck, list) in DeckToFilteredPlayers) SearchSortOnDeck(list, deck);
        SetChanged();
    }

    private void SearchSortOnDeck(List<PlayerProxyWithUpsells> list, OnDeckUsersFilterType deck)
    {
        list.Clear();
        list.AddRange(Search(_playerIdToModel.Values.Where(player => player.DeckId == (int)deck)));
        list.Sort(Order);
    }

    /// <summary>Touches only this player's place: a bulk edit or a burst of news must not sort the pool once for each player.</summary>
    private void PutIntoDeck(PlayerProxyWithUpsells player, int? deckId)
    {
        ListOf(player.DeckId)?.RemoveAll(listed => listed.Id == player.Id);
        player.UpdateDeck(deckId);
        player.IsExtended = false;
        if (ListOf(deckId) is { } list && Search([player]).Count > 0) list.Insert(~list.BinarySearch(player, Order), player);
    }

    private List<PlayerProxyWithUpsells>? ListOf(int? deckId) =>
        deckId is { } id ? DeckToFilteredPlayers.GetValueOrDefault((OnDeckUsersFilterType)id) : null;

    private List<PlayerProxyWithUpsells> Search(IEnumerable<PlayerProxyWithUpsells> candidates) =>
        _search.Find(candidates, static player => player.Nickname);
}
