using System.Collections.Generic;
using System.Linq;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The ranking of one game.</summary>
public abstract class LeaderboardScoreboardSceneModel(ScoreboardModel scoreboard) : BaseScoreboardSceneModel(scoreboard)
{
    /// <summary>Best first, by the results that the rows show. Equal results share a position: 1, 1, 2.</summary>
    public List<LeaderbordPlayerItemModel> GetTopPlayers()
    {
        var rows = GetPlayers()
            .Select(static player => new LeaderbordPlayerItemModel(player, player.GameInfo.FindTeam(player.TeamId)))
            .OrderByDescending(static row => (row.Score, row.KillsToDeath, row.MaxConsecutiveKills, row.Accuracy, -row.Deaths))
            .ToList();
        for (var i = 0; i < rows.Count; i++)
            rows[i].Postion = i == 0 ? 1 : rows[i - 1].Postion + (rows[i].EqualsByBestResult(rows[i - 1]) ? 0 : 1);
        return rows;
    }

    /// <summary>Those who are ranked.</summary>
    protected abstract IEnumerable<ActiveGamePlayerInfo> GetPlayers();
}
