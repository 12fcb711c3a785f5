namespace Zorvex.CorranCustomer.UI;

/// <summary>The top line over the teams' cells.</summary>
public sealed class TotalTeamScoreboardSceneView : ScoreboardView
{
    public TotalTeamScorebordTab TotalTeamTab { get; set; } = null!;
}
