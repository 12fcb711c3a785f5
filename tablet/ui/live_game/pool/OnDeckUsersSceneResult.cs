using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator's changes to the pool that the arena does not know yet.</summary>
public sealed class OnDeckUsersSceneResult : RosterChanges
{
    public Dictionary<int, int> PlayersMovedInDeck => PlayersMovedInPool;
    public Dictionary<int, int> PlayersAddedInDeck => PlayersAddedToPool;
}
