using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>The players who wait for a game, by deck.</summary>
public interface IPlayersPoolEndpoint
{
    Signal<PlayerAddedToPoolNotification> PlayerAddedToPool { get; }
    Signal<PlayerRemovedFromPoolNotification> PlayerRemovedFromPool { get; }
    Signal<GunAssignmentChangedInPoolNotification> GunAssignmentChanged { get; }

    AsyncCall<Dictionary<int, List<PlayerInPoolDto>>> GetPlayersInPool();
    EmptyAsyncCall DeletePlayersFromPool(List<int> playerIds);
    /// <summary>The response counts the changes of packages that were refused.</summary>
    AsyncCall<ManagePlayersResponse> ManagePlayers(
        string gameId, List<int> playersToRemoveFromPool, List<int> playersToRemoveFromGame,
        Dictionary<int, int> playersToAddInPool, Dictionary<int, int> playersToMoveInPool,
        Dictionary<int, string> playersToAddTeam, Dictionary<int, ChangeTeamPropertiesDto> playersToChangeTeam,
        Dictionary<int, int?> playersToAssignedUpsellPackages, Dictionary<int, int?> playerIdToAssignedGunId);
    /// <summary>The response counts the changes of packages that were refused.</summary>
    AsyncCall<ManagePlayersResponse> ManageOnDeckPlayers(
        List<int> playersToRemoveFromPool, Dictionary<int, int> playersToAddInPool,
        Dictionary<int, int> playersToMoveInPool, Dictionary<int, int?> playersToAssignedUpsellPackages,
        Dictionary<int, int?> playerIdToAssignedGunId);
    EmptyAsyncCall EnterPlayerToArena(int playerId, int deckId);
    EmptyAsyncCall AddPlayersToPool(List<int> playerIds, int deckId);
    EmptyAsyncCall DistributeGunsInDeck(int deckId, List<string> armoryIds);
    /// <summary>The server acts on it but never answers.</summary>
    EmptyAsyncCall ChangePlayersAvatar(int playerId);
}
