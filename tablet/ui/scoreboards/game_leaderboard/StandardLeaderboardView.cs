using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>All players of a game in one list.</summary>
public sealed class StandardLeaderboardView : TrvComponent
{
    public LeaderbordScoreboardScrollRectAdapter StandartScrollRectAdapter { get; set; } = null!;
}
