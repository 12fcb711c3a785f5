using System.Globalization;
using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A team in the picker: the one that scores has a field for its score, each of the others is a button.</summary>
public sealed class TeamButtonsView : TrvComponentWithModel<TeamModel>
{
    public Signal<TeamModel> TeamSelected { get; } = new();

    /// <summary>With the team and the score that it should get.</summary>
    public Signal<string, int> ScoreEdited { get; } = new();

    public Button? selectTeamButton { get; set; }
    public Image image { get; set; } = null!;
    public Text scoreText { get; set; } = null!;
    public Text nameText { get; set; } = null!;
    public ScoreInput? scoreInput { get; set; }

    protected override void OnStart()
    {
        base.OnStart();
        if (selectTeamButton is not null) Listen(selectTeamButton.Clicked, OnSelectTeamButtonClicked);
        if (scoreInput is not null) Listen(scoreInput.Edited, OnScoreEdited);
    }

    protected override void OnModelChanged(TeamModel model)
    {
        image.Color = model.Color;
        nameText.Color = scoreText.Color = TeamColors.InkOn(model.Color);
        nameText.Value = model.Name;
        scoreText.Value = model.Score.ToString(CultureInfo.InvariantCulture);
        scoreInput?.Field.ShowOn(model.Color);
        scoreInput?.Show(model.Score);
    }

    private void OnSelectTeamButtonClicked() => TeamSelected.Raise(Model!);

    private void OnScoreEdited(int? typed)
    {
        if (Model is not null && typed is { } score) ScoreEdited.Raise(Model.TeamId, score);
    }
}
