using System.Collections.Generic;
using System.Linq;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The pool as the operator wants it, in four lists that are searched and in order; it lives from one load to the next.</summary>
public sealed class OnDeckUsersSceneModel : RosterModel<OnDeckUsersSceneResult>, IObserver
{
    private OnDeckUsersFilterType _onDeckUsersFilterType = OnDeckUsersFilterType.OnDeck1;
    private Dictionary<OnDeckUsersFilterType, List<PlayerProxyWithUpsells>>? _decks;

    public OnDeckUsersSceneModel(AdminSortedUsersProxy players) : base(players)
    {
        UsersProxy = players;
        players.AddObserver(this);
    }

    public Signal<OnDeckUsersFilterType> OnDeckChanged { get; } = new();

    /// <summary>Those in the pool and those about to be added to it.</summary>
    public AdminUsersProxy UsersProxy { get; }

    /// <summary>The ids of those in the game, when that was last asked for.</summary>
    public List<int> ActivePlayers { get; set; } = [];

    /// <summary>Counts from the next <see cref="ApplySearchSort"/> on, as does <see cref="SortType"/>.</summary>
    public string? FilterName { get; set; }

    public AdminUsersSortType SortType { get; set; } = AdminUsersSortType.Nickname;

    /// <summary>The deck on show.</summary>
    public OnDeckUsersFilterType OnDeckFilterType
    {
        get => _onDeckUsersFilterType;
        set => OnDeckChanged.Raise(_onDeckUsersFilterType = value);
    }

    /// <summary>Made when somebody looks: a bulk edit or a burst of news must not sort the pool once for each player.</summary>
    public IReadOnlyDictionary<OnDeckUsersFilterType, List<PlayerProxyWithUpsells>> DeckToFilteredPlayers =>
        _decks ??= OnDeckExtensions.OnDeckMap.ToDictionary(static deck => deck.Value, deck => SearchSortOnDeck(deck.Value));

    public List<PlayerProxyWithUpsells> CurrentOnDeckPlayers => DeckToFilteredPlayers[OnDeckFilterType];

    public void ApplySearchSort()
    {
        _decks = null;
        SetChanged();
    }

    /// <summary>
    /// Drops what is planned for those who are in the game by now, since it would take them out again. False when there were some.
    /// </summary>
    public bool LeaveToGame(ActiveGameDto? game)
    {
        var players = game?.Teams.SelectMany(static team => team.Players).Select(static player => player.Profile.Id) ?? [];
        var dropped = players.Where(Result.ClearDataAboutPlayer).ToList();
        dropped.ForEach(Equipment.SetAside);
        return dropped.Count == 0;
    }

    void IObserver.OnObjectChanged(Observable observable) => ApplySearchSort();

    /// <summary>Players of one name keep their order whatever happens around them.</summary>
    private List<PlayerProxyWithUpsells> SearchSortOnDeck(OnDeckUsersFilterType deck) =>
    [
        .. new SearchText(FilterName).Find(UsersProxy.PlayersInDeck(deck), static player => player.Nickname)
            .Order(OnDeckUsersSceneExtentions.Comparers[SortType]).ThenBy(static player => player.Id),
    ];
}
