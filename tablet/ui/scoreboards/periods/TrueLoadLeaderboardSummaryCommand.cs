using System;
using System.Collections.Generic;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Asks the arena for the summary of its leaderboards, until it answers.</summary>
public sealed class TrueLoadLeaderboardSummaryCommand : LoadLeaderboardSummaryCommand
{
    private static readonly (DateLeaderboardResponseTypeDto Period, ScoreboardType Type)[] Types =
    [
        (DateLeaderboardResponseTypeDto.Daily, ScoreboardType.DailyLeaderBoard),
        (DateLeaderboardResponseTypeDto.Weekly, ScoreboardType.WeeklyLeaderBoard),
        (DateLeaderboardResponseTypeDto.Monthly, ScoreboardType.MonthlyLeaderBoard),
    ];

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        RepeatedRequest.SendOnEachLink(Lifetime, CorranGateway.Instance.Arena.LoadArenaLeaderboardSummary, OnAnswer, OnUnanswered);
    }

    /// <summary>The operator is told once, and has the builder back while the asking goes on.</summary>
    private void OnUnanswered()
    {
        if (View.LoadingFader.Active) Warn(DefaultError);
        View.LoadingFader.Active = false;
    }

    private void OnAnswer(LoadArenaLeaderboardSummaryResponse response)
    {
        if (string.IsNullOrEmpty(response.Error)) Summary = new LeaderboardSummary(response.RenewalTime, StartsIn(response));
        else Error = response.Error;
        FinishCommand(Summary is not null);
    }

    /// <summary>A time without a zone is the arena's own, and so the tablet's.</summary>
    private static Dictionary<ScoreboardType, DateTime> StartsIn(LoadArenaLeaderboardSummaryResponse response)
    {
        var starts = new Dictionary<ScoreboardType, DateTime>();
        foreach (var (period, type) in Types)
            if (response.LeaderboardTypeToPeriodStartAt.TryGetValue(period, out var start)) starts[type] = start.ToUniversalTime();
        return starts;
    }
}
