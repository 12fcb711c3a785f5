/*
 * Shares one result object among all queries until the data is given up. The first query stores
 * the result and sends the request; the answer is converted into local collections, which are then
 * published together and reported through the result. Reconnection, Deactivate and a fault drop
 * the stored result, so the next query starts over. The result's identity also tells late answers
 * from current ones.
 */
using System;
using System.Collections.Generic;
using System.Threading;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;

namespace Zorvex.CorranCustomer;

/// <summary>Fetches the arena's players at the first query and answers all others from memory.</summary>
public sealed class ArenaPlayersServiceImpl : ReloadedOnReconnection, IActivableArenaPlayersService
{
    /// <summary>
    /// Guards the replacement of the result and the map, which belong together.
    /// </summary>
    private readonly Lock _getPlayersResultSyncLock = new();
    /// <summary>
    /// Set while a request is under way as well as after its answer; null makes the next query send
    /// one.
    /// </summary>
    private GetPlayersResultImpl? _playerServiceResult;
    private Dictionary<int, ArenaPlayerInfo> _idToPlayer = [];

    public IGetPlayersResult GetAllPlayers()
    {
        lock (_getPlayersResultSyncLock) return LoadPlayersIfRequired();
    }

    public IGetPlayersResult GetPlayersById(HashSet<int> playerIds)
    {
        if (playerIds.Count == 0)
            throw new ArgumentOutOfRangeException(nameof(playerIds), "Number of player ids should be more than zero");
        lock (_getPlayersResultSyncLock) return new GetPlayersByIdProcessor(this, playerIds).Process(LoadPlayersIfRequired());
    }

    /// <summary>
    /// Requests nothing yet; players are fetched only when somebody asks.
    /// </summary>
    public void Activate() => FollowConnection();

    public void Deactivate()
    {
        LeaveConnection();
        Forget();
    }

    /// <summary>
    /// Ids without a known player are left out, so the list can be shorter than the set: for 1, 2
    /// and 3 with only 2 known it has one entry.
    /// </summary>
    internal List<ArenaPlayerInfo> FindPlayersById(HashSet<int> playerIds)
    {
        var players = new List<ArenaPlayerInfo>();
        foreach (var id in playerIds)
            if (_idToPlayer.TryGetValue(id, out var player)) players.Add(player);
        return players;
    }

    /// <summary>The next query does the loading.</summary>
    protected override void Load() => Forget();

    private void Forget()
    {
        lock (_getPlayersResultSyncLock) (_playerServiceResult, _idToPlayer) = (null, []);
    }

    private GetPlayersResultImpl LoadPlayersIfRequired()
    {
        if (_playerServiceResult is not null) return _playerServiceResult;
        // Stored before the request goes out, so that its answer passes the IsForgotten check and
        // other queries meanwhile join this result instead of sending another request.
        var result = _playerServiceResult = new GetPlayersResultImpl();
        CorranGateway.Instance.Arena.GetPlayersInArena().AddListener(new AsyncListener<List<PlayerArenaProfileDto>>(
            profiles => OnGetPlayersInArenaSuccess(result, profiles), () => OnGetPlayersInArenaFault(result)));
        return result;
    }

    private void OnGetPlayersInArenaSuccess(GetPlayersResultImpl result, List<PlayerArenaProfileDto> profiles)
    {
        // Filled apart from the fields, so a half-converted list is not visible to queries.
        var players = new List<ArenaPlayerInfo>(profiles.Count);
        var idToPlayer = new Dictionary<int, ArenaPlayerInfo>(profiles.Count);
        FrameSlices.ForEach(
            profiles,
            profile => players.Add(idToPlayer[profile.Id] = profile.ConvertToArenaInfo()),
            () => OnConverted(result, players, idToPlayer));
    }

    private void OnConverted(GetPlayersResultImpl result, List<ArenaPlayerInfo> players, Dictionary<int, ArenaPlayerInfo> idToPlayer)
    {
        lock (_getPlayersResultSyncLock)
        {
            if (IsForgotten(result)) return;
            // The map has to be in place before the callbacks run, as they may look players up by
            // id.
            _idToPlayer = idToPlayer;
            result.FireCallbackOnLoaded(players);
        }
    }

    /// <summary>The next query tries again.</summary>
    private void OnGetPlayersInArenaFault(GetPlayersResultImpl result)
    {
        lock (_getPlayersResultSyncLock)
        {
            if (IsForgotten(result)) return;
            // Cleared before the error is reported, so a query made from an error callback sends a
            // new request instead of getting the failed result.
            _playerServiceResult = null;
            result.FireCallbackOnError();
        }
    }

    /// <summary>The answer to a query from before the register was given up must not end a newer one.</summary>
    private bool IsForgotten(GetPlayersResultImpl result) => result != _playerServiceResult;
}
