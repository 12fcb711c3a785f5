/*
 * Answers requests about the pool of waiting players without keeping one. GetPlayersInPool builds
 * its decks from SimulatedPlayers on the spot, while the commands succeed and change nothing. A
 * caller that removes or moves a player therefore finds the pool as before when it asks again.
 * Outcomes are delivered through StubCorranEndpoint.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.Gateway.Simulated;

/// <summary>A pool with the same players in every deck.</summary>
public sealed class StubPlayersPoolEndpoint : StubCorranEndpoint, IPlayersPoolEndpoint
{
    /// <summary>
    /// This class raises none of these signals, even after a successful command, so a screen can't
    /// rely on them to show a change.
    /// </summary>
    public Signal<PlayerAddedToPoolNotification> PlayerAddedToPool { get; } = new();
    public Signal<PlayerRemovedFromPoolNotification> PlayerRemovedFromPool { get; } = new();
    public Signal<GunAssignmentChangedInPoolNotification> GunAssignmentChanged { get; } = new();

    /// <summary>
    /// The keys are the decks 1 to 4, and each deck gets its own 54 profiles with ids 100 to 153.
    /// The same id thus appears in four decks, as separate objects.
    /// </summary>
    public AsyncCall<Dictionary<int, List<PlayerInPoolDto>>> GetPlayersInPool() =>
        Succeed(Enumerable.Range(1, 4).ToDictionary(
            deck => deck,
            _ => SimulatedPlayers.CreateAll().Select(profile => new PlayerInPoolDto { Profile = profile }).ToList()));

    public EmptyAsyncCall DeletePlayersFromPool(List<int> playerIds) => Succeed();

    /// <summary>
    /// Whatever is passed in, the response is a new one without details about single players.
    /// </summary>
    public AsyncCall<ManagePlayersResponse> ManagePlayers(
        string gameId, List<int> playersToRemoveFromPool, List<int> playersToRemoveFromGame,
        Dictionary<int, int> playersToAddInPool, Dictionary<int, int> playersToMoveInPool,
        Dictionary<int, string> playersToAddTeam, Dictionary<int, ChangeTeamPropertiesDto> playersToChangeTeam,
        Dictionary<int, int?> playersToAssignedUpsellPackages, Dictionary<int, int?> playerIdToAssignedGunId) =>
        Succeed(new ManagePlayersResponse { Id = "" });

    public AsyncCall<ManagePlayersResponse> ManageOnDeckPlayers(
        List<int> playersToRemoveFromPool, Dictionary<int, int> playersToAddInPool,
        Dictionary<int, int> playersToMoveInPool, Dictionary<int, int?> playersToAssignedUpsellPackages,
        Dictionary<int, int?> playerIdToAssignedGunId) =>
        Succeed(new ManagePlayersResponse { Id = "" });

    public EmptyAsyncCall EnterPlayerToArena(int playerId, int deckId) => Succeed();

    public EmptyAsyncCall AddPlayersToPool(List<int> playerIds, int deckId) => Succeed();

    public EmptyAsyncCall DistributeGunsInDeck(int deckId, List<string> armoryIds) => Succeed();

    public EmptyAsyncCall ChangePlayersAvatar(int playerId) => Succeed();
}
