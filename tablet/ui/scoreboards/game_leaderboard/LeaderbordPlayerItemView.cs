using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The row of a player on the leaderboard of a game, in the colour of his team.</summary>
public sealed class LeaderbordPlayerItemView : TrvComponentWithModel<LeaderbordPlayerItemModel>
{
    private readonly RankingRow _row;

    private LeaderbordPlayerItemView(RankingRow row) => _row = row;

    public static LeaderbordPlayerItemView Make(float height)
    {
        var row = new RankingRow(height);
        return row.Root.Add(new LeaderbordPlayerItemView(row));
    }

    /// <summary>Also a row that has not started yet is filled at once, or it would be seen empty for a frame.</summary>
    public void SetModelImmediately(LeaderbordPlayerItemModel model)
    {
        Model = model;
        OnModelChanged(model);
    }

    protected override void OnModelChanged(LeaderbordPlayerItemModel model) => _row.Show(
        new PeriodLeaderboardPlayerItemModel(model.Id, model.Postion, model.AvatarUrl, model.Nickname,
            model.Kills, model.Deaths, model.KillsToDeath, model.Accuracy, model.MaxConsecutiveKills, model.Score),
        model.Team is { } team ? TeamColors.KnownOrWhite(team.Color) : null);
}
