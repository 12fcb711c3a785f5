using System.Collections.Generic;
using System.Linq;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Deals the strongest first, or the last of them would tip the scales. Fills the smallest team, and of several the one whose levels
/// together are the lowest.
/// </summary>
public sealed class BalancedPlayerDistributionStrategy(AdminUsersProxy players) : StandardPlayerDistributionStrategy(players)
{
    protected override IEnumerable<PlayerProxy> InTurn(List<PlayerProxy> players) =>
        players.OrderByDescending(static player => player.Level);

    protected override TeamFilling Choose(List<TeamFilling> free) => free.MinBy(team => (team.Count, team.LevelSum))!;
}
