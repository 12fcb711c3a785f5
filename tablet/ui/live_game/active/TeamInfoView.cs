using System.Collections.Generic;
using System.Globalization;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A team with its score, on its colour.</summary>
public class TeamInfoView : TrvComponentWithModel<TeamModel>
{
    public Text TxtName { get; set; } = null!;
    public Text TxtScore { get; set; } = null!;
    public Image ImgTittle { get; set; } = null!;

    /// <summary>Everything that has to be read on the colour.</summary>
    protected virtual IEnumerable<Text> Inks => [TxtName, TxtScore];

    protected override void OnApplyModel(TeamModel? model)
    {
        base.OnApplyModel(model);
        if (model is null) return;
        TxtName.Value = model.Name;
        ImgTittle.Color = model.Color;
        foreach (var text in Inks) text.Color = TeamColors.InkOn(model.Color);
    }

    protected override void OnModelChanged(TeamModel model) => SetValue(model.Score);

    protected virtual void SetValue(int value) => TxtScore.Value = value.ToString(CultureInfo.InvariantCulture);
}
