using System;

namespace Zorvex.Network.Cloud.BusinessOwner;

public enum BattleCoinsTransactionSortType
{
    Date,
    TransactionType,
}

public enum OperationType
{
    Deposit,
    Withdrawal,
}

public enum UpsellsStatisticsSortType
{
    GameName,
    Date,
    SpentBattleCoins,
    TotalPlayers,
    PlayersWithUpsells,
}

public sealed record PurchaseBattleCoinsRequest(int BattleCoinsAmountPerPackage, int PackageId, int PackagesCount, decimal PricePerPackage);

public sealed class PurchaseBattleCoinsResponse
{
    public string? InvoiceId { get; init; }
    public string? RedirectUrl { get; init; }
}

public sealed record GetBattleCoinsTransactionsHistoryRequest(string? Filter, int Limit, int Offset, BattleCoinsTransactionSortType SortBy);

public sealed class BattleCoinsHistoryTransaction
{
    public int Amount { get; init; }
    public DateTime Date { get; init; }
    public OperationType Operation { get; init; }
    public int TypeId { get; init; }
}

public sealed record GetUpsellsStatisticsRecordsRequest(
    int ArenaId, string? Filter, int Limit, int Offset, UpsellsStatisticsSortType SortBy);

public sealed record GetUpsellsStatisticsSummaryRequest(int ArenaId, string? Filter);

public sealed record GetUpsellsStatisticsRecordsCSVRequest(int ArenaId);

public sealed class BattleCoinsUpsellsStatisticsRecord
{
    public string? GameName { get; init; }
    public DateTime? GameStartedAt { get; init; }
    public int PlayersWithUpsellsCount { get; init; }
    public int SpentBattleCoins { get; init; }
    public int? TotalPlayersCount { get; init; }
}

public sealed class BattleCoinsUpsellsStatisticsSummary
{
    public int PlayersWithUpsellsCount { get; init; }
    public int SpentBattleCoins { get; init; }
}
