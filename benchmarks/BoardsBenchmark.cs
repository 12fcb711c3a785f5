/*
 * Opens the scoreboard samples whose names contain a given word and measures each in three ways:
 * pictures drawn when left alone, processor time of frames under a stream of news, and memory
 * after many games. The three run in that order on one board, so each starts from the state that
 * the one before left. Changes go in as notifications through the sample arena, and Frame then
 * steps the stage and draws into a bitmap in memory. Whatever alters the arena has to come before
 * the Frame that is meant to show it.
 */
using System;
using System.Diagnostics;
using System.Linq;
using Engine;
using SkiaSharp;
using Vorbelkantis.UI.Gallery;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Benchmarks;

/// <summary>What a frame of each scoreboard costs in software at 1920 x 1200, and whether many games leave anything behind.</summary>
internal sealed class BoardsBenchmark : IDisposable
{
    /// <summary>
    /// At 60 frames a second the busy part times 900 frames after 900 of warming up, and the quiet
    /// part looks at 600.
    /// </summary>
    private const int FramesPerSecond = 60, NewsPerSecond = 200, BusySeconds = 15, QuietSeconds = 10, Games = 100, GamesToWarmUp = 20;

    /// <summary>The sample that opens each board, and what else happens to it each frame, if anything.</summary>
    private static readonly (string Sample, Action<Stage, int>? Stir)[] Boards =
    [
        ("team-totals-five-teams", null),
        ("players-scoreboard-scrolled", null),
        ("pre-game-four-teams", null),
        ("game-leaderboard-scrolled", null),
        ("game-leaderboard-arcade", null),
        ("medals-six-teams", RaiseCards),
        ("period-leaderboard-scrolled", null),
        ("session-leaderboard", null),
        ("squad-scoreboard-8", ChangePlates),
    ];

    private readonly StageDriver _driver = new();
    private readonly SKSurface _surface = SKSurface.Create(new SKImageInfo(1920, 1200, SKColorType.Bgra8888, SKAlphaType.Opaque));
    private readonly Renderer _renderer;
    /// <summary>
    /// Counts the news sent over the whole life of the board. TimeFrames compares it with the
    /// number due, and SendNews derives from it whose turn it is.
    /// </summary>
    private int _news;

    private BoardsBenchmark(string sample)
    {
        // Layout happens in a space of 2560 x 1600, which this scale fits to the surface: 2560 *
        // 0.75 = 1920 and 1600 * 0.75 = 1200.
        _surface.Canvas.Scale(0.75f);
        _renderer = new Renderer(_driver.Stage);
        Samples.Show(typeof(ScoreboardKit).Assembly, sample, _driver);
    }

    private static SampleArena Arena => SampleTablet.Current.Arena;
    private static ActiveGameDto Game => Arena.Game!;

    public static void Run(string word)
    {
        Log.Sink = null;
        Layouts.AddFrom(typeof(ScoreboardKit).Assembly);
        foreach (var (sample, stir) in Boards.Where(board => board.Sample.Contains(word)))
        {
            // A new driver, surface and renderer for each sample, disposed before the next one
            // opens, so that components of one board don't count in the memory of another.
            using var board = new BoardsBenchmark(sample);
            Console.WriteLine(sample);
            Console.WriteLine($"  left alone   {board.CountPictures()}");
            Console.WriteLine($"  busy         {board.TimeFrames(stir)}");
            Console.WriteLine($"  many games   {board.PlayGames()}");
        }
    }

    public void Dispose()
    {
        _driver.Dispose();
        _surface.Dispose();
    }

    /// <summary>Medals move only when their screen opens.</summary>
    private static void RaiseCards(Stage stage, int frame)
    {
        // Lets through frames 0, 60, 120 and so on, which is once a second.
        if (frame % FramesPerSecond != 0) return;
        foreach (var (index, card) in stage.FindAll<GameMedalsItemComponent>().Index()) card.Rise(index);
    }

    /// <summary>Plates follow notifications of their own.</summary>
    private static void ChangePlates(Stage stage, int frame)
    {
        // Goes round the ids from 1 to MaxPlayersInSquad, one plate a frame. The frame number
        // serves as the score, so a plate has a new value each time its turn comes.
        var id = frame % SquadSettingsModel.MaxPlayersInSquad + 1;
        var player = SampleRankings.Plate(id, $"Player {id}", score: frame);
        Arena.Notify(new PlayerEntityChangedNotification { GameId = Game.Id, PlayerId = id, PlayerEntity = player });
    }

