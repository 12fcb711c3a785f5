using Engine;

namespace Zorvex.CorranCustomer;

/// <summary>The arena's battle coins.</summary>
public interface IBattleCoinsService
{
    /// <summary>One object for as long as the service is active, with the newest numbers; null while it is not.</summary>
    IBattleCoinsBalance? Balance { get; }

    Signal<IBattleCoinsBalance> BalanceChanged { get; }
    Signal<int> BalanceAdded { get; }

    void Activate();
    void Deactivate();
}

public interface IBattleCoinsBalance
{
    int AvailableBalance { get; }
    int ReservedBalance { get; }
}
