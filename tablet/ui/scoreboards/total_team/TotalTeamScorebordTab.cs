using System.Collections.Generic;
using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A cell for each team: two in the first row, the others in a second one.</summary>
public sealed class TotalTeamScorebordTab : TrvComponentWithModel<TotalTeamScoreboardSceneModel>
{
    public const int TeamsInFirstRow = 2;

    public IReadOnlyList<TeamView> Teams { get; set; } = [];
    public SceneObject SecondRow { get; set; } = null!;

    protected override void OnModelChanged(TotalTeamScoreboardSceneModel model)
    {
        var teams = model.Teams;
        Teams.ShowEach(teams, static (cell, team) => cell.UpdateValues(team));
        SecondRow.Active = teams.Count > TeamsInFirstRow;
    }
}
