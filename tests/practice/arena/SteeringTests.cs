/*
 * Tests the two ways to steer an arena without other people: typed commands, run by
 * ControlCommands, and the arena playing by itself. Commands return a text, which is "ok", an
 * error or the JSON asked for, and their effect is checked at a tablet or in the world. Self-play
 * is watched by stepping the arena and sampling its state through arena.Ask, so nothing here
 * depends on the real time a game would take.
 */
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Text.Json.Nodes;
using System.Threading.Tasks;
using Practice.Arena;
using Practice.Arena.State;
using Xunit;

namespace Practice.Tests.Arena;

/// <summary>What lets one person with one window try every screen.</summary>
public sealed class SteeringTests
{
    /// <summary>Given in this order; each brings the tablets the notification, or is answered with the error.</summary>
    private static readonly (string Command, string Effect)[] Commands =
    [
        ("player raven join 2", "PLAYER_ADDED_TO_POOL"),
        ("player Guest30 join", "PLAYER_ADDED_TO_POOL"),
        ("player 1032 leave", "PLAYER_REMOVED_FROM_POOL"),
        ("player 1032 leave", "error: Raven is not in the pool"),
        ("player raven join 5", "error: there is no deck 5"),
        ("player raven", "error: say player WHO join [DECK] or player WHO leave or player WHO team COLOUR or player WHO gun [ID]"),
        ("player Guest30 gun 41", "GUN_ASSIGNMENT_CHANGED_IN_POOL"),
        ("armory add Cellar green", "ARMORY_ADDED"),
        ("armory add cellar", "error: there is an armory cellar already"),
        ("gun 99 add cellar", "ITEMS_ADDED_TO_ARMORY"),
        ("gun 99 add red", "error: there is a gun 99 already"),
        ("gun 99 disconnected", "EQPT_DEVICE_CONNECTION_CHANGED"),
        ("gun 99 7", "error: 7 is none of Disconnected, Connected, Broken"),
        ("gun 1 remove", "GUN_ASSIGNMENT_CHANGED_IN_POOL"),
        ("gun 99 remove", "ARMORIES_RELOAD"),
        ("armory remove blue", "GUN_ASSIGNMENT_CHANGED_IN_POOL"),
        ("armory remove cellar", "ARMORY_REMOVED"),
        ("session clear", "SESSION_CHANGED"),
        ("step Infinity", "error: Infinity is no number from 0 up"),
        ("box 201 press", "error: there is no game; \"state Playing\" makes one"),
        ("state Playing", "GAME_CREATED"),
        ("player raven team red", "PLAYER_REMOVED_FROM_POOL"),
        ("player raven team green", "error: green is none of Red, Blue"),
        ("player raven join 4", "PLAYER_ADDED_TO_POOL"),
        ("box 201 hit", "error: box 201 takes no damage, or is shot down already"),
        ("box 201 off", "EQPT_DEVICE_CONNECTION_CHANGED"),
        ("box 201 press", "error: box 201 is off, or the game is not playing"),
        ("""send {"Type":"GAME_STATISTIC_UPLOADED", "GroupType":"Notification"}""", "GAME_STATISTIC_UPLOADED"),
    ];

