using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What the operator has changed and the arena does not know yet, by player.</summary>
public sealed class AdminUsersSceneResult
{
    /// <summary>From outside or out of a team, with the deck.</summary>
    public Dictionary<int, int> PlayersAddedToPool { get; } = [];

    /// <summary>From one deck to another.</summary>
    public Dictionary<int, int> PlayersMovedInPool { get; } = [];
    public Dictionary<int, ChangeTeamProperties> PlayersMovedToTeam { get; } = [];
    public List<int> PlayersRemovedFromPool { get; } = [];
    public List<int> PlayersRemovedFromGame { get; } = [];

    /// <summary>Null stands for no package.</summary>
    public Dictionary<int, int?> PlayersUpsellsAssignment { get; } = [];

    /// <summary>Null stands for no gun.</summary>
    public Dictionary<int, int?> PlayersGunAssignment { get; } = [];

    public bool IsEmpty => PlayersAddedToPool.Count == 0 && PlayersMovedInPool.Count == 0 && PlayersMovedToTeam.Count == 0
        && PlayersRemovedFromPool.Count == 0 && PlayersRemovedFromGame.Count == 0
        && PlayersUpsellsAssignment.Count == 0 && PlayersGunAssignment.Count == 0;

    public void Clear()
    {
        PlayersAddedToPool.Clear();
        PlayersMovedInPool.Clear();
        PlayersMovedToTeam.Clear();
        PlayersRemovedFromPool.Clear();
        PlayersRemovedFromGame.Clear();
        PlayersUpsellsAssignment.Clear();
        PlayersGunAssignment.Clear();
    }
}
