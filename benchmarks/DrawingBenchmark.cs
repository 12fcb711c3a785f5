/*
 * Times the player list of the gallery scene, opened by clicking its button, on a bitmap in
 * memory. Four cases separate the costs: drawing alone, stepping alone, and both together while
 * the list scrolls or after its texts are refreshed. They share one stage, list and renderer, so
 * each case begins with what the last one left.
 */
using System;
using System.Diagnostics;
using Engine;
using Engine.UI;
using SkiaSharp;

namespace Benchmarks;

/// <summary>What a frame of the roster costs in software, at the size of a small tablet.</summary>
internal static class DrawingBenchmark
{
    private const int Frames = 300;

    public static void Run()
    {
        using var driver = new StageDriver();
        Layouts.AddFrom(typeof(Vorbelkantis.DeploymentSettings).Assembly);
        driver.Show("Gallery");
        driver.Stage.FindByName("Players")!.Get<Button>()!.Click();
        driver.Frames(3);
        var list = driver.Stage.Find<RecyclingList>()!;
        using var surface = SKSurface.Create(new SKImageInfo(800, 1280));
        // Gives the layout 1600 x 2560 units on the 800 x 1280 surface.
        surface.Canvas.Scale(0.5f);
        var renderer = new Renderer(driver.Stage);

        Measure("the same picture again", () => renderer.Draw(surface.Canvas));
        Measure("a frame without changes", () => driver.Frames());
        Measure("a frame while the list runs", () =>
        {
            // Set anew in each frame, so that the list doesn't slow down in the course of the
            // measurement.
            list.Velocity = new(0, 3000);
            driver.Frames();
            renderer.Draw(surface.Canvas);
        });
        Measure("a frame after every text changed", () =>
        {
            list.Refresh();
            driver.Frames();
            renderer.Draw(surface.Canvas);
        });
    }

    private static void Measure(string name, Action frame)
    {
        // Thirty runs outside the measurement let code be compiled and caches fill.
        for (var i = 0; i < 30; i++) frame();
        var times = new double[Frames];
        // Read after the array of times is made, so that its memory isn't charged to the frames.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            frame();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        // An average over the frames in whole bytes, so a total below 300 shows as 0. It is taken
        // before sorting and printing can allocate.
        var bytes = (GC.GetAllocatedBytesForCurrentThread() - before) / Frames;
        Array.Sort(times);
        Console.WriteLine(
            $"{name,-36} quickest {times[0],5:0.00} ms   median {times[Frames / 2],5:0.00} ms   99 % below "
            + $"{times[Frames * 99 / 100],6:0.00} ms   {bytes,8:N0} bytes");
    }
}
