/*
 * Measures the utility box display in two ways. MeasureFrames opens each sample on a stage of its
 * own and times stepping plus drawing, counting the frames that allocate. PlayADay then keeps one
 * box alive through 96 simulated games, moving the driver's clock by hand, and prints memory,
 * components and timers every few hours. Both draw on the one canvas that Run makes and scales.
 */
using System;
using System.Diagnostics;
using Engine;
using SkiaSharp;
using Trevano.Core;
using Vorbelkantis.UI.Gallery;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Benchmarks;

/// <summary>What a frame of a box display costs in software at full size, and whether a day of games leaves anything behind.</summary>
internal static class BoxBenchmark
{
    /// <summary>
    /// 96 games of 900 seconds make 24 hours, and a report after every 16 games comes every 4
    /// hours.
    /// </summary>
    private const int Frames = 1200, GamesInADay = 96, GamesBetweenReports = 16, SecondsPerGame = 900;

    public static void Run()
    {
        Log.Sink = null;
        Layouts.AddFrom(typeof(UtilityBoxDisplaySceneController).Assembly);
        using var surface = SKSurface.Create(new SKImageInfo(1920, 1200, SKColorType.Bgra8888, SKAlphaType.Opaque));
        surface.Canvas.Scale(0.75f);
        foreach (var sample in (string[])["utility-box-cover", "utility-box-weapon", "utility-box-delay", "utility-box-pause"])
            MeasureFrames(sample, surface.Canvas);
        PlayADay(surface.Canvas);
    }

    private static void MeasureFrames(string sample, SKCanvas canvas)
    {
        using var driver = new StageDriver();
        Samples.Show(typeof(UtilityBoxDisplaySceneController).Assembly, sample, driver);
        var renderer = new Renderer(driver.Stage);
        var (times, framesWithGarbage) = (new double[Frames], 0);
        // The 120 frames below zero warm up code and caches. They do the same work but have no
        // place in the array, so they must leave the loop before times[i].
        for (var i = -120; i < Frames; i++)
        {
            var (bytes, start) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.GetTimestamp());
            driver.Frames();
            renderer.Draw(canvas);
            if (i < 0) continue;
            // The time is taken before the allocation counter is read again, which keeps that
            // reading out of the measurement.
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            if (GC.GetAllocatedBytesForCurrentThread() > bytes) framesWithGarbage++;
        }

        // a clock needs a new text once a second
        Array.Sort(times);
        // The sorted array gives the median at index 600 and the 99th percentile at 1200 * 99 /
        // 100 = 1188. The 1200 frames stand for 20 seconds at 60 a second.
        Console.WriteLine($"{sample,-20} median {times[Frames / 2]:0.0} ms   99 of 100 below {times[Frames * 99 / 100]:0.0} ms   "
            + $"{framesWithGarbage} frames in {Frames / 60} s allocate");
    }

    private static void PlayADay(SKCanvas canvas)
    {
        using var driver = new StageDriver();
        var (box, arena) = (SampleBox.Armed(AccessoryModeDto.Weapon), SampleTablet.Current.Arena);
        (box.Type.UsageDelay, box.Dynamics.RemainingUses) = (10, null);
        box.Show(driver);
        var renderer = new Renderer(driver.Stage);

        for (var game = 1; game <= GamesInADay; game++)
        {
            // The inner assignment puts the new game in the arena before Notify runs, so whoever
            // handles the notification finds the same object there.
            arena.Notify(new GameCreatedNotification { Game = arena.Game = SampleBox.MakeGame($"game {game}", startDelay: 10, played: 0) });
            // Longer than the start delay of 10 seconds, so the visits begin after it has run out.
            Pass(20);
            for (var visit = 0; visit < 20; visit++)
            {
                // a touch that is too short, then a use
                driver.TapAt(StageScreen.LandscapeCanvas / 2, 0.1);
                // The 30 seconds that follow outlast the usage delay of 10 set above, so the next
                // visit doesn't fall within it.
                box.Use();
                Pass(30);
            }
            // Each of these two interruptions takes 10 seconds to begin and 10 to end, 40
            // together.
            Happen(() => arena.GameBecomes(GameStateDto.Paused), () => arena.GameBecomes(GameStateDto.Playing));
            Happen(() => arena.GoTo(CorranClientState.Connecting), () => arena.GoTo(CorranClientState.Connected));
            // Stops the run if the box hasn't come back after the pause and the lost connection.
            // Memory figures from a display stuck on another screen would mean nothing.
            if (!driver.Shows("Box amount")) throw new InvalidOperationException($"Game {game} does not show its box. {driver.Describe()}");
            arena.GameBecomes(GameStateDto.GameOver);
            // Fills the game up to 900 seconds: 20 at the start, 20 visits of 30 and 40 of
            // interruptions make 660, which leaves 240. Changing any of those waits means changing
            // this number.
            Pass(SecondsPerGame - 660);
            arena.TakeRequests();
            if (game % GamesBetweenReports == 0) Report(game * SecondsPerGame / 3600, driver.Stage);
        }

        void Happen(Action begin, Action end)
        {
            begin();
            Pass(10);
            end();
            Pass(10);
        }

        // two frames a second, and a picture now and then
        void Pass(int seconds)
        {
            // Pass(30) makes 60 steps and a single picture. Time moves before each step, so that
            // the step sees the new time.
            for (var i = 0; i < seconds * 2; i++)
            {
                driver.Time.Advance(0.5);
                driver.Stage.Step();
            }
            renderer.Draw(canvas);
        }
    }

    private static void Report(int hours, Stage stage)
    {
        // A forced collection leaves only what is still referenced, so a rise from one report to
        // the next isn't just garbage.
        var managed = GC.GetTotalMemory(forceFullCollection: true) / 1e6;
        using var process = Process.GetCurrentProcess();
        Console.WriteLine($"{hours,2} h   {managed:0.00} MB of objects   {process.WorkingSet64 / 1e6:0} MB in all   "
            + $"{stage.FindAll<Component>(includeInactive: true).Count} components   "
            + $"{stage.FindAll<TimerService.Timer>(includeInactive: true).Count} timers");
    }
}
