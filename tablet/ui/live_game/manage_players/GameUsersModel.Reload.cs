using System.Collections.Generic;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

// What becomes of the pending changes when the players are loaded again before they are applied.
public sealed partial class GameUsersModel
{
    /// <summary>Of each player with a pending move, since his row shows the planned place.</summary>
    private readonly Dictionary<int, RosterPlace> _placesInArena = [];

    /// <summary>When the players were loaded.</summary>
    private readonly GameStateDto _gameState;

    /// <summary>Changes end with the state of the game that they were made in.</summary>
    public bool AppliesTo(ActiveGameInfo? game) => game?.GameId == GameId && game.State == _gameState;

    /// <summary>
    /// Makes the pending changes of the model before on this freshly loaded one. False when some had to go, because the arena has
    /// done something else with their players or guns meanwhile.
    /// </summary>
    public bool RepeatChanges(GameUsersModel earlier)
    {
        var areAllKept = true;
        foreach (var (playerId, from) in earlier._placesInArena)
        {
            var (player, plan) = (UsersProxy.Find(playerId), earlier.UsersProxy.Find(playerId));
            areAllKept &= RosterPlace.Of(player).RepeatMove(from, RosterPlace.Of(plan), () => Move(player, plan));
        }
        return Equipment.Repeat(earlier.Equipment) && areAllKept;
    }

    /// <param name="player">Null when he is yet to be added.</param>
    /// <param name="plan">His row in the list before; null when he was to be deleted.</param>
    private void Move(PlayerProxyWithUpsells? player, PlayerProxyWithUpsells? plan)
    {
        if (plan is null)
        {
            RemovePlayerFromPool(player!, isDirty: true);
            return;
        }
        player ??= AddFromArena(new PlayerProxyWithUpsells(plan, null), plan.DeckId ?? (int)OnDeckFilterType);
        if (plan.DeckId is { } deckId && deckId != player.DeckId) AddPlayerToPool(player, deckId, isDirty: true);
        if (plan.TeamId != player.TeamId) ChangePlayerTeam(player, plan.TeamId);
    }

    private void RememberPlace(PlayerProxy player) => _placesInArena.TryAdd(player.Id, RosterPlace.Of(player));
}
