using System.Collections.Generic;
using System.Linq;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What the operator has changed about the players of a game and of the pool, and the arena does not know yet.</summary>
public abstract class RosterChanges
{
    /// <summary>With the deck.</summary>
    public Dictionary<int, int> PlayersAddedToPool { get; } = [];
    /// <summary>With the new deck.</summary>
    public Dictionary<int, int> PlayersMovedInPool { get; } = [];
    /// <summary>The old team of a player from the pool is the empty text.</summary>
    public Dictionary<int, ChangeTeamProperties> PlayersMovedToTeam { get; } = [];
    /// <summary>Null stands for no package.</summary>
    public Dictionary<int, int?> PlayersUpsellsAssignment { get; } = [];
    /// <summary>Null stands for no gun.</summary>
    public Dictionary<int, int?> PlayersGunAssignment { get; } = [];
    public List<int> PlayersRemovedFromPool { get; } = [];

    public virtual bool IsEmpty => PlayersAddedToPool.Count == 0 && PlayersMovedInPool.Count == 0 && PlayersMovedToTeam.Count == 0
        && PlayersUpsellsAssignment.Count == 0 && PlayersGunAssignment.Count == 0 && PlayersRemovedFromPool.Count == 0;

    public virtual void Clear()
    {
        PlayersAddedToPool.Clear();
        PlayersMovedInPool.Clear();
        PlayersMovedToTeam.Clear();
        PlayersUpsellsAssignment.Clear();
        PlayersGunAssignment.Clear();
        PlayersRemovedFromPool.Clear();
    }

    /// <summary>Sent for somebody who has left, a package would keep coins reserved and a gun would stay taken.</summary>
    public void ClearEquipment(int playerId)
    {
        PlayersUpsellsAssignment.Remove(playerId);
        PlayersGunAssignment.Remove(playerId);
    }

    /// <summary>Sends everything in one request, except moves that end in the team where they began.</summary>
    public AsyncCall<ManagePlayersResponse> Send(string gameId, List<int> playersToRemoveFromGame)
    {
        var moves = PlayersMovedToTeam.Where(move => move.Value.OldTeam != (move.Value.NewTeam ?? "")).ToList();
        // the request gets copies, since it may outlast these changes
        return CorranGateway.Instance.PlayersPool.ManagePlayers(
            gameId,
            [.. PlayersRemovedFromPool],
            [.. playersToRemoveFromGame],
            new(PlayersAddedToPool),
            new(PlayersMovedInPool),
            moves.Where(move => move.Value.OldTeam == "").ToDictionary(move => move.Key, move => move.Value.NewTeam!),
            moves.Where(move => move.Value.OldTeam != "").ToDictionary(move => move.Key, move => Convert(move.Value)),
            new(PlayersUpsellsAssignment),
            new(PlayersGunAssignment));
    }

    private static ChangeTeamPropertiesDto Convert(ChangeTeamProperties move) => new() { OldTeam = move.OldTeam, NewTeam = move.NewTeam };
}
