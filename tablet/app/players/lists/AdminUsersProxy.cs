using System;
using System.Collections.Generic;
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Players of the pool and of one game. The list follows what the arena tells until it is disposed.</summary>
public abstract partial class AdminUsersProxy : CorranCustomerProxy, IDisposable
{
    private readonly OrderedDictionary<int, PlayerProxyWithUpsells> _playersMap = [];

    /// <summary>
    /// Whom the operator has deleted, and who is in a team that the list leaves out. Their rows follow the arena unseen, since it or the
    /// operator may bring them back.
    /// </summary>
    private readonly HashSet<int> _hidden = [];

    protected AdminUsersProxy(int arenaId)
    {
        ArenaId = arenaId;
        FollowArena();
    }

    protected AdminUsersProxy(int arenaId, string? gameId, AdminUsersTeam[] teams) : this(arenaId) => (GameId, Teams) = (gameId, teams);

    protected AdminUsersProxy(int arenaId, Dictionary<int, List<PlayerInPoolDto>> pool) : this(arenaId) => AddPool(pool);

    protected AdminUsersProxy(int arenaId, ActiveGameDto game) : this(arenaId)
    {
        GameId = game.Id;
        Teams = (game.Teams ?? []).Select(team => new AdminUsersTeam(team)).ToArray();
        AddTeams(game);
    }

    public AdminUsersTeam[] Teams { get; set; } = [];
    public int ArenaId { get; set; }

    /// <summary>The game whose notifications the list follows; null for a list of the pool alone.</summary>
    public string? GameId { get; set; }

    public override int Count => _playersMap.Count;

    public override bool IsAllDataDownload
    {
        get => true;
        set => throw new NotSupportedException();
    }

    public IEnumerable<PlayerProxyWithUpsells> Values => _playersMap.Values.Where(player => !_hidden.Contains(player.Id));

    /// <summary>With those who are hidden.</summary>
    public IEnumerable<PlayerProxyWithUpsells> Everybody => _playersMap.Values;

    /// <summary>
    /// Those who wait or are in a team, be it one that the list leaves out. Whom the operator has deleted is not among them.
    /// </summary>
    public IEnumerable<int> PlacedPlayerIds => _playersMap.Values
        .Where(player => !_hidden.Contains(player.Id) || !IsInListedTeam(player)).Select(player => player.Id);

    public override T? GetValue<T>(int index) where T : default => _playersMap.GetAt(index).Value is T row ? row : default;

    public IEnumerable<PlayerProxyWithUpsells> PlayersInTeam(string? teamId) => Values.Where(player => player.TeamId == teamId);

    public IEnumerable<PlayerProxyWithUpsells> PlayersInDeck(OnDeckUsersFilterType? deckType) =>
        deckType is { } deck ? Values.Where(player => player.WaitsOn(deck)) : Values;

    public int GetPlayersCountInTeam(string? teamId) => string.IsNullOrEmpty(teamId) ? 0 : PlayersInTeam(teamId).Count();

    public void ProcessAvailableTeam(string? teamId)
    {
        if (Array.Find(Teams, team => team.Id == teamId) is { } team)
            team.IsAvailable = GetPlayersCountInTeam(teamId) < team.MaxPlayers;
    }

    public void ProcessAvailableTeams()
    {
        foreach (var team in Teams) ProcessAvailableTeam(team.Id);
    }

    /// <summary>Adds the players of the game whom the list does not know yet.</summary>
    public void AddTeams(ActiveGameDto game)
    {
        foreach (var team in game.Teams ?? [])
            foreach (var player in team.Players ?? [])
                if (!_playersMap.ContainsKey(player.Profile.Id))
                    ShowIfListed(AddWithPackage(new PlayerProxyWithUpsells(player, team.Id)));
        FireDataUpdated();
    }

    /// <summary>Shows the players of each deck. Who waits on two stays on the first, and who is in a team stays there.</summary>
    public void AddPool(Dictionary<int, List<PlayerInPoolDto>> pool)
    {
        foreach (var (deckId, players) in pool)
            foreach (var player in players)
                if (!_playersMap.ContainsKey(player.Profile.Id))
                    AddWithPackage(new PlayerProxyWithUpsells(player)).UpdateDeck(deckId);
        FireDataUpdated();
    }

    public void AddPlayerToPool(PlayerProxyWithUpsells player)
    {
        Add(player);
        FireDataUpdated();
    }

    public void AddPlayerToPool(PlayerInPoolDto player, int deckId)
    {
        var row = _playersMap.GetValueOrDefault(player.Profile.Id);
        if (row is null) row = new PlayerProxyWithUpsells(player);
        else row.Update(player);
        Arrive(row, deckId > 0 ? deckId : null);
    }

    /// <summary>Deletes a player for the operator; the arena still has him.</summary>
    public void RemovePlayerFromPool(int playerId)
    {
        _hidden.Add(playerId);
        ProcessAvailableTeams();
        FireDataUpdated();
    }

    public PlayerProxyWithUpsells? Find(int playerId) => _hidden.Contains(playerId) ? null : _playersMap.GetValueOrDefault(playerId);

    public PlayerProxyWithUpsells? FindHidden(int playerId) =>
        _hidden.Contains(playerId) ? _playersMap.GetValueOrDefault(playerId) : null;

    /// <summary>An earlier record of the player makes way.</summary>
    protected void Add(PlayerProxyWithUpsells player)
    {
        _playersMap[player.Id] = player;
        _hidden.Remove(player.Id);
    }

    protected PlayerProxyWithUpsells AddWithPackage(PlayerProxyWithUpsells player)
    {
        player.UpdateUpsellPackage(_packages.GetAssignedPackageId(player.Id));
        Add(player);
        return player;
    }

    protected void RemoveAll() => _playersMap.Clear();
}
