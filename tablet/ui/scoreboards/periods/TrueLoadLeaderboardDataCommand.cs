/*
 * Turns Params into one request to the arena, and its answer into rows. Without a link the command
 * fails at once with DefaultError; otherwise the answer goes to OnAnswer. The inherited OnLoad and
 * OnError finish the command, so each path must end in one of them.
 */
using System;
using System.Collections.Generic;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Asks the arena for a page of a period; the arena ranks the players.</summary>
public sealed class TrueLoadLeaderboardDataCommand : LoadLeaderboardDataCommand
{
    /// <summary>
    /// The lookup throws for a type that has no entry here.
    /// </summary>
    private static readonly Dictionary<ScoreboardType, DateLeaderboardRequestTypeDto> scoreboardTypeToLeaderboardTypeDto = new()
    {
        [ScoreboardType.DailyLeaderBoard] = DateLeaderboardRequestTypeDto.Daily,
        [ScoreboardType.WeeklyLeaderBoard] = DateLeaderboardRequestTypeDto.Weekly,
        [ScoreboardType.MonthlyLeaderBoard] = DateLeaderboardRequestTypeDto.Monthly,
    };

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (!ArenaLink.IsUp)
        {
            OnError(DefaultError);
            return;
        }

        var (start, end, periodEnd, type) = Params;
        // The end index is exclusive: 20 to 30 gives limit 10 and offset 20, and an end before the
        // start gives limit 0.
        var page = CorranGateway.Instance.Arena.GetDateLeaderboardData(
            limit: Math.Max(0, end - start), offset: start, periodEnd.ToUniversalTime(), scoreboardTypeToLeaderboardTypeDto[type]);
        When(page, OnAnswer, () => OnError(DefaultError));
    }

    private void OnAnswer(GetArenaDateLeaderboardDataResponse response)
    {
        // A null or empty error counts as success, even with no rows.
        if (string.IsNullOrEmpty(response.Error)) OnLoad(response.PlayersData.ConvertAll(ToRow));
        else OnError(response.Error);
    }

    private static PeriodLeaderboardPlayerItemModel ToRow(DateLeaderboardPlayerDataDto player) => new(
        player.Id, player.Place, player.AvatarUrl, player.Name, player.Kills, player.Deaths, (float)player.KillsToDeaths, player.Accuracy,
        player.LongestStreak, player.Score);
}
