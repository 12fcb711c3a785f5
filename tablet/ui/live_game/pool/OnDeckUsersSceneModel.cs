using System.Collections.Generic;
using Trevano;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// The pool as it will be once the pending changes are applied; it lives from one load to the next. A dirty change is the
/// operator's and waits to be sent. Any other was reported by the arena, and replaces a pending one of its kind.
/// </summary>
public sealed partial class OnDeckUsersSceneModel(Dictionary<int, PlayerProxyWithUpsells> players) : DomainObject, IEquipmentModel
{
    private readonly Dictionary<int, PlayerProxyWithUpsells> _playerIdToModel = new(players);

    public OnDeckUsersSceneResult Result { get; } = new();

    public EquipmentPlan Equipment =>
        field ??= new EquipmentPlan(Result.PlayersGunAssignment, Result.PlayersUpsellsAssignment, () => _playerIdToModel.Values);

    /// <summary>Only while the changes are being sent.</summary>
    public ProgressInfo? Progress { get; set; }

    /// <summary>The link was lost since the pool was loaded.</summary>
    public bool MissesNews { get; set; }

    /// <summary>Those in the pool and those about to be added to it.</summary>
    public IReadOnlyDictionary<int, PlayerProxyWithUpsells> PlayerIdToModel => _playerIdToModel;

    /// <summary>The ids of those in the game, when that was last asked for.</summary>
    public List<int> ActivePlayers { get; set; } = [];

    /// <summary>The guns that the arena still counts as taken, although their players give them up.</summary>
    public List<int> UnassignedGunIds => Equipment.FreedGunIds;

    public bool IsAddedAndApplied(PlayerProxy player) => !Result.PlayersAddedInDeck.ContainsKey(player.Id);

    /// <summary>Puts a player into a deck: as a newcomer with <paramref name="addToPool"/>, else as a move.</summary>
    public void AddPlayerToPool(PlayerProxyWithUpsells? playerProxy, int targetDeckId, bool isDirty, bool addToPool)
    {
        if (playerProxy is null)
        {
            Logger.LogError("Player with is NULL. Unable to Move it");
            return;
        }
        if (_playerIdToModel.TryAdd(playerProxy.Id, playerProxy) && !isDirty) Equipment.Resume(playerProxy);
        AddPlayerToPool(playerProxy.Id, targetDeckId, isDirty, addToPool);
    }

    /// <inheritdoc cref="AddPlayerToPool(PlayerProxyWithUpsells, int, bool, bool)"/>
    public void AddPlayerToPool(int playerId, int targetDeckId, bool isDirty, bool addToPool)
    {
        if (isDirty) (addToPool ? Result.PlayersAddedInDeck : Result.PlayersMovedInDeck)[playerId] = targetDeckId;
        else
        {
            ClearDataAboutPlayer(playerId);
            _arenaDeckIds[playerId] = targetDeckId;
        }

        // a pending addition outlasts the arena's news, so its deck is where the player will be
        var deckId = isDirty ? targetDeckId : Result.PlayersAddedInDeck.GetValueOrDefault(playerId, targetDeckId);
        if (_playerIdToModel.TryGetValue(playerId, out var player)) PutIntoDeck(player, deckId);
        SetChanged();
    }

    public void RemovePlayerFromPool(PlayerProxyWithUpsells? playerProxy, bool isDirty)
    {
        if (playerProxy is null) Logger.LogError("Player with is NULL. Unable to Remove it");
        else RemovePlayerFromPool(playerProxy.Id, isDirty);
    }

    public void RemovePlayerFromPool(int playerId, bool isDirty)
    {
        if (!isDirty) Equipment.SetAside(playerId);
        // a package or a gun sent for him would stay reserved for somebody who has left
        Result.Forget(playerId);
        if (isDirty) Result.PlayersRemovedFromPool.Add(playerId);
        else _arenaDeckIds.Remove(playerId);
        if (_playerIdToModel.Remove(playerId, out var player)) PutIntoDeck(player, null);
        SetChanged();
    }

    /// <summary>Drops the player's pending move and pending removal.</summary>
    public void ClearDataAboutPlayer(int playerId)
    {
        Result.PlayersMovedInDeck.Remove(playerId);
        Result.PlayersRemovedFromPool.Remove(playerId);
    }

    public void ChangeUpsellAssignment(int playerId, int? upsellpackageId, bool isDirty)
    {
        if (isDirty) Result.PlayersUpsellsAssignment[playerId] = upsellpackageId;
        else Result.PlayersUpsellsAssignment.Remove(playerId);
        if (_playerIdToModel.TryGetValue(playerId, out var player))
        {
            player.UpdateUpsellPackage(upsellpackageId);
            player.SetChanged();
        }
        SetChanged();
    }

    public void ChangeGunAssignment(int playerId, int? gunId, bool isDirty)
    {
        if (!_playerIdToModel.TryGetValue(playerId, out var player)) return;
        if (isDirty) Equipment.ChangeGun(player, gunId);
        else
        {
            Equipment.ForgetGun(playerId);
            player.AssignedGunIdForPlayerInPool = gunId;
            player.SetChanged();
        }
        SetChanged();
    }

    public void ChangeGunConnection(IGunInfo gunInfo)
    {
        foreach (var player in _playerIdToModel.Values)
            if (player.AssignedGunIdForPlayerInPool == gunInfo.Id) player.SetChanged();
    }
}
