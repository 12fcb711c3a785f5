using System.Collections.Generic;
using System.Linq;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Fills the smallest team first, and of several the first.</summary>
public sealed class OrderPlayerDistributionStrategy(AdminUsersProxy players) : StandardPlayerDistributionStrategy(players)
{
    protected override TeamFilling Choose(List<TeamFilling> free) => free.MinBy(team => team.Count)!;
}
