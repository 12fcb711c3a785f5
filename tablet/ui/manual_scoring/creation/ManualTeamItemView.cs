/*
 * Shows a team's name, head count and colour on its tile; 3 players with room for 8 read 3/8. The
 * layout must assign the texts and the tint before a model is shown.
 */
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The tile of a team that is being set up.</summary>
public sealed class ManualTeamItemView : TrvComponentWithModel<ManualTeamItemModel>
{
    public Button TeamButton { get; set; } = null!;
    public Text TeamName { get; set; } = null!;
    public Text MembersCount { get; set; } = null!;
    public TeamTint Background { get; set; } = null!;

    protected override void OnModelChanged(ManualTeamItemModel model)
    {
        TeamName.Value = model.TeamName;
        MembersCount.Value = $"{model.Players.Count}/{model.MaxPlayersCount}";
        Background.Show(model.TeamColor);
    }
}
