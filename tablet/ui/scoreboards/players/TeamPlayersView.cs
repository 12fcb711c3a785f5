using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players of one team under its name.</summary>
public sealed class TeamPlayersView : TrvComponent
{
    public Text Title { get; set; } = null!;
    public PlayersScoreboardPlayersScrollRectAdapter ScrollAdapter { get; set; } = null!;
}
