/*
 * Scripts the replies of a SampleArena for leaderboards, the last session and player plates. The
 * Answer methods store a function in arena.Answers under the type of request it serves, and that
 * function builds the response when a request comes, with the request's Id copied into it.
 * Sessions and plates read arena.Game only then, so the game may be set after the script but must
 * be there before the first such request. Rows and plates are worked out from place or id, without
 * chance, so the same input gives the same figures.
 */
using System;
using System.Linq;
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.UI.Gallery;

/// <summary>What an arena knows beyond the teams of its game, for the samples of the leaderboards and the squad.</summary>
public static class SampleRankings
{
    /// <summary>
    /// Plate picks by (id - 1) % 6: ids 1 and 7 hold the Burst Rifle, 6 and 12 the empty name. Ids
    /// have to start at 1, since 0 would give the index -1.
    /// </summary>
    private static readonly string[] Weapons = ["Burst Rifle", "Longview", "Hailstorm", "Wide Bore", "Sparrow", ""];

    /// <summary>Every period has this many rows. The leaderboards began 100 days ago and renew at 03:00 universal time.</summary>
    public static void AnswerPeriods(this SampleArena arena, int rows)
    {
        // Taken once, when the arena is scripted, and cut to midnight; the daily, weekly and
        // monthly periods all get this same start.
        var start = Clock.Now.Date.AddDays(-100);
        arena.AnswerSummary(start, start, start);
        arena.Answers[GET_DATE_LEADERBOARD_DATA] = request =>
        {
            // Only the asked page is built. With 250 rows, offset 200 and limit 100 it holds
            // places 201 to 250, and an offset past the last row gives an empty list.
            var page = (GetArenaDateLeaderboardDataRequest)request;
            return new GetArenaDateLeaderboardDataResponse
            {
                Id = request.Id,
                PlayersData = [.. Enumerable.Range(1, rows).Skip(page.Offset).Take(page.Limit).Select(place => Row(place, rows))],
            };
        };
    }

    public static void AnswerSummary(this SampleArena arena, DateTime daily, DateTime weekly, DateTime monthly) =>
        arena.Answers[GET_LEADERBOARD_SUMMARY] = request => new LoadArenaLeaderboardSummaryResponse
        {
            Id = request.Id,
            RenewalTime = 180,
            LeaderboardTypeToPeriodStartAt = new()
            {
                [DateLeaderboardResponseTypeDto.Daily] = daily,
                [DateLeaderboardResponseTypeDto.Weekly] = weekly,
                [DateLeaderboardResponseTypeDto.Monthly] = monthly,
            },
        };

    /// <summary>The last session is the arena's game.</summary>
    public static void AnswerSession(this SampleArena arena) => arena.Answers[GET_PREVIOUS_SESSION] = request =>
        new GetPreviousSessionResponse { Id = request.Id, Players = [.. arena.Game!.Teams.SelectMany(static team => team.Players)] };

    /// <summary>Tells how those of the asked players stand who are in the arena's game.</summary>
    public static void AnswerPlates(this SampleArena arena) => arena.Answers[GET_PLAYER_ENTITY_DATA] = request =>
        new GetPlayerEntityDataResponse
        {
            Id = request.Id,
            Players =
            [
                .. arena.Game!.Teams.SelectMany(static team => team.Players)
                    .Where(player => ((GetPlayerEntityDataRequest)request).PlayersId.Contains(player.Profile.Id))
                    .Select(static player => Plate(player.Profile.Id, player.Profile.Nickname, player.PlayerSessions[^1].Score)),
            ],
        };

    /// <summary>By id: the second player has unlimited lives, the third is killed, the sixth has no weapon.</summary>
    public static PlayerGameEntityDto Plate(int id, string nickname, int score) => new()
    {
        MainInfo = new() { Id = id, Name = nickname },
        WeaponSettings = new(),
        State = PlayerGameStateDto.Playing,
        Health = id == 3 ? 0 : 100 - (id - 1) * 35 % 80,
        Lives = id == 2 ? 101 : 3,
        Armor = id % 3 == 1 ? 25 : 0,
        Score = score,
        Kills = score / 50,
        Deaths = id,
        Accuracy = Math.Max(30, 108 - id * 8),
        CurrentWeapon = new() { Name = Weapons[(id - 1) % Weapons.Length], Bullets = 60 / id, Magazines = 4 },
    };

    private static DateLeaderboardPlayerDataDto Row(int place, int rows)
    {
        // Kills drop by 3 with each place, and Score follows them, so places and scores agree in
        // order. Deaths run from 50 to 104 and are never 0, which the division below relies on. Of
        // 100 rows the first has 300 kills and 59 deaths, so a ratio of 5.08, an accuracy of 20 +
        // 300 % 47 = 38 and a score of 31500.
        var (kills, deaths) = ((rows - place + 1) * 3, 50 + place % 7 * 9);
        return new DateLeaderboardPlayerDataDto
        {
            Id = place,
            Place = place,
            Name = SamplePlayers.Nicknames[(place - 1) % SamplePlayers.Nicknames.Length],
            Kills = kills,
            Deaths = deaths,
            KillsToDeaths = Math.Round((double)kills / deaths, 2),
            Accuracy = 20 + kills % 47,
            LongestStreak = kills / 25,
            Score = kills * 105,
        };
    }
}
