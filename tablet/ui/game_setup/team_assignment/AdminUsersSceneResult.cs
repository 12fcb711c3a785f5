namespace Zorvex.CorranCustomer.UI;

/// <summary>The pending changes before a game. Who goes from a team to a deck counts as added to the pool.</summary>
public sealed class AdminUsersSceneResult : RosterChanges
{
    protected override bool IsAddition(RosterPlace? arena) => arena is not { TeamId: null };
}
