/*
 * Plays whole games in a practice arena and checks their rules: who wins, when a game or a
 * player's own time ends, what scores, and what device faults or an operator's requests do to
 * players. Create makes a game and leaves it in its first state, Start also forces it to Playing.
 * Tests then change the world through Change, move time on with Step and read the same Game
 * object, which stays current as the arena plays on. Where the wording of a request or answer
 * matters, a tablet is connected too.
 */
using System;
using System.Linq;
using System.Threading.Tasks;
using Practice.Arena;
using Practice.Arena.State;
using Xunit;

namespace Practice.Tests.Arena;

public sealed class BattleTests
{
    /// <summary>
    /// The number is the length in seconds; 0 means no time limit, so last-squad has to end by its
    /// own rules.
    /// </summary>
    [Theory]
    [InlineData("team-battle", 60)]
    [InlineData("first-to-300", 900)]
    [InlineData("free-for-all", 60)]
    [InlineData("last-squad", 0)]
    public async Task A_game_ends_by_itself_with_the_best_as_winner(string gameType, int duration)
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        var game = Start(arena, gameType, duration);

        // Steps a minute at a time until no game is active, but 60 times at most. A game that
        // never ends thus fails the next check after an hour of arena time instead of hanging the
        // test.
        for (var minute = 0; minute < 60 && arena.Ask(world => world.Games.Active) is not null; minute++)
            arena.Step(60);

        Assert.Same(game, arena.Ask(world => world.Games.Previous));
        var best = game.Type.SingleWinner ? game.Players.Max(player => player.Session.Score) : game.Teams.Max(team => team.Score);
        // What makes a winner depends on the type. With single winners, everyone named must have
        // the best score, so a tie is allowed. In a battle royale, all players of the losing teams
        // must be out of lives, whatever the scores. Otherwise exactly one team wins, since Single
        // throws on a draw, and it has the best score.
        if (game.Type.SingleWinner)
            Assert.All(game.WinningPlayers, id => Assert.Equal(best, game.Find(id)!.Session.Score));
        else if (game.Type.BattleRoyale)
            Assert.All(game.Teams.Where(team => !game.WinningTeams.Contains(team.Id)),
                team => Assert.True(team.Players.TrueForAll(player => player.Lives == 0)));
        else
            Assert.Equal(best, game.FindTeam(game.WinningTeams.Single())!.Score);

