using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Globalization;
using System.Linq;
using System.Text.Json.Nodes;
using System.Threading;
using Engine.Tests.Window;

namespace Benchmarks;

/// <summary>
/// From the start of the tablet's process until its sign-in is on a virtual screen, in turn with a program that offers
/// "--measure start". The tablet takes its settings as always, so let the practice servers run.
/// </summary>
internal static class StartBenchmark
{
    private const int Rounds = 7;

    public static void Run(string program, string[] baseline)
    {
        using var screen = new VirtualScreen("800x1280x24");
        List<double> ours = [], theirs = [];
        for (var round = 0; round < Rounds; round++)
        {
            ours.Add(TimeSignIn(screen, program));
            if (baseline.Length > 0) theirs.Add(TimeBaseline(screen, baseline));
        }

        Console.WriteLine($"sign-in   {Describe(ours)}");
        if (theirs.Count > 0)
            Console.WriteLine($"baseline  {Describe(theirs)}\nshare     {Probe.Percentile(ours, 50) / Probe.Percentile(theirs, 50):0.00}");
    }

    private static string Describe(List<double> times) => $"median {Probe.Percentile(times, 50):0} ms ({times.Min():0} to {times.Max():0})";

    private static double TimeSignIn(VirtualScreen screen, string program)
    {
        var time = Stopwatch.StartNew();
        using var tablet = Start(screen, [program]);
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

    private static double TimeBaseline(VirtualScreen screen, string[] command)
    {
        using var baseline = Start(screen, [.. command, "--measure", "start"]);
        var figures = JsonNode.Parse(baseline.StandardOutput.ReadToEnd())!.AsObject();
        baseline.WaitForExit();
        return figures.First(static figure => figure.Key.EndsWith("_ms", StringComparison.Ordinal)).Value!.GetValue<double>();
    }

    private static Process Start(VirtualScreen screen, string[] command)
    {
        var now = (DateTime.UtcNow - DateTime.UnixEpoch).TotalSeconds;
        return Process.Start(new ProcessStartInfo(command[0], command[1..])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["DISPLAY"] = screen.Display, ["PROBE_T0"] = now.ToString("0.000000", CultureInfo.InvariantCulture) },
        })!;
    }
}
