/*
 * Builds leaderboards from random but repeatable rows. MadeUpRows hands the first rows to
 * registered players with a career and the rest to invented visitors. If the period has not ended
 * yet, AddLateGames adds what those players achieved lately. Board then sorts by score and numbers
 * the places before the request's page is cut out.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Practice.Arena.State;

namespace Practice.Arena.Answers;

/// <summary>The best players of days, weeks and months: made up, plus the games played here for a period that still runs.</summary>
internal sealed class LeaderboardAnswers(World world, ArenaSettings settings)
{
    private const int RenewalMinute = 240;

    /// <summary>Far above the ids that the cloud gives to those who sign up.</summary>
    private const int FirstVisitor = 900_000;

    /// <summary>
    /// The number of rows for each period. It also goes into the random seed, so changing a count
    /// changes the figures on that board too.
    /// </summary>
    private static readonly Dictionary<string, int> Visitors = new() { ["Daily"] = 18, ["Weekly"] = 44, ["Monthly"] = 75 };

    public void AddTo(AnswerBook book)
    {
        book.Add("GET_LEADERBOARD_SUMMARY", _ => new
        {
            RenewalTime = RenewalMinute,
            LeaderboardTypeToPeriodStartAt = new Dictionary<string, DateTime>
            {
                ["Daily"] = DateTime.UtcNow.Date.AddDays(-30),
                ["Weekly"] = DateTime.UtcNow.Date.AddDays(-12 * 7),
                ["Monthly"] = DateTime.UtcNow.Date.AddMonths(-8),
            },
            Error = (string?)null,
        });
        // Paging comes after the ranking, so places count from the top of the whole board: Offset
        // 10 and Limit 5 give places 11 to 15.
        book.Add("GET_DATE_LEADERBOARD_DATA", call => new
        {
            PlayersData = Board(call.Get<string>("LeaderboardType"), call.Get<DateTime>("PeriodEnd"))
                .Skip(call.Get<int>("Offset")).Take(call.Get<int>("Limit")),
            Error = (string?)null,
        });
    }

    private IEnumerable<object> Board(string period, DateTime end)
    {
        var registered = world.Players.Values.Where(player => player.Career is not null).ToList();
        // ToDictionary runs the lazy rows exactly once; a second pass would draw new numbers from
        // the same Random.
        var rows = MadeUpRows(period, end, registered).ToDictionary(row => row.Id);
        if (end > DateTime.UtcNow)
        {
            foreach (var player in registered)
                AddLateGames(rows, player);
        }

        // The sort is stable, so rows with equal scores keep their order and still get different
        // places. The ratio of 7 kills to 3 deaths is 2.33; without deaths it is the number of
        // kills, which avoids dividing by zero.
        return rows.Values
            .OrderByDescending(row => row.Score)
            .Select((row, index) => new
            {
                row.Id,
                row.Name,
                row.AvatarUrl,
                Place = index + 1,
                row.Accuracy,
                row.Deaths,
                row.Kills,
                KillsToDeaths = row.Deaths == 0 ? row.Kills : Math.Round((double)row.Kills / row.Deaths, 2),
                row.LongestStreak,
                row.Score,
            })
            .ToList();
    }

    /// <summary>Nobody plays on a Sunday, so that day's board, which ends on Monday, is empty.</summary>
    private IEnumerable<BoardRow> MadeUpRows(string period, DateTime end, List<Player> registered)
    {
        if (period == "Daily" && end.DayOfWeek == DayOfWeek.Monday)
            return [];

        // The same settings, period and end day give the same board on every request: seed 1,
        // Weekly and 1 February make Random(1 + 44 + 32).
        var chance = new Random(settings.Seed + Visitors[period] + end.DayOfYear);
        return Enumerable.Range(0, Visitors[period]).Select(number => Row(number, registered.ElementAtOrDefault(number), chance));
    }

    private static void AddLateGames(Dictionary<int, BoardRow> rows, Player player)
    {
        if (player.Career is not { Lately: { } lately } career)
            return;

        // A player beyond the made-up rows starts from zero with his recent accuracy. One who
        // already has a row keeps the accuracy shown there.
        var row = rows.GetValueOrDefault(player.Id) ?? new(player.Id, player.Nickname, career.AvatarUrl, lately.Accuracy, 0, 0, 0, 0);
        rows[player.Id] = row with
        {
            Deaths = row.Deaths + lately.Deaths,
            Kills = row.Kills + lately.Kills,
            LongestStreak = Math.Max(row.LongestStreak, lately.LongestStreak),
            Score = row.Score + lately.Score,
        };
    }

    private static BoardRow Row(int number, Player? player, Random chance)
    {
        // Kills are drawn first because streak and score depend on them: 40 kills allow a streak
        // of 0 to 10 and a score of 400 to 499. Reordering the draws would change the boards for a
        // given seed.
        var kills = chance.Next(0, 200);
        return new BoardRow(player?.Id ?? FirstVisitor + number, player?.Nickname ?? $"Visitor {number}", player?.Career?.AvatarUrl,
            chance.Next(10, 95), chance.Next(0, 150), kills, chance.Next(0, 1 + kills / 4), kills * 10 + chance.Next(0, 100));
    }

    private sealed record BoardRow(
        int Id, string Name, string? AvatarUrl, int Accuracy, int Deaths, int Kills, int LongestStreak, int Score);
}