        // The play time may overshoot by a tenth of a second; a duration of 0 has no limit to
        // check.
        Assert.True(duration == 0 || game.PlayTime.Now <= duration + 0.1);
        // If the settings carry a score to win, leading when time runs out is not enough: the
        // winner must have reached it.
        Assert.True(game.Settings.ScoreToWin is null || best >= game.Settings.ScoreToWin);
        // The players taken from deck 1 for the game must be back there after it.
        Assert.Equal(14, arena.Ask(world => world.Pool.Deck(1).Count()));
    }

    [Fact]
    public void Every_game_offers_a_score_to_win_that_takes_more_than_a_few_hits() =>
        Assert.All(GameTypes.All, static type => Assert.True(type.Lobby.ScoreToWin >= 100));

    [Fact]
    public async Task One_seed_gives_one_course_however_time_is_cut_up()
    {
        async Task<string> Play(int seed, double step)
        {
            await using var arena = new PracticeArena(new ArenaSettings { Seed = seed });
            Start(arena, "team-battle", 600);
            // Plays 100 seconds, each cut into parts of the given step. The step should be a power
            // of two: eight times 0.125 is exactly 1, while ten times 0.1 adds up to slightly less
            // and an eleventh part would run.
            for (var time = 0; time < 100; time++)
                for (var part = 0.0; part < 1; part += step)
                    arena.Step(step);
            return arena.ActiveGame;
        }

        var course = await Play(5, 1);
        Assert.Equal(course, await Play(5, 0.125));
        // Shows that the text can tell two courses apart; without this, equal results above would
        // prove little.
        Assert.NotEqual(course, await Play(6, 1));
    }

    [Fact]
    public async Task A_player_whose_gun_is_gone_comes_back_with_it()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        var player = Start(arena, "team-battle", 600).Teams[0].Players[0];

        arena.Change(world => world.Roster.SetGunState(player.Gun!, DeviceState.Disconnected));
        Assert.Equal((PlayerState.Disconnected, PlayerState.Playing), (player.State, player.PreviousState));
        arena.Change(world => world.Roster.SetGunState(player.Gun!, DeviceState.Connected));
        // PreviousState still says Playing and not Disconnected, so the state from before the loss
        // survives both changes.
        Assert.Equal((PlayerState.Restoring, PlayerState.Playing), (player.State, player.PreviousState));
        arena.Step(1.5);
        Assert.Equal(PlayerState.Playing, player.State);
    }

    [Fact]
    public async Task In_a_continuous_game_everybody_plays_his_own_time_and_may_begin_again()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        var game = Start(arena, "open-range", 180);
        var player = game.Teams[0].Players[0];

        // Longer than the 180 seconds that each player has, yet the game itself goes on: only the
        // players end.
        arena.Step(200);
        Assert.Equal(GameState.Playing, game.State);
        Assert.All(game.Players, other => Assert.Equal(PlayerState.Ended, other.State));
        // All finish times differ, so the players ran on their own clocks and were not stopped
        // together.
        Assert.Distinct(game.Players.Select(other => other.Session.FinishedAt));
        // A negative id marks the walk-in, and Single demands exactly one. He has finished three
        // sessions in the time in which the others finished one.
        var walkIn = game.Players.Single(other => other.Id < 0);
        Assert.Equal(3, walkIn.Sessions.Count(session => session.FinishedAt is not null));

        // A reset player waits in DeferredReady until LetIn. His new session then gets its full
        // 180 seconds: still playing after 100, ended after 200.
        arena.Change(world => world.Participation.Reset(game, player));
        arena.Step(2);
        Assert.Equal(PlayerState.DeferredReady, player.State);
        arena.Change(world => world.Participation.LetIn(game, player));
        arena.Step(100);
        Assert.Equal((PlayerState.Playing, 2, null), (player.State, player.Sessions.Count, player.Session.FinishedAt));
        arena.Step(100);
        Assert.Equal(PlayerState.Ended, player.State);

        arena.Change(world => world.Games.End(game));
        arena.Step(2);
        // With the end of the game the walk-in gives back his gun and is not put into the pool.
        Assert.Equal((null, null), (walkIn.Gun, arena.Ask(world => world.Pool.Find(walkIn.Id))));
    }

    [Fact]
    public async Task Old_firmware_keeps_a_game_from_being_set_up()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);
        var game = Create(arena, "team-battle", 60);
        arena.Step(2);
        // Gun 62 is the one with firmware that the setup refuses, and the error must name it and
        // no other.
        arena.Change(world => world.Roster.GiveGun(game.Teams[0].Players[0].Id, world.Arsenal.Find(62)));

        var error = (await tablet.Ask("SETUP_GAME", $"\"GameId\":\"{game.Id}\""))["Error"]!.AsObject();

        // $type has to be the first member of the error, not merely present.
        Assert.Equal(("$type", "UnsupportedFirmwareVersions"), (error.First().Key, (string?)error["Type"]));
        Assert.Equal(62, (int)error["UnsupportedGunIds"]!.AsArray().Single()!);
        Assert.Equal(GameState.Initiated, game.State);
    }

    [Fact]
    public async Task In_a_button_game_kills_do_not_score()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        var game = Start(arena, "button-battle", 300);

        arena.Step(200);

        // There must be kills, or the zero scores below would say nothing.
        Assert.Contains(game.Players, player => player.Session.Kills > 0);
        Assert.All(game.Players, player => Assert.Equal((0, 0), (player.Session.Score, player.Team.Score)));
    }

    [Fact]
    public async Task Health_0_kills_and_ammunition_255_lasts_for_ever()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);
        var player = Start(arena, "team-battle", 600).Teams[0].Players[0];

        await tablet.Ask("SET_PLAYER_DATA", $$"""
            "Properties":{"Lives":50,"Health":0,"Ammo":255,"Magazines":null,"Kills":null,"Deaths":null,"Streak":null,
            "LongestStreaks":null,"Score":null,"WeaponSettings":null,"AssignedGun":null},"PlayerId":{{player.Id}}
            """.ReplaceLineEndings(""));
        // Lives is set to 50 and the zero health then kills at once: one death, and 50 - 1 = 49
        // lives.
        Assert.Equal((1, 49), (player.Session.Deaths, player.Lives));
        arena.Step(15.1);
        Assert.True(player.IsFighting);

        arena.Step(200);
        // A gun that was never fired would keep its 255 bullets too, so shots are required first.
        Assert.True(player.Session.Shots > 0);
        Assert.Equal(255, player.Bullets);
    }

    [Theory]
    [InlineData(GameState.Initiated, false)]
    [InlineData(GameState.Playing, true)]
    public async Task Named_for_a_deck_and_a_team_a_player_ends_in_the_team_only_in_a_started_game(GameState state, bool endsInTeam)
    {
        const int Outsider = 1030;
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);
        var game = Create(arena, "team-battle", 600);
        arena.Change(world => world.Games.Force(game, state));

        // Names the outsider for team and deck at once. Before the start he only comes into deck 3
        // of the pool; in a running game he joins the team and keeps 3 as his home deck.
        await tablet.Ask("MANAGE_PLAYERS", $$"""
            "GameId":"{{game.Id}}","PlayersToRemoveFromGame":[],"PlayerIdAddedToTeamId":{"{{Outsider}}":"{{game.Teams[1].Id}}"},
            "PlayerIdMovedToTeamId":{},"PlayersToRemoveFromPool":[],"PlayerIdAddedToDeckId":{"{{Outsider}}":3},"PlayerIdMovedToDeckId":{},
            "PlayerIdToAssignedUpsellPackageId":{},"PlayerIdToAssignedGunId":{}
            """.ReplaceLineEndings(""));

        Assert.Equal(endsInTeam ? game.Teams[1] : null, game.Find(Outsider)?.Team);
        // The pool is asked only when the game does not know him, so either place must give deck
        // 3.
        Assert.Equal(3, game.Find(Outsider)?.HomeDeck ?? arena.Ask(world => world.Pool.Find(Outsider)!.DeckId));
    }

    [Fact]
    public async Task Only_a_period_that_still_runs_changes_with_a_game()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);
        // Taken once, so that a midnight during the test cannot shift the periods between two
        // questions.
        var today = DateTime.UtcNow.Date;
        async Task<string> Rows(int daysAhead) => (await tablet.Ask("GET_DATE_LEADERBOARD_DATA", $$"""
            "Limit":99,"Offset":0,"PeriodEnd":"{{today.AddDays(daysAhead):yyyy-MM-dd}}T04:00:00.000Z","LeaderboardType":"Monthly"
            """))["PlayersData"]!.ToJsonString();
        // Both lists are read before the game, one for a period that ended two days ago and one
        // that ends in two days.
        var (past, running) = (await Rows(-2), await Rows(2));

        Start(arena, "team-battle", 60);
        // Long enough for the game of 60 seconds to end and count.
        arena.Step(75);

        Assert.Equal(past, await Rows(-2));
        Assert.NotEqual(running, await Rows(2));
    }

    private static Game Create(PracticeArena arena, string gameType, int duration)
    {
        var type = GameTypes.Find(gameType)!;
        arena.Change(world => world.Games.Create(new GameSettings(type, duration, type.Lobby), 1));
        return arena.Ask(world => world.Games.Active!);
    }

    /// <summary>
    /// Skips setup and start, so use Create where those steps are the subject.
    /// </summary>
    private static Game Start(PracticeArena arena, string gameType, int duration)
    {
        var game = Create(arena, gameType, duration);
        arena.Change(world => world.Games.Force(game, GameState.Playing));
        return game;
    }
}
