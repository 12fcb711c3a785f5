using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The top line with the number of players, over one of the two ways to rank them.</summary>
public sealed class LeaderboardScoreboardSceneView : ScoreboardView
{
    public Text PlayersCount { get; set; } = null!;
    public StandardLeaderboardView Standard { get; set; } = null!;
    public ArcadeLeaderboardView Arcade { get; set; } = null!;
    public SceneObject NoPlayers { get; set; } = null!;

    public void ShowCount(int players)
    {
        PlayersCount.Value = $"{players}";
        NoPlayers.Active = players == 0;
    }
}
