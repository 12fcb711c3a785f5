using System;
using System.Collections.Generic;
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Shows of the players those the operator looks for, in the order he chose; nobody before he chose.</summary>
public class AdminSortedUsersProxy : AdminUsersProxy
{
    private List<PlayerProxyWithUpsells> _players = [];
    private AdminUsersSortType _sortType;
    private OnDeckUsersFilterType _onDeckFilterType;
    private AdminUsersFilterType _filterType;
    private FilterUsersComparer? _filter;
    private bool _isOutdated, _isResting;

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
            if (!_isOutdated || _isResting) return _players;
            _isOutdated = false;
            return _players = FilterAndSort(_filter!);
        }
    }

    public override T? GetValue<T>(int index) where T : default => Players[index] is T row ? row : default;

    /// <param name="onDeckFilterType">Counts only for the players on deck.</param>
    public void ApplySort(
        string? filter, AdminUsersFilterType filterType, OnDeckUsersFilterType onDeckFilterType, AdminUsersSortType sortType)
    {
        _isResting = false;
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

    /// <summary>The rows keep their places, whatever happens to their players, until the list is sorted anew.</summary>
    public void Rest() => _isResting = true;

    protected virtual bool DeferredFilter(PlayerProxy player) => false;

    protected virtual bool FinishedFilter(PlayerProxy player) => player.PlayerInGameState.IsFinished();

    protected virtual bool OnDeckFilter(PlayerProxy player) => string.IsNullOrEmpty(player.TeamId);

    protected virtual bool InGameFilter(PlayerProxy player) => !string.IsNullOrEmpty(player.TeamId);

    protected override void OnDataUpdated() => _isOutdated = _filter is not null;

    private List<PlayerProxyWithUpsells> FilterAndSort(FilterUsersComparer filter)
    {
        var players = filter.ApplyFilter(_filterType == AdminUsersFilterType.OnDeck ? PlayersInDeck(_onDeckFilterType) : Values);
        return (_sortType switch
        {
            AdminUsersSortType.FirstName => SortByName(players, player => player.FirstName),
            AdminUsersSortType.LastName => SortByName(players, player => player.LastName),
            AdminUsersSortType.Team => players.Order(new SortByTeamComparer(Teams)),
            AdminUsersSortType.GunId => players.Order(new SortByGunIdComparer()),
            _ => SortByName(players, player => player.Nickname),
        }).ToList();
    }

    /// <summary>Players without the name come last: they equal everybody, which would disorder the others.</summary>
    private static IEnumerable<PlayerProxyWithUpsells> SortByName(
        IEnumerable<PlayerProxyWithUpsells> players, Func<PlayerProxyWithUpsells, string?> name) =>
        players.OrderBy(player => name(player) is null).ThenBy(player => player, new SortByAlphanumComparer(name));
}
