using System.Collections.Generic;
using System.Linq;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Keeps the levels of the teams together alike. An empty team comes first, even before one of beginners.</summary>
public sealed class BalancedPlayerDistributionStrategy(AdminUsersProxy players) : StandardPlayerDistributionStrategy(players)
{
    protected override TeamFilling Choose(List<TeamFilling> free) =>
        free.MinBy(team => (team.Count > 0, team.LevelSum, team.Count))!;
}
