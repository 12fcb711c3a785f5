using System;
using System.Collections.Generic;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A team whose score the operator can correct.</summary>
public class EditableTeamInfoView : TeamInfoView
{
    /// <summary>With the team and the score that it should get.</summary>
    public Signal<string, int> OnScoreChanged { get; } = new();

    public ScoreInput InptScore { get; set; } = null!;
    public Text TxtCaption { get; set; } = null!;

    /// <summary>The field with its caption; a final score has none.</summary>
    public SceneObject EditPart { get; set; } = null!;

    protected override IEnumerable<Text> Inks => [.. base.Inks, TxtCaption];

    protected override void OnStart()
    {
        base.OnStart();
        Listen(InptScore.Edited, OnScoreEdited);
    }

    protected override void OnApplyModel(TeamModel? model)
    {
        base.OnApplyModel(model);
        if (model is not null) InptScore.Field.ShowOn(model.Color);
    }

    protected override void SetValue(int value)
    {
        base.SetValue(value);
        InptScore.Show(value);
    }

    protected virtual void OnScoreEdited(int? typed)
    {
        if (Model is null || typed is not { } number || number == int.MinValue) return;
        if (Math.Abs(number) == Model.Score) SetValue(Model.Score);
        else OnScoreChanged.Raise(Model.TeamId, Math.Abs(number));
    }
}
