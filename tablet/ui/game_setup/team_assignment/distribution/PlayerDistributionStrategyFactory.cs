/*
 * Names the rules for dealing players into teams and creates the strategy that carries each out.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>The rules for putting all players into teams at once.</summary>
public enum PlayerDistributionType
{
    Balanced, Order, Random,
}

public static class PlayerDistributionStrategyFactory
{
    /// <summary>
    /// Order has no case of its own and falls to the last one, as would a new rule added without a
    /// case.
    /// </summary>
    public static StandardPlayerDistributionStrategy Create(PlayerDistributionType type, AdminUsersProxy players) => type switch
    {
        PlayerDistributionType.Balanced => new BalancedPlayerDistributionStrategy(players),
        PlayerDistributionType.Random => new RandomPlayerDistributionStrategy(players),
        _ => new OrderPlayerDistributionStrategy(players),
    };
}