    [Fact]
    public async Task A_command_reaches_the_tablets_or_says_why_not()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);
        var commands = new ControlCommands(arena);

        // All the commands run on one arena, so a row may rest on those above it: Raven can only
        // be missing from the pool because the row before took him out, and gun 99 is refused the
        // second time because it was added the first. Moving a row can change the result of
        // others.
        foreach (var (command, effect) in Commands)
        {
            var isRefused = effect.StartsWith("error", System.StringComparison.Ordinal);
            // Errors are compared in full, wording included, so a changed message has to be
            // changed in the table too.
            Assert.Equal(isRefused ? effect : "ok", commands.Run(command));
            if (!isRefused)
                await tablet.News(effect);
        }
    }

    [Fact]
    public async Task What_a_tablet_cannot_show_is_said_and_nothing_else()
    {
        // A concurrent queue, because the arena may log from another thread than the test's.
        var said = new ConcurrentQueue<string>();
        await using var arena = new PracticeArena(new ArenaSettings { Log = said.Enqueue });
        await using var tablet = await TestTablet.Connect(arena);

        await tablet.Ask("MAKE_GUN_FLASH", "\"GunId\":12");
        await tablet.Ask("MAKE_GUN_FLASH", "\"GunId\":41");
        await tablet.Ask("PLAY_MANUAL_SCORING_SOUND_REQUEST", "\"SoundName\":\"horn\"");
        // Turns ActivationButtonIndex from 0 into 2, the one place in the text that matches, so
        // that the value found in the game below cannot be a default.
        await tablet.Ask("CREATE_GAME", RoadTests.Create.ReplaceLineEndings("").Replace("Index\":0", "Index\":2"));

        // Four requests give just two lines: flashing gun 12 and creating the game leave no entry.
        Assert.Equal(["gun 41 of Yellow Rack flashes", "the sound \"horn\" plays"], said);
        var game = JsonNode.Parse(new ControlCommands(arena).Run("game"))!;
        Assert.Equal(("gun-4", 2), ((string?)game["Loadout"]!["Primary"], (int)game["ActivationButtonIndex"]!));
    }

    [Fact]
    public async Task By_itself_the_arena_plays_every_game_to_its_end_and_uses_the_watched_box()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        await using var tablet = await TestTablet.Connect(arena);
        // This subscription is what makes box 202 the watched one.
        await tablet.Ask("SUBSCRIBE_TO_UBOX_EVENTS", "\"DeviceId\":202");
        // Sets, because the same game, state or use is seen again at many of the one-second
        // samples.
        var (games, states, uses) = (new HashSet<Game>(), new HashSet<GameState>(), new HashSet<(Game, double)>());

        arena.PlayByItself(true);
        // Ends once an eleventh game is seen, which means that ten before it had to finish. The
        // limit of 3600 steps keeps a stalled arena from looping for ever.
        for (var second = 0; second < 3600 && games.Count <= 10; second++)
        {
            arena.Step(1);
            // The box has no accessory at times, and such a second adds nothing.
            if (arena.Ask(world => world.Boxes.Find(202)!.Accessory) is not { } medic)
                continue;
            games.Add(medic.Game);
            states.Add(medic.Game.State);
            // A use is told apart by its game and time, so one that stays visible for several
            // samples counts once.
            if (medic.UsedAt is { } time)
                uses.Add((medic.Game, time));
        }

        var played = games.Where(game => game.State == GameState.GameOver).ToList();
        Assert.Equal(10, played.Count);
        // Ten games of nine types, so one type has come round again.
        Assert.Equal(9, played.DistinctBy(game => game.Type).Count());
        Assert.All(played, game => Assert.Contains(game.Teams, team => team.Score != 0));
        // The first argument is the part that must be there. Other states may have been seen as
        // well.
        Assert.Superset(new HashSet<GameState> { GameState.Paused, GameState.ManualEnd }, states);
        // At least four uses for a finished game, 40 for the ten, with those of the eleventh game
        // counted in.
        Assert.InRange(uses.Count, 4 * played.Count, int.MaxValue);
    }

    [Fact]
    public async Task By_itself_the_arena_leaves_the_operators_game_alone_and_stops_when_told()
    {
        await using var arena = new PracticeArena(new ArenaSettings());
        var commands = new ControlCommands(arena);

        foreach (var command in new[] { "play on", "create talent-show", "step 300" })
            commands.Run(command);
        // After 300 seconds of self-play the operator's game still waits in Initiated, neither
        // started nor replaced.
        Assert.Equal(("talent-show", GameState.Initiated), arena.Ask(world => (world.Games.Active!.Type.Id, world.Games.Active.State)));

        foreach (var command in new[] { "play off", "state GameOver", "step 300" })
            commands.Run(command);
        // With self-play off, another 300 seconds bring no new game: the command prints null for
        // the active one, and the finished game stays the previous one.
        Assert.Equal(("null", "talent-show"), (commands.Run("game"), arena.Ask(world => world.Games.Previous!.Type.Id)));
    }
}
