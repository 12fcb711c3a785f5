using System;

namespace Zorvex.CorranCustomer;

/// <summary>The arena's battle coins.</summary>
public interface IBattleCoinsService
{
    /// <summary>One object for as long as the service is active, with the newest numbers; none while it is not.</summary>
    IBattleCoinsBalance? Balance { get; }

    event Action<IBattleCoinsBalance>? BalanceChanged;
    event Action<int>? BalanceAdded;

    void Activate();
    void Deactivate();
}

public interface IBattleCoinsBalance
{
    int AvailableBalance { get; }
    int ReservedBalance { get; }
}
