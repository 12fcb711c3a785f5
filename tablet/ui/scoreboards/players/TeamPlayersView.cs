using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players of one team under its name.</summary>
public sealed class TeamPlayersView : TrvComponent
{
    public required Text Title { get; init; }
    public required PlayersScoreboardPlayersScrollRectAdapter ScrollAdapter { get; init; }
}
