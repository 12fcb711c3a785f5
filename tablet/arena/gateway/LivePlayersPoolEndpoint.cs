/*
 * Sends requests about the pool of waiting players and their decks and guns, and turns the
 * server's pool notifications into signals. Simple operations end in success only on a result code
 * of Success, while the two large management requests hand their whole response to the caller.
 * Notifications come from the base class, which listens from start to release, and
 * OnNotificationReceived raises the signal that fits. No copy of the pool is kept here, so
 * listeners have to apply the changes to their own.
 */
using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>Asks the arena server and passes its notifications on.</summary>
public sealed class LivePlayersPoolEndpoint : LiveCorranEndpoint, IPlayersPoolEndpoint
{
    public Signal<PlayerAddedToPoolNotification> PlayerAddedToPool { get; } = new();
    public Signal<PlayerRemovedFromPoolNotification> PlayerRemovedFromPool { get; } = new();
    public Signal<GunAssignmentChangedInPoolNotification> GunAssignmentChanged { get; } = new();

    /// <summary>
    /// The map is handed on just as the response holds it, with no check of its content.
    /// </summary>
    public AsyncCall<Dictionary<int, List<PlayerInPoolDto>>> GetPlayersInPool() =>
        AsyncRequest(new EmptyOutRequest(GET_PLAYERS_IN_POOL), (GetPlayersInPoolResponse response) => response.Players);

    /// <summary>
    /// The list gets one common result: the call does not tell which player was the cause of a
    /// refusal.
    /// </summary>
    public EmptyAsyncCall DeletePlayersFromPool(List<int> playerIds) =>
        AsyncOperationRequest(new RemovePlayersFromPoolRequest { PlayerIds = playerIds });

    /// <summary>
    /// The maps are keyed by player id: an entry of 7 to 2 in playersToAddInPool asks for player 7
    /// to be added to deck 2. The maps for adding and moving have the same type, so swapping them
    /// compiles. A null package or gun id is sent as an entry with null, which is not the same as
    /// leaving the player out. Success only means that a response came, so its content must be
    /// read.
    /// </summary>
    public AsyncCall<ManagePlayersResponse> ManagePlayers(
        string gameId, List<int> playersToRemoveFromPool, List<int> playersToRemoveFromGame,
        Dictionary<int, int> playersToAddInPool, Dictionary<int, int> playersToMoveInPool,
        Dictionary<int, string> playersToAddTeam, Dictionary<int, ChangeTeamPropertiesDto> playersToChangeTeam,
        Dictionary<int, int?> playersToAssignedUpsellPackages, Dictionary<int, int?> playerIdToAssignedGunId) =>
        AsyncRequest<ManagePlayersResponse>(new ManagePlayersRequest
        {
            GameId = gameId,
            PlayersToRemoveFromPool = playersToRemoveFromPool,
            PlayersToRemoveFromGame = playersToRemoveFromGame,
            PlayerIdAddedToDeckId = playersToAddInPool,
            PlayerIdMovedToDeckId = playersToMoveInPool,
            PlayerIdAddedToTeamId = playersToAddTeam,
            PlayerIdMovedToTeamId = playersToChangeTeam,
            PlayerIdToAssignedUpsellPackageId = playersToAssignedUpsellPackages,
            PlayerIdToAssignedGunId = playerIdToAssignedGunId,
        });

    /// <summary>
    /// Works like ManagePlayers but has no game id, and so no removal from a game and no team
    /// changes.
    /// </summary>
    public AsyncCall<ManagePlayersResponse> ManageOnDeckPlayers(
        List<int> playersToRemoveFromPool, Dictionary<int, int> playersToAddInPool,
        Dictionary<int, int> playersToMoveInPool, Dictionary<int, int?> playersToAssignedUpsellPackages,
        Dictionary<int, int?> playerIdToAssignedGunId) =>
        AsyncRequest<ManagePlayersResponse>(new ManageOnDeckPlayersRequest
        {
            PlayersToRemoveFromPool = playersToRemoveFromPool,
            PlayerIdAddedToDeckId = playersToAddInPool,
            PlayerIdMovedToDeckId = playersToMoveInPool,
            PlayerIdToAssignedUpsellPackageId = playersToAssignedUpsellPackages,
            PlayerIdToAssignedGunId = playerIdToAssignedGunId,
        });

    public EmptyAsyncCall EnterPlayerToArena(int playerId, int deckId) =>
        AsyncOperationRequest(new EnterPlayerToArenaRequest { PlayerId = playerId, DeckId = deckId });

    public EmptyAsyncCall AddPlayersToPool(List<int> playerIds, int deckId) =>
        AsyncOperationRequest(new AddPlayersToPoolRequest { PlayerIds = playerIds, DeckId = deckId });

    public EmptyAsyncCall DistributeGunsInDeck(int deckId, List<string> armoryIds) =>
        AsyncOperationRequest(new DistributeGunsInDeckRequest { DeckId = deckId, ArmoryIds = armoryIds });

    /// <summary>
    /// Only the player is sent, so the new avatar is not chosen by the caller.
    /// </summary>
    public EmptyAsyncCall ChangePlayersAvatar(int playerId) =>
        AsyncOperationRequest(new ChangePlayersAvatarRequest { PlayerId = playerId });

    protected override void OnNotificationReceived(CorranCutomerNotification notification)
    {
        // Notifications of other kinds, such as those about games, come through the same client
        // and fall through here unanswered.
        switch (notification)
        {
            case PlayerAddedToPoolNotification added:
                PlayerAddedToPool.Raise(added);
                break;
            case PlayerRemovedFromPoolNotification removed:
                PlayerRemovedFromPool.Raise(removed);
                break;
            case GunAssignmentChangedInPoolNotification changed:
                GunAssignmentChanged.Raise(changed);
                break;
        }
    }
}
