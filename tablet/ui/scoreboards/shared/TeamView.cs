using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The box of a team with its score.</summary>
public sealed class TeamView : TrvComponent
{
    public required Image BackgroundImage { get; init; }
    public required Text TeamText { get; init; }
    public required Text ScoreText { get; init; }

    public void UpdateValues(ActiveGameTeamInfo team)
    {
        BackgroundImage.Color = TeamColors.KnownOrWhite(team.Color);
        TeamText.Color = ScoreText.Color = TeamColors.InkOn(BackgroundImage.Color);
        TeamText.Value = team.Name;
        ScoreText.Value = $"{team.Score}";
    }
}
