using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using SkiaSharp;
using Zorvex.CorranCustomer.UI;

namespace Benchmarks;

/// <summary>
/// The longest frame, in processor time and with drawing, while each screen opens with the data of its samples, the crowded ones too:
/// at its first opening in the process and afterwards. Then what it draws when left alone. Publish it with
/// PublishReadyToRun, as the tablet is.
/// </summary>
internal static class OpeningBenchmark
{
    private const int Rounds = 4, SecondsAtRest = 5;

    private sealed record Opening(string Sample, string Scene, double LongestFrame, double PicturesAtRest);

    public static void Run()
    {
        Log.Sink = null;
        var program = typeof(ScoreboardKit).Assembly;
        Layouts.AddFrom(typeof(Stage).Assembly);
        Layouts.AddFrom(program);
        // as the program begins
        Open("login");
        var rounds = Enumerable.Range(0, Rounds).Select(_ => Samples.NamesIn(program).ConvertAll(Open)).ToList();

        Console.WriteLine($"{"screen",-28} first ms  later ms  most pictures a second at rest");
        foreach (var screen in rounds[0].Where(static opening => opening.Scene is not ("" or "Gallery")).GroupBy(static o => o.Scene))
        {
            // the quickest of the later rounds, since a busy machine only ever adds
            var later = screen.Max(first => rounds.Skip(1).Min(round => round.Find(again => again.Sample == first.Sample)!.LongestFrame));
            var restless = screen.MaxBy(static opening => opening.PicturesAtRest)!;
            Console.WriteLine($"{screen.Key,-28} {screen.Max(static opening => opening.LongestFrame),8:0.0}  {later,8:0.0}  "
                + $"{restless.PicturesAtRest:0.#}{(restless.PicturesAtRest > 0 ? $" ({restless.Sample})" : "")}");
        }
    }

    private static Opening Open(string sample)
    {
        using var driver = new StageDriver();
        using var surface = SKSurface.Create(new SKImageInfo(1280, 1280, SKColorType.Bgra8888, SKAlphaType.Opaque));
        surface.Canvas.Scale(0.5f);
        var (renderer, longest, pictures) = (new Renderer(driver.Stage), new Dictionary<string, double>(), 0);
        driver.RunFrame = stage =>
        {
            var before = Probe.ThreadCpu;
            stage.Step();
            if (stage.NeedsDrawing)
            {
                renderer.Draw(surface.Canvas);
                stage.Drawn();
                pictures++;
            }
            var scene = stage.Scenes.Current;
            longest[scene] = Math.Max(longest.GetValueOrDefault(scene), (Probe.ThreadCpu - before) * 1000);
        };

        Samples.Show(typeof(ScoreboardKit).Assembly, sample, driver);
        driver.Settle();
        var shown = driver.Stage.Scenes.Current;
        var longestFrame = longest[shown];
        driver.RunFrame = stage =>
        {
            stage.Step();
            if (stage.NeedsDrawing) pictures++;
            stage.Drawn();
        };
        driver.Seconds(2);
        pictures = 0;
        driver.Seconds(SecondsAtRest);
        return new Opening(sample, shown, longestFrame, (double)pictures / SecondsAtRest);
    }
}
