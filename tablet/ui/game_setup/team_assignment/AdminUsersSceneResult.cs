using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The pending changes before a game. Who goes from a team to a deck counts as added to the pool.</summary>
public sealed class AdminUsersSceneResult : RosterChanges
{
    public List<int> PlayersRemovedFromGame { get; } = [];

    public override bool IsEmpty => base.IsEmpty && PlayersRemovedFromGame.Count == 0;

    public override void Clear()
    {
        base.Clear();
        PlayersRemovedFromGame.Clear();
    }
}
