/*
 * Finds the winners of a game by score or survival, stores them on the game and carries the result
 * into the players' careers. Decide ends in Set, which derives the outcome; Record reads the
 * stored winners, so it must come afterwards, and once only, since each call adds to the totals.
 */
using System.Collections.Generic;
using System.Linq;

namespace Practice.Arena.State;

/// <summary>Says who has won a game.</summary>
public static class Results
{
    public static void Decide(Game game)
    {
        // Players who tie at the top with a positive score all win, whereas tied teams get a draw.
        if (game.Type.SingleWinner)
            Set(game, [], Best(game.Players, player => player.Session.Score).Select(player => player.Id).ToList());
        else
            Set(game, BestTeams(game).Select(team => team.Id).ToList(), []);
    }

    public static void Set(Game game, IReadOnlyList<string> teams, IReadOnlyList<int> players)
    {
        game.WinningTeams = teams;
        game.WinningPlayers = players;
        game.Outcome = players.Count > 0 ? Outcome.SinglePlayerWin : teams.Count > 0 ? Outcome.TeamsWin : Outcome.Draw;
    }

    /// <summary>Adds the game to the history of its registered players.</summary>
    public static void Record(Game game)
    {
        foreach (var player in game.Players)
        {
            // After a draw both lists are empty, so every registered player gets a loss.
            var won = game.WinningPlayers.Contains(player.Id) || game.WinningTeams.Contains(player.Team.Id);
            var session = player.Session;
            player.Player.Career?.Add(won, session);
        }
    }

    private static IReadOnlyList<Team> BestTeams(Game game)
    {
        var teams = game.OpenTeams;
        var alive = teams.Where(team => team.Players.Exists(player => player.Lives > 0 && !player.IsOut)).ToList();
        // The last team alive wins whatever its score; with none or several alive, the score
        // decides.
        if (game.Type.BattleRoyale && alive.Count == 1)
            return alive;

        var best = Best(teams, team => team.Score);
        return best.Count == 1 ? best : [];
    }

    /// <summary>
    /// Scores of -20 and -50 yield the first; 0 and 0 yield nobody, as does an empty list.
    /// </summary>
    private static IReadOnlyList<T> Best<T>(IEnumerable<T> candidates, System.Func<T, int> score)
    {
        var list = candidates.ToList();
        var top = list.Count == 0 ? 0 : list.Max(score);
        var best = list.FindAll(candidate => score(candidate) == top);
        // fouls take a score below zero, so one can win without a point
        return top > 0 || best.Count < list.Count ? best : [];
    }
}
