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
        var areAllKept = true;
        var placed = changes.PlayersAddedInDeck.Keys.Union(changes.PlayersMovedInDeck.Keys).Union(changes.PlayersRemovedFromPool);
        foreach (var playerId in placed)
            areAllKept &= !playersInGame.Exists(player => player.Profile.Id == playerId) && RepeatMove(earlier, playerId);
        return Equipment.Repeat(earlier.Equipment) && areAllKept;
    }

    private bool RepeatMove(OnDeckUsersSceneModel earlier, int playerId)
    {
        var (place, plan) = (PlaceInArena(playerId), earlier._playerIdToModel.GetValueOrDefault(playerId));
        return place.RepeatMove(earlier.PlaceInArena(playerId), RosterPlace.Of(plan), () =>
        {
            if (plan?.DeckId is { } deckId) AddPlayerToPool(plan, deckId, isDirty: true, addToPool: place.DeckId is null);
            else RemovePlayerFromPool(playerId, isDirty: true);
        });
    }

    private RosterPlace PlaceInArena(int playerId) => new(null, _arenaDeckIds.GetValueOrDefault(playerId));
}
