using System.Collections.Generic;
using System.Linq;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Ranks the players of a continuous game who have finished at least once.</summary>
public sealed class ArcadeLeaderboardScoreboardSceneModel(ScoreboardModel scoreboard) : LeaderboardScoreboardSceneModel(scoreboard)
{
    protected override IEnumerable<ActiveGamePlayerInfo> GetPlayers() =>
        Game?.Players.Where(static player => player.PlayerSessions.Count > 1 || player.GetCurrentState().IsFinished()) ?? [];
}
