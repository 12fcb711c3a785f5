/*
 * Fills one row from its player model and reports what the operator does with it. The model's mode
 * flags decide whether the row offers the add button, the stepper or the checkbox. Edits and ticks
 * are written straight into the model, while AddScoreRequested and SelectionForManualWinChanged
 * tell the list about them.
 */
using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>A player in the ranking, with what can be done to his score at the moment.</summary>
public sealed class ManualScoringGamePlayerItemRenderer : TrvComponentWithModel<ManualScoringGamePlayerModel>
{
    public Signal<ManualScoringGamePlayerModel> AddScoreRequested { get; } = new();
    public Signal SelectionForManualWinChanged { get; } = new();

    public Button Card { get; set; } = null!;
    public Text RankText { get; set; } = null!;
    public ProfileImage ProfileImage { get; set; } = null!;
    public Image Background { get; set; } = null!;
    public Text NameText { get; set; } = null!;
    public Text ScoreText { get; set; } = null!;
    public Button AddScoreButton { get; set; } = null!;
    public ScoreStepper Stepper { get; set; } = null!;
    public Toggle Toggle { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        Listen(AddScoreButton.Clicked, () => AddScoreRequested.Raise(Model!));
        // Goes to EditingScore, not to Score, so that cancelling can still drop it.
        Listen(Stepper.Changed, score => Model!.EditingScore = score);
        Listen(Toggle.ValueChanged, OnTicked);
    }

    protected override void OnApplyModel(ManualScoringGamePlayerModel? model) => ProfileImage.Model = model?.Avatar;

    protected override void OnModelChanged(ManualScoringGamePlayerModel model)
    {
        (RankText.Value, NameText.Value, ScoreText.Value) = ($"{model.Rank}", model.PlayerName, $"{model.Score}");
        Background.Color = PlayerScoreLayout.BackgroundOf(model.TeamColor);
        Stepper.Show(model.EditingScore, model.TeamColor);
        // Set silently, since a refresh is no choice of the operator and must not run OnTicked.
        Toggle.SetWithoutNotify(model.SelectedForManualWin);

        RankText.Host.Active = ScoreText.Host.Active = !model.IsEditingMode;
        Stepper.Host.Active = model.IsEditingMode;
        // The whole card is a tap target for the checkbox, so it is enabled only together with it.
        Card.Enabled = Toggle.Host.Active = model.IsManualWinMode;
        AddScoreButton.Host.Active = !model.IsEditingMode && !model.IsManualWinMode && !model.IsEndGameMode;
    }

    private void OnTicked(bool isOn)
    {
        // Written before the signal, because listeners read the choice from the models.
        Model!.SelectedForManualWin = isOn;
        SelectionForManualWinChanged.Raise();
    }
}
