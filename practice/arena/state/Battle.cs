/*
 * Drives the active game by moving its playing time, on which fights, respawns and the time limit
 * are booked. Begin makes the first appointments, and Advance then lets them fall due. A fight
 * draws a shooter and a victim at random; a deadly one goes through Kill and Reward to
 * EndIfDecided, which hands a decided game to world.Games.End. Points from buttons and boxes reach
 * the same check through AddScore.
 */
using System;
using System.Linq;

namespace Practice.Arena.State;

/// <summary>Plays the active game: shots, kills, lives, scores and the end by time, score or last team standing.</summary>
public sealed class Battle(World world)
{
    private const int PointsPerKill = 10;
    private const double RespawnTime = 5;

    /// <summary>How often each player gets into a fight, in seconds.</summary>
    private const double TimeBetweenFights = 12;

    public void Advance(double seconds)
    {
        if (world.Games.Active is not { State: GameState.Playing } game)
            return;

        // The start delay uses up time first and the rest goes to the playing time. With a delay
        // of 10, of which 8 have passed, a step of 5 gives 2 to the delay and 3 to the game.
        var delay = Math.Min(seconds, game.Settings.StartDelay - game.ElapsedStartDelay);
        game.ElapsedStartDelay += delay;
        game.PlayTime.Advance(seconds - delay);
    }

    public void Begin(Game game)
    {
        foreach (var player in game.Players)
            world.Participation.Begin(game, player);
        // A duration of 0 means no time limit.
        if (game.Settings.Duration > 0 && !game.Type.Continuous)
            game.PlayTime.After(game.Settings.Duration, () => world.Games.End(game));
        PlanNextFight(game);
        world.Boxes.Begin(game);
        if (game.Type.Continuous)
            world.OpenRange.Begin(game);
    }

    public void Kill(Game game, GamePlayer victim, GamePlayer? killer)
    {
        victim.Health = 0;
        victim.Streak = 0;
        victim.Session.Deaths++;
        // UnlimitedLives is a mark rather than a count, so it must not be counted down.
        if (victim.Lives < LobbySettings.UnlimitedLives)
            victim.Lives--;
        if (killer is not null)
            Reward(game, killer, victim);

        world.News.PlayerChanged(game, victim);
        // Without AutoRespawn a player with lives left stays down until something else calls
        // Respawn.
        if (victim.Lives <= 0)
            world.Participation.Retire(game, victim, PlayerState.Ended);
        else if (game.Settings.Lobby.AutoRespawn)
            game.PlayTime.After(RespawnTime, () => Respawn(game, victim));
        // This comes last because it judges by the lives and scores changed above; Reward adds
        // points without checking for an end.
        EndIfDecided(game);
    }

    public void Respawn(Game game, GamePlayer player)
    {
        // The player may have come back by another way, or left the game, before the appointment
        // falls due.
        if (player.Health > 0 || player.IsOut)
            return;

        player.Revive(game.Settings);
        world.News.PlayerChanged(game, player);
    }

    public void AddScore(Game game, Team team, int points)
    {
        team.Score += points;
        world.News.TeamScoreChanged(game, team);
        EndIfDecided(game);
    }

    /// <summary>A button names only a team; where everybody plays for himself the points also go to one of its players.</summary>
    public void ScoreByButton(Game game, Team team, int points)
    {
        var playing = team.Players.FindAll(player => player.IsPlaying);
        if (game.Type.SingleWinner && playing.Count > 0)
        {
            var scorer = world.Pick(playing);
            scorer.Session.Score += points;
            world.News.PlayerChanged(game, scorer);
        }

        AddScore(game, team, points);
    }

    private void PlanNextFight(Game game)
    {
        // At least 1, so that the division holds and fights go on being planned while nobody can
        // fight.
        var fighters = Math.Max(1, game.Players.Count(player => player.IsFighting));
        // Draws a random pause with an average of 12 seconds divided by the number of fighters.
        // With 6 fighters the average is 2 seconds, and a draw of 0.5 gives about 1.4. Taking the
        // draw from 1 keeps the logarithm away from 0.
        var pause = -Math.Log(1 - world.Chance.NextDouble()) * TimeBetweenFights / fighters;
        game.PlayTime.After(pause, () =>
        {
            // The clock finishes its step even if an earlier appointment in it ended the game; the
            // chain of fights stops here.
            if (game.State != GameState.Playing)
                return;

            Fight(game);
            PlanNextFight(game);
        });
    }

