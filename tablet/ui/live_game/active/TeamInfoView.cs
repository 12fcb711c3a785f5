using System.Collections.Generic;
using System.Globalization;
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A team with its score, on its colour. Once the game is decided the winner stands out and the others step back.</summary>
public class TeamInfoView : TrvComponentWithModel<TeamModel>
{
    public const float WinnerOutline = 10;
    private const float LoserBrightness = 0.3f;

    public Text TxtName { get; set; } = null!;
    public Text TxtScore { get; set; } = null!;
    public Image ImgTittle { get; set; } = null!;
    public Image ImgTrophy { get; set; } = null!;

    /// <summary>Everything that has to be read on the colour.</summary>
    protected virtual IEnumerable<Text> Inks => [TxtName, TxtScore];

    protected override void OnModelChanged(TeamModel model)
    {
        var (hasWon, hasLost) = (model.HasWon == true, model.HasWon == false);
        var ink = hasLost ? Theme.MutedText : TeamColors.InkOn(model.Color);
        TxtName.Value = model.Name;
        ImgTittle.Color = hasLost ? Color.Lerp(Theme.Panel, model.Color, LoserBrightness) : model.Color;
        (ImgTittle.Outline, ImgTittle.OutlineColor) = (hasWon ? WinnerOutline : 0, Color.White);
        (ImgTrophy.Host.Active, ImgTrophy.Color) = (hasWon, ink);
        foreach (var text in Inks) text.Color = ink;
        SetValue(model.Score);
    }

    protected virtual void SetValue(int value) => TxtScore.Value = value.ToString(CultureInfo.InvariantCulture);
}
