/*
 * Loads the Gallery scene 10,000 times in ten rounds and prints the time per load and the memory
 * after each round. Memory that climbs from round to round means that something outlives its
 * screen.
 */
using System;
using System.Diagnostics;
using Engine;
using SkiaSharp;

namespace Benchmarks;

/// <summary>Opens and draws screens again and again: memory has to stay where it is.</summary>
internal static class ScreensBenchmark
{
    private const int Rounds = 10, LoadsPerRound = 1000;

    public static void Run()
    {
        using var driver = new StageDriver();
        Layouts.AddFrom(typeof(Vorbelkantis.DeploymentSettings).Assembly);
        using var surface = SKSurface.Create(new SKImageInfo(800, 1280));
        surface.Canvas.Scale(0.5f);
        var renderer = new Renderer(driver.Stage);
        for (var round = 1; round <= Rounds; round++)
        {
            var start = Stopwatch.GetTimestamp();
            for (var i = 0; i < LoadsPerRound; i++)
            {
                driver.Show("Gallery");
                // One load in ten is drawn, 100 in a round. The drawings are inside the measured
                // time and are spread over all 1,000 loads.
                if (i % 10 == 0) renderer.Draw(surface.Canvas);
            }
            var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds / LoadsPerRound;
            // The forced collection runs after the time was taken, and it keeps garbage that
            // merely waits for collection out of the figure.
            var managed = GC.GetTotalMemory(forceFullCollection: true) / 1e6;
            using var process = Process.GetCurrentProcess();
            Console.WriteLine(
                $"{round * LoadsPerRound,6} screens   {time:0.0} ms each   {managed,5:0.0} MB of objects   "
                + $"{process.WorkingSet64 / 1e6,5:0} MB in all");
        }
    }
}
