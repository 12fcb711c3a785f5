using System.Collections.Generic;
using System.Linq;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Fills the smallest team first, and of several the one whose levels together are the lowest.</summary>
public sealed class BalancedPlayerDistributionStrategy(AdminUsersProxy players) : StandardPlayerDistributionStrategy(players)
{
    protected override TeamFilling Choose(List<TeamFilling> free) => free.MinBy(team => (team.Count, team.LevelSum))!;
}
