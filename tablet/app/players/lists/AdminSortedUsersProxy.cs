using System;
using System.Collections.Generic;
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Shows of the players those the operator looks for, in the order he chose; nobody before he chose.</summary>
public class AdminSortedUsersProxy : AdminUsersProxy
{
    /// <summary>Whom the operator has changed since he chose what to list, and where that has put them.</summary>
    private readonly Dictionary<int, (string?, int?, JoinedPlayerInGameStateDto)> _edited = [];

    private List<PlayerProxyWithUpsells> _players = [];
    private AdminUsersSortType _sortType;
    private OnDeckUsersFilterType _onDeckFilterType;
    private AdminUsersFilterType _filterType;
    private FilterUsersComparer? _filter;
    private string? _search;
    private bool _isOutdated;

    public AdminSortedUsersProxy(int arenaId) : base(arenaId) { }

    public AdminSortedUsersProxy(int arenaId, string? gameId, AdminUsersTeam[] teams) : base(arenaId, gameId, teams) { }

    public AdminSortedUsersProxy(int arenaId, Dictionary<int, List<PlayerInPoolDto>> pool) : base(arenaId, pool) { }

    public AdminSortedUsersProxy(int arenaId, ActiveGameDto game) : base(arenaId, game) { }

    public override int Count => Players.Count;

    public override bool IsAllDataDownload
    {
        get => throw new NotSupportedException();
        set => throw new NotSupportedException();
    }

    /// <summary>Sorted when somebody looks: a busy game changes the list many times before the next frame.</summary>
    private List<PlayerProxyWithUpsells> Players
    {
        get
        {
            if (!_isOutdated) return _players;
            _isOutdated = false;
            var found = _filter!.ApplyFilter(_filterType == AdminUsersFilterType.OnDeck ? PlayersInDeck(_onDeckFilterType) : Values);
            return _players = _edited.Count == 0 ? Sort(found) : KeepPlaces(found);
        }
    }

    public override T? GetValue<T>(int index) where T : default => Players[index] is T row ? row : default;

    /// <param name="onDeckFilterType">Counts only for the players on deck.</param>
    public void ApplySort(
        string? filter, AdminUsersFilterType filterType, OnDeckUsersFilterType onDeckFilterType, AdminUsersSortType sortType)
    {
        if ((filter, filterType, onDeckFilterType, sortType) != (_search, _filterType, _onDeckFilterType, _sortType)) DropKeptRows();
        _search = filter;
        _filter = filterType switch
        {
            AdminUsersFilterType.OnDeck => new FilterUsersFunctionComparer(filter, OnDeckFilter),
            AdminUsersFilterType.InGame => new FilterUsersFunctionComparer(filter, InGameFilter),
            AdminUsersFilterType.Deferred => new FilterUsersFunctionComparer(filter, DeferredFilter),
            AdminUsersFilterType.Finished => new FilterUsersFunctionComparer(filter, FinishedFilter),
            _ => new FilterUsersComparer(filter),
        };
        _filterType = filterType;
        _sortType = sortType;
        _onDeckFilterType = onDeckFilterType;
        FireDataUpdated();
    }

    /// <summary>
    /// For a player whom the operator has just changed: until the next choice no row moves or goes by that, since his next tap is on
    /// its way to what he saw before. Call it after the change: it remembers the place that the player has then.
    /// </summary>
    public void KeepRow(PlayerProxy player) => _edited[player.Id] = PlaceOf(player);

    /// <summary>Before something is done to all on the list: whom an edit has put elsewhere is not meant by that.</summary>
    public void DropKeptRows()
    {
        _edited.Clear();
        _players = [];
        OnDataUpdated();
    }

    /// <summary>Lists what the list before did, with each row where it was, before the operator's changes are repeated here.</summary>
    public void GoOnFrom(AdminSortedUsersProxy earlier)
    {
        // the pool has lists of its own
        if (earlier._filter is null) return;
        ApplySort(earlier._search, earlier._filterType, earlier._onDeckFilterType, earlier._sortType);
        _players = [.. earlier._players.Select(row => Find(row.Id)).OfType<PlayerProxyWithUpsells>()];
    }

    protected virtual bool DeferredFilter(PlayerProxy player) => false;

    protected virtual bool FinishedFilter(PlayerProxy player) => player.PlayerInGameState.IsFinished();

    protected virtual bool OnDeckFilter(PlayerProxy player) => string.IsNullOrEmpty(player.TeamId);

    protected virtual bool InGameFilter(PlayerProxy player) => !string.IsNullOrEmpty(player.TeamId);

    protected override void OnDataUpdated() => _isOutdated = _filter is not null;

    private List<PlayerProxyWithUpsells> Sort(IEnumerable<PlayerProxyWithUpsells> players) => (_sortType switch
    {
        AdminUsersSortType.FirstName => SortByName(players, player => player.FirstName),
        AdminUsersSortType.LastName => SortByName(players, player => player.LastName),
        AdminUsersSortType.Team => players.Order(new SortByTeamComparer(Teams)),
        AdminUsersSortType.GunId => players.Order(new SortByGunIdComparer()),
        _ => SortByName(players, player => player.Nickname),
    }).ToList();

    /// <summary>Players still come and go, but nobody changes places.</summary>
    private List<PlayerProxyWithUpsells> KeepPlaces(IEnumerable<PlayerProxyWithUpsells> found)
    {
        var newcomers = found.ToHashSet();
        var rows = _players.Where(player => newcomers.Remove(player) || IsKept(player)).ToList();
        // a newcomer's neighbours may be those who are only kept
        var sorted = Sort(rows.Concat(newcomers));
        for (var i = 0; i < sorted.Count; i++)
            if (newcomers.Contains(sorted[i])) rows.Insert(i == 0 ? 0 : rows.IndexOf(sorted[i - 1]) + 1, sorted[i]);
        return rows;
    }

    /// <summary>The arena has not placed the player elsewhere since, nor has the operator put him on another deck.</summary>
    private bool IsKept(PlayerProxyWithUpsells player) =>
        Find(player.Id) == player && _edited.TryGetValue(player.Id, out var place) && place == PlaceOf(player)
        && (_filterType != AdminUsersFilterType.OnDeck || !string.IsNullOrEmpty(player.TeamId) || player.WaitsOn(_onDeckFilterType));

    private static (string?, int?, JoinedPlayerInGameStateDto) PlaceOf(PlayerProxy player) =>
        (player.TeamId, player.DeckId, player.PlayerInGameState);

    /// <summary>Players without the name come last: they equal everybody, which would disorder the others.</summary>
    private static IEnumerable<PlayerProxyWithUpsells> SortByName(
        IEnumerable<PlayerProxyWithUpsells> players, Func<PlayerProxyWithUpsells, string?> name) =>
        players.OrderBy(player => name(player) is null).ThenBy(player => player, new SortByAlphanumComparer(name));
}
