/*
 * Shows a team's name, score and colour, and reports taps and ticks. The layout sets the parts
 * before OnStart connects them; a view without a toggle can be selected but not ticked.
 */
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>A team's name and total, as a tab or as a tile that can be ticked as the winner.</summary>
public sealed class TeamScoreView : TrvComponentWithModel<TeamsScore.TeamModel>
{
    public Signal<TeamsScore.TeamModel> TeamSelected { get; } = new();
    public Signal<bool> TeamSelectedForManualWin { get; } = new();

    public Button selectTeamButton { get; set; } = null!;
    public TeamTint image { get; set; } = null!;
    public Text nameText { get; set; } = null!;
    public Text scoreText { get; set; } = null!;
    public Toggle? toggle { get; set; }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(selectTeamButton.Clicked, () => TeamSelected.Raise(Model!));
        if (toggle is null) return;
        // A tap anywhere on the tile works the checkbox too.
        Listen(selectTeamButton.Clicked, toggle.OnSubmit);
        Listen(toggle.ValueChanged, OnTicked);
    }

    protected override void OnModelChanged(TeamsScore.TeamModel model)
    {
        image.Show(model.Color);
        (nameText.Value, scoreText.Value) = (model.TeamName, $"{model.Score}");
    }

    private void OnTicked(bool isOn)
    {
        // Stored before the signal, since the listener looks for the chosen team in the models.
        // Unticking passes here as well and clears the flag.
        Model!.SelectedForManualWin = isOn;
        TeamSelectedForManualWin.Raise(isOn);
    }
}
