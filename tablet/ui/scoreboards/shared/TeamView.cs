/*
 * Paints a team's box in its colour and writes its name and score into it.
 */
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The box of a team with its score.</summary>
public sealed class TeamView : TrvComponent
{
    public Image BackgroundImage { get; set; } = null!;
    public Text TeamText { get; set; } = null!;
    public Text ScoreText { get; set; } = null!;

    /// <summary>A new score catches the eye.</summary>
    public bool Pulses { get; init; }

    public void UpdateValues(ActiveGameTeamInfo team)
    {
        BackgroundImage.Color = TeamColors.KnownOrWhite(team.Color);
        // The ink is worked out from the background just set, so the background has to come first
        // for the texts to stand out from it.
        TeamText.Color = ScoreText.Color = TeamColors.InkOn(BackgroundImage.Color);
        TeamText.Value = team.Name;
        if (Pulses) ScoreText.PulseTo(team.Score);
        else ScoreText.Value = $"{team.Score}";
    }
}
