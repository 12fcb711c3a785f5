/*
 * Turns the arena's entries into one row for each player: entries without a session are dropped,
 * the rest are grouped by profile id and summed, and the rows are sorted and numbered.
 */
using System.Collections.Generic;
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Ranks the players of a session, each with all the games he played in it.</summary>
public static class SessionRanking
{
    /// <summary>The arena has an entry for each player and game. Equal results do not share a place.</summary>
    public static List<PeriodLeaderboardPlayerItemModel> Of(List<JoinedPlayerDto> players)
    {
        // Two players with 500 points are split by kills to deaths, then by streak and accuracy; a
        // full tie keeps the order of the entries, as the sort is stable.
        var rows = players
            .Where(static player => player.PlayerSessions.Count > 0)
            .GroupBy(static player => player.Profile.Id)
            .Select(static games => Sum([.. games]))
            .OrderByDescending(static row => row.Score)
            .ThenByDescending(static row => row.KillsDeaths)
            .ThenByDescending(static row => row.LongestStreak)
            .ThenByDescending(static row => row.Accuracy)
            .ToList();
        // Each row was made with place 1, so the true place is known only after the sort.
        for (var i = 0; i < rows.Count; i++) rows[i].Place = i + 1;
        return rows;
    }

    /// <summary>
    /// Needs at least one entry, each with a session, or the indexing throws; the filter and the
    /// grouping see to both.
    /// </summary>
    private static PeriodLeaderboardPlayerItemModel Sum(List<JoinedPlayerDto> games)
    {
        var profile = games[0].Profile;
        var sessions = games.ConvertAll(static game => game.PlayerSessions[^1]);
        // The ratio is worked out from these totals: games of 6 to 2 and 2 to 2 count as 8 to 4.
        var (kills, deaths) = (sessions.Sum(static session => session.Kills), sessions.Sum(static session => session.Deaths));
        return new PeriodLeaderboardPlayerItemModel(profile.Id, 1, (profile as VelkanArenaProfileDto)?.AvatartUrl ?? "", profile.Nickname,
            kills, deaths, PlayerService.CalculateKillsToDeath(kills, deaths), sessions[0].Accuracy,
            sessions.Max(static session => session.MaxConsecutiveKills), sessions.Sum(static session => session.Score));
    }
}
