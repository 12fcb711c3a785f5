using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The squad's total in its colour, over the plates of its players.</summary>
public sealed class SquadScoreboardSceneView : ScoreboardView
{
    public Text SquadScore { get; set; } = null!;

    /// <summary>The caption of the total; it stands on <see cref="InkPlate"/>, so that every colour can be read.</summary>
    public Text ScoreText { get; set; } = null!;
    public Image InkPlate { get; set; } = null!;

    /// <summary>In the squad's colour.</summary>
    public List<Image> Elements { get; } = [];

    /// <summary>The one with the fewest, and so the widest, plates first.</summary>
    public List<SquadHolder> squadHolders { get; } = [];
    public SceneObject Loader { get; set; } = null!;
    public SceneObject LoadFailed { get; set; } = null!;

    public void Paint(Color squad)
    {
        ScoreText.Color = squad.WithAlpha(1);
        InkPlate.Color = SquadScore.Color = TeamColors.InkOn(squad);
        foreach (var image in Elements) image.Color = squad.WithAlpha(image.Color.A);
        foreach (var plate in squadHolders.SelectMany(static holder => holder.PlayerViews)) plate.Paint(squad);
    }

    public void ShowLoading()
    {
        ShowPlates([]);
        SquadScore.Value = "0";
        Loader.Active = true;
    }

    public void ShowLoadFailed() => (Loader.Active, LoadFailed.Active) = (false, true);

    public void ShowPlates(IReadOnlyList<PlatePlayerModel> players)
    {
        Loader.Active = LoadFailed.Active = false;
        var chosen = squadHolders.Find(holder => holder.PlayerViews.Count >= players.Count) ?? squadHolders[^1];
        foreach (var holder in squadHolders) holder.Show(holder == chosen ? players : []);
    }
}
