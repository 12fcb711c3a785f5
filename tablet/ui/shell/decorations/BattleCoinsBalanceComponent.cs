using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows the arena's battle coins.</summary>
public sealed class BattleCoinsBalanceComponent : TrvComponent;
