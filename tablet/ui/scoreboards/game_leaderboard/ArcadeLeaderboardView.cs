using System.Collections.Generic;
using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The best players of a continuous game, over those who finished last.</summary>
public sealed class ArcadeLeaderboardView : TrvComponent
{
    public IReadOnlyList<LeaderbordPlayerItemView> TopFivePlayerViews { get; set; } = [];
    public SceneObject LatestPlayersHeader { get; set; } = null!;
    public IReadOnlyList<LeaderbordPlayerItemView> OtherPlayerViews { get; set; } = [];
}
