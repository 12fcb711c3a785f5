using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The teams whose totals are on show.</summary>
public sealed class TotalTeamScoreboardSceneModel(ScoreboardModel scoreboard) : TeamsScoreboardModel(scoreboard)
{
    /// <summary>The chosen ones, in the order of the game.</summary>
    public List<ActiveGameTeamInfo> Teams => TeamsInGame.FindAll(team => SelectedTeamsColors.Contains(TeamTypeToColor(team.Color)));
}
