using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A team that a tap on its plate makes the winner. A corrected score stays here until the verdict is sent.</summary>
public sealed class ManualEndTeamInfoView : EditableTeamInfoView
{
    private int? _correctedScore;
    private bool _isSelected;

    public Signal<TeamModel> Selected { get; } = new();

    public Toggle TglSelected { get; set; } = null!;
    public Image ImgMark { get; set; } = null!;

    public int Score => _correctedScore ?? Model!.Score;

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
        _correctedScore = null;
        if (model is not null) TglSelected.CheckMark!.Color = model.Color;
    }

    protected override void SetValue(int value) => base.SetValue(_correctedScore ?? value);

    protected override void OnScoreEdited(int? typed)
    {
        _correctedScore = typed;
        if (Model is not null) SetValue(Model.Score);
    }

    private void OnSelectedChanged(bool isOn)
    {
        // a second tap takes nothing back: only another team or a draw does
        if (isOn && Model is not null) Selected.Raise(Model);
        else TglSelected.SetWithoutNotify(_isSelected);
    }
}
