using System.Collections.Generic;
using System.Linq;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Knows of each player whom the operator has moved where the arena has him and where the operator wants him. What is sent follows
/// from that; who ends where he began is not part of it.
/// </summary>
public abstract class RosterChanges
{
    // no place at all is home: the arena has yet to hear of the player, or he is to be deleted
    private readonly Dictionary<int, (RosterPlace? Arena, RosterPlace? Wanted)> _moves = [];

    public IEnumerable<(int PlayerId, RosterPlace? Arena, RosterPlace? Wanted)> Moves =>
        _moves.Select(static move => (move.Key, move.Value.Arena, move.Value.Wanted));

    /// <summary>With the deck.</summary>
    public Dictionary<int, int> PlayersAddedToPool => FindMovesToDecks(areAdditions: true);
    /// <summary>With the new deck.</summary>
    public Dictionary<int, int> PlayersMovedInPool => FindMovesToDecks(areAdditions: false);
    /// <summary>The old team of a player from the pool is the empty text. Without a new one the arena chooses a deck.</summary>
    public Dictionary<int, ChangeTeamProperties> PlayersMovedToTeam => Moves
        .Where(static move => move.Wanted is { TeamId: not null } or { DeckId: null })
        .ToDictionary(
            static move => move.PlayerId,
            static move => new ChangeTeamProperties(move.Arena?.TeamId ?? "", move.Wanted!.Value.TeamId));
    public List<int> PlayersRemovedFromPool => FindDeleted(areInGame: false);
    public List<int> PlayersRemovedFromGame => FindDeleted(areInGame: true);
    /// <summary>Null stands for no package.</summary>
    public Dictionary<int, int?> PlayersUpsellsAssignment { get; } = [];
    /// <summary>Null stands for no gun.</summary>
    public Dictionary<int, int?> PlayersGunAssignment { get; } = [];

    public bool IsEmpty => _moves.Count + PlayersUpsellsAssignment.Count + PlayersGunAssignment.Count == 0;

    /// <summary>The arena has yet to hear of the player.</summary>
    public bool IsNewcomer(int playerId) => _moves.TryGetValue(playerId, out var move) && move.Arena is null;

    public RosterPlace? FindWantedPlace(int playerId) => _moves.GetValueOrDefault(playerId).Wanted;

    /// <param name="present">Where the player is on the screen, which is the arena's place for him unless he was moved here.</param>
    public RosterPlace? FindPlaceInArena(int playerId, RosterPlace? present) =>
        _moves.TryGetValue(playerId, out var move) ? move.Arena : present;

    /// <inheritdoc cref="FindPlaceInArena"/>
    public void Move(int playerId, RosterPlace? present, RosterPlace? wanted)
    {
        var arena = FindPlaceInArena(playerId, present);
        if (arena == wanted) _moves.Remove(playerId);
        else _moves[playerId] = (arena, wanted);
    }

    /// <summary>The arena has placed the player meanwhile: that is newer than what was planned for him.</summary>
    public bool ClearDataAboutPlayer(int playerId) => _moves.Remove(playerId);

    public void Clear()
    {
        _moves.Clear();
        PlayersUpsellsAssignment.Clear();
        PlayersGunAssignment.Clear();
    }

    /// <summary>Sends everything in one request. It gets copies, since it may outlast these changes.</summary>
    public AsyncCall<ManagePlayersResponse> Send(string gameId)
    {
        var moves = PlayersMovedToTeam.ToLookup(static move => move.Value.OldTeam == "");
        return CorranGateway.Instance.PlayersPool.ManagePlayers(
            gameId,
            PlayersRemovedFromPool,
            PlayersRemovedFromGame,
            PlayersAddedToPool,
            PlayersMovedInPool,
            moves[true].ToDictionary(static move => move.Key, static move => move.Value.NewTeam!),
            moves[false].ToDictionary(static move => move.Key, static move => Convert(move.Value)),
            new(PlayersUpsellsAssignment),
            new(PlayersGunAssignment));
    }

    /// <summary>Whether a player who gets a deck counts as added to the pool, and not as moved.</summary>
    protected virtual bool IsAddition(RosterPlace? arena) => arena is null;

    private static ChangeTeamPropertiesDto Convert(ChangeTeamProperties move) => new() { OldTeam = move.OldTeam, NewTeam = move.NewTeam };

    private Dictionary<int, int> FindMovesToDecks(bool areAdditions) => Moves
        .Where(move => move.Wanted is { TeamId: null, DeckId: not null } && IsAddition(move.Arena) == areAdditions)
        .ToDictionary(static move => move.PlayerId, static move => move.Wanted!.Value.DeckId!.Value);

    private List<int> FindDeleted(bool areInGame) =>
    [
        .. Moves.Where(move => move.Wanted is null && move.Arena is { TeamId: not null } == areInGame)
            .Select(static move => move.PlayerId),
    ];
}