    private string CountPictures()
    {
        // Takes up what opening the sample left to draw, which would otherwise count as the first
        // picture at rest.
        Frame();
        // Count runs Frame for its effect as well as its answer. 30 pictures in the 600 frames
        // would give 3.0 a second.
        var pictures = Enumerable.Range(0, QuietSeconds * FramesPerSecond).Count(_ => Frame());
        return $"{(double)pictures / QuietSeconds:0.0} pictures a second";
    }

    private FrameTimes TimeFrames(Action<Stage, int>? stir)
    {
        const int frames = BusySeconds * FramesPerSecond;
        var (warmingUp, times) = (new FrameTimes(), new FrameTimes());
        // The frame number runs on from warming up into timing, because the news due is reckoned
        // from the start: 3 * 200 / 60 = 10 items by frame 3, and 20 by frame 6. Starting again at
        // 0 would send none until the number caught up with _news.
        for (var frame = 0; frame < 2 * frames; frame++)
        {
            (frame < frames ? warmingUp : times).Add(() =>
            {
                while (_news < frame * NewsPerSecond / FramesPerSecond) SendNews();
                // Comes before Frame, so the cost of showing these changes falls in the same
                // measurement as making them.
                stir?.Invoke(_driver.Stage, frame);
                Frame();
            });
        }
        return times;
    }

    /// <summary>A player's new score and his team's, in turn.</summary>
    private void SendNews()
    {
        // Two calls share a turn: the first leaves _news odd and tells of the player, the second
        // leaves it even and tells of the team.
        var turn = _news++ / 2;
        var team = Game.Teams[turn % Game.Teams.Count];
        if (_news % 2 == 0)
        {
            // Raises the score in the game itself too, so that the notification and the shared
            // game agree.
            Arena.Notify(new TeamScoreChangedNotification { GameId = Game.Id, TeamId = team.Id, Score = ++team.Score });
            return;
        }

        // Moves to the next player only after every team has had a turn. With five teams, turn 7
        // is team 7 % 5 = 2 and player 7 / 5 = 1, wrapped at the size of the team.
        var player = team.Players[turn / Game.Teams.Count % team.Players.Count];
        // Replaces the last session, so the player must have one already.
        player.PlayerSessions[^1] = new PlayerSessionDto { Score = turn * 37 % 5000, Kills = turn % 40, Deaths = turn % 13, Accuracy = 50 };
        Arena.Notify(new PlayerChangedNotification { GameId = Game.Id, Player = player });
    }

    private string PlayGames()
    {
        var before = "";
        // One game object is used throughout under a new id, which keeps the benchmark's own data
        // from growing with the number of games.
        for (var number = 1; number <= GamesToWarmUp + Games; number++)
        {
            (Game.Id, Game.State, Game.IsGameStarted) = ($"game {number}", GameStateDto.Ready, false);
            Happen(() => Arena.Notify(new GameCreatedNotification { Game = Game }));
            Happen(() => Arena.GameBecomes(GameStateDto.Playing));
            Happen(SendNews);
            Happen(() => Arena.GameBecomes(GameStateDto.GameOver));
            Happen(() => Arena.Notify(new GameOverResultsNotification
            {
                GameId = Game.Id,
                ResultType = GameOverResultTypeDto.TeamsWin,
                WinTeamIds = [Game.Teams[0].Id],
            }));
            Arena.TakeRequests();
            // Memory is first noted after 20 games, when caches and compiled code have mostly
            // settled. Growth over the 100 games that follow then points to something kept.
            if (number == GamesToWarmUp) before = DescribeMemory();
        }
        return $"{before}; after {Games} more: {DescribeMemory()}";
    }

    /// <summary>
    /// Settles and draws after each change, so that every state of the game gets as far as the
    /// screen before the next replaces it.
    /// </summary>
    private void Happen(Action change)
    {
        change();
        _driver.Settle();
        Frame();
    }

    private string DescribeMemory()
    {
        // Collects first, so that the figure covers objects still referenced and not garbage
        // waiting its turn. The working set below also holds native memory, such as that of the
        // bitmaps.
        var managed = GC.GetTotalMemory(forceFullCollection: true) / 1e6;
        using var process = Process.GetCurrentProcess();
        return $"{managed:0.00} MB of objects, {process.WorkingSet64 / 1e6:0} MB in all, "
            + $"{_driver.Stage.FindAll<Component>(includeInactive: true).Count} components";
    }

    /// <summary>Draws only when something looks different, as the window does; tells whether it did.</summary>
    private bool Frame()
    {
        _driver.Frames();
        // Leaves without Drawn, since nothing was drawn. CountPictures is the caller that uses the
        // answer.
        if (!_driver.Stage.NeedsDrawing) return false;
        _renderer.Draw(_surface.Canvas);
        _driver.Stage.Drawn();
        return true;
    }
}
