using System;
using System.Collections.Generic;
using System.Globalization;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A team whose score the operator can correct.</summary>
public sealed class EditableTeamInfoView : TeamInfoView
{
    /// <summary>Until the operator types, the text is only the score that the team had when he touched the field.</summary>
    private bool _isTyped;

    /// <summary>With the team and the score that it should get.</summary>
    public Signal<string, int> OnScoreChanged { get; } = new();

    public InputField InptScore { get; set; } = null!;
    public Text TxtCaption { get; set; } = null!;

    /// <summary>The field with its caption; a final score has none.</summary>
    public SceneObject EditPart { get; set; } = null!;

    protected override IEnumerable<Text> Inks => [.. base.Inks, TxtCaption];

    protected override void OnStart()
    {
        base.OnStart();
        Listen(InptScore.ValueChanged, _ => _isTyped = InptScore.IsEditing);
        Listen(InptScore.EndEdit, OnEditingEnded);
    }

    protected override void OnApplyModel(TeamModel? model)
    {
        base.OnApplyModel(model);
        if (model is not null) InptScore.ShowOn(model.Color);
    }

    protected override void SetValue(int value)
    {
        base.SetValue(value);
        if (!InptScore.IsEditing) InptScore.Value = value.ToString(CultureInfo.InvariantCulture);
    }

    private void OnEditingEnded(string text)
    {
        if (_isTyped) OnScoreEdited(text);
        else if (Model is not null) SetValue(Model.Score);
        _isTyped = false;
    }

    private void OnScoreEdited(string text)
    {
        if (Model is null || !int.TryParse(text, CultureInfo.InvariantCulture, out var typed) || typed == int.MinValue) return;
        var score = Math.Abs(typed);
        if (score != Model.Score) OnScoreChanged.Raise(Model.TeamId, score);
    }
}
