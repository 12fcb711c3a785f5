using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The ranked players of the last session.</summary>
public sealed class OnSessionLeaderboardModel(ScoreboardType type, bool autoScrollEnabled) : LeaderboardModel(type, autoScrollEnabled)
{
    public List<PeriodLeaderboardPlayerItemModel> PlayersData { get; set; } = [];
}
