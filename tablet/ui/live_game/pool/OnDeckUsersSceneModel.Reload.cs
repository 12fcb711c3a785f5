using System.Collections.Generic;
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

// What becomes of the pending changes when the pool is loaded again before they are applied.
public sealed partial class OnDeckUsersSceneModel
{
    /// <summary>The deck of each player as far as the arena knows, since his row shows the planned one.</summary>
    private readonly Dictionary<int, int?> _arenaDeckIds = players.ToDictionary(static row => row.Key, static row => row.Value.DeckId);

    /// <summary>
    /// Makes the pending changes of the model before on this freshly loaded one. False when some had to go, because the arena has
    /// done something else with their players or guns meanwhile.
    /// </summary>
    public bool RepeatChanges(OnDeckUsersSceneModel earlier, List<JoinedPlayerDto> playersInGame)
    {
        var changes = earlier.Result;
        var areAllKept = RepeatGuns(earlier);
        int[] placed = [.. changes.PlayersAddedInDeck.Keys.Union(changes.PlayersMovedInDeck.Keys).Union(changes.PlayersRemovedFromPool)];
        foreach (var playerId in placed)
            areAllKept &= !playersInGame.Exists(player => player.Profile.Id == playerId) && RepeatMove(earlier, playerId);
        foreach (var (playerId, packageId) in changes.PlayersUpsellsAssignment)
        {
            if (_playerIdToModel.ContainsKey(playerId)) ChangeUpsellAssignment(playerId, packageId, isDirty: true);
            else areAllKept = false;
        }
        return areAllKept;
    }

    private bool RepeatMove(OnDeckUsersSceneModel earlier, int playerId)
    {
        var plan = earlier._playerIdToModel.GetValueOrDefault(playerId);
        var (from, deckId) = (earlier._arenaDeckIds.GetValueOrDefault(playerId), _arenaDeckIds.GetValueOrDefault(playerId));
        if (deckId == plan?.DeckId) return true;
        if (deckId != from) return from == plan?.DeckId;

        if (plan?.DeckId is { } target) AddPlayerToPool(plan, target, isDirty: true, addToPool: deckId is null);
        else RemovePlayerFromPool(playerId, isDirty: true);
        return true;
    }

    private bool RepeatGuns(OnDeckUsersSceneModel earlier)
    {
        var areAllKept = true;
        foreach (var (playerId, gunId) in earlier.Result.PlayersGunAssignment)
        {
            if (!_playerIdToModel.TryGetValue(playerId, out var player)) areAllKept = false;
            else if (player.GunId == earlier.Equipment.GetFreedGunId(playerId)) Equipment.ChangeGun(player, gunId);
            else areAllKept &= player.GunId == gunId;
        }
        return Equipment.WithdrawBrokenPromises() is [] && areAllKept;
    }
}
