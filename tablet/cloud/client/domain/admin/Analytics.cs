namespace Zorvex.Network.Cloud.Admin;

public sealed record GetAnalyticsForBusinessOwnerRequest(int BusinessOwnerId);

public sealed class BusinessOwnerAnalytics
{
    public int VelkansCount { get; init; }
    public int GamesCount { get; init; }
    public int PlayersPlayedCount { get; init; }
}

public sealed class SystemTotalInfo
{
    public int BusinessOwnerTotalCount { get; init; }
    public int VelkanTotalCount { get; init; }
    public int VelkansInArenas { get; init; }
    public int GamesPlayed { get; init; }
    public int PlayersInGames { get; init; }
}

public sealed record DepositBattleCoinsRequest(int Amount);

public sealed record UpdateArenaVisibilityRequest(bool IsVisible);

public sealed class BattleCoinsInfo
{
    public int CurrentBalance { get; init; }
    public int TotalDeposit { get; init; }
}
