using System.Collections.Generic;
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A team that a tap on its plate makes the winner. A corrected score is only sent with the verdict.</summary>
public sealed class ManualEndTeamInfoView : EditableTeamInfoView
{
    private bool _isSelected;

    public Signal<TeamModel> Selected { get; } = new();

    public Toggle TglSelected { get; set; } = null!;
    public Image ImgMark { get; set; } = null!;

    /// <summary>By team.</summary>
    public Dictionary<string, int> CorrectedScores
    {
        get;
        set
        {
            field = value;
            SetValue(Score);
        }
    } = [];

    public int Score => CorrectedScores.GetValueOrDefault(Model!.TeamId, Model.Score);

    public bool IsSelected
    {
        set
        {
            TglSelected.SetWithoutNotify(_isSelected = value);
            ImgMark.Color = value ? Color.White : Color.Clear;
        }
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(TglSelected.ValueChanged, OnSelectedChanged);
    }

    protected override void OnApplyModel(TeamModel? model)
    {
        base.OnApplyModel(model);
        if (model is not null) TglSelected.CheckMark!.Color = model.Color;
    }

    protected override void SetValue(int value) => base.SetValue(Score);

    protected override void OnScoreEdited(int? typed)
    {
        if (Model is null) return;
        if (typed is { } score) CorrectedScores[Model.TeamId] = score;
        else CorrectedScores.Remove(Model.TeamId);
        SetValue(Score);
    }

    private void OnSelectedChanged(bool isOn)
    {
        // a second tap takes nothing back: only another team or a draw does
        if (isOn && Model is not null) Selected.Raise(Model);
        else TglSelected.SetWithoutNotify(_isSelected);
    }
}
