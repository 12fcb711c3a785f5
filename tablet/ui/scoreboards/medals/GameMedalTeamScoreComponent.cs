/*
 * Shows a team's score on a plate of its colour, or a dark plate without a score when the team is
 * not active.
 */
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A team's final score on its colour.</summary>
public sealed class GameMedalTeamScoreComponent : TrvComponentWithModel<GameMedalTeamScoreModel>
{
    private static readonly Color kDisableColor = Color.FromBytes(24, 33, 38);

    public Image Plate { get; set; } = null!;
    public Text ScoreText { get; set; } = null!;

    protected override void OnModelChanged(GameMedalTeamScoreModel model)
    {
        // Comes first, as the colour of the text is picked to suit the plate.
        Plate.Color = model.IsActive ? model.TeamColor : kDisableColor;
        // Only hides the text; its value and colour are still set.
        ScoreText.Host.Active = model.IsActive;
        (ScoreText.Value, ScoreText.Color) = ($"{model.Score}", TeamColors.InkOn(Plate.Color));
    }
}
