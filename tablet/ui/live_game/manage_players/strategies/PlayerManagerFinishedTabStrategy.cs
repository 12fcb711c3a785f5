using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players whose game is over.</summary>
public sealed class PlayerManagerFinishedTabStrategy()
    : PlayerManagerActionStrategy<GameActiveManagePlayersResetState>(Icon.Restart, "Reset");
