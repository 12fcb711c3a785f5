using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The row of a player on the leaderboard of a session or a period.</summary>
public sealed class LeaderboardPlayerItemView(RankingRow row) : TrvComponentWithModel<PeriodLeaderboardPlayerItemModel>
{
    /// <summary>Does not wait for the start of a new row.</summary>
    public void SetModelImmediately(PeriodLeaderboardPlayerItemModel model) => row.Show(Model = model);

    protected override void OnModelChanged(PeriodLeaderboardPlayerItemModel model) => row.Show(model);
}
