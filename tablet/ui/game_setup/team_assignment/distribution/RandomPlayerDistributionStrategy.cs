using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Leaves it to chance which of the smallest teams is next.</summary>
public sealed class RandomPlayerDistributionStrategy(AdminUsersProxy players) : StandardPlayerDistributionStrategy(players)
{
    protected override TeamFilling Choose(List<TeamFilling> free)
    {
        var smallest = free.Min(team => team.Count);
        var candidates = free.FindAll(team => team.Count == smallest);
        return candidates[RandomSource.Range(0, candidates.Count)];
    }
}
