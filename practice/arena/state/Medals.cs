/*
 * Puts medals into a player's current Session, during the game and at its end. AfterKill judges a
 * kill that has already been counted; AfterGame is called by Games.Finish, when the outcome is set
 * and the game has yet to enter Finishing. Both end in Award, which counts a repeated medal up, so
 * AfterGame should run once for each game.
 */
using System;
using System.Collections.Generic;
using System.Linq;

namespace Practice.Arena.State;

/// <summary>Gives the medals; the ids are those of the tablet's medal configuration.</summary>
public static class Medals
{
    public const int MostValuable = 1, TopGun = 2, Sharpshooter = 3, Unstoppable = 4,
        FirstBlood = 5, TripleKill = 6, Survivor = 7, BulletMagnet = 8, TookPart = 9;

    public static void AfterKill(Game game, GamePlayer killer)
    {
        // Works only if the new kill is already in the killer's session: the sum would otherwise
        // still be 0 at the first kill.
        if (game.Players.Sum(player => player.Session.Kills) == 1)
            Award(killer, FirstBlood, "First kill of the game");
        // Streaks of 3 and 6 both earn it, which makes a Count of 2. The test for 0 is needed
        // because 0 % 3 is 0 as well.
        if (killer.Streak > 0 && killer.Streak % 3 == 0)
            Award(killer, TripleKill, "Three kills without a death");
    }

    public static void AfterGame(Game game)
    {
        // Who fired no shot is left out of the medals below, except MostValuable, which goes
        // through the teams.
        var fighters = game.Players.Where(player => player.Session.Shots > 0).ToList();
        foreach (var player in fighters)
            Award(player, TookPart, "Played to the end");
        foreach (var team in game.Teams)
            AwardBest(team.Players, MostValuable, player => player.Session.Score, best => $"{best} points");

        AwardBest(fighters, TopGun, player => player.Session.Kills, best => $"{best} kills");
        AwardBest(fighters, Sharpshooter, player => player.Session.Accuracy, best => $"{best} % of the shots hit");
        AwardBest(fighters, Unstoppable, player => player.Session.LongestStreak, best => $"{best} kills in a row");
        AwardBest(fighters, BulletMagnet, player => player.Session.Deaths, best => $"Hit the floor {best} times");
        foreach (var player in fighters.Where(player => player.Session.Deaths == 0))
            Award(player, Survivor, "Never hit the floor");
    }

    private static void AwardBest(IReadOnlyList<GamePlayer> players, int medal, Func<GamePlayer, int> value, Func<int, string> details)
    {
        // MaxBy gives null for an empty list and the first of equals on a tie: with 5, 7 and 7 the
        // second player wins. A best value of 0 earns nothing.
        if (players.MaxBy(value) is { } best && value(best) > 0)
            Award(best, medal, details(value(best)));
    }

    private static void Award(GamePlayer player, int medal, string details)
    {
        // A repeat keeps the details of the first award.
        if (player.Session.Medals.Find(earlier => earlier.TypeId == medal) is { } known)
            known.Count++;
        else
            player.Session.Medals.Add(new Medal(medal, details));
    }
}
