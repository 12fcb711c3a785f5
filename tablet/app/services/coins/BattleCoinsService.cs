/*
 * Holds one balance object between Activate and Deactivate and writes the arena's numbers into it.
 * The answer to Load and the arena's change signal both end in OnBalanceChanged, which updates the
 * object and then raises BalanceChanged with it. Added coins are only passed on as an amount.
 */
using Engine;
using Trevano;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Follows the arena's balance of battle coins.</summary>
public sealed class BattleCoinsService : ReloadedOnReconnection, IBattleCoinsService
{
    private BattleCoinsBalance? _balance;

    public IBattleCoinsBalance? Balance => _balance;

    public Signal<IBattleCoinsBalance> BalanceChanged { get; } = new();
    public Signal<int> BalanceAdded { get; } = new();

    private static IArenaEndpoint Arena => CorranGateway.Instance.Arena;

    public void Activate()
    {
        _balance = new BattleCoinsBalance();
        FollowConnection();
        Load();
        WhileActive.Listen(Arena.BattleCoinsBalanceChanged, OnBalanceChanged);
        WhileActive.Listen(Arena.BattleCoinsBalanceAdded, OnBalanceAdded);
    }

    public void Deactivate()
    {
        // Subscriptions and the open request go before the balance does, since OnBalanceChanged
        // uses it without a null check.
        LeaveConnection();
        _balance = null;
    }

    protected override void Load() => Request(Arena.GetBattleCoinsBalance, OnBalanceChanged, OnBattleCoinsGetFail);

    private void OnBalanceChanged(BattleCoinsBalanceDto balance)
    {
        _balance!.UpdateBalance(balance.AvailableBalance, balance.ReservedBalance);
        BalanceChanged.Raise(_balance);
    }

    /// <summary>
    /// Leaves Balance untouched; its numbers change only through OnBalanceChanged.
    /// </summary>
    private void OnBalanceAdded(int addedCoins) => BalanceAdded.Raise(addedCoins);

    private static void OnBattleCoinsGetFail() => Logger.LogWarning(AppLogChannel.General, "Unable to load battle coins balance");
}
