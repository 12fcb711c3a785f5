namespace Zorvex.CorranCustomer;

/// <summary>The battle coins that can be spent and those that are set aside.</summary>
public sealed class BattleCoinsBalance : IBattleCoinsBalance
{
    public int AvailableBalance { get; private set; }
    public int ReservedBalance { get; private set; }

    public void UpdateBalance(int availableBalance, int reservedBalance) =>
        (AvailableBalance, ReservedBalance) = (availableBalance, reservedBalance);
}