    private void Fight(Game game)
    {
        var fighters = game.Players.Where(player => player.IsFighting && !player.Team.Hidden).ToList();
        if (fighters.Count == 0)
            return;

        var shooter = world.Pick(fighters);
        // Where there is a single winner, members of one's own team are opponents too.
        var hitsOwnTeam = game.Type.SingleWinner || game.Settings.Lobby.FriendlyFire;
        var targets = fighters.Where(target => target != shooter && (hitsOwnTeam || target.Team != shooter.Team)).ToList();
        if (targets.Count == 0)
            return;

        var victim = world.Pick(targets);
        var damage = Shoot(game, shooter);
        // Armor takes damage before health: with 30 armor, a damage of 50 leaves no armor and
        // costs 20 health.
        var absorbed = Math.Min(victim.Armor, damage);
        victim.Armor -= absorbed;
        victim.Health = Math.Max(0, victim.Health - (damage - absorbed));

        if (victim.Health == 0)
        {
            // An assist goes only to the last player who wounded the victim, and only if a
            // teammate made the kill.
            if (victim.Attacker is { } helper && helper != shooter && helper.Team == shooter.Team)
                helper.Assists++;
            Kill(game, victim, shooter);
        }
        else if (damage > 0)
        {
            victim.Attacker = shooter;
            world.News.PlayerChanged(game, victim);
        }

        world.News.PlayerChanged(game, shooter);
    }

    private int Shoot(Game game, GamePlayer shooter)
    {
        var weapon = Weapons.FindGun(shooter.Loadout.Primary) ?? Weapons.Guns[0];
        // The upper bound is exclusive, so 1 to 6 shots are fired. Each hits with a chance of
        // Accuracy in 100, and a volley without hits does no damage.
        var shots = world.Chance.Next(1, 7);
        var hits = Enumerable.Range(0, shots).Count(_ => world.Chance.Next(100) < weapon.Accuracy);
        shooter.Session.Shots += shots;
        shooter.Session.Hits += hits;
        shooter.Fire(shots);
        return hits * weapon.BulletDamage;
    }

    private void Reward(Game game, GamePlayer killer, GamePlayer victim)
    {
        // A kill on one's own side adds no kill or streak and costs 10 points where kills score.
        var isOwnSide = killer.Team == victim.Team && !game.Type.SingleWinner;
        if (!isOwnSide)
        {
            killer.Session.Kills++;
            killer.Streak++;
            killer.Session.LongestStreak = Math.Max(killer.Session.LongestStreak, killer.Streak);
            Medals.AfterKill(game, killer);
        }

        // In games with buttons, kills count in the statistics but bring no points.
        if (game.Type.Buttons.Count > 0)
            return;

        var points = isOwnSide ? -PointsPerKill : PointsPerKill;
        killer.Session.Score += points;
        killer.Team.Score += points;
        world.News.TeamScoreChanged(game, killer.Team);
    }

    private void EndIfDecided(Game game)
    {
        // A game that has already left Playing must not be ended a second time.
        if (game.State != GameState.Playing)
            return;

        // With no players the best score is 0, where Max alone would throw.
        var best = game.Type.SingleWinner
            ? game.Players.Select(player => player.Session.Score).DefaultIfEmpty().Max()
            : game.Teams.Max(team => team.Score);
        // Counts the teams that still have a player with lives left. In a battle royale, one or
        // none ends the game.
        var standing = game.Players.Where(player => !player.IsOut && player.Lives > 0).Select(player => player.Team).Distinct().Count();
        if (best >= game.Settings.ScoreToWin || (game.Type.BattleRoyale && standing <= 1))
            world.Games.End(game);
    }
}
