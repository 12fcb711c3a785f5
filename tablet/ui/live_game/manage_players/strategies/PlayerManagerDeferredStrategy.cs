using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players who have a team and wait to be let in.</summary>
public sealed class PlayerManagerDeferredStrategy() : PlayerManagerActionStrategy<GameActiveManagePlayersStartState>(Icon.Play, "Start");
