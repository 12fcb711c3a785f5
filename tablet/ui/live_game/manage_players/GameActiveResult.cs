namespace Zorvex.CorranCustomer.UI;

/// <summary>The pending changes during a game. Who goes from a team to a deck counts as moved in the pool.</summary>
public sealed class GameActiveResult : RosterChanges;
