using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using System.Threading;
using Engine.Tests.Window;

namespace Benchmarks;

/// <summary>
/// From the start of the tablet's process until its sign-in is on a virtual screen. The tablet takes its settings as always, so let
/// the practice servers run.
/// </summary>
internal static class StartBenchmark
{
    private const int Rounds = 7;

    public static void Run(string program)
    {
        using var screen = new VirtualScreen("800x1280x24");
        var times = new List<double>();
        for (var round = 0; round < Rounds; round++) times.Add(TimeSignIn(screen, program));
        Console.WriteLine($"sign-in   median {Probe.Percentile(times, 50):0} ms ({times.Min():0} to {times.Max():0})");
    }

    private static double TimeSignIn(VirtualScreen screen, string program)
    {
        var time = Stopwatch.StartNew();
        using var tablet = Process.Start(new ProcessStartInfo(program)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["DISPLAY"] = screen.Display },
        })!;
        while (!ShowsSignIn(screen))
        {
            if (tablet.HasExited || time.Elapsed.TotalSeconds > 30) throw new InvalidOperationException("The sign-in does not show.");
            Thread.Sleep(5);
        }
        time.Stop();
        tablet.Kill();
        tablet.WaitForExit();
        while (ShowsSignIn(screen)) Thread.Sleep(5);
        return time.Elapsed.TotalMilliseconds;
    }

    /// <summary>Nothing before it is bright where its Log In button begins.</summary>
    private static bool ShowsSignIn(VirtualScreen screen)
    {
        using var picture = screen.TakePicture();
        using var pixels = picture.PeekPixels();
        return pixels.GetPixelColor(100, 545).Green > 200;
    }
}
