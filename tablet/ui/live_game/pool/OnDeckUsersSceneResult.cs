using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator's changes to the pool that the arena does not know yet, by the id of the player.</summary>
public sealed class OnDeckUsersSceneResult
{
    public Dictionary<int, int> PlayersMovedInDeck { get; } = [];
    public Dictionary<int, int> PlayersAddedInDeck { get; } = [];
    public List<int> PlayersRemovedFromPool { get; } = [];

    /// <summary>Null takes the package away.</summary>
    public Dictionary<int, int?> PlayersUpsellsAssignment { get; } = [];

    /// <summary>Null takes the gun away.</summary>
    public Dictionary<int, int?> PlayersGunAssignment { get; } = [];

    public bool IsEmpty => PlayersMovedInDeck.Count + PlayersAddedInDeck.Count + PlayersRemovedFromPool.Count
        + PlayersUpsellsAssignment.Count + PlayersGunAssignment.Count == 0;

    public void Forget(int playerId)
    {
        PlayersMovedInDeck.Remove(playerId);
        PlayersAddedInDeck.Remove(playerId);
        PlayersRemovedFromPool.Remove(playerId);
        PlayersUpsellsAssignment.Remove(playerId);
        PlayersGunAssignment.Remove(playerId);
    }

    public void Clear()
    {
        PlayersMovedInDeck.Clear();
        PlayersAddedInDeck.Clear();
        PlayersRemovedFromPool.Clear();
        PlayersUpsellsAssignment.Clear();
        PlayersGunAssignment.Clear();
    }
}
