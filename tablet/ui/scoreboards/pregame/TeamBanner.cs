using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A team before its game: a shirt and its name on a banner in its colour.</summary>
public sealed class TeamBanner : TrvComponent
{
    public Image Banner { get; set; } = null!;
    public Image Shirt { get; set; } = null!;
    public Image TitlePlate { get; set; } = null!;
    public Text Title { get; set; } = null!;

    public void Show(ActiveGameTeamInfo team)
    {
        Banner.Color = Title.Color = TeamColors.KnownOrWhite(team.Color);
        Shirt.Color = TitlePlate.Color = TeamColors.InkOn(Banner.Color);
        Title.Value = team.Name;
    }
}
